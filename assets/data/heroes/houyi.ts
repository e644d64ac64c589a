/*
 * Describes a hunter who builds up crits and kills. Each clear of his own raises crit through the
 * first passive, and the weapon makes a crit count for more. A kill raises his atk and brings an
 * extra card, which can lead to further clears.
 */
import { always, Do, Look, on, To, When, when } from '../skills/kit.ts'
import type { Hero } from './hero.ts'

export const houyi: Hero = {
  id: 1001,
  key: 'houyi',
  name: '后羿',
  title: '射日神箭',
  quality: 'orange',
  race: 'man',
  occupation: 'hunter',
  symbol: 'any',
  tags: ['输出', '群伤', '灼烧'],
  tale: ['射日', '尧时十日并出，禾稼尽焦。后羿张弓登高，连发九箭，九日应弦而落，人间始有昼夜。'],
  element: 'arrow',
  cards: {
    name: '落日箭',
    one: {
      intro: '射出一箭',
      look: Look.shot('skill1', 'arrow'),
      does: lv => [on(To.struck, Do.physical(lv(130, 150, 170)))],
    },
    two: {
      intro: '一箭贯穿敌阵',
      look: Look.pierce('skill2', 'arrow'),
      does: lv => [on(To.struck, Do.physical(lv(150, 175, 200)))],
    },
    three: {
      intro: '箭如落日',
      look: Look.fall('skill3', 'fire', To.enemies),
      does: lv => [on(To.enemies, Do.physical(lv(160, 185, 210)), Do.burn)],
    },
  },
  passives: [
    {
      name: '百步穿杨',
      does: lv => [when(When.ownClears(1), To.self, Do.raise('crit', lv(3, 4, 5), 10, 5))],
    },
    {
      name: '九日余威',
      // One limit covers both effects, so it also bounds the extra cards when three cards at once
      // kill several enemies.
      does: lv => [when(When.limited(When.kill, 4), To.self, Do.raise('atk', lv(15, 20, 25), 8), Do.extraCard)],
    },
  ],
  weapon: {
    name: '彤弓',
    story: '帝俊所赐的红弓，箭出而日落。',
    skill: {
      name: '贯日',
      // Takes no lv: the 25 is the same at any level.
      does: () => [always(Do.raise('critValuePer', 25))],
    },
  },
}
