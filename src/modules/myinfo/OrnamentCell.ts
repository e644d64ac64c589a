/*
 * Draws what the ornament cells have in common and turns a tap into a selection. `showItem` takes
 * a row, sets the marks from the selection and records that `MyOrnamentChange` shares, then hands
 * over to the subclass's `draw` for the picture. A tap runs the other way: `select` stores the
 * index, marks the ornament as seen and emits the kind's event, which the window answers by
 * refreshing.
 */
import { Component, Skeleton, Sprite } from '#engine'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import { ResMgr } from '#koru/manager/ResMgr.ts'
import { showImage } from '#utils/showImage.ts'
import { MyOrnamentChange } from './MyOrnamentChange.ts'
import type { OwnedOrnament } from './messages.ts'
import { markSeen, type Ornament, type OrnamentKind } from './ornamentKinds.ts'

/** Base of the cells of the ornament window: their marks, and what a tap does. */
export abstract class OrnamentCell<R extends Ornament> extends Component {
  data: R | undefined
  index = 0
  protected abstract readonly kind: OrnamentKind<R>
  /** Name of the mark on what is worn. */
  protected wornMark = 'imgUsing'

  constructor() {
    super()
    // `kind` has to be read inside the handler: a subclass sets its fields only after this
    // constructor has finished.
    this.node.on('touchend', () => this.index === MyOrnamentChange[this.kind.selected] || this.select())
  }

  showItem(data: R, index: number): void {
    this.data = data
    this.index = index
    const record = MyOrnamentChange[this.kind.owned][data.id]
    this.need('selected').active = index === MyOrnamentChange[this.kind.selected]
    this.need(this.wornMark).active = this.kind.isWorn(data)
    this.need('imgNew').active = !!record?.newest
    this.draw(data, record)
  }

  protected abstract draw(row: R, record: OwnedOrnament | undefined): void

  protected select(): void {
    // The index goes first, because `markSelectedSeen` finds its row through the stored selection
    // and would otherwise mark the one being left.
    MyOrnamentChange[this.kind.selected] = this.index
    this.markSelectedSeen()
    MsgMgr.emit(this.kind.selectEvent)
  }

  protected markSelectedSeen(): void {
    const { row, record } = MyOrnamentChange.selection(this.kind)
    if (row) markSeen(this.kind, row.id, record)
  }

  protected showPortrait(icon: string, isOwned: boolean): void {
    const portrait = this.need('head/icon', Sprite)
    showImage(portrait, `icon/${icon}`)
    for (const sprite of [portrait, this.need('bg', Sprite)]) sprite.grey = !isOwned
  }

  protected showSkeleton(path: string): void {
    const skeleton = this.need('skt', Skeleton)
    // A cell is drawn again with the same row on a refresh; comparing the paths avoids loading the
    // skeleton anew and restarting its animation.
    if (skeleton.src !== path) ResMgr.loadSpine(path, skeleton, () => skeleton.setAnimation(0, 'animation', true))
  }
}
