import { DBMgr } from '#managers/DBMgr.ts'
import { TipMgr } from '#managers/TipMgr.ts'
import type { Pair, Row } from '#model/db.ts'
import type { ActiveGubaoRecord } from '#model/LoginSnapshot.ts'
import { UserModel } from '#model/UserModel.ts'
import type { Num } from '#types'
import { num } from '#utils/num.ts'

/** Rules of the active treasures: they share a level, and each has its own stars. */
export class ActiveGuBaoModel {
  static get maxActiveGuBaoStarLv(): number {
    return DBMgr.activeGuBaoStarUpArr.length
  }

  /** From ten-thousandths. */
  static attrsToPercent(value: Num): number {
    return num(value) / 100
  }

  /** The stars of all that the player has. */
  static getActiveGuBaoStarNum(): number {
    return Object.values(UserModel.instance.activeGubaoMap).reduce((sum, { star }) => sum + star, 0)
  }

  /** Whether the player has the fragments of one that he lacks. */
  static isCanActiveActiveGuBao(id: Num): boolean {
    const row = DBMgr.data.ActiveGubaoDB[id]
    const { activeGubaoMap } = UserModel.instance
    return row !== undefined && !activeGubaoMap[id] && TipMgr.checkItem(row.debrisId, row.synthesisNum, false)
  }

  /** Whether one can gain a star. */
  static isCanLianHuaActiveGuBao(id: Num): boolean {
    const record = UserModel.instance.activeGubaoMap[id]
    const cost = record && starUpCost(record)
    return cost !== undefined && TipMgr.checkItems(cost, false)
  }

  static isCanUpActiveGuBao(): boolean {
    return canReach(nextLevel())
  }

  /** The same where the next level is a breakthrough. */
  static isCanBreakActiveGuBao(): boolean {
    const next = nextLevel()
    return next?.orderUp === 1 && canReach(next)
  }
}

/** What the next star takes; nothing at the last one. */
export function starUpCost({ id, star }: ActiveGubaoRecord): Pair[] | undefined {
  const treasure = DBMgr.data.ActiveGubaoDB[id]
  const step = star < ActiveGuBaoModel.maxActiveGuBaoStarLv ? DBMgr.data.ActiveGubaoStarUpDB[star] : undefined
  return treasure && step && [[treasure.debrisId, step.debrisQuantity]]
}

function nextLevel(): Row<'ActiveGubaoLvUpDB'> | undefined {
  return DBMgr.data.ActiveGubaoLvUpDB[UserModel.instance.activeGubaoLv + 1]
}

function canReach(level: Row<'ActiveGubaoLvUpDB'> | undefined): boolean {
  return level !== undefined && TipMgr.checkItems(level.consumeItemsID, false)
}
