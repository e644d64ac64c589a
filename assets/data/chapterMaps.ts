// What the maps of the chapters show, and where things lie on them. The tables and the maps' pictures are both made from
// this.

type Point = readonly [x: number, y: number]

/** x counts from the map's left edge, y upwards from its middle. */
export const MAP = { w: 1800, h: 720 } as const
/** The picture of the route: as wide as the map, and so high around this y. */
export const ROUTE = { y: 85, h: 260 } as const

/** Of a map, one for each checkpoint. */
export const POINTS = 10
/** The points keep to what the narrowest screen shows between its buttons. */
const FIRST_X = 430
const GAP = 104
const PATH_STEPS = 4
/** From a point to its box: beside it, or right below its number. */
const BOX = { side: 52, drop: 40, below: 72 } as const
/**
 * Heights of the points, for each chapter. The last one lies low, since an event's button hangs over it;
 * where the world boss and the beasts have come, the first one lies between what they say.
 */
const HEIGHTS = [
  [25, 70, 35, 100, 150, 95, 40, 85, 110, 50],
  [90, 35, 80, 140, 90, 30, 75, 135, 80, 35],
  [35, 95, 145, 100, 45, 90, 150, 115, 75, 30],
  [25, 60, 30, 80, 45, 105, 70, 130, 95, 50],
  [80, 55, 130, 85, 40, 100, 55, 25, 80, 35],
  [80, 50, 110, 65, 155, 105, 55, 25, 70, 45],
] as const

/**
 * For each chapter its two battlegrounds, under "prefab/bgs/", and the number of the first checkpoint on the second. Its map
 * shows both.
 */
export const chapterGrounds = [
  ['jiaotu', 'tanggu', 8],
  ['sanglin', 'qingqiu', 7],
  ['haibin', 'liubo', 6],
  ['xueling', 'zhongshan', 6],
  ['huangquan', 'youdu', 6],
  ['tianmen', 'buzhou', 7],
] as const

export const mapName = (chapter: number): string => `chapter${chapter}_map`

/** The place on the route at a map point, counted from 0, or a share of the way to the next one. */
export function routeAt(chapter: number, point: number): Point {
  const heights = HEIGHTS[(chapter - 1) % HEIGHTS.length] ?? []
  const heightOf = (index: number) => heights[Math.min(Math.max(index, 0), POINTS - 1)] ?? 0
  const before = Math.floor(point)
  const eased = (1 - Math.cos((point - before) * Math.PI)) / 2
  return [FIRST_X + GAP * point, heightOf(before) + (heightOf(before + 1) - heightOf(before)) * eased]
}

/** Under a side on which the route rises, so that the box covers neither the route nor the avatar. */
function boxPlace(chapter: number, point: number): Point {
  const [x, y] = routeAt(chapter, point)
  const side = [1, -1].find(way => routeAt(chapter, point + way)[1] > y)
  return side ? [x + side * BOX.side, y - BOX.drop] : [x, y - BOX.below]
}

const texts = (point: Point) => point.map(value => String(Math.round(value)))

/** The map columns of a row of `ThreadChapterDB`. */
export function chapterMapColumns(chapter: number) {
  const segment = Array.from({ length: POINTS }, (_, point) => routeAt(chapter, point)[0] / MAP.w)
  return { chapterMap: mapName(chapter), lineCoordinate: [texts([0, ROUTE.y])], segment }
}

/**
 * The map columns of a row of `ThreadCheckpointsDB`, by its id. Each checkpoint has a map point of its own, so that the
 * marker "1-5" is the checkpoint that tasks and locks call so.
 */
export function checkpointMapColumns(id: number, hasBox: boolean) {
  const [chapter, point] = [Math.floor(id / 100), (id % 100) - 1]
  const steps = point < POINTS - 1 ? PATH_STEPS : 1
  return {
    plotPoint: (chapter - 1) * POINTS + point + 1,
    coordinate: Array.from({ length: steps }, (_, step) => texts(routeAt(chapter, point + step / PATH_STEPS))),
    coordinates: hasBox ? texts(boxPlace(chapter, point)) : [],
  }
}
