/*
 * Describes a mage who fights beside copies of herself. Three cards at once make a clone, and so
 * does every fourth clear of her own through the first passive, with weaker values. The second
 * passive helps her escape when her health runs low.
 */
import { Do, Look, on, To, When, when } from '../skills/kit.ts'
import type { Hero } from './hero.ts'

export const huapi: Hero = {
  id: 1022,
  key: 'huapi',
  name: '画皮',
  title: '千面丹青',
  quality: 'purple',
  race: 'ghost',
  occupation: 'mage',
  symbol: 'any',
  tags: ['输出', '分身'],
  tale: ['丹青', '夜深了，她把那张脸铺在案上，一笔一笔地补颜色。画得太久，她已经想不起底下原来是什么样子。'],
  element: 'charm',
  cards: {
    name: '丹青幻影',
    one: {
      intro: '泼出一点朱砂',
      look: Look.shot('skill1', 'charm'),
      does: lv => [on(To.struck, Do.magic(lv(120, 140, 160)))],
    },
    two: {
      intro: '一笔横扫',
      look: Look.pierce('skill2', 'shadow'),
      does: lv => [on(To.struck, Do.magic(lv(125, 145, 165)), Do.lower('def', 20, 6))],
    },
    three: {
      intro: '再画一个自己',
      look: Look.fall('skill3', 'charm', To.enemies),
      // On each enemy this deals less than two cards do, 110 against 125, but it reaches all and
      // adds the clone.
      does: lv => [on(To.enemies, Do.magic(lv(110, 130, 150))), on(To.self, Do.clone(lv(35, 42, 50), 12, 2))],
    },
  },
  passives: [
    {
      name: '描眉',
      does: lv => [when(When.ownClears(4), To.self, Do.clone(lv(20, 26, 32), 8, 2))],
    },
    {
      name: '金蝉脱壳',
      // Health can stay below 40 for long; the limit of 20 bounds how often that counts.
      does: lv => [
        when(When.limited(When.healthBelow(40), 20), To.self, Do.raise('dodge', lv(40, 50, 60), 5), Do.free),
      ],
    },
  ],
}
