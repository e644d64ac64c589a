/*
 * Draws one skill into a list cell and reports a tap on it by an event. Each call of showItem
 * replaces the skill that the tap handler sends, so a cell can be filled again without new
 * listeners. The badge pulses while the skill can be unlocked or raised.
 */
import { Component, Label, Sprite, stopTweens, tween } from '#engine'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import type { ListCell } from '#koru/ui/cells.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { SceneModel } from '#model/SceneModel.ts'
import { jobIconOf, showPictures, skillIconOf } from '#modules/hero/heroLooks.ts'
import { learntLevel } from './learning.ts'
import { firstLevelOf, isExclusive, type SecretSkill } from './secretSkills.ts'

const PULSE = { scale: 1.1, seconds: 0.4 }

/** A secret skill in the catalogue. */
export class HeroSkillItem extends Component implements ListCell<SecretSkill> {
  #skill: SecretSkill | undefined

  override onLoad(): void {
    // Before the first showItem there is no skill, and a tap does nothing.
    this.node.on('touchend', () => this.#skill && MsgMgr.emit('HEROSKILLITEM', this.#skill))
  }

  showItem(skill: SecretSkill): void {
    const level = learntLevel(skill)
    const canUnlock = SceneModel.isOccupationSkillCanUnlock(skill.id)
    const owner = isExclusive(skill) ? DBMgr.data.RoleDB[skill.unlockHero[0] ?? 0] : undefined
    this.#skill = skill
    this.need('name', Label).text = skill.name
    // A skill not learnt yet has level 0 and is shown with 1.
    this.need('lv', Label).text = `${DBMgr.getLang(1001 /* 等级 */)}${level || 1}`
    showPictures(this.node, {
      job: jobIconOf(skill),
      icon: skillIconOf(firstLevelOf(skill)),
      'effect/icon': `ui/HeroList#${canUnlock ? 'wz_yxmj_kjh' : 'wz_yxmj_ksj'}`,
    })
    // The lock stands only on a skill that is neither learnt nor ready; a ready one gets the mask
    // instead.
    this.need('lock').active = !level && !canUnlock
    this.need('mask').active = canUnlock
    this.need('touXiang').active = owner !== undefined
    if (owner) this.need('touXiang/icon', Sprite).src = `icon/${owner.icon}`
    this.showBadge(canUnlock || SceneModel.isOccupationSkillCanUp(skill.id))
  }

  private showBadge(isShown: boolean): void {
    const badge = this.need('effect')
    // a refresh doesn't interrupt the pulse
    if (badge.active === isShown) return
    // The pulse may stop at any size up to 1.1, so the scale is put back before the next one
    // starts.
    stopTweens(badge)
    badge.scale = 1
    badge.active = isShown
    if (!isShown) return
    tween(badge)
      .repeat(pulse => pulse.to(PULSE.seconds, { scale: PULSE.scale }).to(PULSE.seconds, { scale: 1 }))
      .start()
  }
}
