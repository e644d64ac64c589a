import { timeLeftText } from '#common/timeLeft.ts'
import type { Label } from '#engine'
import { Feature } from '#enums/Feature.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { RedMgr } from '#managers/RedMgr.ts'
import { ActivityModel } from '#model/ActivityModel.ts'
import type { Row } from '#model/db.ts'
import { SceneModel } from '#model/SceneModel.ts'
import type { PlayerCache } from '#model/user/PlayerCache.ts'

declare module '#types' {
  interface Messages {
    /** The state of the event's summons. */
    15101: { ask: object; answer: { activityCallGodList?: PlayerCache['newHeroActyCallRed'][] | null } }
  }
}

const MAIN_TEMPLATE = 31
/** Stands in while no activity of the template is shown. */
const FIRST_MAIN_ACTIVITY = 31001
const SUMMON_TEMPLATE = 33
const FIRST_SUMMON_ACTIVITY = 33001

/** The event that brings a new hero. */
export class NewHeroActyModel {
  static getCurMainActTb(): Row<'activityDB'> | undefined {
    return DBMgr.data.activityDB[ActivityModel.getTemplateCurActivity(MAIN_TEMPLATE) ?? FIRST_MAIN_ACTIVITY]
  }

  /** In seconds. */
  static getMainActySurplusTime(): number {
    return ActivityModel.activityEndRemainder(this.getCurMainActTb()?.id ?? FIRST_MAIN_ACTIVITY)
  }

  /** In seconds. */
  static getSummonActySurplusTime(): number {
    return ActivityModel.activityEndRemainder(
      ActivityModel.getTemplateCurActivity(SUMMON_TEMPLATE) ?? FIRST_SUMMON_ACTIVITY,
    )
  }

  static isShowSummonActyBtn(): boolean {
    return SceneModel.funOpen(Feature.NEW_HERO_SUMMON) && this.getSummonActySurplusTime() > 0
  }

  /** The badges of the summon screens' menu, by entry. */
  static get bottomMenuReds() {
    return [RedMgr.NEWHEROACTYSUMMON, RedMgr.CHOUKA, RedMgr.HEAVENLYGATESUMMON, RedMgr.WEAPONSUMMON] as const
  }

  /** Writes the time that is left in its two largest units. */
  static updateTimeView(seconds: number, label: Label): void {
    label.text = timeLeftText(seconds)
  }
}
