/*
 * Turns the server's escort data into ship nodes on one layer. Each build merges the player's ship
 * with the others, drops those already due, and hands a node, the ship and a height to
 * `EscortShipMoving`, which does the sailing. Nodes are reused by position and heights are
 * remembered by ship, so a rebuild may give a ship another node but not another height.
 */
import { clone, type Node } from '#engine'
import { DBMgr } from '#managers/DBMgr.ts'
import { UserModel } from '#model/UserModel.ts'
import { int, num } from '#utils/num.ts'
import { EscortModel } from './EscortModel.ts'
import { EscortShipMoving } from './EscortShipMoving.ts'
import type { EscortData, ShipRecord } from './messages.ts'

const FRONT = 99

const between = ([from = 0, to = from]: readonly number[]) => from + Math.random() * (to - from)

/** The ships on the map, each in its lane. */
export class EscortSea {
  private readonly layer: Node
  private readonly laneHeight: number
  /** Where each ship sails: the map is drawn anew whenever one comes in, and the others must not jump then. */
  private readonly heights = new Map<string, number>()
  private kept: EscortShipMoving[] = []
  private hidesLow = false

  constructor(layer: Node) {
    this.layer = layer
    this.laneHeight = layer.height / int(DBMgr.setting('ESCORT_FAIRWAY'))
  }

  /** The ships that are drawn. */
  get ships(): readonly EscortShipMoving[] {
    return this.kept
  }

  build({ escort, shipBaseInfoMap, shipRobotMap }: EscortData): void {
    // The spread makes a new record, so adding the own ship below leaves the server's maps
    // untouched; an entry already under the player's id is replaced by the marked one.
    const all: Record<string, ShipRecord> = { ...shipBaseInfoMap, ...shipRobotMap }
    if (escort?.startTime) {
      escort.isMySelf = true
      all[escort.uId ?? UserModel.instance.uId] = escort
    }
    const sailing = Object.values(all).filter(({ endTime = 0 }) => endTime > UserModel.instance.servertime)
    this.kept = sailing.map((ship, index) => {
      const moving = this.nodeAt(index).need('', EscortShipMoving)
      // Set before `init`, because the filter is applied from its loading callback.
      moving.hidesLow = this.hidesLow
      moving.init(ship, this.heightOf(ship, sailing.slice(0, index)))
      return moving
    })
    for (const spare of this.layer.children.slice(sailing.length)) spare.active = false
    // who sails lower is nearer
    const byHeight = this.kept.toSorted((one, other) => one.node.y - other.node.y)
    // Sorted from the lowest up: ships at y -300, -200 and -100 get z 99, 98 and 97.
    for (const [place, { node }] of byHeight.entries()) node.z = FRONT - place
  }

  filter(hidesLow: boolean): void {
    this.hidesLow = hidesLow
    for (const ship of this.kept) {
      ship.hidesLow = hidesLow
      ship.applyFilter()
    }
  }

  private nodeAt(index: number): Node {
    // New nodes are copies of the first child, so the layer must hold at least one from the start.
    return this.layer.children[index] ?? this.layer.add(clone(this.layer.children[0]!))
  }

  private heightOf(ship: ShipRecord, before: readonly ShipRecord[]): number {
    const key = [ship.uId ?? ship.id, ship.startTime].join()
    const known = this.heights.get(key)
    if (known !== undefined) return known
    // The setting holds two bracketed ranges: "[0,10][20,30]" would give [0,10] and [20,30], and
    // the empty piece after the last bracket is ignored.
    const [usual = [], besideAnother = []] = DBMgr.setting('ESCORT_SHIFTING')
      .split(']')
      .map(range => range.replace('[', '').split(',').map(num))
    const extra = EscortModel.hasNearShip(before, ship) ? between(besideAnother) : 0
    // Higher lanes lie further down: on a layer 600 high with 3 lanes, lane 2 starts from -400
    // before the random shift.
    const height = between(usual) + extra - (ship.fairway ?? 0) * this.laneHeight
    this.heights.set(key, height)
    return height
  }
}
