/*
 * Runs one round of the link game, from the start mask through play to the finish panel. The model
 * is dealt in init and owns which cells have tiles; the window draws it and must clear a removed
 * pair there before it looks for further moves. A tap selects a tile, and a matching second one
 * leads through join and clearPair to a possible find and to the check that a move is left. The
 * round ends when the clock runs out, the board is empty, no shuffle helps, or the fifth find is
 * lit.
 */
import { Label, platform, Sprite } from '#engine'
import { UIEnums } from '#enums/UIEnums.ts'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { UIBase } from '#koru/ui/UIBase.ts'
import { Entrance } from '#koru/ui/window.ts'
import { Tool } from '#koru/utils/Tool.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { TipMgr } from '#managers/TipMgr.ts'
import { UserModel } from '#model/UserModel.ts'
import { fillRows } from '#utils/fillRows.ts'
import { edgeShift } from '#utils/screenEdges.ts'
import { FindMarks, MAX_FINDS } from './FindMarks.ts'
import { GameClock } from './GameClock.ts'
import { LinkGameItem } from './LinkGameItem.ts'
import { type BoardPath, LinkGameModel } from './LinkGameModel.ts'

const TILE_GAP = 3
const CLEAR_SECONDS = 0.2
const FINISH_SECONDS = 0.5
const FIND_CHANCE = 0.5
const FIRST_LAYOUT = 1
const Sound = { JOIN: 3029, PICK: 3030 } as const
/** Row of `FunctionDeclarationDB`. */
const RULES = 5

/** A game of finding equal tiles that can be joined, against the clock. */
export class LinkGame extends UIBase {
  private readonly model = LinkGameModel.instance
  private readonly board = this.need('content')
  private readonly clock = this.need('clock', GameClock)
  private readonly marks = this.need('finds', FindMarks)
  private selected: LinkGameItem | undefined
  /** A pair is on its way out, or the last find was made. */
  private isBusy = false
  /**
   * Lowered as soon as a pair is joined, while the model keeps both tiles until clearPair.
   */
  private tilesLeft = 0
  private finds = 0

  override init(): void {
    this.popup = Entrance.POP
    this.hear('COMMONDETERMINETIPCONFIRM', () => this.hide())
    this.tap('title/btnClose', this.leave)
    this.need('btnRule').x += edgeShift()
    this.tap('btnRule', this.showRules)
    this.tap('mask/btnBegin', this.begin)
    this.tap('finish/blackBg', this.hide)
    this.model.createGridMap()
    this.tilesLeft = this.model.sumCount
  }

  override start(): void {
    const { id, background, time = 0 } = this.model.curMapData ?? {}
    this.need('bg', Sprite).src = `others/${background}`
    this.need('mask/img1').active = id === FIRST_LAYOUT
    this.need('mask/img2').active = id !== FIRST_LAYOUT
    this.clock.reset(time, () => this.finish())
    this.layoutBoard()
    this.showRulesOnce()
  }

  private showRulesOnce(): void {
    const key = `${UserModel.instance.uId}linkGame`
    if (platform.storage.get(key)) return
    platform.storage.set(key, '1')
    this.showRules()
  }

  private showRules(): void {
    UIMgr.dispatch(UIEnums.FUNDEC, 'FUNDEC', RULES)
  }

  private begin(): void {
    this.need('mask').active = false
    this.clock.node.active = true
    this.clock.run()
  }

  private layoutBoard(): void {
    const { row: rows, col: columns, gridMap } = this.model
    fillRows(this.board, gridMap.flat(), (node, type, index) => {
      // The flat list runs row by row, so with 12 columns index 17 is row 1, column 5.
      const [row, column] = [Math.floor(index / columns), index % columns]
      const { width, height } = node
      const [x, y] = [column * (width + TILE_GAP) + width / 2, -row * (height + TILE_GAP) - height / 2]
      const tile = node.need('', LinkGameItem)
      tile.showItem(row, column, x, y, type)
      // The board is laid out again after a shuffle, so the old handler goes first; otherwise one
      // touch would run tapTile twice.
      node.off('touchend')
      // Tiles on the outer ring take no touches: of 8 rows and 12 columns, rows 1 to 6 and columns
      // 1 to 10 can be tapped.
      const isInside = row > 0 && row < rows - 1 && column > 0 && column < columns - 1
      if (isInside) node.on('touchend', () => this.tapTile(tile), this)
    })
  }

