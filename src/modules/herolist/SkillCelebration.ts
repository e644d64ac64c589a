import { Label, RichText, Skeleton, Sprite } from '#engine'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import { UIBase } from '#koru/ui/UIBase.ts'
import { HeroSound } from '#modules/hero/effects.ts'
import { skillIconOf } from '#modules/hero/heroLooks.ts'
import { skillText } from '#modules/hero/starRules.ts'
import { firstLevelOf, type SecretSkill } from './secretSkills.ts'

/** The lights by their nodes, with their animations. */
const LIGHTS = { uiEft_hdmj: 'uiEft_hdmj', uiEft_fangsheguang: 'huodegubao_up', uiEft_jiesuanty: 'huodemiji' }
const REVEAL_DELAY = 0.5

/** Base of the popups that celebrate a secret skill: first the lights, then its picture and its words. */
export abstract class SkillCelebration extends UIBase {
  protected override undisturbed = true
  /** The popup's own nodes that come with the words. */
  protected abstract readonly extras: readonly string[]

  protected celebrate(skill: SecretSkill, name: string, level: number, revealed?: () => void): void {
    MsgMgr.emit('SOUND', HeroSound.SKILL_GAINED)
    this.need('name', Label).text = name
    this.need('richtext', RichText).text = skillText(firstLevelOf(skill), level)
    this.need('icon/icon', Sprite).src = skillIconOf(firstLevelOf(skill))
    for (const [node, animation] of Object.entries(LIGHTS)) this.need(node, Skeleton).setAnimation(0, animation, false)
    const parts = ['name', 'richtext', 'icon', ...this.extras].map(part => this.need(part))
    for (const part of parts) part.opacity = 0
    this.scheduleOnce(() => {
      for (const part of parts) part.opacity = 255
      revealed?.()
    }, REVEAL_DELAY)
  }
}
