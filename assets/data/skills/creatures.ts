import { SkillType } from '#scene/kinds.ts'
import { Do, Look, on, To } from './kit.ts'
import type { Action, Skill } from './skill.ts'

/** What a creature casts, with one level for each star of its kind. */
function command(id: number, name: string, creature: string, action: Action): Skill {
  const power = [100, 150, 200, 250, 300]
  return { id, type: SkillType.Card, name, icon: `spirit_${creature}`, power, cooldown: 12, ...action }
}

export const baize = command(71011, '通晓万物', 'baize', {
  look: Look.pillar('skill2', 'light', To.allies),
  does: lv => [on(To.allies, Do.recover(lv(8, 10, 12, 14, 16)), Do.raise('redPer', lv(15, 18, 21, 24, 27), 6))],
})

export const bifang = command(71021, '衔火', 'bifang', {
  look: Look.fall('skill3', 'fire', To.enemies),
  does: lv => [on(To.enemies, Do.magic(lv(120, 150, 180, 210, 240)), Do.burn)],
})

/** One level for each quality. It has no lines: it stands for the share of a creature's attributes that its team gets. */
const halo: Skill = {
  id: 72011,
  type: SkillType.Passive,
  name: '灵光',
  icon: 'spirit_halo',
  power: [20, 40, 60, 80, 100],
  intro: '随队出战时，把自己的一部分属性分给每名英雄，品质越高分得越多',
  does: () => [],
}

export const creatures = [baize, bifang, halo]
