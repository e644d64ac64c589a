/*
 * Describes an orange demon guard who pairs blows with shields. Every card has one clause for the
 * struck enemy and another for himself; the passives and the artifact work on him alone.
 */
import { Do, Look, on, To, When, when } from '../skills/kit.ts'
import type { Hero } from './hero.ts'

export const xingtian: Hero = {
  id: 1002,
  key: 'xingtian',
  name: '刑天',
  title: '断首战神',
  quality: 'orange',
  race: 'demon',
  occupation: 'guard',
  symbol: 'triple',
  tags: ['防护', '控制', '护盾'],
  tale: ['干戚', '与天帝争神，断首常羊之山。刑天以乳为目，以脐为口，操干戚以舞，至今未止。'],
  element: 'blade',
  cards: {
    name: '干戚之舞',
    one: {
      intro: '挥斧劈砍',
      look: Look.blow('skill1', 'blade'),
      // His card shields ignore the level and depend on the card instead: 6, 10 and 15 for one,
      // two and three.
      does: lv => [on(To.struck, Do.physical(lv(120, 140, 155))), on(To.self, Do.shield(6))],
    },
    two: {
      intro: '执盾冲撞',
      look: Look.dash('skill2', 'earth'),
      does: lv => [on(To.struck, Do.physical(lv(160, 185, 210)), Do.knockBack), on(To.self, Do.shield(10))],
    },
    three: {
      intro: '干戚齐舞',
      look: Look.eruption('skill3', 'earth'),
      does: lv => [on(To.struck, Do.physical(lv(220, 255, 290)), Do.stun(1.5)), on(To.self, Do.shield(15))],
    },
  },
  passives: [
    {
      name: '猛志常在',
      does: lv => [when(When.ownTriple, To.self, Do.raise('reboundValuePer', lv(20, 30, 40), 6), Do.steadfast(6))],
    },
    {
      name: '断首不屈',
      // The two 30s are unrelated: the inner one is the health threshold, the outer one belongs to
      // `When.limited`. Change them separately.
      does: lv => [when(When.limited(When.healthBelow(30), 30), To.self, Do.recover(lv(20, 28, 36)))],
    },
  ],
  weapon: {
    name: '干戚',
    story: '一斧一盾，断首之后仍不离手。',
    skill: {
      name: '持干',
      does: () => [when(When.hitsTaken(8), To.self, Do.shield(6))],
    },
  },
}
