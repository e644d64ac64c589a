/*
 * Celebrates a raised skill with its old and its new level side by side. The tap that closes the
 * window is bound only in the callback given to celebrate.
 */
import { Label } from '#engine'
import { DBMgr } from '#managers/DBMgr.ts'
import { learntLevel } from './learning.ts'
import { SkillCelebration } from './SkillCelebration.ts'
import { firstLevelOf, type SecretSkill } from './secretSkills.ts'

/** A secret skill has gained a level. It can't be closed before it has said which. */
export class HeroSkillUpTip extends SkillCelebration {
  protected readonly extras = ['curLv', 'arrow', 'nextLv']

  override init(): void {
    this.openOn('HEROSKILLUPTIP', this.updateView)
  }

  private updateView(skill: SecretSkill): void {
    // The new level is already stored when this opens: a learnt level of 3 is shown as 2 and 3.
    const level = learntLevel(skill)
    const name = DBMgr.data.SkillDB[firstLevelOf(skill)]?.skillName ?? ''
    this.need('curLv', Label).text = `${DBMgr.getLang(1001 /* 等级 */)}${level - 1}`
    this.need('nextLv', Label).text = `${DBMgr.getLang(1001 /* 等级 */)}${level}`
    this.celebrate(skill, name, level, () => this.tap('dk_common_menhei80', this.hide))
  }
}
