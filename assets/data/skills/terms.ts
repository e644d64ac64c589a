import { burn, poison, SHIELD_SECONDS, SHIELD_STACKS } from './effects.ts'

/** What descriptions name by a key in braces. */
export const terms: Readonly<Record<string, [name: string, meaning: string]>> = {
  stun: ['眩晕', '无法行动。'],
  silence: ['沉默', '无法使用技能，仍可普通攻击。'],
  disarm: ['缴械', '无法普通攻击，仍可使用技能。'],
  root: ['定身', '无法移动，仍可攻击。'],
  shield: ['护盾', `先于生命承受伤害，持续${SHIELD_SECONDS}秒。同一技能的护盾最多叠加${SHIELD_STACKS}层。`],
  regen: ['回春', '约每秒恢复一次生命。再次施加时重新计数。'],
  burn: ['灼烧', burn.glossary],
  poison: ['中毒', poison.glossary],
  doom: ['索命', '记下受到的伤害，结束时按比例再受到一次真实伤害。'],
  clone: ['分身', '跟着本体施放技能，不会被攻击，本体倒下时消失。'],
}
