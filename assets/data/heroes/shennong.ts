/*
 * Describes a purple human healer who mends allies over time and poisons enemies. Two cards serve
 * allies and one attacks; the passives add a cleansing heal and a bonus to recovery for the team.
 */
import { Do, Look, on, To, When, when } from '../skills/kit.ts'
import type { Hero } from './hero.ts'

export const shennong: Hero = {
  id: 1016,
  key: 'shennong',
  name: '神农',
  title: '百草药祖',
  quality: 'purple',
  race: 'man',
  occupation: 'healer',
  symbol: 'any',
  tags: ['治疗', '中毒'],
  tale: ['尝草', '哪一种草能救人，哪一种会要命，从前没有人知道。他便一样一样放进自己嘴里，最多的一天中了七十回毒。'],
  element: 'wood',
  cards: {
    name: '尝百草',
    one: {
      intro: '敷上草药',
      look: Look.pillar('skill1', 'wood', To.weakestAlly),
      does: lv => [on(To.weakestAlly, Do.regenerate(lv(36, 42, 48), 5))],
    },
    two: {
      intro: '撒出断肠草',
      look: Look.fall('skill2', 'wood', To.enemies),
      does: lv => [on(To.enemies, Do.magic(lv(40, 55, 70)), Do.poison)],
    },
    three: {
      intro: '百草回春',
      look: Look.pillar('skill3', 'wood', To.allies),
      // The immediate heal is fixed at 60, and only the regeneration grows with the level.
      does: lv => [on(To.allies, Do.heal(60), Do.regenerate(lv(25, 30, 35), 6))],
    },
  },
  passives: [
    {
      name: '药到病除',
      // Goes with `symbol: 'any'`, whose hint in `rows.ts` tells players that a clear of any size
      // triggers the passive.
      does: lv => [when(When.ownClears(1), To.weakestAlly, Do.heal(lv(30, 45, 60)), Do.cleanse(1))],
    },
    {
      name: '五谷丰登',
      does: lv => [when(When.placed, To.allies, Do.raise('recoveryEffect', lv(10, 15, 20)))],
    },
  ],
}
