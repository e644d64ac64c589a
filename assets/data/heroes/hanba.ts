/*
 * Describes a mage who lives on burning. Each of her card skills deals magic damage and sets its
 * targets alight, and the second passive deals more damage when she hits somebody who burns. The
 * first passive strikes all enemies on a chase clear.
 */
import { Do, Look, on, To, When, when } from '../skills/kit.ts'
import type { Hero } from './hero.ts'

export const hanba: Hero = {
  id: 1024,
  key: 'hanba',
  name: '旱魃',
  title: '赤地天女',
  quality: 'purple',
  race: 'demon',
  occupation: 'mage',
  symbol: 'chase',
  tags: ['输出', '灼烧'],
  tale: [
    '止雨',
    '她从天上下来，替黄帝止住了风雨，力气用尽，再也回不去。此后她走到哪里，哪里就不下雨，人们便求她快些走。',
  ],
  element: 'fire',
  cards: {
    name: '赤地千里',
    one: {
      intro: '弹出火星',
      look: Look.shot('skill1', 'fire'),
      does: lv => [on(To.struck, Do.magic(lv(75, 95, 115)), Do.burn)],
    },
    two: {
      intro: '热浪滚过',
      look: Look.pierce('skill2', 'fire'),
      does: lv => [on(To.struck, Do.magic(lv(90, 110, 130)), Do.burn)],
    },
    three: {
      intro: '大地龟裂',
      look: Look.pillar('skill3', 'fire', To.enemies),
      // The cut in recovery is fixed at 50; only the damage grows.
      does: lv => [on(To.enemies, Do.magic(lv(140, 165, 190)), Do.burn, Do.lower('recoveryEffect', 50, 6))],
    },
  },
  passives: [
    {
      name: '火上浇油',
      look: Look.blow('', 'fire'),
      does: lv => [when(When.chase, To.enemies, Do.magic(lv(50, 75, 100)))],
    },
    {
      name: '焚野',
      look: Look.blow('', 'fire'),
      // The condition names Do.burn, the effect that the cards apply. Cards that applied something
      // else would no longer feed this passive.
      does: lv => [when(When.limited(When.hitting(Do.burn, '{burn}'), 2), To.thatOne, Do.magic(lv(35, 50, 65)))],
    },
  ],
}
