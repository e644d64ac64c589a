/*
 * Describes a warrior who strikes harder the more cards are cleared at once, and throws enemies
 * back or up as he does. A chase clear gives him an extra blow through the first passive. The
 * second holds two separate effects: more hp at all times, and healing after a kill.
 */
import { always, Do, Look, on, To, When, when } from '../skills/kit.ts'
import type { Hero } from './hero.ts'

export const kuafu: Hero = {
  id: 1004,
  key: 'kuafu',
  name: '夸父',
  title: '逐日巨人',
  quality: 'purple',
  race: 'man',
  occupation: 'warrior',
  symbol: 'chase',
  tags: ['输出', '突进'],
  tale: ['逐日', '夸父与日竞走，饮尽河渭犹不足，道渴而死。弃其杖，化为千里桃林。'],
  element: 'blade',
  cards: {
    name: '逐日',
    one: {
      intro: '抡杖砸下',
      look: Look.blow('skill1', 'earth'),
      does: lv => [on(To.struck, Do.physical(lv(130, 150, 170)))],
    },
    two: {
      intro: '大步冲撞',
      look: Look.dash('skill2', 'earth'),
      does: lv => [on(To.struck, Do.physical(lv(200, 230, 260)), Do.knockBack)],
    },
    three: {
      intro: '弃杖成林',
      look: Look.eruption('skill3', 'wood'),
      // Three single cards would deal 3 * 130 = 390 against these 280; the triple adds the launch
      // and the haste.
      does: lv => [on(To.struck, Do.physical(lv(280, 320, 360)), Do.launch), on(To.self, Do.haste(30, 5))],
    },
  },
  passives: [
    {
      name: '追日不舍',
      look: Look.blow('', 'blade'),
      does: lv => [when(When.chase, To.nearest, Do.physical(lv(100, 140, 180)))],
    },
    {
      name: '饮尽河渭',
      does: lv => [always(Do.raise('hp', lv(6, 10, 14))), when(When.kill, To.self, Do.recover(lv(4, 6, 8)))],
    },
  ],
}
