/*
 * Shows what a star-up has changed: the stars, the attribute values and the skill. `compare`
 * receives only the row from before and derives the one after it, so the caller must keep the old
 * row until this window opens.
 */
import { Label, RichText } from '#engine'
import { UIBase } from '#koru/ui/UIBase.ts'
import { Entrance } from '#koru/ui/window.ts'
import { heroStar } from '#utils/stars.ts'
import { CreaturModel } from '../CreaturModel.ts'
import { SkillState, showSkill, skillLookOf } from '../CreaturSkillItem.ts'
import { eachAttribute } from '../cards.ts'
import { starRow } from '../rules.ts'
import { LARGE_STARS, nextValueLabel, raisesActiveSkill, type Star, VALUE_LABELS } from './starUp.ts'

/** Compares a kind's new star with its old one. */
export class CreaturStarUpTip extends UIBase {
  protected override undisturbed = true

  override init(): void {
    this.popup = Entrance.ZOOM
    this.openOn('CREATURSTARUPTIP', this.compare)
    this.tap('dk_common_menhei80', this.hide)
  }

  private compare(before: Star): boolean {
    const after = starRow(before.type, before.star + 1)
    // Without a following row there is nothing to compare; false is returned before anything is
    // drawn.
    if (!after) return false
    heroStar(this.need('starRow/now'), before.star, LARGE_STARS)
    heroStar(this.need('starRow/next'), after.star, LARGE_STARS)
    eachAttribute(this.need('attributes'), (row, attribute) => {
      const label = VALUE_LABELS[attribute]
      row.need(label, Label).text = CreaturModel.upStarBaseAtt(attribute, before.type, before.star)
      // The second label's name is derived from the first: `hpLbl` becomes `hp1Lbl`.
      row.need(nextValueLabel(label), Label).text = CreaturModel.upStarBaseAtt(attribute, after.type, after.star)
    })

    const isActive = raisesActiveSkill(before, after)
    // The new star's skill appears in two slots, so `skill2` and `skill3` get the same look. A
    // slot without a look is left untouched.
    for (const [slot, star] of Object.entries({ skill1: before, skill2: after, skill3: after })) {
      const look = skillLookOf(star, isActive ? SkillState.ACTIVE : SkillState.PASSIVE)
      if (look) showSkill(this.need(slot), look, 'lv')
    }
    this.need('scrollView/view/content/text', RichText).text = isActive ? after.activeExplan : after.passiveExplan
    return true
  }
}
