/*
 * Draws the map of the shown chapter: its pictures, the route, a touchable point for each
 * checkpoint that has a place, and the buttons of side stories. What a node stands for is kept in
 * its marks, by which a redraw knows what to remove and a tap finds its row. The shown chapter
 * follows `_chapterindex`, while the avatar and the travelled route follow `_curCheckpointId`.
 * changeChapterBg builds the points first and then has updateCheckPointState label them.
 */
import { clone, Label, marks, Node, type Point, Skeleton, Sprite, stopTweens, type TouchInfo } from '#engine'
import { UIEnums } from '#enums/UIEnums.ts'
import { ResMgr } from '#koru/manager/ResMgr.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { PlotMgr } from '#managers/PlotMgr.ts'
import { TipMgr } from '#managers/TipMgr.ts'
import type { Row } from '#model/db.ts'
import { UserModel } from '#model/UserModel.ts'
import type { HangUp } from '#src/HangUp.ts'
import type { Num } from '#types'
import { num } from '#utils/num.ts'
import { type Checkpoint, checkpointOf, isMainLinePassed, pointNumber, sectionOf } from './checkpoints.ts'

declare module '#src/engine/marks.ts' {
  interface Marks {
    /** What a map point or a box on the chapter's map stands for, and the checkpoint that holds the box. */
    checkpoint?: Checkpoint
    /**
     * Sets a box apart from a map point, as both can carry a checkpoint; updateCheckPointState
     * passes over nodes that have it.
     */
    boxId?: number
    /** The side story that a button on that map begins. */
    subPlot?: Row<'BranchLineDB'>
  }
}

const POINT_SIZE = 100
/** The avatar stands this far below its map point. */
const AVATAR_DROP = 13
const ROUTE_DELAY_MS = 300

/**
 * `_chapterindex` counts from 0 and the table from 1. The result is undefined when the table has
 * no such chapter.
 */
const shownChapter = (strip: HangUp) => DBMgr.data.ThreadChapterDB[strip._chapterindex + 1]
export const travelledRoute = ({ map }: HangUp) => map.need('bg/pro', Sprite)
/**
 * A missing pair, or one with fewer than two numbers, is no place.
 */
export const isPlace = (pair: readonly Num[] | undefined): pair is readonly Num[] => (pair?.length ?? 0) > 1

/** The tables count x from the map's left edge. */
export const onMap = ({ map }: HangUp, [x, y]: readonly Num[]): Point => ({ x: num(x) - map.width / 2, y: num(y) })

/**
 * Checkpoints that share a map point give the same place. On a map 1000 wide, the coordinate (300,
 * 200) puts the avatar at x -200 and y 187.
 */
export function avatarPlace(strip: HangUp, checkpoint: Checkpoint): Point {
  const { x, y } = onMap(strip, sectionOf(checkpoint)[0]?.coordinate[0] ?? [])
  return { x, y: y - AVATAR_DROP }
}

/** How much of the route lies behind a checkpoint's map point. */
export function routeShare(strip: HangUp, checkpoint: Checkpoint | undefined): number {
  // A checkpoint with plotIndex 3 reads segment[2]. Without a checkpoint the index is -1, which
  // finds nothing and gives 0.
  return shownChapter(strip)?.segment[(checkpoint?.plotIndex ?? 0) - 1] ?? 0
}

/** Adds a node at a place that a table gives. */
export function addToMap(strip: HangUp, node: Node, name: string, place: readonly Num[]): Node {
  const { x, y } = onMap(strip, place)
  node.name = name
  node.active = true
  node.place(x, y)
  return strip.map.add(node)
}

export function changeChapterBg(strip: HangUp): void {
  // Side story buttons carry another mark and so outlive the redraw; createSubPlotsBtn replaces
  // them itself.
  for (const node of strip.map.children) if (marks(node).checkpoint) node.destroy()
  const chapter = shownChapter(strip)
  if (!chapter) return
  strip.drawnCheckpointId = strip._curCheckpointId
  strip.scroll.need('right/title', Label).text = chapter.name
  loadPictures(strip, chapter)
  for (const row of DBMgr.checkpoints[chapter.id] ?? []) {
    const [place] = row.coordinate
    // A checkpoint without a place gets neither a point nor a box.
    if (!isPlace(place)) continue
    const point = addToMap(strip, new Node(), String(row.id), place)
    point.resize(POINT_SIZE, POINT_SIZE)
    point.on('touchend', strip.nodeHandler)
    marks(point).checkpoint = row
    strip.addBox(row)
  }
  strip.updateBoxEffect()
  // Has to follow the loop, because it puts markers on the points that the loop has added.
  strip.updateCheckPointState()
  strip.timers.after(ROUTE_DELAY_MS, strip.updatePro)
}

