import { SkillType } from '#scene/kinds.ts'
import { Do, Look, on, To } from './kit.ts'
import type { ByLevel, Effect, Skill, Target, Visual } from './skill.ts'

/** The levels of a creature's two skills at each star of its kind: they rise in turn. */
export const ACTIVE_LEVELS = [1, 1, 2, 2, 3]
export const PASSIVE_LEVELS = [0, 1, 1, 2, 2]

interface Gift {
  name: string
  /** `lv` picks by the level of this skill. */
  effects(lv: ByLevel): Effect[]
}

/** Each has one level for each star. `cast` is what the fight uses: the active skill with the passive one's effects. */
export interface CreatureSkills {
  cast: Skill
  active: Skill
  passive: Skill
}

function skillsOf(id: number, creature: string, target: Target, look: Visual, main: Gift, extra: Gift): CreatureSkills {
  const effectsAt = ({ effects }: Gift, level: number) => effects((...values) => values[level - 1] ?? values[0] ?? 0)
  const skill = (name: string, effects: (byStar: ByLevel) => Effect[]): Skill => ({
    id,
    type: SkillType.Card,
    name,
    icon: `spirit_${creature}`,
    power: [100, 150, 200, 250, 300],
    cooldown: 12,
    look,
    does: byStar => [on(target, ...effects(byStar))],
  })
  const active = (byStar: ByLevel) => effectsAt(main, byStar(...ACTIVE_LEVELS))
  const passive = (byStar: ByLevel) => effectsAt(extra, byStar(...PASSIVE_LEVELS))
  return {
    cast: skill(main.name, byStar => [...active(byStar), ...(byStar(...PASSIVE_LEVELS) ? passive(byStar) : [])]),
    active: skill(main.name, active),
    passive: skill(extra.name, passive),
  }
}

export const baize = skillsOf(
  71011,
  'baize',
  To.allies,
  Look.pillar('skill2', 'light', To.allies),
  { name: '通晓万物', effects: lv => [Do.recover(lv(8, 12, 16)), Do.raise('redPer', lv(15, 21, 27), 6)] },
  { name: '辟邪', effects: lv => [Do.cleanse(lv(1, 2))] },
)

export const bifang = skillsOf(
  71021,
  'bifang',
  To.enemies,
  Look.fall('skill3', 'fire', To.enemies),
  { name: '衔火', effects: lv => [Do.magic(lv(120, 180, 240)), Do.burn] },
  { name: '熔金', effects: lv => [Do.lower('def', lv(15, 25), 6)] },
)

export const chenghuang = skillsOf(
  71031,
  'chenghuang',
  To.allies,
  Look.pillar('skill2', 'wind', To.allies),
  { name: '飞黄腾达', effects: lv => [Do.raise('atk', lv(12, 18, 25), 8), Do.haste(lv(15, 20, 30), 8)] },
  { name: '锐气', effects: lv => [Do.raise('crit', lv(10, 20), 8)] },
)

export const dangkang = skillsOf(
  71041,
  'dangkang',
  To.allies,
  Look.pillar('skill2', 'wood', To.allies),
  { name: '丰年', effects: lv => [Do.shield(lv(20, 30, 40))] },
  { name: '厚土', effects: lv => [Do.raise('def', lv(20, 35), 8)] },
)

export const qiulong = skillsOf(
  71051,
  'qiulong',
  To.enemies,
  Look.pillar('skill3', 'shadow', To.enemies),
  { name: '兴雾', effects: lv => [Do.physical(lv(80, 120, 160)), Do.poison, Do.slow(lv(20, 25, 30), 5)] },
  { name: '蚀骨', effects: lv => [Do.lower('atk', lv(10, 18), 6)] },
)

export const zouwu = skillsOf(
  71061,
  'zouwu',
  To.enemies,
  Look.fall('skill3', 'thunder', To.enemies),
  { name: '奔雷', effects: lv => [Do.physical(lv(100, 140, 180)), Do.stun(lv(1, 1.5, 2))] },
  { name: '破障', effects: lv => [Do.dispel(lv(1, 2))] },
)

/** One level for each quality. It has no lines: it stands for the share of a creature's attributes that its team gets. */
export const halo: Skill = {
  id: 72011,
  type: SkillType.Passive,
  name: '灵光',
  icon: 'spirit_halo',
  power: [20, 40, 60, 80, 100, 120],
  intro: '随队出战时，把自己的一部分属性分给每名英雄，品质越高分得越多',
  does: () => [],
}

export const creatures = [...[baize, bifang, chenghuang, dangkang, qiulong, zouwu].map(({ cast }) => cast), halo]
