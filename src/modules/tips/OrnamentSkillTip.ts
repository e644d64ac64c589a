/*
 * Shows one ornament skill on a card: name, picture, level, cooling time and description. The
 * event carries the whole row, so nothing is looked up and the window opens each time.
 */
import { Label } from '#engine'
import { Entrance } from '#koru/ui/window.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import type { Row } from '#model/db.ts'
import { layoutCard } from './cards.ts'
import { Dialog } from './Dialog.ts'
import { showSkill } from './ornaments.ts'

declare module '#types' {
  interface Events {
    ORNAMENTSKILLTIP: [skill: Row<'ornamentsSkillDB'>]
  }
}

/** The first level is of the third grade. */
const BELOW = 2

/** Tells about a skill of ornaments. */
export class OrnamentSkillTip extends Dialog {
  private readonly card = this.need('info')

  override init(): void {
    this.popup = Entrance.ZOOM
    this.hear('ORNAMENTSKILLTIP', this.showSkill)
    this.tap('blackBg', this.hide)
  }

  private showSkill(skill: Row<'ornamentsSkillDB'>): void {
    const { card } = this
    // This is the function from ornaments.ts, not the method around it, which has the same name.
    showSkill(skill, card.need('head/name', Label), card.need('head/img'))
    // Grade 3 reads as level 1, grade 5 as level 3.
    card.need('head/lv', Label).text = `${DBMgr.getLang(1001 /* 等级 */)}：${skill.Grade - BELOW}`
    const { coolingTime } = skill
    // A cooling time of 0 gets a text of its own instead of a bare number.
    card.need('head/cooling', Label).text = coolingTime
      ? `${DBMgr.getLang(1124 /* 冷却时间 */)}：${coolingTime}`
      : DBMgr.getLang(1306 /* 无冷却时间 */)
    card.need('describe', Label).text = skill.describe
    layoutCard(card, card.need('describe'))
    this.show()
  }
}
