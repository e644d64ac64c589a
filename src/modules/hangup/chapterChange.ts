/*
 * Each stage of the change starts the next: beginChapterChange closes the view and sets a timer,
 * chapterState flies the scroll in, newChapterEffect plays the unsealing, and changeState opens
 * the view again. `_tranform` is true from the closing to the opening and keeps a second closing
 * from starting. The timers of the chain share the name `_chaptertime`, so callOffChapterChange
 * has one name to cancel before it puts the nodes back. The poses of both ends come from one
 * table, which moveTo applies either as a tween or at once.
 */
import { SktBase } from '#common/SktBase.ts'
import { Label, Node, stage, stopTweens, tween } from '#engine'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { GuideMgr } from '#managers/GuideMgr.ts'
import { GuideTrigger } from '#managers/guide/kinds.ts'
import { SceneModel } from '#model/SceneModel.ts'
import { UserModel } from '#model/UserModel.ts'
import type { HangUp } from '#src/HangUp.ts'
import { fillRows } from '#utils/fillRows.ts'
import { screenEdge } from '#utils/screenEdges.ts'
import { showButtons } from './buttons.ts'
import { chapterOf } from './checkpoints.ts'
import { standAt } from './progress.ts'
import { Sound } from './sounds.ts'

// From one chapter to the next: the scroll is rolled up, flies in from the shelf of all chapters, is unsealed and unrolled.

const SHELF = { firstX: 200, gap: 300, /** From a place on the shelf to the scroll that covers it. */ offset: -72 }
/**
 * The scroll has the first scale while it covers a place on the shelf and the second after its
 * flight; unsealing brings it to 1.
 */
const SCALE = { onShelf: 0.56, inFront: 0.62 }
const FLIGHT_DELAY_MS = 500
const FLIGHT_SECONDS = 0.6
const UNSEAL_TIMEOUT_MS = 4000
const UNROLL_SECONDS = 0.4
/**
 * The holder gets this name so that callOffChapterChange can find and destroy it.
 */
const UNSEAL = 'chapterUnlock'

type Pose = Partial<Pick<Node, 'x' | 'y' | 'scale' | 'width'>>
/**
 * The two resting poses of a node, whose path counts from the strip's root. A pose names just the
 * properties that change.
 */
interface Move {
  path: string
  open: Pose
  openSeconds: number
  closed: Pose
  /** Without it the node is in its closed place at once. */
  closeSeconds?: number
}

const PAPER = 'hangup/scroll/mask'

/**
 * The stage's width is read on each call. At a width of 1280 the open rods stand at -640 and 690
 * with 1280 of paper between them. No entry has closeSeconds, so the scroll is rolled up in one
 * step.
 */
function scrollMoves(): Move[] {
  const { width } = stage
  const openSeconds = UNROLL_SECONDS
  return [
    { path: 'hangup/scroll/left', open: { x: -width / 2 }, openSeconds, closed: { x: 43 } },
    { path: 'hangup/scroll/right', open: { x: width / 2 + 50 }, openSeconds, closed: { x: 0 } },
    { path: PAPER, open: { x: 0, width }, openSeconds, closed: { x: 1, width: 0 } },
  ]
}

/** All that leaves the screen while the chapter changes. */
function moves(): Move[] {
  const edge = screenEdge()
  return [
    { path: 'bottom', open: { y: -308 }, openSeconds: 0.3, closed: { y: -650 } },
    { path: 'topui', open: { y: 295 }, openSeconds: 0.3, closed: { y: 800 } },
    { path: 'topright', open: { y: 330 }, openSeconds: 0.3, closed: { y: 600 }, closeSeconds: 0.1 },
    { path: 'activitys', open: { y: 265 }, openSeconds: 0.3, closed: { y: 600 }, closeSeconds: 0.1 },
    { path: 'ui_left', open: { x: 90 - edge }, openSeconds: 0.1, closed: { x: -stage.width - 100 }, closeSeconds: 0.1 },
    {
      path: 'hangup/zandorActivity',
      open: { x: edge - 140 },
      openSeconds: 0.3,
      closed: { x: 1800 },
      closeSeconds: 0.1,
    },
    { path: 'hangup/fight', open: { y: 0, scale: 1 }, openSeconds: 0.4, closed: { y: -600, scale: 2 } },
    ...scrollMoves(),
  ]
}

