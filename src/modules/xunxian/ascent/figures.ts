/*
 * Places and dresses the figures on the path, taking positions from placeOnPath and state from
 * KunlunModel. A drawing through initRolePos first clears the schedule by way of initPlayerTip,
 * places the hero if robotIndex is still 0, and prepares the next guard unseen; calling
 * _roleCallFun reveals him. initRobot uses the last guard figure for the beaten one. Guards get
 * their model through dress, while the hero and the other player load theirs directly.
 */
import { Label, type Node, Skeleton, Sprite, stopTweens } from '#engine'
import { ActEnums } from '#enums/ActEnums.ts'
import { ResMgr } from '#koru/manager/ResMgr.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import type { KunlunAsImmortal } from '../KunlunAsImmortal.ts'
import { KunlunModel } from '../KunlunModel.ts'
import { isBossGate, type Tollgate, tollgateOf } from '../rules.ts'
import { FALLEN_SHARE, placeOnPath, REACH, STEP } from './geometry.ts'
import { hearStrike } from './walk.ts'

// Who stands on the path: the hero, the guards ahead and behind him, and another player.

const HEROES = 3
const FULL = 10_000
const SHADOW = { boss: 4, hero: 1 }
const NAME_GAP = 10
const FIRST_SPEECH = 2134
const SPEECHES = 7
const SPEECH_SECONDS = 5
/** Where other players rest. */
const RESTS = [
  { x: 3030, y: 820 },
  { x: 6254, y: 1800 },
  { x: 9400, y: 2700 },
] as const

export const isAllDown = (screen: KunlunAsImmortal): boolean => screen._dieList.length >= HEROES

export function initRolePos(screen: KunlunAsImmortal): void {
  const place = KunlunModel.getCurIndex()
  screen.initPlayerTip()
  // Later drawings leave the hero where he stands. A reset sets robotIndex back to 0, which brings
  // him here again.
  if (!screen.robotIndex) placeHero(screen, place)
  // Counts from 1 and takes the figures in turn: with two guards it runs 1, 2, 1, 2.
  screen.robotIndex = (screen.robotIndex % screen.guards.length) + 1
  const guard = screen.guards[screen.robotIndex - 1]
  const gate = KunlunModel.getRobotActorId()
  if (guard) {
    resetGuard(guard.node)
    const { x, y } = placeOnPath(place + 1)
    guard.node.place(x, y)
    guard.node.opacity = 0
    if (gate) showGuard(guard, gate)
  }
  screen._roleCallFun = () => {
    if (guard && gate) guard.node.opacity = 255
  }
  screen.need('layer/lab', Label).text = `${DBMgr.getLang(1006 /* 当前层数 */)}：${place}`
}

/** The view follows him. */
function placeHero(screen: KunlunAsImmortal, place: number): void {
  // At place 4 with all heroes down this is 4.8 steps, so he lies at x 1.139 + 4.8 * 757.04 =
  // 3634.931. The path shifts back by the same 4.8 steps, which keeps him at the same spot on the
  // screen.
  const steps = place + (isAllDown(screen) ? FALLEN_SHARE : 0)
  const { x, y } = placeOnPath(steps)
  screen.hero.node.place(x, y)
  screen.path.place(-steps * STEP.x, -steps * STEP.y)
  hearStrike(screen)
}

function resetGuard(node: Node): void {
  // Figures are reused, and a tween still running would pull this one away from its new place.
  stopTweens(node)
  node.angle = 0
}

function showGuard(figure: Skeleton, gate: Tollgate): void {
  const isBoss = isBossGate(gate)
  const role = KunlunModel.getHeroId(gate)
  const scale = gate.proportion / FULL
  dress(figure, gate, role)
  figure.setAnimation(0, ActEnums.IDLE, true)
  figure.need('shadow').scale = isBoss ? SHADOW.boss : SHADOW.hero
  figure.need('di').active = isBoss
  for (const [name, isShown] of [
    ['lab', !isBoss],
    ['lab2', isBoss],
  ] as const) {
    const label = figure.need(name, Label)
    label.text = isShown ? gate.guardName : ''
    // Undoes the figure's own scale and mirroring, so names read the right way round at one size.
    // With a proportion of 12000 the figure has -1.2 and the label -1/1.2, which multiply to 1.
    label.node.scaleX = -1 / scale
    label.node.scaleY = 1 / scale
  }
  figure.need('lab').y = (DBMgr.data.RoleDB[role]?.high[1] ?? 0) - NAME_GAP
}

