/*
 * Describes a blue beast hunter who shoots one enemy, three at random or all of them, and speeds
 * himself up. The passives feed his attack through clears and add shots to his plain attacks.
 */
import { Do, Look, on, To, When, when } from '../skills/kit.ts'
import type { Hero } from './hero.ts'

export const yumin: Hero = {
  id: 1019,
  key: 'yumin',
  name: '羽民',
  title: '云端猎手',
  quality: 'blue',
  race: 'beast',
  occupation: 'hunter',
  symbol: 'any',
  tags: ['输出', '连射'],
  tale: ['羽国', '东南海外有一国，人人从蛋里出生，背上长着翅膀。他们飞不远，却没有哪只猎物跑得出他们的影子。'],
  element: 'arrow',
  cards: {
    name: '飞羽箭',
    one: {
      intro: '射出翎羽',
      look: Look.shot('skill1', 'wind'),
      does: lv => [on(To.struck, Do.physical(lv(120, 140, 160)))],
    },
    two: {
      intro: '凌空连射',
      look: Look.blow('skill2', 'arrow'),
      // The look names no target, unlike that of the third card; the three victims are chosen by
      // this clause.
      does: lv => [on(To.threeAtRandom, Do.physical(lv(115, 135, 155)))],
    },
    three: {
      intro: '羽落如雨',
      look: Look.fall('skill3', 'arrow', To.enemies),
      // The haste is a separate clause because it goes to himself, not to the enemies.
      does: lv => [on(To.enemies, Do.physical(lv(150, 175, 200))), on(To.self, Do.haste(40, 6))],
    },
  },
  passives: [
    {
      name: '顺风',
      does: lv => [when(When.ownClears(1), To.self, Do.raise('atk', lv(4, 6, 8), 8, 4))],
    },
    {
      name: '连珠羽',
      look: Look.blow('', 'arrow'),
      does: lv => [when(When.plainAttack(30), To.nearest, Do.physical(lv(50, 70, 90)))],
    },
  ],
}
