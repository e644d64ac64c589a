import { DBMgr } from '#managers/DBMgr.ts'
import { RedMgr } from '#managers/RedMgr.ts'
import { onReturnToLogin } from '#model/featureState.ts'
import { UserModel } from '#model/UserModel.ts'
import type { Num } from '#types'
import { int, num } from '#utils/num.ts'

/** The first universal fragment is for treasures of this quality. */
const LOWEST_QUALITY = 2

/** Rules of the treasures. */
export class GubaoModel {
  private static _gubaoRedShowNum = 0
  private static _gubaoLianPageredNum = 0

  /** 1 once the page of treasures was seen in this login; what is set is added, up to 1. */
  static get gubaoRedShowNum(): number {
    return this._gubaoRedShowNum
  }
  static set gubaoRedShowNum(more: number) {
    if (this._gubaoRedShowNum + more > 1) return
    this._gubaoRedShowNum += more
    RedMgr.updateRed(RedMgr.GUBAO_SHOW)
  }

  /** The same for the tab on which they gain stars. */
  static get gubaoLianPageredNum(): number {
    return this._gubaoLianPageredNum
  }
  static set gubaoLianPageredNum(more: number) {
    if (this._gubaoLianPageredNum + more > 1) return
    this._gubaoLianPageredNum += more
    RedMgr.updateRed(RedMgr.GUBAOLH)
  }

  static clearAll(): void {
    this._gubaoRedShowNum = 0
    this._gubaoLianPageredNum = 0
  }

  /** The item that stands in for fragments of a quality. */
  static gubaoCurrencyFragment(quality: Num): number | undefined {
    const item = DBMgr.setting('GUOBAO_CURRENCY_FRAGMENT').split('|')[num(quality) - LOWEST_QUALITY]
    return item === undefined ? undefined : int(item)
  }

  /** Whether all treasures of a suite have so many stars. */
  static isAllSuiteStar(suite: Num, star: number): boolean {
    const { gubaoMap } = UserModel.instance
    return DBMgr.data.GubaoSuiteDB[suite]?.number.every(id => int(gubaoMap[id]?.starLv, -1) >= star) ?? false
  }

  /** Whether a step of a suite can be taken that wasn't yet. */
  static isCanActiveSuit(suite: Num): boolean {
    const taken = UserModel.instance.gubaoSuiteMap[suite]?.star ?? Number.NEGATIVE_INFINITY
    const steps = DBMgr.data.GubaoSuiteDB[suite]?.suiteLevel ?? []
    return steps.some(step => taken < step && this.isAllSuiteStar(suite, step))
  }
}

onReturnToLogin(() => GubaoModel.clearAll())
