import { type Node, type Point, stage } from '#engine'
import type { KunlunAsImmortal } from '../KunlunAsImmortal.ts'
import { KunlunModel } from '../KunlunModel.ts'
import { isAllDown } from './figures.ts'
import { FALLEN_SHARE, STEP, stepsFrom } from './geometry.ts'

/** Clouds and mountains move by this share of the way. */
const FAR_SHARE = 0.05
export const FAR_LAYERS = ['cloud1', 'middle', 'cloud2'] as const
export const TILES = ['tiles/tile1', 'tiles/tile2'] as const

const FIRST_TILES = [
  { x: -1900.94, y: -1218.23 },
  { x: 1982.73, y: -66.24 },
] as const
/** From a tile to the one that follows it: the two are drawn a little apart. */
const NEXT_TILE = [
  { x: 3683.775, y: 1044.595 },
  { x: 3883.669, y: 1151.993 },
] as const
const FAR_HOMES = { cloud1: { x: -200, y: 60 }, middle: { x: 0, y: 0 }, cloud2: { x: 100, y: -60 } } as const

const put = (node: Node, { x, y }: Point) => node.place(x, y)

/** Two tiles of ground take turns: whichever is behind the screen goes ahead of the other. */
export function initBgPos(screen: KunlunAsImmortal): void {
  const place = KunlunModel.getCurIndex()
  for (const name of FAR_LAYERS) put(screen.need(name), stepsFrom(FAR_HOMES[name], -place * FAR_SHARE))
  const tiles = TILES.map(name => screen.need(name))
  if (!screen.isInitBg) {
    screen.isInitBg = true
    const steps = place + (isAllDown(screen) ? FALLEN_SHARE : 0)
    for (const [index, home] of FIRST_TILES.entries()) if (tiles[index]) put(tiles[index], stepsFrom(home, -steps))
  }
  for (let left = screen.count; left > 0 && moveAhead(tiles); left--);
}

function moveAhead(tiles: readonly Node[]): boolean {
  const index = (tiles[0]?.x ?? 0) < (tiles[1]?.x ?? 0) ? 0 : 1
  const [tile, other, way] = [tiles[index], tiles[1 - index], NEXT_TILE[index]]
  if (!tile || !other || !way || tile.x + tile.width >= -stage.width / 2) return false
  tile.place(other.x + way.x, other.y + way.y)
  tile.z++
  return true
}

export const farStep = { x: -FAR_SHARE * STEP.x, y: -FAR_SHARE * STEP.y }
