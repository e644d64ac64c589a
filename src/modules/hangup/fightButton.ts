/*
 * Decides what the fight button shows and what a tap on it does. updateNext works out whether a
 * next step is pending, a new chapter or a walk to the next plot point, and updateLv shows which
 * level still locks the checkpoint. fightHandler goes through these in order: refusals, the
 * pending step, the cooldown, the player's level and the heroes' levels, and only then opens the
 * checkpoint. nextHandler uses up the pending step and starts it.
 */
import { Label, platform, Sprite } from '#engine'
import { Feature } from '#enums/Feature.ts'
import { UIEnums } from '#enums/UIEnums.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { PlotMgr } from '#managers/PlotMgr.ts'
import { PlotTrigger } from '#managers/plot/kinds.ts'
import { RedMgr } from '#managers/RedMgr.ts'
import { TipMgr } from '#managers/TipMgr.ts'
import { SceneModel } from '#model/SceneModel.ts'
import { UserModel } from '#model/UserModel.ts'
import { MAIN_HERO_COUNT } from '#modules/hero/levelRules.ts'
import type { HangUp } from '#src/HangUp.ts'
import { beginChapterChange } from './chapterChange.ts'
import { type Checkpoint, chapterOf, checkpointOf, currentCheckpoint, isMainLinePassed } from './checkpoints.ts'
import { CHAPTER_WAITS } from './progress.ts'

const WALK_DELAY_MS = 100

export function updateNext(strip: HangUp): void {
  const { newChapter } = SceneModel
  // Either step makes the button lead onward instead of into a fight. A new chapter goes before a
  // walk, both here and in nextHandler.
  strip._next = strip._nextplot || newChapter
  strip.fightBtnState = newChapter ? 'xiayizhang' : 'zhandou'
  if (newChapter) {
    // Stored until nextHandler removes it, which is when the player sets out for the chapter.
    platform.storage.set(strip._passkey, CHAPTER_WAITS)
    RedMgr.updateRed(RedMgr.CHAPTERREWARD)
  } else if (strip._nextplot) {
    // A tap on the button may start the walk first.
    strip.timers.after(WALK_DELAY_MS, () => strip._nextplot && strip.toNextPlot())
  }
  strip.bottom.need('btnfight/state', Sprite).src = `ui/main#btn_guaji_${strip.fightBtnState}`
  strip.updateLv()
}

export function updateLv(strip: HangUp): void {
  const row = currentCheckpoint()
  if (!row) return
  const { userLv, mainHeroList, info } = UserModel.instance
  const [levelLock, heroLock] = [strip.bottom.need('lv'), strip.bottom.need('mainHeroLv')]
  levelLock.need('lb', Label).text = row.leaderLv + DBMgr.getLang(1351 /* 级开启 */)
  levelLock.active = strip.isShow && userLv < row.leaderLv
  // The heroes are counted only when the player's own level suffices, since the level lock goes
  // first.
  if (userLv >= row.leaderLv) {
    // A hero that isn't in the map counts as level 0. If level 20 is required and the heroes have
    // 25, 20 and 18, one is too low; with MAIN_HERO_COUNT at 3 that leaves 2, and the hero lock
    // shows.
    const tooLow = mainHeroList.filter(id => (info.heroMap[id]?.lv ?? 0) < row.heroTotalLv)
    strip._mainHeroCount = MAIN_HERO_COUNT - tooLow.length
    heroLock.need('lb', Label).text = DBMgr.getLang(
      2124 /* 三名主力达到…级（… */,
      row.heroTotalLv,
      strip._mainHeroCount,
    )
  }
  // Both hang in the same place.
  heroLock.active = strip.isShow && !levelLock.active && strip._mainHeroCount !== MAIN_HERO_COUNT
}

export function fightHandler(strip: HangUp): void {
  const row = currentCheckpoint()
  if (!row || isRefused(strip, row) || strip._fast || strip._tranform) return
  // Brings `_mainHeroCount` up to date before it is compared below.
  strip.updateLv()
  if (strip._next) strip.nextHandler()
  else if (SceneModel.fightcd > 0) TipMgr.langTip(1182 /* 稍事休整，马上就能再… */)
  else if (UserModel.instance.userLv < row.leaderLv) {
    // Without `hangupdata` the tap has no effect.
    if (SceneModel.hangupdata) UIMgr.show(UIEnums.RECOMEND)
  } else if (strip._mainHeroCount === MAIN_HERO_COUNT) {
    PlotMgr.check(PlotTrigger.FIGHT_BUTTON)
    SceneModel.openCheckPointinfo()
  } else {
    const txt = `英雄<color = #c24f4f>${row.heroTotalLv}</c>级解锁（${strip._mainHeroCount}/3）`
    UIMgr.dispatch(UIEnums.COMMONMAINHEROTIP, 'COMMONMAINHEROTIP', { txt, cb: leadToGrowth })
  }
}

/** Says why the main line doesn't go on, if it doesn't. */
function isRefused(strip: HangUp, row: Checkpoint): boolean {
  // The button's own state tells whether the tap would leave the chapter. An unclaimed box holds
  // the player only if it lies in the strip's chapter or an earlier one: standing in chapter 2, a
  // box in chapter 3 doesn't count.
  const leavesChapter = strip.fightBtnState === 'xiayizhang'
  const isEnd = row.id === DBMgr.checkpointIds.at(-1) && (row.preposition === 0 || isMainLinePassed())
  const box = checkpointOf(strip.hasUnget())
  // A player whom old boxes hold in an earlier chapter must still be able to leave it.
  if (isEnd && !leavesChapter) TipMgr.langTip(1525 /* 后续章节敬请期待 */)
  else if (leavesChapter && box && box.chapterId <= chapterOf(strip._curCheckpointId))
    TipMgr.langTip(1516 /* 还有关卡宝箱没有领取 */)
  else if (leavesChapter && PlotMgr.hasUngetSubReward()) TipMgr.langTip(1517 /* 还有支线奖励没有领取 */)
  else return false
  // Reached after any of the tips, so a refusal is announced exactly once.
  return true
}

/** The tower is where heroes earn their levels; before it opens, the roster is the place to go. */
function leadToGrowth(): void {
  if (SceneModel.funOpen(Feature.GUIXU)) UIMgr.show(UIEnums.GUIXU)
  else UIMgr.dispatch(UIEnums.HEROLIST, 'HEROLIST', 1)
}

export function nextHandler(strip: HangUp): void {
  platform.storage.remove(strip._passkey)
  // Cleared before anything starts, so that the delayed walk set up in updateNext finds
  // `_nextplot` false and doesn't begin a second time.
  strip._nextplot = strip._next = false
  // For a chapter change the block lasts until openView or callOffChapterChange lifts it.
  strip.blocksInput = true
  // `newChapter` stays true until the scroll has landed, so a change called off before that can be
  // offered again.
  if (SceneModel.newChapter) beginChapterChange(strip)
  else strip.toNextPlot()
}
