/*
 * Describes a blue god guard who shields himself and his allies while striking what stands before
 * him. All three cards contain a shield, and the passives add blocking and an answer to a parry.
 */
import { Do, Look, on, To, When, when } from '../skills/kit.ts'
import type { Hero } from './hero.ts'

export const shigandang: Hero = {
  id: 1009,
  key: 'shigandang',
  name: '石敢当',
  title: '镇路灵石',
  quality: 'blue',
  race: 'god',
  occupation: 'guard',
  symbol: 'any',
  tags: ['防护', '护盾'],
  tale: ['镇路', '巷口一块石，上刻五字。无论多凶的煞气撞来，它都不肯让开。'],
  element: 'earth',
  cards: {
    name: '泰山镇',
    one: {
      intro: '稳住身形',
      look: Look.blow('skill1', 'earth'),
      // Here the damage stays at 80 and the shield grows, so raising the level improves his
      // defence only.
      does: lv => [on(To.struck, Do.physical(80)), on(To.self, Do.shield(lv(8, 10, 12)))],
    },
    two: {
      intro: '立石为界',
      look: Look.blow('skill2', 'earth'),
      does: lv => [on(To.allies, Do.shield(lv(8, 10, 12)))],
    },
    three: {
      intro: '震地一击',
      look: Look.eruption('skill3', 'earth'),
      does: lv => [on(To.struck, Do.physical(lv(150, 175, 200)), Do.root(3)), on(To.allies, Do.shield(lv(10, 12, 14)))],
    },
  },
  passives: [
    {
      name: '顽石',
      // The level changes just the first number of the raise; 10 and 4 are the same throughout.
      does: lv => [when(When.ownClears(1), To.self, Do.raise('block', lv(5, 7, 9), 10, 4))],
    },
    {
      name: '百煞莫侵',
      look: Look.blow('', 'earth'),
      does: lv => [when(When.limited(When.parry, 2), To.nearest, Do.crush(lv(4, 6, 8)))],
    },
  ],
}
