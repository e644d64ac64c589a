import { Component, Label, type Node, Sprite, type TouchInfo } from '#engine'
import { DBMgr } from '#managers/DBMgr.ts'
import { TipMgr } from '#managers/TipMgr.ts'
import type { Row } from '#model/db.ts'
import type { CreaturRecord } from '#model/LoginSnapshot.ts'
import { showImage } from '#utils/showImage.ts'

/** One talent of a creature; a tap tells about it. */
export class CreaturTalentItem extends Component {
  #talent: Row<'CreatursTalentDB'> | undefined
  #showsTip = true

  override onLoad(): void {
    this.node.on('touchend', this.on_item_tap, this)
  }

  showHandler(talent: Row<'CreatursTalentDB'>, showsTip = true): void {
    this.#talent = talent
    this.#showsTip = showsTip
    this.updateView()
  }

  updateView(): void {
    if (!this.#talent) return
    showImage(this.need('icon', Sprite), `icon/${this.#talent.talentIcon}`)
    this.need('numLbl', Label).text = String(this.#talent.quality)
  }

  on_item_tap(touch?: TouchInfo): void {
    if (!this.#talent || !this.#showsTip) return
    // the row that it stands in may answer taps too
    touch?.stop()
    TipMgr.showCreaturTalentTip(this.node, this.#talent.id)
  }
}

/** Draws a creature's talents into a row of cells; empty slots hide. */
export function showTalentRow(row: Node, creature: CreaturRecord, showsTip = true): void {
  const talentSkillList = creature.talentSkillList ?? []
  row.active = talentSkillList.length > 0
  for (const [index, cell] of row.children.entries()) {
    const talent = DBMgr.data.CreatursTalentDB[talentSkillList[index] ?? 0]
    cell.active = !!talent
    if (talent) cell.need('', CreaturTalentItem).showHandler(talent, showsTip)
  }
}