  private tapTile(tile: LinkGameItem): void {
    const { row, column } = tile
    const type = this.model.gridMap[row]?.[column] ?? 0
    if (this.isBusy || type < 1) return
    MsgMgr.emit('SOUND', Sound.PICK)
    const first = this.selected
    if (!first) this.select(tile)
    else if (first === tile || first.num !== type) this.select(undefined)
    else {
      // Both tiles have the same type here. If no line joins them, the new tile replaces the first
      // as the selected one.
      const path = this.model.isCanEliminate(first.row, first.column, row, column)
      if (path.length) this.join(first, tile, path)
      else this.select(tile)
    }
  }

  private select(tile: LinkGameItem | undefined): void {
    if (this.selected) this.selected.seletced = false
    this.selected = tile
    if (tile) tile.seletced = true
  }

  private join(first: LinkGameItem, second: LinkGameItem, path: BoardPath): void {
    MsgMgr.emit('SOUND', Sound.JOIN)
    second.seletced = true
    // Taps are ignored until clearPair, since both tiles are still in gridMap and could be joined
    // again, which would lower tilesLeft twice.
    this.isBusy = true
    this.tilesLeft -= 2
    this.drawPath(path)
    this.scheduleOnce(() => this.clearPair(first, second), CLEAR_SECONDS)
  }

  private drawPath(path: BoardPath): void {
    const points = path.map(([row, column]) => this.board.children[row * this.model.col + column]!)
    // A path of three places gives two lines: slice(1) supplies their ends, and the same index in
    // points is the start of each.
    fillRows(this.need('lines'), points.slice(1), (line, to, index) => {
      const from = points[index]!
      line.place(from.x, from.y)
      line.width = Math.hypot(to.x - from.x, to.y - from.y)
      line.angle = Tool.getTwoPointAngle(from, to)
    })
  }

  private clearPair(first: LinkGameItem, second: LinkGameItem): void {
    this.drawPath([])
    this.select(undefined)
    for (const tile of [first, second]) {
      this.model.gridMap[tile.row]![tile.column] = 0
      tile.seletced = false
      tile.remove()
    }
    if (Math.random() > FIND_CHANCE) this.makeFind(second)
    // With the fifth find the board stays locked, so no pair can be taken while that find flies to
    // its mark.
    this.isBusy = this.finds >= MAX_FINDS
    if (this.tilesLeft === 0) this.finishSoon()
    else this.keepPlayable()
  }

  private keepPlayable(): void {
    // 0 means the board already had a move and needs no redraw; a higher number means tiles
    // changed cells; undefined means every attempt failed, and the round ends.
    const shuffles = this.model.reshuffleUntilPlayable()
    if (shuffles === undefined) this.finish()
    else if (shuffles) this.layoutBoard()
  }

  private makeFind({ node }: LinkGameItem): void {
    const count = ++this.finds
    this.need('finish/none').active = false
    this.need('finish/grade', Label).text = this.need(`finds/jindu/icon${count}/lb`, Label).text
    this.marks.showFind(count, this.node.toLocal(node.toWorld()), () => {
      // Earlier finds only light their marks; the fifth ends the round, and not before its mark is
      // lit.
      if (count === MAX_FINDS) this.clearBoard()
    })
  }

  /** The best grade is reached: what is left isn't needed. */
  private clearBoard(): void {
    this.clock.stop()
    for (const node of this.board.children) {
      const tile = node.need('', LinkGameItem)
      if (this.model.gridMap[tile.row]?.[tile.column]) tile.remove()
    }
    this.finishSoon()
  }

  private finishSoon(): void {
    this.scheduleOnce(() => this.finish(), FINISH_SECONDS)
  }

  private finish(): void {
    this.clock.stop()
    this.need('finish').active = true
  }

  private leave(): void {
    if (this.tilesLeft) TipMgr.commonDetermineTip(DBMgr.getLang(1638 /* 确定要离开吗？已炼成… */))
    else this.hide()
  }

  /** However it closes, a game that brought something is reported once. */
  override hide(): void {
    // An emptied board counts even with 0 finds, and a round that ran out of time counts with at
    // least one. isShow is read before super.hide(), so it tells the state before closing.
    const isPlayed = this.isShow && (this.tilesLeft === 0 || this.finds > 0)
    super.hide()
    if (isPlayed) MsgMgr.emit('LINKGAMESUCCESS', this.finds)
  }
}
