/*
 * Decides which buttons of the activity column are on offer, and folds the column away on a tap.
 * The refreshers work out whether their activity is there and pass the answer to `offerButton`,
 * which marks the button and then lets the idle strip adjust it. Folding relies on those marks,
 * since a folded button is inactive and could not otherwise be told from one that is not offered.
 * The new hero event and the limited gifts have buttons of their own, driven by a countdown that
 * steps once a second.
 */
import { Label, marks, type Node, Skeleton, type TouchInfo } from '#engine'
import { Feature } from '#enums/Feature.ts'
import { Tool } from '#koru/utils/Tool.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { RedMgr } from '#managers/RedMgr.ts'
import { ActivityModel } from '#model/ActivityModel.ts'
import { SceneModel } from '#model/SceneModel.ts'
import { ActivityGroup } from '#model/scene/activities.ts'
import { UserModel } from '#model/UserModel.ts'
import { limitGiftModel } from '#modules/limitGift/limitGiftModel.ts'
import { NewHeroActyModel } from '#modules/NewHeroActy/NewHeroActyModel.ts'
import { GROWTH_TEMPLATE } from '#modules/OpeningCelebration/growth.ts'
import type { MainUI } from '#src/MainUI.ts'
import { setOpened } from './entrances.ts'

/** The buttons of the activity column that the idle strip shows too. */
export const STRIP_OFFERS: readonly string[] = ['firstCharge', 'btn_qiri', 'btnPayGift']

/** The strip has the last word on whether the button shows in the present view. */
export function offerButton(screen: MainUI, name: string, opened: boolean): void {
  // Switches the node on or off as well, so the strip has to be updated after it, not before.
  setOpened(screen._activitys.need(name), opened)
  screen._hangup.updateAtys()
}

export function updateWelfBtnView(screen: MainUI): void {
  // Leaves the button as it is, rather than hiding it, while the feature is not opened.
  if (!DBMgr.data.FunctionUnlockDB[Feature.WELFARE]?.opened) return
  offerButton(screen, 'btnWelfare', SceneModel.activityList.length > 0)
}

export function refeshQiriBtn(screen: MainUI): void {
  const activity = SceneModel.getWarOrderConfig(ActivityGroup.CELEBRATION, GROWTH_TEMPLATE)
  offerButton(screen, 'btn_qiri', activity !== undefined)
}

export function refreshSiginEightBtn(screen: MainUI): void {
  offerButton(screen, 'btnSiginEight', SceneModel.checkEightSigin())
}

export function updateBtnChargeVisable(screen: MainUI): void {
  offerButton(screen, 'btnCharge', SceneModel.openPayUIList().length > 0)
}

export function updateDailyDoEntranceEffect(screen: MainUI): void {
  const button = screen._activitys.need('btn_qiri')
  // A folded button is inactive too and keeps its old animation until a later call finds it
  // showing.
  if (!button.active) return
  const animation = RedMgr.isRed(RedMgr.DAILYDOACT) ? 'uiEft_bizuo2' : 'uiEft_bizuo1'
  button.need('btn_qiri/uiEft_bizuo', Skeleton).setAnimation(0, animation, true)
}

function collapses(button: Node): boolean {
  const { opened = false, funId = 0 } = marks(button)
  // Only an explicit 0 in `display` lets a button fold; one without a feature row stays in view,
  // and one that was never marked opened is left out, so that unfolding cannot bring it up.
  return opened && DBMgr.data.FunctionUnlockDB[funId]?.display === 0
}

/** A tap collapses or expands the column of the present view; without one it is only drawn as it is. */
export function onShensuoBtn(screen: MainUI, touch?: TouchInfo): void {
  const onStrip = screen._hangupnode.active
  // City and strip each remember their own state, so folding one leaves the other alone.
  const flag = onStrip ? 'shensuo2' : 'shensuo1'
  if (touch) screen[flag] = !screen[flag]
  const collapsed = screen[flag]
  // On the strip the other buttons are not touched at all, since unfolding would switch them on
  // there.
  const buttons = screen._activitys.children.filter(
    one => collapses(one) && (!onStrip || STRIP_OFFERS.includes(one.name)),
  )
  for (const button of buttons) button.active = !collapsed
  screen._btn_shensuo.scaleX = collapsed ? -1 : 1
  // The dot on the arrow stands in for those of the buttons that are folded away.
  screen._shensuoRed.active = collapsed && buttons.some(button => button.need('red').active)
}

export function isShowNewHeroActBtn(screen: MainUI): void {
  const activity = SceneModel.funOpen(Feature.NEW_HERO_EVENT) ? NewHeroActyModel.getCurMainActTb() : undefined
  const runs = activity !== undefined && ActivityModel.activityIsValid(activity.id)
  screen._uiLeft.need('btnNewHeroActy').active = runs
  // This may be called again while the countdown runs, so the old timer goes first; it also has to
  // stop when the event no longer runs.
  screen.unschedule(screen.newHeroActyTime)
  if (runs) startCountdown(screen, screen.newHeroActyTime)
}

/** The timer goes on after the event's end, since it begins anew. */
export function newHeroActyTime(screen: MainUI): void {
  const seconds = NewHeroActyModel.getMainActySurplusTime()
  screen._uiLeft.need('btnNewHeroActy').active = seconds > 0
  if (seconds > 0) NewHeroActyModel.updateTimeView(seconds, screen.newHeroActTimeLbl)
}

export function isShowLimitGiftBtn(screen: MainUI): void {
  // An active button means that its countdown is already scheduled, so a repeated call adds no
  // second one.
  if (screen.limitGiftBtn.active || !Object.keys(UserModel.instance.limimtGift).length) return
  screen.limitGiftBtn.active = true
  startCountdown(screen, screen.limitGiftTime)
}

export function limitGiftTime(screen: MainUI): void {
  const button = screen.limitGiftBtn
  const { time, num } = limitGiftModel.getMinTime()
  // Has to be compared before the label is overwritten below: going from 3 gifts to 2 updates the
  // badge once, and the following seconds leave it alone.
  if (button.need('numLab', Label).text !== `${num}`) RedMgr.updateRed(RedMgr.LIMITGIFT)
  if (time <= 0) {
    // Being inactive again is what allows `isShowLimitGiftBtn` to start a new countdown for a
    // later gift.
    button.active = false
    screen.unschedule(screen.limitGiftTime)
    return
  }
  limitGiftModel.isSHow()
  // A single gift shows neither number nor dot; both appear from 2 on.
  button.need('numLab').active = button.need('reddi').active = num > 1
  button.need('numLab', Label).text = num
  button.need('timeLab', Label).text = Tool.formatDate(time)
}

/** Scheduled before its first step, which may end it. */
function startCountdown(screen: MainUI, step: () => void): void {
  screen.schedule(step, 1)
  step()
}
