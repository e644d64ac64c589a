/*
 * Draws a stage's tollgates as boxes on one strip, moves its bar and arrow along with the walking
 * hero, and makes won items fly to him. After a redraw a pending reward is played first; its
 * effect clears it and calls autoHandler after a delay, while without one autoHandler runs at once
 * unless the strip was reset. Boxes are named by tollgate id, which is how the effect finds the
 * one to mark as passed. Without kunlunInfo neither strip nor flight starts.
 */
import { ItemView } from '#common/ItemView.ts'
import { Label, type Node, type Point, Sprite, stopTweens, tween } from '#engine'
import { TimeMgr } from '#koru/ticker/TimeMgr.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import type { Pair } from '#model/db.ts'
import type { ById } from '#model/LoginSnapshot.ts'
import type { Num } from '#types'
import { fillRows } from '#utils/fillRows.ts'
import type { KunlunAsImmortal } from '../KunlunAsImmortal.ts'
import { KunlunModel } from '../KunlunModel.ts'
import { hasItems, placeOf, type Tollgate } from '../rules.ts'

// The strip of the stage's twenty tollgates, the next great first reward, and what flies to the hero.

const STRIP_WIDTH = 1108
const BOX = { prize: 0.55, end: 0.7 }
const LAST_INDEX = 19
const Frame = { PRIZE: 'dk_kldx_touxiang', OPEN: 'dk_kldx_weiwancheng', DONE: 'dk_kldx_yiwancheng' } as const
/**
 * Counted from the start of the flight. The last cell needs about 1.27 seconds (0.27 delay, then
 * 0.3 + 0.2 + 0.2 + 0.3), so the ascent may go on while late cells are still in the air.
 */
const DECISION_SECONDS = 1

const frameOf = (frame: string) => `ui/xunxian#${frame}`
const iconOf = (item: Num) => `icon/${DBMgr.data.itemsDB[item]?.icon ?? ''}`
/**
 * Twenty gates leave 19 gaps of about 58.3. The lower bound of 1 keeps a strip of one gate, or
 * none, from dividing by zero or less.
 */
const spacingOf = (gates: readonly Tollgate[]) => STRIP_WIDTH / Math.max(1, gates.length - 1)

/**
 * If an item occurs twice in the pairs, the later amount replaces the earlier one; they aren't
 * added up.
 */
export const pairsOf = (rewards: readonly Pair[]): ById<Num> => Object.fromEntries(rewards)

/** Twenty tollgates of a stage; after a reset those of the next. What was just won flies last, or the ascent goes on. */
export function initNormalReward(screen: KunlunAsImmortal, stage?: number, tollgate?: number, reset = false): void {
  const { kunlunInfo } = KunlunModel
  if (!kunlunInfo) return
  drawStrip(screen, stage ?? kunlunInfo.stageId, tollgate ?? kunlunInfo.tollgateId, reset)
  const reward = screen._data?.reward
  if (reward) {
    screen.initRobot()
    screen.rewardEffect(reward)
  } else if (!reset) screen.autoHandler()
}

