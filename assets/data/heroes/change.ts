/*
 * Describes a mage whose strength lies in clearing three at once: that casts her strongest skill
 * on all enemies and also sets off her first passive, which raises her magic damage. Crits stun
 * through the second passive, and her weapon works all the time.
 */
import { always, Do, Look, on, To, When, when } from '../skills/kit.ts'
import type { Hero } from './hero.ts'

export const change: Hero = {
  id: 1005,
  key: 'change',
  name: '嫦娥',
  title: '广寒仙子',
  quality: 'orange',
  race: 'god',
  occupation: 'mage',
  symbol: 'triple',
  tags: ['输出', '减速'],
  tale: ['奔月', '不死药只够一人升天。她吞下药，越飞越高，最后落在清冷的月宫里。'],
  element: 'ice',
  cards: {
    name: '广寒清辉',
    one: {
      intro: '月光凝矢',
      look: Look.shot('skill1', 'ice'),
      does: lv => [on(To.struck, Do.magic(lv(130, 150, 170)))],
    },
    two: {
      intro: '清辉散落',
      look: Look.fall('skill2', 'ice', To.enemies),
      // Weaker on each enemy than the single card, but it reaches all: two enemies take 100 each,
      // 200 together, against 130.
      does: lv => [on(To.enemies, Do.magic(lv(100, 115, 130)))],
    },
    three: {
      intro: '满月临空',
      look: Look.pillar('skill3', 'ice', To.enemies),
      does: lv => [on(To.enemies, Do.magic(lv(180, 210, 240)), Do.slow(30, 5))],
    },
  },
  passives: [
    {
      name: '月华',
      does: lv => [when(When.ownTriple, To.self, Do.raise('damagePer_Magic', lv(12, 18, 24), 12, 2))],
    },
    {
      name: '寒魄',
      // Here it is the limit that changes, 9, 7, 5, while the stun stays at 1.
      does: lv => [when(When.limited(When.crit, lv(9, 7, 5)), To.thatOne, Do.stun(1))],
    },
  ],
  weapon: {
    name: '月桂枝',
    story: '折自广寒宫前的桂树，月光终年不散。',
    skill: {
      name: '折桂',
      does: () => [always(Do.preyOnWeakened(16))],
    },
  },
}
