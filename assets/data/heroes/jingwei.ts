/*
 * Describes a healer none of whose skills deals damage. One card heals the weakest ally, two and
 * three heal the whole team, and the first passive adds small heals as clears add up. The second
 * passive raises the team's atk from the moment she is placed.
 */
import { Do, Look, on, To, When, when } from '../skills/kit.ts'
import type { Hero } from './hero.ts'

export const jingwei: Hero = {
  id: 1003,
  key: 'jingwei',
  name: '精卫',
  title: '填海灵鸟',
  quality: 'purple',
  race: 'beast',
  occupation: 'healer',
  symbol: 'any',
  tags: ['治疗', '增益'],
  tale: ['填海', '炎帝之女游于东海，溺而不返，化为白喙赤足之鸟，日日衔西山木石，要把东海填平。'],
  element: 'water',
  cards: {
    name: '衔石填海',
    one: {
      intro: '衔来灵枝',
      look: Look.pillar('skill1', 'wood', To.weakestAlly),
      does: lv => [on(To.weakestAlly, Do.heal(lv(150, 175, 195)))],
    },
    two: {
      intro: '振翅洒露',
      look: Look.pillar('skill2', 'wood', To.allies),
      // Less for each than the single card, yet more in sum: three allies get 3 * 120 = 360
      // against 150.
      does: lv => [on(To.allies, Do.heal(lv(120, 140, 160)))],
    },
    three: {
      intro: '沧海成田',
      look: Look.pillar('skill3', 'light', To.allies),
      does: lv => [on(To.allies, Do.heal(lv(170, 195, 220)), Do.raise('redPer', 15, 5))],
    },
  },
  passives: [
    {
      name: '日夜不息',
      // Counts the clears of the whole team, not just her own.
      does: lv => [when(When.teamClears(4), To.weakestAlly, Do.heal(lv(60, 90, 120)))],
    },
    {
      name: '沧海之志',
      does: lv => [when(When.placed, To.allies, Do.raise('atk', lv(4, 7, 10)))],
    },
  ],
}
