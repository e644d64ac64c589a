import type { Rows } from '#model/db.ts'

/** A term that skill texts link to by its key in braces. */
export interface SkillGeneralAffixRow {
  id: string
  name: string
  icon: string
  description: string
}

export const rows: Rows<SkillGeneralAffixRow> = {
  stun: { id: 'stun', name: '眩晕', icon: 'buff_stun', description: '无法行动。' },
  silence: { id: 'silence', name: '沉默', icon: 'buff_silence', description: '无法使用技能。' },
  shield: { id: 'shield', name: '护盾', icon: 'buff_shield', description: '先于生命承受伤害，耗尽后消失。' },
  burn: { id: 'burn', name: '灼烧', icon: 'buff_burn', description: '每秒受到一次法术伤害。' },
  poison: { id: 'poison', name: '中毒', icon: 'buff_poison', description: '每秒受到一次物理伤害。' },
  root: { id: 'root', name: '定身', icon: 'buff_root', description: '无法移动，仍可攻击。' },
}
