/*
 * Answers two messages, one locking and one unlocking an ornament in the player's own map, and
 * replies with the changed record.
 */
import { handlers } from './handlers.ts'
import type { Player } from './Player.ts'
import { Refusal, whole } from './refusal.ts'

export const ornaments = handlers({
  11809: ({ info }, { id }) => lock(info, id, true),
  11810: ({ info }, { id }) => lock(info, id, false),
})

/** A locked ornament can't be used up. */
function lock({ ornamentsMap }: Player['info'], id: unknown, isLock: boolean) {
  const ornament = ornamentsMap[whole(id)]
  // Checked before the flag is written, so a refused request changes nothing.
  if (!ornament) throw new Refusal('尚未拥有')
  ornament.isLock = isLock
  return { ornaments: ornament }
}
