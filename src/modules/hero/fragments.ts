import { DBMgr } from '#managers/DBMgr.ts'
import { ownedHero } from '#managers/red/heroes.ts'
import { UserModel } from '#model/UserModel.ts'
import type { Role } from './heroLooks.ts'

export interface FragmentProgress {
  count: number
  /** What he takes to join, or for his next star; nothing at his last star. */
  needed: number | undefined
  /** From 0 to 1; whole at his last star. */
  share: number
  text: string
}

/** How far the player's fragments of a hero go. */
export function fragmentProgress(role: Role): FragmentProgress {
  const hero = ownedHero(role.id)
  const count = UserModel.instance.getItemNum(role.debrisItemsID)
  if (hero && hero.starLv >= role.maxStar) return { count, needed: undefined, share: 1, text: `${count}` }
  const needed = hero ? (DBMgr.heroStarUp(role.id, hero.starLv)?.requirDebris ?? 0) : role.synthesisNum
  return { count, needed, share: count < needed ? count / needed : 1, text: `${count}/${needed}` }
}