/**
 * `done` runs at the end of a tween only: with zero seconds, or when the node isn't there, it is
 * not called.
 */
function moveTo({ _node: root }: HangUp, path: string, pose: Pose, seconds = 0, done?: () => void): void {
  // The clearance event's node goes for good once all of its rewards are claimed.
  const node = root.find(path)
  if (!node) return
  // A tween that is still running would go on pulling the node away from the new pose.
  stopTweens(node)
  if (!seconds) Object.assign(node, pose)
  else
    tween(node)
      .to(seconds, pose)
      .call(() => done?.())
      .start()
}

export function unrollScroll(strip: HangUp): void {
  for (const { path, open } of scrollMoves()) moveTo(strip, path, open)
}

const shelfOf = ({ chapters }: HangUp) => chapters.need('view/content')

/**
 * Row 0 is chapter 1, so with chapter 3 reached the items 0 to 2 are open and those from 3 on are
 * sealed. A chapter without a row keeps its place but stays hidden.
 */
export function listChapters(strip: HangUp): void {
  const shelf = shelfOf(strip)
  const reached = chapterOf(UserModel.instance.curCheckpointId)
  const rows = Array.from({ length: DBMgr.chapterMax }, (_, index) => DBMgr.data.ThreadChapterDB[index + 1])
  fillRows(shelf, rows, (item, row, index) => {
    // chapterState sends the items sideways; a flight still under way would overwrite the x set
    // here.
    stopTweens(item)
    item.active = row !== undefined
    item.x = SHELF.firstX + SHELF.gap * index
    item.need('title', Label).text = row?.name ?? ''
    item.need('shen').active = index + 1 > reached
  })
  // The shelf ends half a gap behind the last chapter that has a row: ten chapters give 200 + 300
  // * 9.5 = 3050.
  shelf.width = SHELF.firstX + SHELF.gap * (rows.findLastIndex(Boolean) + 0.5)
}

export function beginChapterChange(strip: HangUp): void {
  strip._curCheckpointId = UserModel.instance.curCheckpointId
  MsgMgr.emit('SOUND', Sound.CHAPTER_CHANGE)
  strip.cancelTimers('_starttime')
  strip.clearall()
  strip.scroll.active = strip.field.active = strip._node.need('MainTaskLayer').active = false
  strip.chapters.active = true
  listChapters(strip)
  // The chapter that is left is hidden because the scroll takes its place. With the shelf 1280
  // wide, item 0 at x 200 leaves the content at -640, while item 5 at x 1700 moves it to -1700.
  const leaving = shelfOf(strip).children[strip._chapterindex]
  if (leaving) {
    leaving.active = false
    // A late chapter lies beyond the screen's edge.
    shelfOf(strip).x = Math.min(-strip.chapters.width / 2, -leaving.x)
  }
  strip.changeState(false)
  MsgMgr.emit('PLOTSOUND', 'juanzhoudakaiguanbi')
  strip.startTimer('_chaptertime', FLIGHT_DELAY_MS, strip.chapterState)
}

/**
 * Items before the chapter that is left go off to the left and those behind it to the right, each
 * by a whole stage width.
 */
