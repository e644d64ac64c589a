import { Http } from '#koru/net/Http.ts'
import { DAY_MS, HOUR_MS, MINUTE_MS } from '#koru/utils/time.ts'
import { GmCommand } from '#model/gm.ts'
import { UserModel } from '#model/UserModel.ts'
import { GuildDuelModel } from '#modules/guild/guiildDuel/GuildDuelModel.ts'
import { nextMatchTime } from '#modules/guild/guiildDuel/rules.ts'
import { joinGuild } from './guilds.ts'
import type { Wait } from './sample.ts'

/** How long after the match a moment of each phase lies, in milliseconds. */
const DUEL_MOMENTS = {
  matching: 10 * MINUTE_MS,
  preparing: 40 * MINUTE_MS,
  fighting: 12 * HOUR_MS,
  settling: 17 * HOUR_MS,
}

/** Milliseconds from a time to the next such moment. */
export function untilDuel(phase: keyof typeof DUEL_MOMENTS, now: number): number {
  return (nextMatchTime(now) + DUEL_MOMENTS[phase] - now) % DAY_MS
}

/** Shows a window of the duel in one of its phases. */
export const inDuel = (phase: keyof typeof DUEL_MOMENTS, show: () => void) => async (wait: Wait) => {
  await joinGuild(wait)
  const minutes = Math.round(untilDuel(phase, UserModel.instance.servertime) / MINUTE_MS)
  Http.send(10004, { gmId: GmCommand.CLOCK, param1: '0', param2: '0', param3: String(minutes) })
  // the client hears the time only when it logs in
  UserModel.instance.servertime += minutes * MINUTE_MS
  await wait()
  GuildDuelModel.sendActiveInfo()
  GuildDuelModel.sendMutualInfo()
  await wait()
  show()
}