function drawStrip(screen: KunlunAsImmortal, stage: number, passed: number, reset: boolean): void {
  const gates = KunlunModel.getFirstReward(stage, false, reset)
  const spacing = spacingOf(gates)
  const last = gates.at(-1)
  const end = screen.need('strip/firstReward')
  fillRows(screen.need('strip/boxes'), gates, (box, gate, index) => {
    // The last gate's prize is shown by the separate node at the end of the strip, so its own box
    // keeps the plain open or done frame and full size.
    const hasPrize = hasItems(gate.firstReward) && (gate.id > passed || gate === last)
    box.name = String(gate.id)
    box.x = index * spacing
    box.scale = hasPrize && gate !== last ? BOX.prize : 1
    const done = gate.id <= passed ? Frame.DONE : Frame.OPEN
    box.need('', Sprite).src = frameOf(hasPrize && gate !== last ? Frame.PRIZE : done)
    showIcon(box, hasPrize && gate !== last ? gate : undefined)
  })
  end.active = last !== undefined && hasItems(last.firstReward)
  if (last && end.active) {
    end.scale = BOX.end
    showIcon(end, last)
    end.need('num', Label).text = DBMgr.formatNum(Number(last.firstReward[0]?.[1] ?? 0))
  }
  // Progress is negative when it has no place on this strip, and then the bar is empty. With a
  // progress of 3 of 20 gates the bar is about 175 wide and the arrow stands at 175 - 554 = -379,
  // because its x counts from the middle of the strip.
  const way = reset ? 0 : Math.max(0, KunlunModel.getProgress(passed, gates)) * spacing
  const [bar, arrow] = [screen.need('strip/bar'), screen.need('strip/arrow')]
  // A walk's tween that still runs would overwrite the width and place set below.
  for (const node of [bar, arrow]) stopTweens(node)
  bar.width = way
  arrow.x = way - STRIP_WIDTH / 2
  arrow.active = !reset && KunlunModel.getCurIndex() > 0
}

function showIcon(box: Node, gate: Tollgate | undefined): void {
  const icon = box.need('icon', Sprite)
  icon.node.active = gate !== undefined
  if (gate) icon.src = iconOf(gate.firstReward[0]?.[0] ?? 0)
}

/** The arrow goes along with the hero. Behind the last tollgate the next stage's strip begins. */
export function moveStrip(screen: KunlunAsImmortal, seconds: number): void {
  const { kunlunInfo, nextId } = KunlunModel
  if (!kunlunInfo) return
  const gates = KunlunModel.getFirstReward(kunlunInfo.stageId)
  const done = KunlunModel.getProgress(kunlunInfo.tollgateId, gates)
  const [bar, arrow] = [screen.need('strip/bar'), screen.need('strip/arrow')]
  for (const node of [bar, arrow]) stopTweens(node)
  // The hero stands on the last gate, so there is no further box to move to. The next strip
  // replaces this one after a tenth of the walking time: 1.6 seconds give 160 ms. The screen may
  // have gone by then, hence the check.
  if (done === LAST_INDEX) {
    TimeMgr.setTimeout(() => {
      if (screen.valid) drawStrip(screen, kunlunInfo.stageId + 1, nextId ?? 0, false)
    }, 100 * seconds)
    return
  }
  if (done < 0) return
  // The walk starts before tollgateId is raised, so the target is one place beyond the progress:
  // from 4 the bar grows to 5 gaps, about 292.
  const way = (done + 1) * spacingOf(gates)
  tween(bar).to(seconds, { width: way }).start()
  tween(arrow)
    .to(seconds, { x: way - STRIP_WIDTH / 2 })
    .start()
}

export function initFirstReward(screen: KunlunAsImmortal): void {
  const gate = KunlunModel.getLastReward()
  const panel = screen.need('first')
  panel.need('view').active = gate !== undefined
  if (!gate) return
  const [item = 0] = gate.firstReward[0] ?? []
  // Tollgates still to climb: a reward at place 10 with the hero at 7 gives 3. At 0 or below the
  // text says that it can be claimed.
  const ahead = placeOf(gate.id) - KunlunModel.getCurIndex()
  const name = DBMgr.data.itemsDB[item]?.name ?? ''
  panel.need('view/plate/lab', Label).text =
    ahead > 0 ? DBMgr.getLang(2323 /* 再登{0}层可得{1} */, ahead, name) : DBMgr.getLang(2324 /* 已可领取{0} */, name)
  panel.need('view/icon', Sprite).src = iconOf(item)
  panel.need('view/art', Sprite).src = `icon/${gate.artisticCharacters}2`
}

// --- the flight

