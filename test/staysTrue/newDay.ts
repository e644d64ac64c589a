import { DAY_MS } from '#koru/utils/time.ts'
import { UserModel } from '#model/UserModel.ts'
import type { Player } from '#server/Player.ts'

const NEW_DAY_HOUR = 5
const MONDAY = 1

/** Milliseconds until the next game week begins, by the server's clock. */
export function untilMonday(): number {
  const now = UserModel.instance.servertime
  const next = new Date(now)
  next.setHours(NEW_DAY_HOUR, 0, 0, 0)
  while (next.getDay() !== MONDAY || next.getTime() <= now) next.setTime(next.getTime() + DAY_MS)
  return next.getTime() - now
}

/** Uses up what the next game day gives back. */
export function useUpDay({ notes, replies, info }: Player): void {
  Object.assign(notes.kunlun, { resetsLeft: 0 })
  Object.assign(notes.trader, { freeNum: 0, payNum: 1 })
  Object.assign(notes.realm, { fights: 1 })
  Object.assign(replies[12307], { dualNum: 0 })
  Object.assign(replies[13501], { residueNum: 0, residueBuyNum: 0 })
  info.freeRecallNum = 0
}
