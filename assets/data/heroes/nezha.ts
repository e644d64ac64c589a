/*
 * Describes a warrior who gains speed from his own clears and can come back from death. Three
 * cards at once strike and give him extra hits, every second clear hastes him, and the rebirth
 * stands ready all the time. The weapon adds damage to his plain attacks.
 */
import { always, Do, Look, on, To, When, when } from '../skills/kit.ts'
import type { Hero } from './hero.ts'

export const nezha: Hero = {
  id: 1013,
  key: 'nezha',
  name: '哪吒',
  title: '莲花太子',
  quality: 'orange',
  race: 'god',
  occupation: 'warrior',
  symbol: 'any',
  tags: ['输出', '连击', '复活'],
  tale: [
    '闹海',
    '七岁下海洗澡，搅得龙宫乱晃。他不肯连累爹娘，把一身骨肉还了回去；师父折来荷叶莲藕，又替他拼出一个身子。',
  ],
  element: 'fire',
  cards: {
    name: '火尖枪',
    one: {
      intro: '挺枪直刺',
      look: Look.blow('skill1', 'fire'),
      does: lv => [on(To.struck, Do.physical(lv(125, 145, 165)))],
    },
    two: {
      intro: '脚踏风火轮',
      look: Look.dash('skill2', 'fire'),
      does: lv => [on(To.struck, Do.physical(lv(170, 200, 230)), Do.burn)],
    },
    three: {
      intro: '现出三头六臂',
      look: Look.eruption('skill3', 'fire'),
      // The extra hits grow with lv, 35, 45, 55, but their 7 stays.
      does: lv => [on(To.struck, Do.physical(lv(220, 255, 290))), on(To.self, Do.extraHit(lv(35, 45, 55), 7))],
    },
  },
  passives: [
    {
      name: '风火轮',
      does: lv => [when(When.ownClears(2), To.self, Do.haste(lv(20, 28, 36), 6))],
    },
    {
      name: '莲花化身',
      does: lv => [always(Do.rebirth(lv(30, 45, 60)))],
    },
  ],
  weapon: {
    name: '乾坤圈',
    story: '出生时便套在腕上的金环，掷出去从不落空。',
    skill: {
      name: '回环',
      look: Look.blow('', 'fire'),
      // The trigger is the plain attack, so this works between clears too.
      does: () => [when(When.plainAttack(25), To.nearest, Do.real(60))],
    },
  },
}
