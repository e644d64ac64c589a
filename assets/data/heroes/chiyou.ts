/*
 * Describes a warrior who grows stronger as the fight goes on. Three cards at once strike and
 * enlarge him, and the same clear sets off his first passive, which adds life steal. Each kill
 * then raises his damage through the second passive, and the weapon raises his atk all the time.
 */
import { always, Do, Look, on, To, When, when } from '../skills/kit.ts'
import type { Hero } from './hero.ts'

export const chiyou: Hero = {
  id: 1023,
  key: 'chiyou',
  name: '蚩尤',
  title: '九黎兵主',
  quality: 'orange',
  race: 'demon',
  occupation: 'warrior',
  symbol: 'triple',
  tags: ['输出', '吸血', '狂暴'],
  tale: [
    '涿鹿',
    '铜头铁额，拿砂石当饭，天下的兵器都是他先造出来的。他在涿鹿放起三天大雾，输了那一仗，却被对手画上了军旗。',
  ],
  element: 'blade',
  cards: {
    name: '五兵之怒',
    one: {
      intro: '长刀横斩',
      look: Look.blow('skill1', 'blade'),
      does: lv => [on(To.struck, Do.physical(lv(135, 155, 175)))],
    },
    two: {
      intro: '铜头撞阵',
      look: Look.dash('skill2', 'blade'),
      does: lv => [on(To.struck, Do.physical(lv(195, 225, 255)), Do.lower('def', 25, 6))],
    },
    three: {
      intro: '兵主现世',
      look: Look.eruption('skill3', 'shadow'),
      // The strike grows with lv, but the gains he gives himself are fixed at 30.
      does: lv => [on(To.struck, Do.physical(lv(260, 300, 340))), on(To.self, Do.grow(30, 8), Do.raise('atk', 30, 8))],
    },
  },
  passives: [
    {
      name: '嗜战',
      // Both effects carry the same 8 as the growth and the atk of the three-card skill, which a
      // triple brings along with them.
      does: lv => [when(When.ownTriple, To.self, Do.raise('vampireValuePer', lv(20, 28, 36), 8), Do.steadfast(8))],
    },
    {
      name: '愈战愈勇',
      does: lv => [when(When.kill, To.self, Do.raise('damagePer', lv(4, 6, 8), 20, 5))],
    },
  ],
  weapon: {
    name: '虎魄刀',
    story: '以自己的坐骑炼成，出鞘时能听见虎啸。',
    skill: {
      name: '虎啸',
      does: () => [always(Do.raise('atk', 10))],
    },
  },
}
