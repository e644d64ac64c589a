/*
 * Scrolls the city sideways under the player's finger, turns taps on its buildings into windows,
 * and keeps the buildings' plates in step with what is unlocked. A touch that starts on the city
 * stores its position in `_startx` and `_bgstartx`; the moves scroll by the second, and the
 * touchend of a building compares the first with the release to tell a tap from a drag. The start
 * handler therefore has to run before the other two. Plates are drawn separately, from the unlock
 * rows, whenever `updateNameView` is called.
 */
import { Label, marks, type Node, Skeleton, Sprite, stage, stopTweens, type TouchInfo, tween } from '#engine'
import { Feature } from '#enums/Feature.ts'
import { UIEnums } from '#enums/UIEnums.ts'
import { ResMgr } from '#koru/manager/ResMgr.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import type { Row } from '#model/db.ts'
import { SceneModel } from '#model/SceneModel.ts'
import { UserModel } from '#model/UserModel.ts'
import { showAscent } from '#modules/xunxian/showAscent.ts'
import type { MainUI } from '#src/MainUI.ts'
import { nodeOf } from './entrances.ts'

declare module '#types' {
  interface Events {
    /** The player wants to watch the ascent of Kunlun that went on by itself. */
    CLOSETRUSTEESHIP: []
  }
}

const HALF_CITY_WIDTH = 900
/** A finger that has moved further sideways drags the city and taps nothing. */
const TAP_SLACK = 10
const PRESSED_SCALE = 1.2
const PRESS_SECONDS = 0.1
/** It is only there to be looked at. */
const STUDY = 'btn_shufang'

const windows: Partial<Record<string, UIEnums>> = {
  btn_shop: UIEnums.TRADER,
  btn_gongfang: UIEnums.SAGE,
  btn_jishi: UIEnums.SHOP,
  btn_lilian: UIEnums.DAILYCOPY,
  btn_hundun: UIEnums.CHAOSLABYRINTHSELECT,
  btn_soushen: UIEnums.SUMMON,
  btn_huijuan: UIEnums.HUIJUAN,
  btn_rank: UIEnums.RANK,
  btn_wulian: UIEnums.COMPETITIONENTRANCE,
}

/**
 * Looks at direct children only, so a building nested any deeper gets no touch handlers.
 */
const buildingsIn = (layer: Node) => layer.children.filter(({ name }) => name.startsWith('btn_') && name !== STUDY)

export function bindCity(screen: MainUI): void {
  const { _bg: city, _yuan, _zhong } = screen
  // captured, since a button in the city keeps its touches to itself
  city.on('touchstart', screen.bgStartHandler, undefined, { capture: true })
  city.on('touchmove', screen.bgMoveHandler)
  for (const building of [city.need('bg'), _yuan, _zhong].flatMap(buildingsIn))
    building.on('touchend', screen.bgHandler)
  // Buildings directly in `bg` react to a tap but do not grow while pressed.
  for (const building of [_yuan, _zhong].flatMap(buildingsIn)) {
    building.on('touchstart', screen.bgToushStart)
    building.on('touchcancel', screen.bgTouchCancel)
  }
}

export function bgStartHandler(screen: MainUI, { x }: TouchInfo): void {
  // `_startx` stays put until the next touch, while `_bgstartx` follows the finger.
  screen._startx = screen._bgstartx = x
}

export function bgMoveHandler(screen: MainUI, { x }: TouchInfo): void {
  // Each move passes on just the distance since the last one, so `_bgstartx` has to be advanced
  // afterwards or the city would run ahead of the finger.
  screen.moveBg(x - screen._bgstartx)
  screen._bgstartx = x
}

/** Scrolls the city, but never so far that its edge shows. */
export function moveBg({ _bg: city }: MainUI, dx: number): void {
  // On a stage 750 wide the limit is 900 - 375 = 525, so the city's x stays within -525 and 525.
  // From a width of 1800 on the limit is 0 and the city stays centred.
  const limit = Math.max(0, HALF_CITY_WIDTH - stage.width / 2)
  city.x = Math.min(limit, Math.max(-limit, city.x + dx))
}

export function mainBgMoveTarget(screen: MainUI, target: Node): void {
  // Brings the target to the screen node's x, as far as the limit in `moveBg` lets it; a target
  // near the edge stops short.
  screen.moveBg(screen.node.toWorld().x - target.toWorld().x)
}

