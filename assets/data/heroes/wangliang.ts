/*
 * Describes a purple demon hunter built around poison. Cards one and three and the chase passive
 * apply `Do.poison`, and the last passive then looks for it, so these skills have to be balanced
 * together.
 */
import { Do, Look, on, To, When, when } from '../skills/kit.ts'
import type { Hero } from './hero.ts'

export const wangliang: Hero = {
  id: 1010,
  key: 'wangliang',
  name: '魍魉',
  title: '山林暗影',
  quality: 'purple',
  race: 'demon',
  occupation: 'hunter',
  symbol: 'chase',
  tags: ['刺杀', '中毒'],
  tale: ['山精', '山林水泽之间的影子，喜学人声。听见有人叫你名字，不要回头。'],
  element: 'shadow',
  cards: {
    name: '影噬',
    one: {
      intro: '射出毒箭',
      look: Look.shot('skill1', 'shadow'),
      does: lv => [on(To.struck, Do.physical(lv(80, 100, 120)), Do.poison)],
    },
    two: {
      intro: '暗影突袭',
      look: Look.fall('skill2', 'shadow', To.weakest),
      does: lv => [on(To.weakest, Do.physical(lv(220, 250, 280)), Do.lower('def', 30, 6))],
    },
    three: {
      intro: '潜影穿行',
      look: Look.pillar('skill3', 'shadow', To.farthest),
      does: lv => [on(To.farthest, Do.physical(lv(360, 410, 460)), Do.poison)],
    },
  },
  passives: [
    {
      name: '如影随形',
      look: Look.blow('', 'shadow'),
      // Matches `symbol: 'chase'`, which selects the hint that players read about this trigger.
      does: lv => [when(When.chase, To.enemies, Do.physical(lv(30, 50, 70)), Do.poison)],
    },
    {
      name: '噬影',
      look: Look.blow('', 'shadow'),
      // The trigger is nested: `When.hitting` asks for poison, and `When.limited` restricts the
      // outcome. Without the poison above, his own skills would not prepare it.
      does: lv => [when(When.limited(When.hitting(Do.poison, '{poison}'), 2), To.thatOne, Do.physical(lv(35, 50, 65)))],
    },
  ],
}
