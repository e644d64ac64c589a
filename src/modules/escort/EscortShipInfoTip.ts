/*
 * Shows one ship under way and offers to rob it. The ship arrives with the opening event and is
 * drawn from local tables at once; request 14008 then brings the robbery count and possible loot,
 * which decide between the active button and the grey one. Robbing asks for the guards with 14009
 * and passes them to `planRobbery`. Since `start` reads the stored ship, the event has to be
 * handled before it.
 */
import { Label, Sprite } from '#engine'
import { UIBase } from '#koru/ui/UIBase.ts'
import { Entrance } from '#koru/ui/window.ts'
import { AttMgr } from '#managers/AttMgr.ts'
import { SceneModel } from '#model/SceneModel.ts'
import { UserModel } from '#model/UserModel.ts'
import type { Answer } from '#types'
import { updateItems } from '#utils/itemCells.ts'
import { sameId } from '#utils/num.ts'
import { Escort } from './Escort.ts'
import { EscortModel } from './EscortModel.ts'
import type { ShipRecord } from './messages.ts'
import { planRobbery, targetOf } from './robbery.ts'
import { captainOf, shipRowOf } from './rules.ts'

/**
 * Indexed by quality, with an empty entry at 0: quality 1 takes '#a3a3a3' and quality 6 '#e83636'.
 */
const NAME_COLORS = ['', '#a3a3a3', '#2eac19', '#22aad6', '#cd56eb', '#db9a29', '#e83636']

/** A ship under way: whose it is, what a robbery may bring, and the way to one. */
export class EscortShipInfoTip extends UIBase {
  private ship: ShipRecord = {}

  override init(): void {
    this.popup = Entrance.ZOOM
    this.followOthers()
    this.openOn('ESCORTSHIPINFOTIP', ship => {
      this.ship = ship
      this.showShip()
    })
    this.tap('mask', this.hide)
    this.tapRequest('btnRob', this.rob)
  }

  override start(): void {
    // Registers the arrival time for a flush; `flushData` then finds the ship no longer under way
    // and closes the popup.
    this.flushAt(this.ship.endTime ?? 0)
    this.request(14008, { uId: targetOf(this.ship) }, this.showRobberies)
  }

  /** A ship that has arrived can't be robbed any more. */
  override flushData(): void {
    // While the ship still sails, starting again fetches fresh robbery counts.
    if ((this.ship.endTime ?? 0) > UserModel.instance.servertime) this.start()
    else this.hide()
  }

  private get isOwn(): boolean {
    // Made-up captains have a negative target, so their ships are ruled out before the ids are
    // compared.
    return targetOf(this.ship) > 0 && sameId(this.ship.uId, UserModel.instance.uId)
  }

  private showShip(): void {
    const { ship, isOwn } = this
    const [row, captain] = [shipRowOf(ship), captainOf(ship)]
    // Neither button shows until the reply tells which one applies.
    for (const name of ['btnRob', 'btnGray']) this.need(name).active = false
    if (!row) return
    const name = this.need('shipLbl', Label)
    name.text = row.name
    name.node.color = NAME_COLORS[row.quality] ?? ''
    this.need('quality', Sprite).src = `ui/public#${SceneModel.itemquality[row.quality]}`
    const picture = this.need('ship', Sprite)
    picture.src = `ui/escort#${row.image}`
    picture.node.scale = row.zoom
    this.need('ownerLbl', Label).text = captain?.name ?? (isOwn ? UserModel.instance.userName : (ship.name ?? ''))
    // The power comes from a different place for each kind of ship: the record's `fightValue` for
    // a captain, the live total for the own ship, and `defFightValue` for another player's.
    const power = captain ? ship.fightValue : isOwn ? AttMgr.totalFight : ship.defFightValue
    this.need('fight/power', Label).text = power ?? 0
  }

  private showRobberies({ robtime, robRewardMap }: Answer<14008>): void {
    // Without a table row the limit is 0, so the ship can't be robbed.
    const limit = shipRowOf(this.ship)?.robtime ?? 0
    this.need('robLbl', Label).text = `${robtime}/${limit}`
    // what falls is only known afterwards, so the cells have no counts
    const items = Object.keys(robRewardMap ?? {}).map(item => [Number(item), 0] as const)
    updateItems(this.need('rewards'), items)
    // With a limit of 2, a ship robbed once is still open to others who have robberies left; at 2
    // the button turns grey.
    const mayRob = !this.isOwn && limit > robtime && Escort.surplusRobNum > 0
    this.need('btnRob').active = mayRob
    this.need('btnGray').active = !mayRob
  }

  private rob(): void {
    this.request(14009, { uId: targetOf(this.ship) }, reply => {
      planRobbery(this.ship, reply)
      EscortModel.isRobbed = true
    })
  }
}
