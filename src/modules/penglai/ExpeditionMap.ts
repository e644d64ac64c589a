import {
  Component,
  clone,
  type Node,
  type Point,
  Skeleton,
  Sprite,
  stage,
  stopTweens,
  type Tween,
  tween,
} from '#engine'
import { DBMgr } from '#managers/DBMgr.ts'
import type { Expedition, NodeEvent } from './messages.ts'
import { showEventIcon } from './panels/EventPanel.ts'
import { columnOf, eventOf, heightOf, isAdjacent, mapOf, nodeAt, nodeOf } from './rules.ts'

const FADE_STEP_SECONDS = 0.005
const FADE_SECONDS = 0.8
const GLIDE_SECONDS = 0.8
/** The piece's node stays this far from every edge of the screen. */
const SCREEN_MARGIN = 200
const BACKGROUND_SHARE = 0.08
/** A finger that moves further drags the map. */
const MAX_TAP_PIXELS = 12
/** Where the piece stands on a tile. */
const FOOTING_Y = 12

interface Run {
  at(): Expedition
  /** What waits on a node, if the server has told of something. */
  eventAt(node: number): NodeEvent | undefined
}

interface Handlers {
  tap(node: number): void
  /** The piece has arrived; `hasPassed` when tiles have vanished behind it. */
  arrived(hasPassed: boolean): void
}

/** The tiles of one map with the player's piece. It draws, scrolls to the piece and lets it glide, and then may be dragged. */
export class ExpeditionMap extends Component {
  /** Gaps between tiles: they overlap. */
  private readonly _mapSpacingX = -31
  private readonly _mapSpacingY = -55
  private readonly _mapOffset = { x: 0, y: 200 }
  /** Pixels a second. */
  private readonly _speed = 400
  /** The piece's node has yet to come into view. */
  private _isStop = true
  private _isBtnMv = false
  private _curMapNode: Node | undefined
  private _destroyNodes: Node[] = []
  private hasPassed = false
  private readonly tiles = new Map<number, Node>()
  private readonly map = this.need('map')
  private readonly pattern = this.need('dk_plxj_taizi1')
  private readonly piece = this.need('UI_linger_1')
  private readonly background = this.need('bg_plxj_beijing')
  private run!: Run
  private handlers!: Handlers

  connect(run: Run, handlers: Handlers): void {
    this.run = run
    this.handlers = handlers
  }

  /** Shows or hides the map with all that is on it. */
  set shown(shown: boolean) {
    this.map.active = shown
    if (!shown) this.piece.active = false
  }

  draw(): void {
    const [map, current] = [mapOf(this.run.at()), nodeOf(this.run.at())]
    const [columns = 1, tallest = 1] = DBMgr.row('ExpeditionMapDB', map)?.size ?? []
    const { width, height } = this.pattern
    const [stepX, stepY] = [width + this._mapSpacingX, height + this._mapSpacingY]
    const size = { w: width + (columns - 1) * stepX, h: height + (tallest - 1) * stepY }
    this.unschedule()
    this._isBtnMv = this._isStop = false
    this.keepPiece()
    this.map.clear()
    this.tiles.clear()
    this._destroyNodes = []
    for (let column = columnOf(current); column <= columns; column++) {
      const rows = heightOf(column, columns, tallest)
      const top = ((rows - 1) * stepY) / 2
      for (let row = 1; row <= rows; row++) {
        const id = nodeAt(map, column, row)
        if (!DBMgr.data.ExpeditionNodeDB[id] || this.run.eventAt(id)?.state) continue
        const isRim = row === 1 || row === rows
        this.addTile(id, isRim, { x: (column - (columns + 1) / 2) * stepX, y: top - (row - 1) * stepY })
      }
    }
    this.map.resize(size.w, size.h)
    const overhang = size.w * this.map.scale - stage.width
    this.map.x = overhang > 0 ? -(overhang - this._mapOffset.x) : 0
    this.scheduleOnce(() => this.showItems(), FADE_STEP_SECONDS * this.tiles.size + FADE_SECONDS)
  }

  private addTile(id: number, isRim: boolean, place: Point): void {
    const tile = this.map.add(clone(this.pattern))
    tile.active = true
    tile.place(place.x, place.y)
    // lower tiles are nearer
    tile.z = -Math.round(place.y)
    tile.need('', Sprite).src = `ui/penglaixianjing#dk_plxj_taizi${isRim ? 1 : 2}`
    tile.need('uiEft_penglai').active = false
    tile.need('item').active = false
    tile.need('item').on('touchend', ({ x, startX }) => {
      // the tile follows the finger that drags the map
      if (Math.abs(x - startX) < MAX_TAP_PIXELS) this.handlers.tap(id)
    })
    this.blockCreateAction(tile, FADE_STEP_SECONDS * this.tiles.size).start()
    this.tiles.set(id, tile)
  }

