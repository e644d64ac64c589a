import { Component, Label, Skeleton, Sprite, stopTweens, tween } from '#engine'
import { UIEnums } from '#enums/UIEnums.ts'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import { ResMgr } from '#koru/manager/ResMgr.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { MINUTE, SECOND_MS } from '#koru/utils/time.ts'
import { UserModel } from '#model/UserModel.ts'
import type { ShipRecord } from './messages.ts'
import { captainOf, shipRowOf } from './rules.ts'

/** Ships up to this quality can be hidden. */
const LOW_QUALITY = 3
/** From the end of the lane to the map's edge. */
const LANE_MARGIN = 87
/** A ship that has only just set out appears slowly. */
const DEPARTURE = { x: 2, seconds: 5 }
const ARRIVAL_SECONDS = 2
const OPAQUE = 255
const COLORS = { own: '#a8f6ac', robbed: '#ffeaea', other: '#fffbde' }

/** A ship on the map. It sails from the left edge to the right one, and is there at its time of arrival. */
export class EscortShipMoving extends Component {
  /** Whom it shows now: nodes are used again for other ships. */
  ship: ShipRecord | undefined
  /** The low ships of others are hidden. */
  hidesLow = false

  private readonly figure = this.need('role', Skeleton)
  private speed = 0
  private moving = false
  private isAppearing = false

  override onLoad(): void {
    this.node.on('touchend', this.showInfo, this)
  }

  init(ship: ShipRecord, y: number): void {
    const row = shipRowOf(ship)
    if (!row) return
    // the fade of the ship before must not end in this one's name
    stopTweens(this.node)
    this.ship = ship
    this.moving = false
    this.isAppearing = false
    this.node.active = true
    this.node.opacity = 0
    this.speed = this.laneEnd / (row.time * MINUTE)
    this.node.place(this.placeByClock, y)
    const [width = 0, height = 0] = row.high
    this.node.resize(width, height)
    this.showName(ship)
    const [x = 0, lift = 0] = row.Deviation
    this.figure.node.place(x, lift)
    ResMgr.loadSpine(`effect/${row.role}`, this.figure, () => {
      if (this.ship !== ship) return
      this.figure.setAnimation(0, ship.rob ? 'animation' : 'animation2', true)
      this.moving = true
      this.applyFilter()
    })
  }

  private showName(ship: ShipRecord): void {
    const name = this.need('plate/name', Label)
    const { own, robbed, other } = COLORS
    name.text = captainOf(ship)?.name ?? (ship.isMySelf ? UserModel.instance.userName : (ship.name ?? ''))
    name.node.color = ship.isMySelf ? own : ship.rob ? robbed : other
    this.need('plate', Sprite).src = `ui/escort#${ship.isMySelf ? 'dk_ysxg_ziji' : 'dk_ysxg_qitaren'}`
  }

  private get laneEnd(): number {
    return (this.node.parent?.width ?? 0) - LANE_MARGIN
  }

  private get placeByClock(): number {
    const secondsLeft = ((this.ship?.endTime ?? 0) - UserModel.instance.servertime) / SECOND_MS
    return this.laneEnd - secondsLeft * this.speed
  }

  private get isHidden(): boolean {
    return this.hidesLow && !this.ship?.isMySelf && (shipRowOf(this.ship ?? {})?.quality ?? 0) <= LOW_QUALITY
  }

  /** Shows or hides it at once, unless it is only just appearing. */
  applyFilter(): void {
    // a ship that has come in still has to say so once it has faded
    if (!this.moving) return
    if (this.isHidden) {
      stopTweens(this.node)
      this.isAppearing = false
      this.node.opacity = 0
    } else if (this.isAppearing) return
    else if (this.node.x < DEPARTURE.x) {
      this.isAppearing = true
      const appeared = () => {
        this.isAppearing = false
      }
      tween(this.node).to(DEPARTURE.seconds, { opacity: OPAQUE }).call(appeared).start()
    } else this.node.opacity = OPAQUE
  }

  override update(dt: number): void {
    if (!this.moving) return
    const x = this.placeByClock
    if (x + this.speed * dt >= this.laneEnd) this.arrive()
    else this.node.x = x
  }

  private arrive(): void {
    const { ship } = this
    this.moving = false
    this.node.x = this.laneEnd
    stopTweens(this.node)
    const arrived = () => {
      if (ship?.isMySelf) UIMgr.show(UIEnums.ESCORTSUCESS)
      else MsgMgr.emit('ESCORTSUCESS')
    }
    tween(this.node).to(ARRIVAL_SECONDS, { opacity: 0 }).call(arrived).start()
  }

  private showInfo(): void {
    if (this.ship && !this.isHidden) UIMgr.dispatch(UIEnums.ESCORTSHIPINFOTIP, 'ESCORTSHIPINFOTIP', this.ship)
  }
}
