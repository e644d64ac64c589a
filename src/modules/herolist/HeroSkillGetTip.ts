/*
 * Opens on its event and celebrates the skill under its own name at level 1. A tap on the backdrop
 * can close it.
 */
import { SkillCelebration } from './SkillCelebration.ts'
import type { SecretSkill } from './secretSkills.ts'

/** A secret skill has been unlocked. */
export class HeroSkillGetTip extends SkillCelebration {
  protected readonly extras = ['dk_common_huawen']

  override init(): void {
    this.openOn('HEROSKILLGETTIP', this.updateView)
    this.tap('dk_common_menhei80', this.hide)
  }

  private updateView(skill: SecretSkill): void {
    this.celebrate(skill, skill.name, 1)
  }
}
