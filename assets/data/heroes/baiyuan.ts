/*
 * Describes a warrior built around dodging. His cards deal physical damage to whoever is struck,
 * and both the three-card skill and the first passive raise his dodge. The second passive answers
 * a dodge with a blow, so those raises feed it.
 */
import { Do, Look, on, To, When, when } from '../skills/kit.ts'
import type { Hero } from './hero.ts'

export const baiyuan: Hero = {
  id: 1012,
  key: 'baiyuan',
  name: '白猿',
  title: '试剑袁公',
  quality: 'blue',
  race: 'beast',
  occupation: 'warrior',
  symbol: 'chase',
  tags: ['输出', '闪避'],
  tale: ['试剑', '越女北行，道逢老翁求试剑。竹枝三接，老翁飞上树梢，化为白猿而去。'],
  element: 'blade',
  cards: {
    name: '试剑',
    one: {
      intro: '竹枝疾刺',
      look: Look.blow('skill1', 'blade'),
      does: lv => [on(To.struck, Do.physical(lv(120, 140, 160)))],
    },
    two: {
      intro: '腾身连刺',
      look: Look.dash('skill2', 'wind'),
      // Only the damage goes through lv; the loss of hit stays at 15 and 5.
      does: lv => [on(To.struck, Do.physical(lv(195, 225, 255)), Do.lower('hit', 15, 5))],
    },
    three: {
      intro: '剑影重重',
      look: Look.eruption('skill3', 'blade'),
      does: lv => [on(To.struck, Do.physical(lv(270, 310, 350))), on(To.self, Do.raise('dodge', 25, 6))],
    },
  },
  passives: [
    {
      name: '越女心法',
      does: lv => [when(When.chase, To.self, Do.raise('crit', lv(20, 30, 40), 6), Do.raise('dodge', 15, 6))],
    },
    {
      name: '后发先至',
      look: Look.blow('', 'blade'),
      // The blow goes to the nearest enemy, who need not be the one he dodged.
      does: lv => [when(When.limited(When.dodge, 1), To.nearest, Do.physical(lv(80, 110, 140)))],
    },
  ],
}
