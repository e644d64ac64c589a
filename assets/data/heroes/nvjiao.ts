/*
 * Describes a purple beast mage who burns one enemy or all of them and disables the strongest.
 * Card effects use `on` with a target; passives use `when`, which puts a trigger before the
 * target.
 */
import { Do, Look, on, To, When, when } from '../skills/kit.ts'
import type { Hero } from './hero.ts'

export const nvjiao: Hero = {
  id: 1007,
  key: 'nvjiao',
  name: '女娇',
  title: '青丘狐女',
  quality: 'purple',
  race: 'beast',
  occupation: 'mage',
  symbol: 'triple',
  tags: ['输出', '控制'],
  tale: ['候人', '禹治水过涂山，娶女娇为妻，四日而别。她立于山南，作歌曰：候人兮猗。'],
  element: 'charm',
  cards: {
    name: '青丘幻火',
    one: {
      intro: '狐火飞出',
      look: Look.shot('skill1', 'charm'),
      does: lv => [on(To.struck, Do.magic(lv(130, 150, 170)))],
    },
    two: {
      intro: '狐火漫天',
      look: Look.fall('skill2', 'charm', To.enemies),
      // Weaker per target than the first card, 105 against 130 at level one, because it reaches
      // all of `To.enemies`.
      does: lv => [on(To.enemies, Do.magic(lv(105, 120, 135)))],
    },
    three: {
      intro: '回眸一笑',
      look: Look.blow('skill3', 'charm'),
      does: lv => [on(To.strongest, Do.magic(lv(330, 380, 430)), Do.stun(2.5))],
    },
  },
  passives: [
    {
      name: '九尾',
      does: lv => [when(When.ownTriple, To.strongest, Do.lower('atk', lv(12, 16, 20), 6))],
    },
    {
      name: '候人兮猗',
      does: lv => [when(When.teamTriple, To.allies, Do.heal(lv(25, 40, 55)))],
    },
  ],
}
