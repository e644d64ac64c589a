/*
 * Fills one list cell with an artifact and lets a tap wish for it or take the wish back. The tap
 * goes through `toggleWish`, whose event makes the wish window flush its list, and so the selected
 * mark follows the edited wishes.
 */
import { Component, Label } from '#engine'
import type { ListCell } from '#koru/ui/cells.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { UserModel } from '#model/UserModel.ts'
import { showPictures } from '#modules/hero/heroLooks.ts'
import { showRoundHead } from '#modules/summon/looks.ts'
import { heroOfItem } from '#modules/summon/rules.ts'
import { onHeroTouch, showMarks } from '#modules/summon/wish/controls.ts'
import { GameTool } from '#utils/GameTool.ts'
import { isWished, toggleWish } from './toggleWish.ts'

/** An artifact that can be wished for at the gate, with the head of its hero. */
export class HeavenlyGateWeaponItem extends Component implements ListCell<number> {
  showItem(artifact: number): void {
    const item = DBMgr.row('itemsDB', artifact)
    const hero = heroOfItem(artifact)
    // Without an item row or a hero the cell keeps whatever it showed before.
    if (!item || !hero) return
    const view = this.need('icon/view')
    // Looked up by hero, not by artifact; no entry means 0 stars and the mark for not owned.
    const weapon = UserModel.instance.weaponMap[hero.id]
    this.need('name', Label).text = item.name
    showPictures(view, { frame: `ui/public#quality0${hero.quality}`, picture: `icon/${item.icon}` })
    showRoundHead(view.need('head'), hero)
    GameTool.heroStar(view.need('stars'), weapon?.starLv ?? 0)
    showMarks(this.need('icon'), { noHave: !weapon, selected: isWished(artifact) })
    onHeroTouch(this.node, hero.id, () => toggleWish(artifact))
  }
}
