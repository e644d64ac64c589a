import { Tool } from '#koru/utils/Tool.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { type Price, toPrice } from '#modules/summon/rules.ts'
import { int } from '#utils/num.ts'

// The heavenly gate's numbers, for its windows and for the server.

export type GateKind = 'one' | 'ten'

export const CALL_TYPES = { one: 0, ten: 1 } as const
/** The first is the main wish. */
export const GATE_SLOTS = [1, 2, 3] as const

export function gatePrice(kind: GateKind): Price {
  const setting = kind === 'one' ? 'HEAVENLYGATESUMMON_CONSUMEONE' : 'HEAVENLYGATESUMMON_CONSUMETEN'
  return toPrice(Tool.str2Array(DBMgr.setting(setting))[0])
}

export const gateGuarantee = () => int(DBMgr.setting('HEAVENLYGATESUMMON_GUARANTEES'))

/** The server day from which artifacts may be wished for. */
export const artifactDay = () => int(DBMgr.setting('HEAVENLYGATESUMMON_DAY'))

/** All that a draw can give besides the wishes; the first entry is the great prize. */
export const gatePool = () => DBMgr.data.dropDB[DBMgr.setting('HEAVENLYGATESUMMON_MAXGET')]?.itemid ?? []

/** The chances of a wish, of the great prize and of the rest of the pool, in ten-thousandths. */
export function gateOdds(): { wish: number; prize: number; rest: number } {
  const [wish = 0, pool = 0] = Tool.str2Array(DBMgr.setting('HEAVENLYGATESUMMON_ODDS')).map(([, rate]) => int(rate))
  const prize = int(gatePool()[0]?.[3])
  return { wish, prize, rest: pool - prize }
}

export const giftId = () => int(DBMgr.setting('TIANMENQIYUAN_GIFT_ID'))
