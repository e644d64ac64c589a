/*
 * Base of a list cell that shows one treasure with its glow, its picture, and either an activation
 * button or a fragment bar. A subclass passes the treasure to showTreasure and decides what a tap
 * opens. While the cell is enabled, an event repaints its badge without a full redraw.
 */
import { Component, Sprite } from '#engine'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import { onRequestTap } from '#koru/ui/locks.ts'
import { RedMgr } from '#managers/RedMgr.ts'
import type { Row } from '#model/db.ts'
import { UserModel } from '#model/UserModel.ts'
import { showImage } from '#utils/showImage.ts'
import { fragmentsNeeded } from './holdings.ts'
import { showFragmentBar, showQualityGlow } from './parts.ts'
import { activateTreasure } from './requests.ts'

/** What the cells of ancient and of supreme treasures have in common; their prefab is a `<Tile>`. */
export abstract class TreasureTile extends Component {
  /** The treasure that it shows. */
  protected _gubaoDB: Row<'GubaoDB'> | undefined

  constructor() {
    super()
    // Until showTreasure has run there is no treasure, and a tap does nothing.
    onRequestTap(this.node, () => this._gubaoDB && this.open(this._gubaoDB))
  }

  protected abstract open(treasure: Row<'GubaoDB'>): void

  /** Whether the cell invites the player to act, with its badge and its mark. */
  protected get invites(): boolean {
    // The default; a subclass that returns false loses the badge and the activation button and
    // shows the fragment bar instead.
    return true
  }

  override onEnable(): void {
    MsgMgr.on('GUbAOITEMRED', this.showBadge, this)
  }

  override onDisable(): void {
    // Must name the same event, method and target as onEnable, or the listener would outlive the
    // cell's enabled time.
    MsgMgr.off('GUbAOITEMRED', this.showBadge, this)
  }

  protected showTreasure(treasure: Row<'GubaoDB'>): void {
    this._gubaoDB = treasure
    showQualityGlow(this.need('uiEft_gubao_pinzhi'), treasure.quality)
    showImage(this.need('icon', Sprite), `icon/${treasure.img}`)
    const canActivate = this.invites && RedMgr.gubaoActiveRed(treasure.id)
    this.need('btn_gubao_hechen').active = canActivate
    this.need('fragment').active = !canActivate
    showFragmentBar(this.need('fragment'), UserModel.instance.getItemNum(treasure.debrisId), fragmentsNeeded(treasure))
    this.showBadge()
  }

  private showBadge(): void {
    this.need('red').active = this.invites && this._gubaoDB !== undefined && RedMgr.gubaoCarRed(this._gubaoDB.id)
  }

  protected activate({ id }: Row<'GubaoDB'>): void {
    activateTreasure(id, () => this.valid)
  }
}