function scaleTo(building: Node, scale: number): void {
  // A quick release comes while the building is still growing; without this, two tweens would pull
  // at the same scale.
  stopTweens(building)
  tween(building).to(PRESS_SECONDS, { scale }).start()
}

export function bgToushStart({ currentTarget }: TouchInfo): void {
  scaleTo(currentTarget, PRESSED_SCALE)
}

export function bgTouchCancel({ currentTarget }: TouchInfo): void {
  scaleTo(currentTarget, 1)
}

export function bgHandler(screen: MainUI, touch: TouchInfo): void {
  const { name } = touch.currentTarget
  // Comes before the drag test, so that a building shrinks back after a drag as well.
  scaleTo(touch.currentTarget, 1)
  // A touch that starts at 300 and ends at 310 is still a tap, at 311 it is a drag. Touches marked
  // as the guide's skip the test, and vertical movement never counts.
  if (!marks(touch).guide && Math.abs(screen._startx - touch.x) > TAP_SLACK) return
  const window = windows[name]
  if (window) UIMgr.show(window)
  else if (name === 'btn_penglai') seekImmortals()
  else if (name === 'btn_guixu') {
    UIMgr.show(SceneModel.funOpen(Feature.RACE_TOWERS) ? UIEnums.RACETOWERSELECTET : UIEnums.GUIXU)
    screen._guixuTip.active = false
  }
}

/** What is open of the search for the immortals. */
const Xunxian = { NOTHING: 0, ONLY_KUNLUN: 1, MORE: 2 } as const

export function checkXunxianOpen(): number {
  const open = Object.values(DBMgr.data.FunctionFeaturesDB).filter(
    ({ primaryId, functionId }) => primaryId === Feature.XUNXIAN && SceneModel.funOpen(functionId),
  )
  // `every` is true for an empty list, so without this check nothing open would pass for Kunlun
  // alone.
  if (!open.length) return Xunxian.NOTHING
  return open.every(({ functionId }) => functionId === Feature.KUNLUN) ? Xunxian.ONLY_KUNLUN : Xunxian.MORE
}

function seekImmortals(): void {
  const open = checkXunxianOpen()
  if (open === Xunxian.NOTHING) SceneModel.funOpen(Feature.XUNXIAN, true)
  else if (open === Xunxian.MORE) UIMgr.show(UIEnums.XUNXIANENTRANCE)
  else showAscent()
}

/** By `entryTag`. */
const plateFrames: Partial<Record<number, string>> = {
  1: 'dk_zhucheng_jzbqteshu',
  2: 'dk_zhucheng_jzbq',
  3: 'dk_zhucheng_jzbq2',
}
const LOCKED_PLATE = 'dk_zhucheng_jzbqhui'
/** `entryCondition` */
const BY_LEVEL = 1
const BY_CHECKPOINT = 2

/**
 * A level or checkpoint equal to the parameter is enough: with 20 by level, the plate is hidden at
 * 19 and shown at 20. Rows with any other condition show their plate at once.
 */
function isPlateVisible({ entryCondition, entryParameter }: Row<'FunctionUnlockDB'>): boolean {
  const user = UserModel.instance
  if (entryCondition === BY_LEVEL) return user.userLv >= entryParameter
  return entryCondition !== BY_CHECKPOINT || user.maxCheckpointId >= entryParameter
}

/** A building's plate bears its name, and while it is locked says when it opens. Without a plate it lies dormant. */
export function updateNameView(): void {
  for (const row of Object.values(DBMgr.funUnlockMap)) {
    const plate = row && nodeOf(row.entrance)
    if (!plate) continue
    plate.active = isPlateVisible(row)
    const figure = nodeOf(row.path)?.children[0]?.get(Skeleton)
    const animation = plate.active ? 'animation1' : 'animation'
    // Setting the same animation again would start its loop over at every refresh.
    if (figure && figure.animation !== animation) figure.setAnimation(0, animation, true)
    if (!plate.active) continue
    const isOpen = SceneModel.funOpen(row.id)
    // An open building whose `entryTag` has no frame falls back to the locked plate too.
    ResMgr.loadSpriteFrame('ui/main', (isOpen && plateFrames[row.entryTag]) || LOCKED_PLATE, plate.need('', Sprite))
    plate.need('lockLbl', Label).text = isOpen ? '' : row.entryConditions
    plate.need('nameLbl').active = isOpen
    plate.need('nameLbl2').active = !isOpen
  }
}