const CELLS = 10
const CELL_SCALE = 0.7
const GAP_SECONDS = 0.03
const HERO_SHARE = 0.6
const LIFT = 100
/** From the blow until the last item has reached the hero. */
export const REWARD_FLIGHT_SECONDS = 1.4

/** Each item leaps off the beaten guard and flies to the hero. Then the ascent goes on, if it does so by itself. */
export function rewardEffect(screen: KunlunAsImmortal, rewards: ById<Num>): void {
  if (!KunlunModel.kunlunInfo) return
  // Missing when the strip shows another stage; the flight goes on without marking a box.
  const box = screen.need('strip/boxes').find(String(KunlunModel.kunlunInfo.tollgateId))
  if (box) {
    box.need('', Sprite).src = frameOf(Frame.DONE)
    box.scale = 1
    showIcon(box, undefined)
  }
  // walk.ts redraws the positions before it calls this, so the beaten guard is one place behind
  // the one that guardAhead would give. If there is none at that index, the last guard stands in.
  const beaten = screen.guards[screen.robotIndex - 2] ?? screen.guards.at(-1)
  // Nobody sees it in the background.
  if (beaten && !screen.isUnseen) {
    for (const item of Object.keys(rewards)) throwItem(screen, beaten.node, item)
  }
  // Cleared so that the next initNormalReward doesn't play the same reward again. The call below
  // also comes when nothing was thrown, or an ascent in the background would stop here.
  screen._data = undefined
  screen.scheduleOnce(() => screen.autoHandler(), DECISION_SECONDS)
}

function throwItem(screen: KunlunAsImmortal, origin: Node, item: string): void {
  // The number of cells is fixed and says nothing about the amount won. They start 0.03 seconds
  // apart, the earlier ones lying on top.
  for (let index = 0; index < CELLS; index++) {
    const cell = screen.path.add(ItemView.create())
    Object.assign(cell, { id: item, showtip: false, scale: CELL_SCALE, z: CELLS - index })
    cell.place(origin.x, origin.y)
    // Each cell picks its own side and leap: 10 to 40 sideways and 50 to 120 up, then it lands 20
    // further out at the height it came from.
    const side = Math.random() < 0.5 ? 1 : -1
    const [dx, up] = [10 + 30 * Math.random(), 50 + 70 * Math.random()]
    tween<Node>(cell)
      .delay(GAP_SECONDS * index)
      .to(0.3, { x: origin.x + dx * side, y: origin.y + up, angle: 130 }, 'cubicOut')
      .to(0.2, { x: origin.x + (dx + 20) * side, y: origin.y, angle: 359 }, 'cubicIn')
      .delay(0.2)
      .call(() => flyToHero(screen, cell))
      .start()
  }
}

/** Over everything else on the screen, in an arc. */
function flyToHero(screen: KunlunAsImmortal, cell: Node): void {
  // Taken while the cell still hangs on the path; once it is added to the screen below, its old
  // coordinates would mean another place.
  const start = screen.node.toLocal(cell.toWorld())
  const body = DBMgr.data.RoleDB[screen._battlist[0] ?? '']
  const hero = screen.node.toLocal(screen.hero.node.toWorld())
  const end = { x: hero.x, y: hero.y + HERO_SHARE * (body?.high[1] ?? 0) }
  // Bend point of a simple arc. The two heights are added, not averaged: from y 100 to y 200 it
  // lies at 400.
  const bend = { x: (start.x + end.x) / 2, y: start.y + end.y + LIFT }
  // Turns the one bend point into the two control points that the curve takes, each two thirds of
  // the way to it: from x 0 with a bend at 150 that is 100.
  const towards = (from: Point) => ({
    x: from.x + (2 * (bend.x - from.x)) / 3,
    y: from.y + (2 * (bend.y - from.y)) / 3,
  })
  screen.node.add(cell)
  cell.place(start.x, start.y)
  tween<Node>(cell)
    .curve(0.3, towards(start), towards(end), end)
    .call(() => cell.destroy())
    .start()
}
