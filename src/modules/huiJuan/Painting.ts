/*
 * Lists the long paintings and opens one as a large copy, which can be dragged sideways and on
 * which parts are restored. The place of a part in its painting picks its cover and mark nodes.
 * `opened` allows one copy at a time, and `isActivating` one restoration at a time. Closing
 * shrinks the copy back to where it came from and only then frees the list.
 */
import type { PaintingRow } from '#db/PaintingDB.ts'
import { clone, type Node, ScrollView, Skeleton, Sprite, stage, type TouchInfo, tween } from '#engine'
import { Http } from '#koru/net/Http.ts'
import { UIBase } from '#koru/ui/UIBase.ts'
import { Layer } from '#koru/ui/window.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { RedMgr } from '#managers/RedMgr.ts'
import { TipMgr } from '#managers/TipMgr.ts'
import { UserModel } from '#model/UserModel.ts'
import type { Answer } from '#types'
import { fillRows } from '#utils/fillRows.ts'
import { playOnce } from '#utils/playOnce.ts'
import { placeTitle } from '#utils/screenEdges.ts'
import { HuiJuanModel } from './HuiJuanModel.ts'

/**
 * The copy shrinks to this before it is destroyed, so it has to equal the scale of the listed
 * paintings, or the painting would jump at the end.
 */
export const LISTED_SCALE = 0.45
const ROW_HEIGHT = 305
const ZOOM_SECONDS = 0.5
/** A finger that has moved further drags the painting and taps nothing. */
const TAP_SLACK = 10

const isActivated = ({ id }: PaintingRow) => UserModel.instance.paintingActivaList.includes(id)
/**
 * Reaching the checkpoint itself is enough: with `conditions` 120, the part can be restored at 120
 * but not at 119.
 */
const canActivate = (part: PaintingRow) => !isActivated(part) && UserModel.instance.maxCheckpointId >= part.conditions

function showState(painting: Node, parts: readonly PaintingRow[]): void {
  for (const [index, part] of parts.entries()) {
    // The first part has `cover1` and `mark1`. A restored part shows neither, and one whose
    // checkpoint is not reached shows its cover alone.
    painting.need(`cover${index + 1}`).active = !isActivated(part)
    painting.need(`mark${index + 1}`).active = canActivate(part)
  }
}

/** Long paintings, each restored in three parts as the main line goes on. */
export class Painting extends UIBase {
  protected override layer = Layer.TOP
  private readonly list = this.need('scrollView', ScrollView)
  private readonly light = this.need('uiEft_huijuan_guang', Skeleton)
  /** The parts of each painting. Rows without a painting are entries of the picture scrolls. */
  private readonly paintings = Object.values(DBMgr.paintings).filter(([first]) => first?.paintingID)
  /** The large copy of a painting, and the height from which it grew. */
  private opened: { copy: Node; startY: number } | undefined
  private fingerX = 0
  private isActivating = false

  override init(): void {
    placeTitle(this.need('title'))
    this.tap('title/btn_common_back', this.closeHandler)
    fillRows(this.list.content, this.paintings, (painting, parts, row) => {
      const name = parts[0]?.paintingName ?? ''
      // Rows are placed by their middle, downwards from the top: -152.5, then -457.5.
      painting.y = -(row + 0.5) * ROW_HEIGHT
      painting.need('picture', Sprite).src = `painting/${name}`
      // The second layer is named like the picture with its last character replaced by 2, so
      // `abc1` leads to `abc2`.
      painting.need('layer2', Sprite).src = `painting/${name.slice(0, -1)}2`
      for (const [index, { remnantsName }] of parts.entries()) {
        painting.need(`cover${index + 1}`, Sprite).src = `painting/${remnantsName}`
      }
      this.tap(painting, () => this.itemHandler(painting, parts))
    })
    this.list.content.height = this.paintings.length * ROW_HEIGHT
    this.updateView()
  }

  updateView(): void {
    fillRows(this.list.content, this.paintings, showState)
  }

  itemHandler(painting: Node, parts: readonly PaintingRow[]): void {
    if (this.opened) return
    const { list } = this
    const copy = this.need('opened').add(clone(painting))
    // Adds up the offsets of list, scrolled content and row, so that the copy starts right over
    // the painting. With the list at 0 and the content at 400, the second row gives 400 - 457.5 =
    // -57.5.
    const startY = list.node.y + list.content.y + painting.y
    this.opened = { copy, startY }
    // A list that rolled on would carry the painting away from `startY`, to which the copy
    // returns.
    list.stop()
    list.enabled = false
    copy.place(0, startY)
    copy.on('touchstart', this.startHandler, this)
    copy.on('touchmove', this.moveHandler, this)
    for (const [index, part] of parts.entries()) {
      const mark = copy.need(`mark${index + 1}`)
      this.tap(mark, ({ x, startX }) => {
        if (Math.abs(x - startX) <= TAP_SLACK) this.canHandler(part, mark, () => showState(copy, parts))
      })
    }
    tween(copy)
      .to(ZOOM_SECONDS, { scale: 1, y: 0 })
      .call(() => {
        // Hidden only when the copy has grown; `closeHandler` takes a visible list as the sign
        // that no copy stands fully open.
        list.node.active = false
      })
      .start()
  }

  startHandler({ x }: TouchInfo): void {
    this.fingerX = x
  }

  moveHandler({ x, currentTarget: copy }: TouchInfo): void {
    // Half of what sticks out beyond the screen: a copy 2000 wide on a stage of 1280 may move 360
    // either way. A narrower one gets 0 and stays in the middle.
    const overhang = Math.max(0, (copy.width * copy.scale - stage.width) / 2)
    copy.x = Math.min(overhang, Math.max(-overhang, copy.x + x - this.fingerX))
    this.fingerX = x
  }

  /** Restores a part; `redraw` shows that on the large copy. */
  canHandler(part: PaintingRow, mark: Node, redraw: () => void): void {
    if (this.isActivating || !canActivate(part)) return
    this.isActivating = true
    const showRestored = this.whileOpen(() => {
      // The copy may have been closed and destroyed before the answer came; then only the list is
      // redrawn.
      if (mark.valid) {
        this.light.node.x = this.node.toLocal(mark.toWorld()).x
        redraw()
      }
      this.updateView()
      playOnce(this.light, 'animation', () => this.openEnd(part))
    })
    const restored = ({ itemNumMap }: Answer<12101>) => {
      // The models change before `showRestored`, because `showState` reads the list of restored
      // parts from them.
      HuiJuanModel.addActivated([part.id])
      UserModel.instance.updateItem(itemNumMap)
      RedMgr.updateRed(RedMgr.HUIJUAN)
      showRestored()
    }
    Http.send(12101, { id: part.id }, restored, 0, () => {
      this.isActivating = false
    })
  }

  openEnd({ reward }: PaintingRow): void {
    this.light.node.active = this.isActivating = false
    TipMgr.showItems(reward)
  }

  closeHandler(): void {
    const { list, opened } = this
    // The list is visible while the copy grows or shrinks too, so going back during either closes
    // the whole window.
    if (!opened || list.node.active) {
      this.hide()
      return
    }
    list.node.active = true
    tween(opened.copy)
      .to(ZOOM_SECONDS, { scale: LISTED_SCALE, x: 0, y: opened.startY })
      .call(() => {
        list.enabled = true
        opened.copy.destroy()
        // Until this is cleared `itemHandler` ignores taps, so no second copy can appear while the
        // first shrinks.
        this.opened = undefined
      })
      .start()
  }
}
