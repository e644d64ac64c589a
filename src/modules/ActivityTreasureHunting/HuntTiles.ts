import { ItemView } from '#common/ItemView.ts'
import { SktBase } from '#common/SktBase.ts'
import { Component, type Node, Skeleton, Sprite, tween } from '#engine'
import { TimeMgr } from '#koru/ticker/TimeMgr.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import type { ById } from '#model/LoginSnapshot.ts'
import type { HuntBoard, HuntCall } from './messages.ts'
import { gridPlaces, openedFrom, placeInRing, SPECIAL_TILE, type Tile, tilesOfRing, walkLength } from './rules.ts'

const RINGS = [1, 2, 3]
const ARROWS: Readonly<Record<number, string>> = { 1: 'shang', 2: 'you', 3: 'xia', 4: 'zuo' }
const STEP_MS = 22
/** The marker's speed on the outer rings. */
const MARKER_SPEED = 3
const KNOCK_SECONDS = 0.9
const FADE_SECONDS = 0.5
/** Between two tiles that a special one opens. */
const NEXT_TILE_SECONDS = 0.01
const FIRST_TILE_SECONDS = 0.001

/** The tiles of the board, and how a call plays on them. */
export class HuntTiles extends Component {
  /** How fast the marker plays in the innermost ring, and how long its steps there are. */
  effTimeScale = 0.6
  speedScale = 0.8
  /** The nodes of each ring, in ring order. */
  private readonly _cellMap: ById<Node[]> = {}
  private readonly rows = new Map<Node, Tile>()

  _initMap(board: HuntBoard): void {
    for (const ring of RINGS) {
      const nodes = gridPlaces(ring).flatMap(place => this.node.children[place] ?? [])
      this._cellMap[ring] = nodes
      for (const [place, node] of nodes.entries()) {
        const tile = tilesOfRing(ring)[place]
        if (tile) this.rows.set(node, tile)
        this._refreshItem(node, board)
      }
    }
  }

  /** The piece's ring and those inside it are covered, but for what is open; the rings outside are done. */
  _refreshItem(node: Node, { circleId, openIdList }: Pick<HuntBoard, 'circleId' | 'openIdList'>): void {
    const tile = this.rows.get(node)
    const isCovered = !!tile && tile.circle >= circleId && !openIdList.includes(tile.id)
    const arrow = node.need('uiEft_wb_dikuai')
    node.need('', Sprite).enabled = isCovered
    arrow.active = isCovered && tile.direction > 0
    if (arrow.active) {
      this.scheduleOnce(() => arrow.need('', Skeleton).setAnimation(0, ARROWS[tile?.direction ?? 0] ?? '', true))
    }
  }

  /** Fades all tiles in anew, as the board has them now. */
  fadeIn(board: HuntBoard, seconds: number): void {
    for (const node of this.rows.keys()) {
      this._refreshItem(node, board)
      node.opacity = 0
      tween(node).to(seconds, { opacity: 255 }).start()
    }
  }

  /** Runs the marker to the tile on which the piece lands, or goes there at once, and shows what lies under it. */
  play(call: HuntCall, start: number, skips: boolean, done: () => void): void {
    const landing = DBMgr.row('TreasureHuntingDB', call.cellId)
    if (!landing) {
      done()
      return
    }
    const reveal = () => this._callQiaoEff(landing, () => this._callEndEff(landing, call.cellToRewardMap, done))
    const steps = walkLength(tilesOfRing(landing.circle).length, start, placeInRing(landing), Math.random())
    if (skips) reveal()
    else this._cellEff(landing.circle, steps, start, reveal)
  }

  /** One step of the marker, and the steps after it. */
  _cellEff(ring: number, stepsLeft: number, place: number, arrived: () => void): void {
    if (!this.valid) return
    const tiles = this._cellMap[ring] ?? []
    const isInner = ring === RINGS.at(-1)
    const marker = SktBase.create('effect/uiEft_wb_dikuai', false, 'yidong')
    marker.skt.timeScale = isInner ? (tiles.length / 4) * this.effTimeScale : MARKER_SPEED
    tiles[place % tiles.length]?.add(marker)
    if (stepsLeft === 0) {
      arrived()
      return
    }
    const pause = isInner ? STEP_MS * (2 * ring - 1) * ring * this.speedScale : STEP_MS
    TimeMgr.setTimeout(() => this._cellEff(ring, stepsLeft - 1, place + 1, arrived), pause)
  }

  /** Knocks on the tile. */
  _callQiaoEff(landing: Tile, opened: () => void): void {
    const knock = landing.type === SPECIAL_TILE ? 'uiEft_wb_qiao2' : 'uiEft_wb_qiao1'
    this.nodeOf(landing)?.add(SktBase.create('effect/uiEft_wb_qiao', false, knock))
    this.scheduleOnce(opened, KNOCK_SECONDS)
  }

  _callEndEff(landing: Tile, rewards: ById<ById<number>>, done: () => void): void {
    const node = this.nodeOf(landing)
    if (landing.type !== SPECIAL_TILE) {
      this.showFind(landing, rewards, NEXT_TILE_SECONDS, FADE_SECONDS)
      node?.add(SktBase.create('effect/uiEft_wb_putong', false, 'animation'))
      this.scheduleOnce(done, KNOCK_SECONDS)
      return
    }
    if (node) node.need('uiEft_wb_dikuai').active = false
    const tiles = openedFrom(landing, ({ id }) => rewards[id] !== undefined)
    const delayOf = (count: number) => FIRST_TILE_SECONDS + NEXT_TILE_SECONDS * count
    const end = NEXT_TILE_SECONDS * tiles.length + FIRST_TILE_SECONDS + FADE_SECONDS
    for (const [index, tile] of tiles.entries()) {
      const delay = delayOf(index + 1)
      this.showFind(tile, rewards, delay, end - delay)
      const shine = () => this.nodeOf(tile)?.add(SktBase.create('effect/uiEft_wb_teshu', false, 'animation'))
      this.scheduleOnce(shine, delay)
    }
    this.scheduleOnce(done, end + delayOf(tiles.length))
  }

  private nodeOf(tile: Tile): Node | undefined {
    return this._cellMap[tile.circle]?.[placeInRing(tile)]
  }

  /** Uncovers a tile; what lay under it shows for a moment. */
  private showFind(tile: Tile, rewards: ById<ById<number>>, delay: number, stay: number): void {
    const node = this.nodeOf(tile)
    const [item, count] = Object.entries(rewards[tile.id] ?? {})[0] ?? []
    if (!node || !item) return
    node.need('', Sprite).enabled = false
    const view = node.add(ItemView.create())
    Object.assign(view, { id: item, num: count, opacity: 0 })
    tween(view)
      .delay(delay)
      .to(FADE_SECONDS, { opacity: 255 })
      .delay(stay)
      .call(() => view.destroy())
      .start()
  }
}