export function chapterState(strip: HangUp): void {
  const { scroll, _chapterindex: leaving } = strip
  const shelf = shelfOf(strip)
  for (const [index, item] of shelf.children.entries()) {
    if (index === leaving) continue
    tween(item)
      .by(FLIGHT_SECONDS, { x: index < leaving ? -stage.width : stage.width }, 'quartInOut')
      .start()
  }
  const item = shelf.children[leaving]
  scroll.active = scroll.need('right/shen').active = true
  scroll.scale = SCALE.onShelf
  // The scroll starts exactly over the hidden item: for item 5 that is -1700 + 1700 - 72 = -72,
  // for item 0 it is -640 + 200 - 72 = -512.
  scroll.x = shelf.x + (item?.x ?? 0) + SHELF.offset
  // `leaving` counts from 0 and the table from 1: index 2 is chapter 3, so the chapter to come is
  // 4.
  scroll.need('right/title', Label).text = DBMgr.data.ThreadChapterDB[leaving + 2]?.name ?? ''
  tween(scroll)
    .to(FLIGHT_SECONDS, { x: 0, scale: SCALE.inFront }, 'quartInOut')
    .call(() => {
      strip.chapters.active = false
      // Puts the items that flew apart back in their places, now that the shelf is hidden.
      listChapters(strip)
      // Must be false before the view opens, since updateNext would otherwise offer the next
      // chapter once more.
      SceneModel.newChapter = false
      strip.newChapterEffect()
    })
    .start()
}

export function newChapterEffect(strip: HangUp): void {
  const holder = strip.view.add(new Node(UNSEAL))
  holder.place(85, 2)
  const effect = holder.add(SktBase.create('effect/juanzhoujiesuo'))
  effect.place(-10, -24)
  effect.z = 99
  strip.scroll.need('right/shen').active = false
  MsgMgr.emit('SOUND', Sound.CHAPTER_UNLOCKED)
  // Runs when the effect has completed or when the timeout is over. Cancelling the timer keeps the
  // timeout from opening the view a second time.
  const unroll = () => {
    strip.cancelTimers('_chaptertime')
    holder.destroy()
    moveTo(strip, 'hangup/scroll', { x: 0, scale: 1 }, 0.2, () => strip.changeState(true))
  }
  effect.completedCallBack = unroll
  strip.startTimer('_chaptertime', UNSEAL_TIMEOUT_MS, unroll)
}

/**
 * Closing does nothing while the view is closed already; opening has no such guard.
 */
export function changeState(strip: HangUp, opens: boolean): void {
  if (opens) openView(strip)
  else if (!strip._tranform) {
    strip._tranform = true
    strip.scroll.scale = 1
    for (const { path, closed, closeSeconds } of moves()) moveTo(strip, path, closed, closeSeconds)
  }
}

function openView(strip: HangUp): void {
  strip._tranform = false
  standAt(strip, UserModel.instance.curCheckpointId)
  strip.updateNext()
  strip.bottom.active = strip._node.need('topui').active = strip.field.active = true
  showButtons(strip, true)
  strip.changeChapterBg()
  strip.updatePro()
  strip.startFight()
  // Only the paper's move carries this callback, so the task bar and the guide wait until the
  // scroll is fully unrolled.
  const unrolled = () => {
    showTaskBar(strip)
    GuideMgr.trigger(GuideTrigger.CHAPTER_OPENED, strip._chapterindex + 1)
  }
  for (const { path, open, openSeconds } of moves()) {
    moveTo(strip, path, open, openSeconds, path === PAPER ? unrolled : undefined)
  }
  // Input comes back as soon as the moves have begun, not when they end.
  strip.blocksInput = false
  MsgMgr.emit('PLOTSOUND', 'juanzhoudakaiguanbi')
}

function showTaskBar({ _node: root }: HangUp): void {
  root.need('MainTaskLayer').active = Boolean(UserModel.instance.tgId)
}

/** The view changes in mid-flight: all goes back to its place, and a chapter that is still sealed waits for the next tap. */
export function callOffChapterChange(strip: HangUp): void {
  // Comes before the check because nextHandler blocks input for a walk to the next plot point too,
  // when `_tranform` is not set.
  strip.blocksInput = false
  if (!strip._tranform) return
  strip._tranform = false
  strip.cancelTimers('_chaptertime')
  strip.view.find(UNSEAL)?.destroy()
  // The scroll as a whole is not in the table of moves. This also stops its flight or its growth,
  // whose callbacks would carry the chain on.
  moveTo(strip, 'hangup/scroll', { x: 0, scale: 1 })
  for (const { path, open } of moves()) moveTo(strip, path, open)
  showTaskBar(strip)
  // nextHandler has cleared `_next`; if `newChapter` is still set, this makes the button offer the
  // chapter again.
  strip.updateNext()
}
