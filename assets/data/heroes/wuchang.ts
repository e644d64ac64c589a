/*
 * Describes an orange ghost hunter who picks out single victims: the struck, nearest, strongest or
 * weakest enemy, but never the whole group. The artifact skill uses `always`, which takes an
 * effect with neither trigger nor target.
 */
import { always, Do, Look, on, To, When, when } from '../skills/kit.ts'
import type { Hero } from './hero.ts'

export const wuchang: Hero = {
  id: 1021,
  key: 'wuchang',
  name: '无常',
  title: '勾魂使者',
  quality: 'orange',
  race: 'ghost',
  occupation: 'hunter',
  symbol: 'chase',
  tags: ['刺杀', '索命'],
  tale: ['勾魂', '白衣高帽，见人先笑。他从不早到一刻，也从不晚到一刻，所以谁都没法怪他。'],
  element: 'shadow',
  cards: {
    name: '勾魂索',
    one: {
      intro: '甩出纸符',
      look: Look.shot('skill1', 'shadow'),
      does: lv => [on(To.struck, Do.physical(lv(130, 150, 170)))],
    },
    two: {
      intro: '铁索缠身',
      look: Look.fall('skill2', 'shadow', To.nearest),
      does: lv => [on(To.nearest, Do.physical(lv(210, 240, 270)), Do.disarm(3))],
    },
    three: {
      intro: '时辰已到',
      look: Look.blow('skill3', 'shadow'),
      // Each `lv` call picks from its own three numbers, so level two yields `Do.doom(35, 5)`
      // followed by `Do.physical(320)`.
      does: lv => [on(To.strongest, Do.doom(lv(30, 35, 40), 5), Do.physical(lv(280, 320, 360)))],
    },
  },
  passives: [
    {
      name: '阎王帖',
      look: Look.blow('', 'shadow'),
      does: lv => [when(When.chase, To.weakest, Do.physical(lv(120, 160, 200)), Do.lower('recoveryEffect', 50, 6))],
    },
    {
      name: '一见生财',
      // The levels alter the limit on the trigger, 6, 4 and then 2, while the effect remains one
      // extra card.
      does: lv => [when(When.limited(When.kill, lv(6, 4, 2)), To.self, Do.extraCard)],
    },
  ],
  weapon: {
    name: '哭丧棒',
    story: '缠满白纸的短杖，轻轻一碰，魂就松了。',
    skill: {
      name: '离魂',
      does: () => [always(Do.raise('IgnoDef', 25))],
    },
  },
}
