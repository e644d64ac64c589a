/*
 * Switches the main screen between city and strip, and drives the strip frame by frame. Showing
 * restores the checkpoint, schedules the fight and asks for the idle state; hiding cancels the
 * march and empties the field. `isShow` guards both against a second call, and the music and guide
 * triggers follow it. The frame update runs the countdowns, announces changes of pace and moves
 * the march on while the pace is above standing.
 */
import { Sprite } from '#engine'
import { Feature } from '#enums/Feature.ts'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import { GuideMgr } from '#managers/GuideMgr.ts'
import { GuideTrigger } from '#managers/guide/kinds.ts'
import { SceneModel } from '#model/SceneModel.ts'
import { SkillBase } from '#scene/skills/SkillBase.ts'
import type { HangUp } from '#src/HangUp.ts'
import { placeEventNode, showButtons } from './buttons.ts'
import { callOffChapterChange, unrollScroll } from './chapterChange.ts'
import { advance, paintTeam } from './march.ts'
import { restoreChapter } from './progress.ts'
import { Pace } from './StripState.ts'
import { Sound } from './sounds.ts'

const MARCH_DELAY_MS = 1000
const COLUMN_DELAY_MS = 200
const POLL_SECONDS = 60

function switchView(strip: HangUp, toStrip: boolean): void {
  const root = strip._node
  strip.view.active = toStrip
  root.need('bg').active = root.need('chat').active = !toStrip
  strip.field.need('profit').active = toStrip
  strip.bottom.need('right/change/img', Sprite).src = `ui/main#an_zhucheng_${toStrip ? 'guihua' : 'rushi'}`
  showButtons(strip, toStrip)
}

export function show(strip: HangUp): void {
  if (strip.isShow) return
  callOffChapterChange(strip)
  strip._talktime = 0
  strip.isShow = true
  switchView(strip, true)
  strip.scroll.active = strip.field.active = true
  strip.chapters.active = false
  strip.timers.after(COLUMN_DELAY_MS, strip.updateAtys)
  strip.spirit.node.active = SceneModel.funOpen(Feature.IDLE_INCOME)
  // Has to come before `initPos`, which reads the checkpoint and the `newChapter` flag that are
  // settled here.
  restoreChapter(strip)
  strip.initPos()
  strip.rqstHangup()
  strip.updateNext()
  strip.createSubPlotsBtn()
  strip.backMain()
  placeEventNode(strip)
  MsgMgr.emit('UPDATEMAINRED')
}

export function forceShow(strip: HangUp): void {
  // Without this `show` would return at once on a strip that counts as shown.
  strip.isShow = false
  strip.show()
}

export function initPos(strip: HangUp): void {
  unrollScroll(strip)
  // Started before the painting, because `paintTeam` hangs up its unseen figures only while
  // `_starttime` is set. The second of delay gives the pictures time to load.
  strip.startTimer('_starttime', MARCH_DELAY_MS, strip.startFight)
  paintTeam(strip)
  strip.scroll.need('right/shen').active = SceneModel.newChapter
  // The background is redrawn only if it was drawn for another checkpoint.
  if (strip.drawnCheckpointId !== strip._curCheckpointId) strip.changeChapterBg()
}

export function hide(strip: HangUp): void {
  if (!strip.isShow) return
  // Set before `backMain`, which would otherwise choose the strip's music and trigger.
  strip.isShow = false
  strip.stopFast()
  callOffChapterChange(strip)
  // A start or a new group still pending would put fighters back onto the field that `initMain` is
  // about to empty.
  strip.cancelTimers('_starttime', '_atktime', '_createtime')
  strip.initMain()
  strip.backMain()
  MsgMgr.emit('UPDATEMAINRED')
}

export function initMain(strip: HangUp): void {
  switchView(strip, false)
  strip.updateAtys()
  strip._node.need('ui_left').active = true
  strip.bottom.need('lv').active = strip.bottom.need('mainHeroLv').active = false
  strip.clearall()
  MsgMgr.emit('GUIXUGINITONHOOKREWARD')
}

/** Nothing covers the main screen any more. */
export function backMain(strip: HangUp): void {
  // The fast run and a fight keep their own sound, and no guide may step in there.
  if (strip._fast || SceneModel.isInFight()) return
  MsgMgr.emit('SOUND', strip.isShow ? Sound.STRIP_MUSIC : Sound.CITY_MUSIC)
  GuideMgr.trigger(strip.isShow ? GuideTrigger.BACK_ON_STRIP : GuideTrigger.BACK_IN_CITY)
}

export function taskGuide(strip: HangUp): void {
  strip.show()
  MsgMgr.emit('TASKGUIDETARGET')
}

export function update(strip: HangUp, dt: number): void {
  if (!strip.isLive) {
    // Costs little when repeated in each frame, since an empty field is left untouched.
    strip.clearall()
    return
  }
  if (SceneModel.fightcd > 0) SceneModel.fightcd -= dt
  if (runsOut(strip, '_talktime', dt)) strip.showTalk()
  if (runsOut(strip, '_maintalktime', dt)) strip.showMainTalk()
  strip._passtime += dt
  // `rqstHangup` sets the counter back to 0, so this sends one poll and not one per frame.
  if (strip._passtime >= POLL_SECONDS) strip.rqstHangup()
  for (const node of strip.content.children) if (node instanceof SkillBase && node.valid) node.update(dt)
  if (strip._state !== strip._moveSpeed) {
    // Stored before the message goes out, because `updateShouyi` picks the animation by `_state`.
    strip._state = strip._moveSpeed
    MsgMgr.emit('UPDATEHANGUP')
  }
  if (strip._moveSpeed > Pace.STAND) advance(strip, dt)
}

/**
 * True just in the frame that crosses zero: 0.01 left and a `dt` of 0.016 give -0.006 and true.
 * From then on the countdown rests until someone sets it above 0 again.
 */
function runsOut(strip: HangUp, countdown: '_talktime' | '_maintalktime', dt: number): boolean {
  if (strip[countdown] <= 0) return false
  strip[countdown] -= dt
  return strip[countdown] <= 0
}
