import * as lists from './lists.ts'
import * as looks from './looks.ts'
import * as oneWear from './oneWear.ts'
import * as owned from './owned.ts'
import * as rules from './rules.ts'

/** From this quality on the player is asked before a soul is transmuted. */
const ADVANCED_QUALITY = 5

/** The souls that are chosen for transmutation, in the order of choosing. */
export class SoulTransform {
  readonly #ids = new Set<number>()

  push(...ids: number[]): void {
    for (const id of ids) this.#ids.add(id)
  }

  remove(id: number): void {
    this.#ids.delete(id)
  }

  indexOf(id: number): number {
    return this.soulList.indexOf(id)
  }

  includes(id: number): boolean {
    return this.#ids.has(id)
  }

  clear(): void {
    this.#ids.clear()
  }

  get length(): number {
    return this.#ids.size
  }

  get soulList(): number[] {
    return [...this.#ids]
  }

  hasAdvancedSoul(): boolean {
    return this.soulList.some(id => rules.qualityOf(owned.ownedSoul(id)) >= ADVANCED_QUALITY)
  }
}

/** Lists, choices and rules of the player's souls. */
export class SoulModel {
  /** The soul that is chosen in the list of the hero's soul window; 0 for none. */
  static heroSoulChooseId = 0
  /** The selection of the transmutation window, while that is open. */
  static soulTransform: SoulTransform | null = null
  /** Quality -> frame of a suite in "ui/HeroSoul". */
  static readonly suiteKuang: Readonly<Record<number, string>> = {
    1: 'dk_shenhun_chongzhubai',
    2: 'dk_shenhun_chongzhulv',
    3: 'dk_shenhun_chongzhulan',
    4: 'dk_shenhun_chongzhuzi',
    5: 'dk_shenhun_chongzhucheng',
    6: 'dk_shenhun_chongzhuhong',
  }

  static filter = lists.filter
  static sort = lists.sort
  static refreshSoul = looks.refreshSoul

  static getOneWear = oneWear.getOneWear
  static suiteMapBubbling = oneWear.suiteMapBubbling
  static suiteCompare = oneWear.suiteCompare
  static soulCompare = oneWear.soulCompare

  static soulMaxLv = rules.soulMaxLv
  static isSoulLvFull = rules.isSoulLvFull
  static soulEnhancemaxChang = rules.soulEnhancemaxChang
  static soulSubArrUnlockCondition = rules.soulSubArrUnlockCondition
  static soulSubAttrMaxChangNum = rules.soulSubAttrMaxChangNum
  static soulSubAttrMaxNum = rules.soulSubAttrMaxNum

  static roleSoulFining = owned.roleSoulFining
  static checkSoulRefine = owned.checkSoulRefine
  static soulRefineConsume = rules.soulRefineConsume
  static soulBacktrackConsume = rules.soulBacktrackConsume
}
