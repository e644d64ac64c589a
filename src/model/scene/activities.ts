import { DBMgr } from '#managers/DBMgr.ts'
import { ZandorActivityModel } from '#modules/activity/ZandorActivityModel.ts'
import { Global } from '#src/Global.ts'
import type { Num } from '#types'
import { sameId } from '#utils/num.ts'
import { ActivityModel } from '../ActivityModel.ts'
import type { Row } from '../db.ts'
import { UserModel } from '../UserModel.ts'
import { _payUIMap, activityUIMap, fundTabs, type PayTab } from './routes.ts'
import { checkFunction } from './unlock.ts'

type Activity = Row<'activityDB'>

/** An entry of the activity hall that is no activity. */
export interface OtherEntry {
  id: number
  isOtherActivity: true
  activityId: number
  label: string
  name: number
}

/** Groups of tabs. */
export const ActivityGroup = { WELFARE: 1, ACTIVITIES: 2, CELEBRATION: 3, PAY_FUNDS: 4, DISCOUNTS: 5 } as const
const { WELFARE, ACTIVITIES, PAY_FUNDS, DISCOUNTS } = ActivityGroup

const WELFARE_NAME = 1554
const OTHER = 9999

/** When an activity that would be on offer is left out, by its group and template. */
const leftOut: Readonly<Partial<Record<string, (activity: Activity) => boolean>>> = {
  [`${WELFARE}-22`]: isAnswered,
  [`${WELFARE}-42`]: () => !Global.platform?.isOfficial || Global.audit,
  [`${ACTIVITIES}-4`]: () => ZandorActivityModel.instance.isAllGet(),
  [`${DISCOUNTS}-1`]: isBuyAllNewBag,
}

export function isLeftOut(activity: Activity): boolean {
  return leftOut[`${activity.parameter1}-${activity.activityId}`]?.(activity) ?? false
}

/** Questionnaires are off, or the player answered this one. */
function isAnswered({ activityType }: Activity): boolean {
  const answered = UserModel.instance.comActivityInfoMap?.surveyList
  const question = DBMgr.data.questionnaireDB[activityType]?.questionID
  return !Global.isQuestionActy || !answered || answered.some(id => sameId(id, question))
}

/** All beginner's packs are bought, each as often as it may be. */
export function isBuyAllNewBag(): boolean {
  const bought = UserModel.instance.comActivityInfoMap?.buyNumMap
  if (!bought) return false
  return Object.values(DBMgr.data.newBagDB).every(({ id, limitQuantity }) => (bought[id] ?? -1) >= limitQuantity)
}

/** What a group of tabs offers; with `all` also what has no page in the hall. */
export function activityOPenList(group: Num, all = false): (Activity | OtherEntry)[] {
  const templates = new Set<number>()
  const offered = (DBMgr.activityparameter1Map[group] ?? []).filter(row => {
    const template = row.activityId
    if (templates.has(template) || !ActivityModel.activityIsValid(row.id)) return false
    if ((!all && !activityUIMap[template]) || isLeftOut(row)) return false
    templates.add(template)
    return true
  })
  offered.sort((a, b) => a.sort - b.sort || a.id - b.id)
  if (!sameId(group, WELFARE) || !Global.isAddGroup) return offered
  return [...offered, { id: OTHER, isOtherActivity: true, activityId: OTHER, label: '', name: WELFARE_NAME }]
}

/** The activities behind the main screen's welfare button, which is always there. */
export function activityList(): (Activity | OtherEntry)[] {
  const now = UserModel.instance.servertime
  const running = (DBMgr.activityparameter1Map[WELFARE] ?? []).filter(
    ({ id }) => ActivityModel.activityIsOpen(id) && (ActivityModel.activityCloseTime(id) || Number.MAX_VALUE) > now,
  )
  return [...running, { id: 2, isOtherActivity: true, activityId: OTHER, label: 'bq_hd_fuli', name: WELFARE_NAME }]
}

/** The activity of a template that a group offers. */
export function getWarOrderConfig(group: Num, template: Num, all = false): Activity | OtherEntry | undefined {
  return activityOPenList(group, all).find(({ activityId }) => sameId(activityId, template))
}

/** The pages of the top-up window: gift packs, the funds that run, and the rest. */
export function openPayUIList(): PayTab[] {
  const tabs = activityOPenList(PAY_FUNDS).flatMap(({ id }) => fundTabs[id] ?? [])
  for (const [key, tab] of Object.entries(_payUIMap)) {
    if (!checkFunction(tab.moduleName, false)) continue
    if (key === '1') tabs.unshift(tab)
    else tabs.push(tab)
  }
  return tabs
}
