/*
 * Describes a blue demon healer who heals one ally or the team and slows enemies with rain. His
 * passives reward a chase with a team heal and a card heal with energy.
 */
import { Do, Look, on, To, When, when } from '../skills/kit.ts'
import type { Hero } from './hero.ts'

export const yushi: Hero = {
  id: 1025,
  key: 'yushi',
  name: '雨师',
  title: '行雨屏翳',
  quality: 'blue',
  race: 'demon',
  occupation: 'healer',
  symbol: 'chase',
  tags: ['治疗', '减速'],
  tale: ['布雨', '他跟着蚩尤上过战场，把涿鹿浇成一片汪洋。如今只管看着节气下雨，偶尔手重了，还是会想起从前。'],
  element: 'water',
  cards: {
    name: '行云布雨',
    one: {
      intro: '细雨润物',
      look: Look.fall('skill1', 'water', To.weakestAlly),
      does: lv => [on(To.weakestAlly, Do.heal(lv(140, 160, 180)))],
    },
    two: {
      intro: '暴雨倾盆',
      look: Look.fall('skill2', 'water', To.enemies),
      // Slowing is fixed at 25 and 5, so the level adds damage only.
      does: lv => [on(To.enemies, Do.magic(lv(70, 85, 100)), Do.slow(25, 5))],
    },
    three: {
      intro: '普降甘霖',
      look: Look.fall('skill3', 'water', To.allies),
      does: lv => [on(To.allies, Do.heal(lv(100, 120, 140)), Do.regenerate(18, 5))],
    },
  },
  passives: [
    {
      name: '风调雨顺',
      does: lv => [when(When.chase, To.allies, Do.heal(lv(50, 70, 90)))],
    },
    {
      name: '润物无声',
      // Builds on `Do.heal` in cards one and three; card two heals nobody.
      does: lv => [when(When.cardHeal, To.thatOne, Do.energy(lv(4, 6, 8)))],
    },
  ],
}