function loadPictures(strip: HangUp, { chapterMap, lineCoordinate }: Row<'ThreadChapterDB'>): void {
  const path = `others/${chapterMap}`
  const [route, travelled] = [strip.map.need('bg/bar', Sprite), travelledRoute(strip)]
  // The map takes its width from the loaded picture, and onMap halves that width to find x. Both
  // pictures of the route get the same height, so that the travelled part covers the other.
  ResMgr.loadImage(path, strip.map.need('bg', Sprite), ({ width }) => {
    strip.map.width = width
    route.node.x = 0
    route.node.y = travelled.node.y = num(lineCoordinate[0]?.[1])
  })
  ResMgr.loadImage(`${path}1`, route)
  ResMgr.loadImage(`${path}2`, travelled)
  for (const tile of strip._floor) ResMgr.loadImage(`${path}3`, tile.need('', Sprite))
}

export function updateCheckPointState(strip: HangUp): void {
  const { map, avatar, _curCheckpointId: standsAt } = strip
  const current = checkpointOf(standsAt)
  // at the end of the main line the avatar has nowhere to go on to
  const allPassed = isMainLinePassed()
  stopTweens(avatar)
  // The avatar shows only on the map of the chapter in which it stands.
  avatar.active = current?.chapterId === strip._chapterindex + 1
  if (current) Object.assign(avatar, avatarPlace(strip, current))
  for (const point of map.children) {
    const { checkpoint, boxId } = marks(point)
    if (!checkpoint || boxId) continue
    // A marker is cloned from the map's own `big` node once and reused afterwards, so repeated
    // calls don't pile them up.
    const marker = point.find('big') ?? point.add(clone(map.need('big')))
    // Standing at checkpoint 20, a point with id 10 gets the first icon, while 20 and those after
    // it get the second. Once the main line is passed the id alone would leave the last point with
    // the second icon, hence `allPassed`.
    const state = allPassed || checkpoint.id < standsAt ? 'yitongguan' : 'weitongguan'
    marker.active = true
    marker.need('dk_guaji_boss1', Sprite).src = `ui/main#icon_guaji_${state}`
    marker.need('label', Label).text = pointNumber(checkpoint)
  }
}

export function updatePro(strip: HangUp): void {
  travelledRoute(strip).fill = routeShare(strip, checkpointOf(strip._curCheckpointId))
}

/**
 * Only a point beyond the player's current checkpoint answers a tap, with a tip. A node without a
 * checkpoint counts as 0 and stays silent.
 */
export function nodeHandler({ currentTarget: point }: TouchInfo): void {
  const id = marks(point).checkpoint?.id ?? 0
  if (id > UserModel.instance.curCheckpointId) TipMgr.langTip(1152 /* 请先通关前面的关卡 */)
}

export function createSubPlotsBtn(strip: HangUp): void {
  const { map } = strip
  // Old buttons go first, so that the list can be rebuilt at any time without doubles.
  for (const node of map.children) if (marks(node).subPlot) node.destroy()
  for (const story of PlotMgr.unlockSubPlots()) {
    const button = addToMap(strip, clone(map.need('btnEvent')), 'btnEvent', story.coordinates ?? [])
    marks(button).subPlot = story
    button.need('', Skeleton).setAnimation(0, story.dynamicIcon ?? '', true)
    button.on('touchend', strip.on_btnEvent_tap)
  }
}

/**
 * The window gets the tapped node along with the story's row.
 */
export function on_btnEvent_tap({ currentTarget: node }: TouchInfo): void {
  const data = marks(node).subPlot
  if (data) UIMgr.dispatch(UIEnums.SUBPLOT, 'SUBPLOT', { data, node })
}