/** Guards look down the path. */
function dress(figure: Skeleton, gate: Tollgate, role: number): void {
  const scale = gate.proportion / FULL
  figure.node.scaleX = -scale
  figure.node.scaleY = scale
  ResMgr.loadSpine(`role/${gate.actorID}`, figure, () => KunlunModel.initRoleAni(role, figure))
}

/** The guard whom the last challenge has beaten lies before the hero. */
export function initRobot(screen: KunlunAsImmortal): void {
  const place = KunlunModel.getCurIndex()
  const gate = tollgateOf(KunlunModel.kunlunInfo?.tollgateId ?? 0)
  const figure = screen.guards.at(-1)
  // At place 0 nobody has been beaten yet.
  if (!place || !gate || !figure) return
  const { x, y } = placeOnPath(place)
  resetGuard(figure.node)
  figure.node.place(x + REACH.x, y + REACH.y)
  figure.node.opacity = 255
  figure.need('di').active = false
  for (const name of ['lab', 'lab2']) figure.need(name, Label).text = ''
  dress(figure, gate, KunlunModel.getHeroId(gate))
  figure.setAnimation(0, ActEnums.DIE)
  // Without a payload the death isn't played again: he already lies there.
  if (!screen._data) figure.showLastFrame()
}

/** Another player rests a little further up, and says something now and then. This ends all that was scheduled. */
export function initPlayerTip(screen: KunlunAsImmortal): void {
  // Anything scheduled earlier is lost here, so a delayed call for the same drawing has to be
  // scheduled after initRolePos.
  screen.unschedule()
  const { userName, userModel } = KunlunModel
  const figure = screen.need('path/player', Skeleton)
  const role = DBMgr.data.RoleDB[userModel ?? 0]
  figure.node.active = Boolean(userName && role)
  if (!role) return
  // Three tollgates share a rest: places 0 to 3 give the first, 4 to 6 the second, and 7 onwards
  // the third.
  const rest = RESTS[Math.min(RESTS.length, Math.max(1, Math.ceil(KunlunModel.getCurIndex() / 3))) - 1] ?? RESTS[0]
  figure.node.place(rest.x, rest.y)
  figure.need('name', Label).text = userName ?? ''
  ResMgr.loadSpine(`role/${role.actorID}`, figure, () => KunlunModel.initRoleAni(role.id, figure))
  figure.setAnimation(0, ActEnums.IDLE, true)
  const speak = () => {
    figure.need('talk/lab', Label).text = DBMgr.getLang(FIRST_SPEECH + Math.round(SPEECHES * Math.random()))
  }
  speak()
  screen.schedule(speak, SPEECH_SECONDS)
}

export function showHeroFigure(screen: KunlunAsImmortal, hero: string | undefined, isDown: boolean): void {
  const role = DBMgr.data.RoleDB[hero ?? '']
  const { hero: figure } = screen
  figure.node.active = role !== undefined
  if (!role) return
  // Scales are in ten-thousandths, and a missing one counts as full size.
  figure.node.scale = (role.roleScale[3] ?? FULL) / FULL
  ResMgr.loadSpine(`role/${role.actorID}`, figure, () => KunlunModel.initRoleAni(role.id, figure))
  // A fallen hero's animation doesn't loop and jumps to its end, so he is shown lying and not
  // falling again.
  figure.setAnimation(0, isDown ? ActEnums.DIE : ActEnums.IDLE, !isDown)
  if (isDown) figure.showLastFrame()
  screen.need('strip/arrow/head/icon', Sprite).src = `icon/${role.icon}`
}
