/*
 * Describes a mage who moves enemies about: two cards knock back whoever is struck, three launch
 * all enemies. Clearing three at once also hastes the whole team through the first passive. The
 * second passive needs no trigger and raises his dodge.
 */
import { always, Do, Look, on, To, When, when } from '../skills/kit.ts'
import type { Hero } from './hero.ts'

export const fengbo: Hero = {
  id: 1011,
  key: 'fengbo',
  name: '风伯',
  title: '司风飞廉',
  quality: 'blue',
  race: 'god',
  occupation: 'mage',
  symbol: 'triple',
  tags: ['输出', '击退'],
  tale: ['飞廉', '鹿身雀头，蛇尾豹文。他打个呼哨，风就从四面八方赶来。'],
  element: 'wind',
  cards: {
    name: '飓风',
    one: {
      intro: '风刃飞出',
      look: Look.shot('skill1', 'wind'),
      does: lv => [on(To.struck, Do.magic(lv(120, 140, 160)))],
    },
    two: {
      intro: '狂风卷过',
      look: Look.pierce('skill2', 'wind'),
      // The damage equals that of the single card, 120, 140, 160, so the second card adds the
      // piercing and the knock back.
      does: lv => [on(To.struck, Do.magic(lv(120, 140, 160)), Do.knockBack)],
    },
    three: {
      intro: '飓风拔地',
      look: Look.pillar('skill3', 'wind', To.enemies),
      does: lv => [on(To.enemies, Do.magic(lv(160, 185, 210)), Do.launch)],
    },
  },
  passives: [
    {
      name: '乘势',
      does: lv => [when(When.ownTriple, To.allies, Do.haste(lv(15, 20, 25), 6))],
    },
    {
      name: '御风',
      does: lv => [always(Do.raise('dodge', lv(6, 10, 14)))],
    },
  ],
}