  /** It falls into its place while it fades in. */
  blockCreateAction(tile: Node, delay: number): Tween<Node> {
    const { y } = tile
    tile.opacity = 0
    tile.y = y + 50
    return tween(tile)
      .delay(delay)
      .to(0.2, { y: y - 20, opacity: 230 })
      .to(0.5, { y, opacity: 255 })
  }

  private openEventAt(id: number): NodeEvent | undefined {
    const entry = this.run.eventAt(id)
    return entry?.state === 0 && id !== nodeOf(this.run.at()) ? entry : undefined
  }

  private showItems(): void {
    for (const [id, tile] of this.tiles) {
      const entry = this.openEventAt(id)
      const event = entry && eventOf(entry)
      tile.need('item').active = event !== undefined
      if (event) showEventIcon(tile.need('item/skt', Skeleton), event.icon)
    }
    this._curMapNode = this.tiles.get(nodeOf(this.run.at()))
    this._isStop = true
  }

  /** After an answer on the same map: what has been passed goes once the piece has arrived. */
  refresh(): void {
    const column = columnOf(nodeOf(this.run.at()))
    for (const [id, tile] of this.tiles) {
      if (columnOf(id) >= column && !this.run.eventAt(id)?.state) continue
      this._destroyNodes.push(tile)
      this.tiles.delete(id)
      this.hasPassed = true
    }
    this.showItems()
  }

  /** Scrolls until the piece's node is well inside the screen, and then sends the piece there. */
  follow(dt: number): void {
    if (!this._isStop || !this._curMapNode || !this.map.active) return
    this._isBtnMv = false
    const { x, y } = this._curMapNode.toWorld()
    const towards = (at: number, length: number) => Number(at < SCREEN_MARGIN) - Number(at > length - SCREEN_MARGIN)
    const [right, up] = [towards(x, stage.width), towards(y, stage.height)]
    if (right || up) this.scroll({ x: right * this._speed * dt, y: up * this._speed * dt })
    else this.glide(this._curMapNode)
  }

  private glide(tile: Node): void {
    this._isStop = false
    this._isBtnMv = true
    this.piece.active = true
    this.movePiece(tile)
    stopTweens(this.piece)
    tween(this.piece)
      .to(GLIDE_SECONDS, { x: 0, y: FOOTING_Y }, 'sineInOut')
      .call(() => this.arrive())
      .start()
  }

  private arrive(): void {
    for (const tile of this._destroyNodes) tile.destroy()
    this._destroyNodes = []
    this.handlers.arrived(this.hasPassed)
    this.nodesEff(nodeOf(this.run.at()))
  }

  /** Lights what can be reached from a node, and lets the map be dragged. */
  nodesEff(node: number): void {
    for (const [id, tile] of this.tiles) tile.need('uiEft_penglai').active = isAdjacent(node, id)
    this._isBtnMv = true
  }

  /** The piece belongs to a tile while it stands there; a new map must not take it along. */
  private keepPiece(): void {
    stopTweens(this.piece)
    this.movePiece(this.node)
    this.piece.active = false
  }

  private movePiece(holder: Node): void {
    const { x, y } = holder.toLocal(this.piece.toWorld())
    if (this.piece.parent !== holder) holder.add(this.piece)
    this.piece.place(x, y)
  }

  /** Drags the map as far as it reaches beyond the screen. */
  mapMove(delta: Point): void {
    if (!this._isBtnMv) return
    const { map, _mapOffset: margin } = this
    const allowed = (at: number, move: number, length: number, screen: number, offset: number) => {
      const overhang = length * map.scale - screen
      return overhang >= 0 && Math.abs(at * map.scale + move) < overhang - offset ? move : 0
    }
    this.scroll({
      x: allowed(map.x, delta.x, map.width, stage.width, margin.x),
      y: allowed(map.y, delta.y, map.height, stage.height, margin.y),
    })
  }

  private scroll({ x, y }: Point): void {
    this.map.place(this.map.x + x, this.map.y + y)
    this.background.place(this.background.x + x * BACKGROUND_SHARE, this.background.y + y * BACKGROUND_SHARE)
  }
}
