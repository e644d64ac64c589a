/*
 * Gives one view of real and made-up players, so that callers can ask for creatures, names and
 * faces by role. A real player's creatures come from his stored map, or are none without one. A
 * made-up player's are worked out anew at each call from his uId.
 */
import type { CreaturRecord } from '#model/LoginSnapshot.ts'
import type { PlayerFace } from '#modules/creatur/messages.ts'
import { infoOf, isBot, owned, type Player, type PlayerRecord, seeded, strengthOf } from '#server/kit.ts'
import { allKinds, creatureId, rollCreature, topQuality } from './birth.ts'

export type Role = Readonly<PlayerRecord>

const CREATURES_PER_BOT = 3

export function ownCreature({ info }: Player, id: unknown): CreaturRecord {
  return owned(info.creaturMap, id, '尚未拥有该灵兽')
}

/** A made-up player always has the same ones: the stronger he is, the better. */
export function creaturesOf(role: Role): readonly CreaturRecord[] {
  const { uId } = role
  if (!isBot(uId)) return Object.values(infoOf(role).creaturMap ?? {})
  // The same generator orders the kinds and is then handed to each roll, so one draw more or less
  // changes what made-up players own.
  const random = seeded(uId)
  // Quality falls by one with each creature but stops at 1: a best of 2 gives 2, 1 and 1.
  const best = Math.ceil(strengthOf(uId) * topQuality())
  return allKinds()
    .map(kind => ({ kind, order: random() }))
    .sort((one, other) => one.order - other.order)
    .slice(0, CREATURES_PER_BOT)
    .map(({ kind }, index) => rollCreature(creatureId(uId, index), kind, Math.max(1, best - index), random))
}

export const nameOf = (role: Role): string => infoOf(role).baseInfo.name

export function faceOf(role: Role): PlayerFace {
  const { baseInfo, tianDaoId } = infoOf(role)
  const { userPic, userLv, userHeadsFrame, userHeadsFrameExt } = baseInfo
  return { uId: role.uId, userName: nameOf(role), userPic, userLv, userHeadsFrame, userHeadsFrameExt, tianDaoId }
}

export const botsAround = ({ turn, sId }: Player): Role[] => turn.roles(sId).filter(({ uId }) => isBot(uId))
