import { ItemView } from '#common/ItemView.ts'
import { Component, Label, Sprite } from '#engine'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import type { ListCell } from '#koru/ui/cells.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import type { HeroRecord } from '#model/LoginSnapshot.ts'
import { fragmentProgress } from '#modules/hero/fragments.ts'
import { GameTool } from '#utils/GameTool.ts'

/** One of the player's heroes, and the hero whom he has picked so far. */
export type Candidate = HeroRecord & { chooseId?: number }

const BAR_LENGTH = 80

/** A hero who can be picked, with the player's fragments of him. */
export class HeroWarOrderActyChooseItem extends Component implements ListCell<Candidate> {
  private roleId = 0

  override onLoad(): void {
    this.node.on('touchend', () => MsgMgr.emit('HEROWARORDERACTYCHOISREFRESH', this.roleId))
  }

  showItem({ roleId, heroId, starLv, chooseId }: Candidate): void {
    const role = DBMgr.row('RoleDB', roleId)
    if (!role) return
    this.roleId = roleId
    this.need('hero/heroIcon', Sprite).src = `icon/${role.icon}`
    this.need('nameLbl', Label).text = role.alias
    Object.assign(ItemView.in(this.need('itemView')), { id: role.debrisItemsID, showtip: false })
    // at his last star the bar is full, and only the count is left
    const { text, share } = fragmentProgress(role)
    this.need('progressLbl', Label).text = text
    this.need('bar').width = BAR_LENGTH * share
    GameTool.heroStar(this.need('stars'), starLv)
    this.need('imgSelected').active = !!chooseId && chooseId === heroId
  }
}
