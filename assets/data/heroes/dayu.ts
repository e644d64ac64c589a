/*
 * Describes a guard who mixes blows with cover for his team. One and three cards strike, two cards
 * only protect, and a chase clear gives all allies a shield. Hits that he takes are counted, and
 * they heal him.
 */
import { Do, Look, on, To, When, when } from '../skills/kit.ts'
import type { Hero } from './hero.ts'

export const dayu: Hero = {
  id: 1017,
  key: 'dayu',
  name: '大禹',
  title: '治水圣王',
  quality: 'purple',
  race: 'man',
  occupation: 'guard',
  symbol: 'chase',
  tags: ['防护', '援护'],
  tale: ['治水', '父亲用土去堵，堵了九年，水越涨越高。他改成挖沟引水，一走十三年，三次路过自家门口都没有进去。'],
  element: 'water',
  cards: {
    name: '定九州',
    one: {
      intro: '挥耒掘土',
      look: Look.blow('skill1', 'earth'),
      does: lv => [on(To.struck, Do.physical(lv(110, 130, 150)), Do.lower('atk', 10, 5))],
    },
    two: {
      intro: '筑堤挡水',
      look: Look.blow('skill2', 'water'),
      // He is left out of the protection and gets the shield instead. Only the shield grows with
      // lv, 12, 15, 18; the protection stays at 40.
      does: lv => [on(To.otherAllies, Do.protect(40, 8)), on(To.self, Do.shield(lv(12, 15, 18)))],
    },
    three: {
      intro: '开山导江',
      look: Look.eruption('skill3', 'water'),
      does: lv => [on(To.struck, Do.physical(lv(200, 230, 260)), Do.blowAway), on(To.allies, Do.raise('def', 40, 8))],
    },
  },
  passives: [
    {
      name: '因势利导',
      does: lv => [when(When.chase, To.allies, Do.shield(lv(5, 7, 9)))],
    },
    {
      name: '胼手胝足',
      does: lv => [when(When.hitsTaken(6), To.self, Do.recover(lv(3, 4, 5)))],
    },
  ],
}
