import type { Player } from '#server/Player.ts'

/** Uses up what the next game day gives back. */
export function useUpDay({ notes, replies, info }: Player): void {
  Object.assign(notes.kunlun, { resetsLeft: 0 })
  Object.assign(notes.trader, { freeNum: 0, payNum: 1 })
  Object.assign(notes.realm, { fights: 1 })
  Object.assign(replies[12307], { dualNum: 0 })
  Object.assign(replies[13501], { residueNum: 0, residueBuyNum: 0 })
  info.freeRecallNum = 0
}
