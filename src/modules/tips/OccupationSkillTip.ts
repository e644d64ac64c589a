/*
 * Describes an occupation's skill with the texts of its levels, greying those not reached, and can
 * lead on to the window for changing it. The event settles which skill row applies; then head,
 * levels and button are filled before the card is laid out. The level texts share a single card
 * that explains their terms.
 */
import { Label, type Node, RichText, Sprite } from '#engine'
import { Layer } from '#koru/ui/window.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { TipMgr } from '#managers/TipMgr.ts'
import { SceneModel } from '#model/SceneModel.ts'
import type { Events, Num } from '#types'
import { num } from '#utils/num.ts'
import { growCard, layoutCard, rowsOf } from './cards.ts'
import { Dialog } from './Dialog.ts'
import { SkillBuffTip } from './SkillBuffTip.ts'

/** From the card's edge to the middle of the one that explains a term. */
const TERM_CARD_OFFSET_X = 155
const MIN_HEIGHT = 260

/** Tells what a skill of an occupation does, level by level. */
export class OccupationSkillTip extends Dialog {
  protected override layer = Layer.MAIN
  private readonly card = this.need('info')
  private heroId: Num = 0

  override init(): void {
    this.hear('OCCUPATIONSKILLTIP', this.showSkill)
    this.tap('blackBg', this.hide)
    this.tap('info/change', () => {
      TipMgr.occupationFitoutTip(this.heroId)
      this.hide()
    })
  }

  private showSkill({ heroId, spSkillId, spSkillLv, isActiveBth }: Events['OCCUPATIONSKILLTIP'][0]): void {
    const lv = num(spSkillLv)
    // With no row here, or for a hero with a negative id, spSkillId is itself the id in SkillDB.
    // Otherwise the id follows from the level, taken as at least 1, so that a skill at level 0
    // still shows its first text.
    const row = DBMgr.alloccupationSkills[spSkillId]
    // made-up heroes name the level itself
    const id = num(heroId) < 0 || !row ? spSkillId : SceneModel.realOccupationSkillid(row.id, Math.max(1, lv))
    const skill = DBMgr.row('SkillDB', id)
    if (!skill) return
    this.heroId = heroId
    const { card } = this
    card.need('head/img/icon', Sprite).src = `icon/${skill.skillIcon}`
    card.need('head/name', Label).text = skill.skillName
    card.need('head/lv', Label).text = `${DBMgr.getLang(1001 /* 等级 */)}：${lv}`
    // Without a row the occupation is read from the second digit of the id: 1302 gives 3.
    this.showOccupation(row?.occupation ?? num(String(id)[1]))
    this.showLevels([skill.skillDes, ...skill.skillDes2], lv)
    // A hero with any spOccupation entry can't change the skill, so the button stays hidden
    // whatever isActiveBth says.
    const fixed = DBMgr.data.RoleDB[heroId]?.spOccupation.length
    for (const name of ['aboveChange', 'change']) card.need(name).active = isActiveBth && !fixed
    // The rows are read here because showLevels has only just brought them to the right number.
    layoutCard(card, card.need('text'), ...card.need('levels/rows').children)
    growCard(card, MIN_HEIGHT)
    this.need('buffTip').x = card.width / 2 + TERM_CARD_OFFSET_X
    this.show()
  }

  private showOccupation(occupation: number): void {
    const head = this.card.need('head/occupation')
    head.need('icon', Sprite).src = `ui/public#${SceneModel.jobs[occupation]}`
    head.need('name', Label).text = SceneModel.occupationName[occupation] ?? ''
  }

  /** The first level stands by itself, those above it below a line. */
  private showLevels([first = '', ...more]: readonly string[], lv: number): void {
    this.link(this.card.need('text'), levelText(first, lv >= 1))
    const levels = this.card.need('levels')
    levels.need('line').active = more.length > 0
    for (const [k, row] of rowsOf(levels.need('rows'), more.length).entries()) {
      // Index 0 is level 2, hence the 2: at level 3 the rows 0 and 1 are reached, and row 2, which
      // is level 4, is grey.
      this.link(row, levelText(more[k] ?? '', lv >= k + 2))
    }
  }

  private link(node: Node, text: string): void {
    node.need('', SkillBuffTip).init(text, this.need('buffTip'))
  }
}

/** Levels that are not reached yet are grey, and say so. */
function levelText(text: string, reached: boolean): string {
  // A reached level keeps its own markup; the others go through plain and escape before they are
  // wrapped in grey.
  if (reached) return `<color=#E2E0D6>${text}</color>`
  return `<color=#979485>${RichText.escape(RichText.plain(text))}(${DBMgr.getLang(1263 /* 未解锁 */)})</color>`
}
