/*
 * Connects a new strip to the outside: taps on its buttons, global messages, and two requests, one
 * of them delayed. What the strip's own nodes and timers don't cover is undone in one end handler.
 * The handlers themselves live on the strip or in march.ts.
 */
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import { Http } from '#koru/net/Http.ts'
import { TickerMgr } from '#koru/ticker/TickerMgr.ts'
import { onRequestTap } from '#koru/ui/locks.ts'
import type { HangUp } from '#src/HangUp.ts'
import { listChapters, unrollScroll } from './chapterChange.ts'
import { askClearanceEvent } from './clearanceEvent.ts'
import { objectStrikes } from './march.ts'

/** Seconds of game time: the screen comes first. */
const MAIN_TASKS_DELAY = 2

export function startUp(strip: HangUp): void {
  listChapters(strip)
  bindTaps(strip)
  listen(strip)
  const mainTasks = TickerMgr.setTimeout(MAIN_TASKS_DELAY, () => Http.send(12201, {}, strip.updateMainRspd))
  // The delayed request runs on the global ticker, not on the strip's timers, so it has to be
  // cleared by hand.
  strip.timers.onEnd(() => {
    TickerMgr.clearTimeout(mainTasks)
    // These lie over the whole screen, and would outlive the main screen.
    for (const node of strip.fastRunNodes) node.destroy()
    // The avatar's arrival lifts this lock too, but the strip may end before he gets there.
    strip.blocksInput = false
  })
  strip.showMainTalk()
  askClearanceEvent(strip)
}

function bindTaps(strip: HangUp): void {
  const { bottom, view } = strip
  const taps = [
    [view.need('fight/profit'), strip.profitHandler],
    [view.need('zandorActivity'), strip.on_zandorActivity_tap],
    [bottom.need('btnfight'), strip.fightHandler],
    [bottom.need('test'), strip.testHandler],
    [bottom.need('right/main'), strip.mainHandler],
    [bottom.need('right/btnpq'), strip.pqHandler],
    [bottom.need('right/btnfast'), strip.fastHandler],
    [bottom.need('right/btn_main_zandor'), strip.zandorHandler],
  ] as const
  // The wrapper keeps the touch event from reaching the handlers as an argument.
  for (const [button, run] of taps) button.on('touchend', () => run())
  onRequestTap(bottom.need('right/an_zhucheng_gonghui'), strip.onGuild)
  // While `_tranform` is set, a change of size leaves the scroll alone.
  strip._node.on('size', () => strip._tranform || unrollScroll(strip))
}

/** The return to the login ends all of these. */
function listen(strip: HangUp): void {
  MsgMgr.on('ENEMYDIE', strip.enemyDieHandler)
  MsgMgr.on('ENEMYREADYDIE', strip.enemyReadyDie)
  MsgMgr.on('HANGUPHIT', strip.hitOn)
  // Not bound to this strip: it gets the caster from the message and drops those who aren't marked
  // `isHangUp`.
  MsgMgr.on('EXESKILL', objectStrikes)
  MsgMgr.on('FASTFIGHT', strip.fastFight)
  MsgMgr.on('REWARDEFFECT', strip.rewardEffect)
  // Sent by the frame update as well whenever the pace changes, so that the spirit switches
  // between its standing and moving animation.
  MsgMgr.on('UPDATEHANGUP', strip.updateShouyi)
  MsgMgr.on('BACKMAIN', strip.backMain)
  // A window may have claimed a box, or raised the main heroes.
  MsgMgr.on('BACKMAIN', strip.updateBoxEffect)
  MsgMgr.on('BACKMAIN', strip.updateLv)
  MsgMgr.on('UPDATELV', strip.updateLv)
  MsgMgr.on('HANGUPTASKGUIDE', strip.taskGuide)
  MsgMgr.on('TASKGUIDEHANGUPBOX', strip.taskGuideBox)
  MsgMgr.on('UPDATEMAINPRO', strip.updateMainRspd)
  MsgMgr.on('UPDATAZANDORACTIVITY', strip.updatabZandorActivity)
}
