/*
 * Describes an orange beast guard who hurts enemies with `Do.crush` in place of `Do.physical` and
 * otherwise hardens himself. His second card has no enemy target at all. The passives recover
 * health on his clears and strike back after hits.
 */
import { always, Do, Look, on, To, When, when } from '../skills/kit.ts'
import type { Hero } from './hero.ts'

export const xuanwu: Hero = {
  id: 1018,
  key: 'xuanwu',
  name: '玄武',
  title: '北冥灵龟',
  quality: 'orange',
  race: 'beast',
  occupation: 'guard',
  symbol: 'any',
  tags: ['防护', '反伤', '减速'],
  tale: ['镇北', '龟与蛇缠在一处，守着北方的七宿和冬天。它走得很慢，因为从来没有什么东西需要它躲开。'],
  element: 'water',
  cards: {
    name: '北冥玄甲',
    one: {
      intro: '以甲相撞',
      look: Look.blow('skill1', 'water'),
      does: lv => [on(To.struck, Do.crush(lv(7, 8, 9))), on(To.self, Do.raise('def', 15, 8, 3))],
    },
    two: {
      intro: '缩入甲中',
      look: Look.blow('skill2', 'water'),
      does: lv => [on(To.self, Do.blunt(lv(40, 48, 56), 5), Do.raise('reboundValuePer', 30, 5))],
    },
    three: {
      intro: '掀起寒潮',
      look: Look.pillar('skill3', 'water', To.enemies),
      does: lv => [on(To.enemies, Do.crush(lv(9, 10, 12)), Do.slow(30, 5))],
    },
  },
  passives: [
    {
      name: '龟息',
      does: lv => [when(When.ownClears(1), To.self, Do.recover(lv(3, 4, 5)))],
    },
    {
      name: '灵蛇反噬',
      look: Look.blow('', 'water'),
      // `To.thatOne` refers back to the trigger, so this pair of trigger and target belongs
      // together.
      does: lv => [when(When.hitsTaken(4), To.thatOne, Do.crush(lv(3, 4, 5)), Do.poison)],
    },
  ],
  weapon: {
    name: '玄冥盾',
    story: '万年龟甲所化，纹路里藏着北方的星图。',
    skill: {
      name: '星甲',
      // Stands permanently, beside the two guard skills that `skillsOf` adds to every guard's
      // artifact.
      does: () => [always(Do.raise('redPer', 8))],
    },
  },
}
