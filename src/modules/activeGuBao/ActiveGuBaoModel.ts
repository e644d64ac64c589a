import { DBMgr } from '#managers/DBMgr.ts'
import { TipMgr } from '#managers/TipMgr.ts'
import type { Row } from '#model/db.ts'
import { UserModel } from '#model/UserModel.ts'
import type { Num } from '#types'

/** Rules of the active treasures: they share a level, and each has its own stars. */
export class ActiveGuBaoModel {
  static get maxActiveGuBaoStarLv(): number {
    return DBMgr.activeGuBaoStarUpArr.length
  }

  /** Whether the player has the fragments of one that he lacks. */
  static isCanActiveActiveGuBao(id: Num): boolean {
    const row = DBMgr.data.ActiveGubaoDB[id]
    const { activeGubaoMap } = UserModel.instance
    return row !== undefined && !activeGubaoMap[id] && TipMgr.checkItem(row.debrisId, row.synthesisNum, false)
  }

  /** Whether one can gain a star. */
  static isCanLianHuaActiveGuBao(id: Num): boolean {
    const star = UserModel.instance.activeGubaoMap[id]?.star
    const fragment = DBMgr.data.ActiveGubaoDB[id]?.debrisId
    const step = DBMgr.data.ActiveGubaoStarUpDB[star ?? '']
    if (star === undefined || !fragment || !step || star >= this.maxActiveGuBaoStarLv) return false
    return TipMgr.checkItems([[fragment, step.debrisQuantity]], false)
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

function nextLevel(): Row<'ActiveGubaoLvUpDB'> | undefined {
  return DBMgr.data.ActiveGubaoLvUpDB[UserModel.instance.activeGubaoLv + 1]
}

function canReach(level: Row<'ActiveGubaoLvUpDB'> | undefined): boolean {
  return level !== undefined && TipMgr.checkItems(level.consumeItemsID, false)
}
