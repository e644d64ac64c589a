import { timeLeftText } from '#common/timeLeft.ts'
import type { Label } from '#engine'
import { Feature } from '#enums/Feature.ts'
import { ItemEnums } from '#enums/ItemEnums.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { RedMgr } from '#managers/RedMgr.ts'
import { ActivityModel } from '#model/ActivityModel.ts'
import type { Row } from '#model/db.ts'
import { SceneModel } from '#model/SceneModel.ts'
import { UserModel } from '#model/UserModel.ts'
import type { ActivityShopInfo } from '#modules/shop/activityShop.ts'
import type { Answer, Num } from '#types'
import type { CallGodRecord, SignInRecord, TrialRecord, WeekCardRecord, WelfareRecord } from './messages.ts'
import type { TrialRanking } from './trialMessages.ts'

type Activity = Row<'activityDB'>

/** The templates of the event's activities. */
const Template = {
  STAR_UP: 29,
  MAIN: 31,
  SIGN_IN: 32,
  SUMMON: 33,
  TRIAL: 34,
  PACKS: 35,
  WEEK_CARD: 36,
  WELFARE: 37,
  SHOP: 38,
} as const

/** The `parameter1` of the activities that are pages of the event's window. */
const PAGE_GROUP = 6

/** The current activity of a template. While none is shown, the first one stands in for it. */
function currentId(template: number): number {
  return ActivityModel.getTemplateCurActivity(template) ?? 1000 * template + 1
}

/** The event around one featured hero: which activities belong to it now, and what the server last said of each. */
export class NewHeroActyModel {
  static readonly curMainActTemplateId = Template.MAIN
  /** The currencies that the summon's windows show. */
  static readonly summonActyhuobiIds = [ItemEnums.GOLD, ItemEnums.LIMITDRAWTICKET] as const

  /** The badges of the summon screens' menu, by entry. */
  static get bottomMenuReds() {
    return [RedMgr.NEWHEROACTYSUMMON, RedMgr.CHOUKA, RedMgr.HEAVENLYGATESUMMON, RedMgr.WEAPONSUMMON] as const
  }

  // The last replies, stored by the pages that ask for them.
  static summonRspdData: Partial<CallGodRecord> = {}
  static signInRspdData: SignInRecord | undefined
  static packageRspdData: Answer<13801> | undefined
  static shopRspdData: ActivityShopInfo | undefined
  static trialInfoRspdData: TrialRecord | undefined
  static trialRankRspdData: TrialRanking | undefined
  static weekCardRspdData: WeekCardRecord | undefined
  static wealfRspdData: WelfareRecord | undefined

  // --- the current activities

  static getCurMainActTb(): Activity | undefined {
    return DBMgr.data.activityDB[currentId(Template.MAIN)]
  }

  /** The featured hero. */
  static getCurMainRoleTb(): Row<'RoleDB'> | undefined {
    return DBMgr.data.RoleDB[this.getCurMainActTb()?.param[0] ?? 0]
  }

  static getStarActyId = () => currentId(Template.STAR_UP)
  static getSigninActyId = () => currentId(Template.SIGN_IN)
  static getSummonActyId = () => currentId(Template.SUMMON)
  static getHeroTrialActyId = () => currentId(Template.TRIAL)
  static getPackageActyId = () => currentId(Template.PACKS)
  static getWeekLyCardActyId = () => currentId(Template.WEEK_CARD)
  static getLimitWeekCardActyId = () => currentId(Template.WEEK_CARD)
  static getWelfareActyId = () => currentId(Template.WELFARE)
  static getShopActyId = () => currentId(Template.SHOP)

  /** The pages of the event's window, ended ones included. */
  static getNewHeroActyOpenPage(): Activity[] {
    return ActivityModel.findActivityByTempId(Template.MAIN)
      .filter(({ parameter1 }) => parameter1 === PAGE_GROUP)
      .sort((a, b) => a.sort - b.sort)
  }

  // --- the time that is left, in seconds

  static getActySurplusTime(id: Num): number {
    return ActivityModel.activityEndRemainder(id)
  }

  static getMainActySurplusTime(): number {
    return this.getActySurplusTime(currentId(Template.MAIN))
  }

  static getSummonActySurplusTime(): number {
    return this.getActySurplusTime(this.getSummonActyId())
  }

  static isActyOver(id: Num): boolean {
    return this.getActySurplusTime(id) <= 0
  }

  static isShowSummonActyBtn(): boolean {
    return SceneModel.funOpen(Feature.NEW_HERO_SUMMON) && !this.isActyOver(this.getSummonActyId())
  }

  /** Writes the time that is left in its two largest units. */
  static updateTimeView(seconds: number, label: Label): void {
    label.text = timeLeftText(seconds)
  }

  // --- rows of its pages

  /** The trial of today. Days without a row of their own repeat the second one. */
  static curHeroTrialTb(): Row<'newHeroActivityTrialDB'> | undefined {
    const id = this.getHeroTrialActyId()
    const rows = DBMgr.newHeroActyTrialMap[id]
    return rows?.[ActivityModel.activityOpenDays(id) - 1] ?? rows?.[1]
  }

  /** The trial's bonus for the player's stars of the featured hero. */
  static curHeroTrialAddTb(): Row<'newHeroActivityTrialAddDB'> | undefined {
    const stars = UserModel.instance.heroMap[this.getCurMainRoleTb()?.id ?? 0]?.starLv ?? 1
    return DBMgr.newHeroActyTrialAddMap[this.getHeroTrialActyId()]?.[stars - 1]
  }

  /** In yuan. */
  static getLimitWeekCardPrice(): number {
    const pricing = DBMgr.data.PricingDB[DBMgr.data.activityDB[this.getLimitWeekCardActyId()]?.pricingId ?? 0]
    return DBMgr.data.RechargeDB[pricing?.rechargeId ?? 0]?.price ?? 0
  }

  /** All activities of the week card share their rows. */
  static getLimitWeekCardDataList(): Row<'newHeroActivityWeekDB'>[] {
    return DBMgr.newHeroActyWeekMap[`${this.getLimitWeekCardActyId()}`.slice(0, 4)] ?? []
  }

  /** The day of the event, from 1 on. */
  static getWelfareActyDay(): number {
    return ActivityModel.activityOpenDays(this.getWelfareActyId())
  }
}
