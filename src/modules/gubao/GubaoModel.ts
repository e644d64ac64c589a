import { DBMgr } from '#managers/DBMgr.ts'
import { type Growth, treasurePairs, treasureScore } from '#managers/db/treasures.ts'
import { RedMgr } from '#managers/RedMgr.ts'
import type { Row } from '#model/db.ts'
import { onReturnToLogin } from '#model/featureState.ts'
import type { ById } from '#model/LoginSnapshot.ts'
import { SceneModel } from '#model/SceneModel.ts'
import { UserModel } from '#model/UserModel.ts'
import type { Num } from '#types'
import { int, num } from '#utils/num.ts'
import type { GubaoCallInfo } from './messages.ts'

/** The first universal fragment is for treasures of this quality. */
const LOWEST_QUALITY = 2

/** Rules of the treasures. */
export class GubaoModel {
  private static _gubaoRedShowNum = 0
  private static _gubaoLianPageredNum = 0
  private static _gubaoCurrencyFragmentList: readonly number[] | undefined

  private static draws: { counters: GubaoCallInfo; until: number } | undefined

  /** The animation of the light behind a treasure, by its quality. */
  static readonly gubaoQualityEff: Readonly<ById<string>> = { 2: 'lv', 3: 'lan', 4: 'zi', 5: 'cheng', 6: 'hong' }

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

  /**
   * Known once the page of the draws has asked for them on this game day. A draw may be answered after that page was closed
   * and opened again.
   */
  static get drawsToday(): GubaoCallInfo | undefined {
    return this.draws && UserModel.instance.servertime < this.draws.until ? this.draws.counters : undefined
  }
  static set drawsToday(counters: GubaoCallInfo) {
    this.draws = { counters, until: SceneModel.getEveryDayRefreshTime() }
  }

  static clearAll(): void {
    this._gubaoRedShowNum = 0
    this._gubaoLianPageredNum = 0
    this.draws = undefined
  }

  /** The universal fragments, from the lowest quality on. */
  static get gubaoCurrencyFragmentList(): readonly number[] {
    this._gubaoCurrencyFragmentList ??= DBMgr.setting('GUOBAO_CURRENCY_FRAGMENT').split('|').map(Number)
    return this._gubaoCurrencyFragmentList
  }

  /** The item that stands in for fragments of a quality. */
  static gubaoCurrencyFragment(quality: Num): number | undefined {
    return this.gubaoCurrencyFragmentList[num(quality) - LOWEST_QUALITY]
  }

  static getGubaoScore(id: Num, lv: number, starLv: number): number {
    return treasureScore(clamped(id, lv, starLv))
  }

  static getGubaoAttributeMap(id: Num, lv: number, starLv: number): ById<number> {
    return Object.fromEntries(treasurePairs(clamped(id, lv, starLv)))
  }

  static getZhibaoSkill(skill: Num): Row<'SkillDB'> | undefined {
    return DBMgr.data.SkillDB[skill]
  }

  static getGubaoSkill(skill: Num): Row<'GubaoSkillDB'> | undefined {
    return DBMgr.data.GubaoSkillDB[skill]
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

function clamped(id: Num, lv: number, starLv: number): Growth {
  return { id, lv: Math.min(lv, DBMgr.getGubaoMaxLv(id)), starLv: Math.min(starLv, DBMgr.gubaoMaxStarLv(id)) }
}

onReturnToLogin(() => GubaoModel.clearAll())
