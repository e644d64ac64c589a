/*
 * Describes an orange human mage who fights with thunder and summoned help. Two cards share the
 * `STRONGMAN` constant, so the summoned fighter is the same in both. The passives and the artifact
 * support the team rather than deal damage.
 */
import { Do, Look, on, To, When, when } from '../skills/kit.ts'
import type { Hero } from './hero.ts'

/** His row stands among the monsters of `RoleDB`. */
const STRONGMAN = { id: 4001, name: '黄巾力士' }

export const ziya: Hero = {
  id: 1015,
  key: 'ziya',
  name: '姜子牙',
  title: '封神太公',
  quality: 'orange',
  race: 'man',
  occupation: 'mage',
  symbol: 'triple',
  tags: ['召唤', '增益'],
  tale: ['垂钓', '渭水边有个老人，用直钩钓鱼，钩还悬在水面之上。别人笑他钓不着，他说自己等的本来就不是鱼。'],
  element: 'thunder',
  cards: {
    name: '封神榜',
    one: {
      intro: '打神鞭落',
      look: Look.fall('skill1', 'thunder', To.nearest),
      does: lv => [on(To.nearest, Do.magic(lv(135, 155, 175)))],
    },
    two: {
      intro: '点将',
      look: Look.pillar('skill2', 'light', To.self),
      does: lv => [on(To.self, Do.summon(STRONGMAN, 1, lv(8, 10, 12)))],
    },
    three: {
      intro: '榜上有名',
      look: Look.fall('skill3', 'thunder', To.enemies),
      // Same summons as the second card with a higher last number, 12, 14 or 16 against 8, 10 or
      // 12, on top of damage to the enemies.
      does: lv => [on(To.enemies, Do.magic(lv(130, 150, 170))), on(To.self, Do.summon(STRONGMAN, 1, lv(12, 14, 16)))],
    },
  },
  passives: [
    {
      name: '运筹帷幄',
      does: lv => [when(When.ownTriple, To.allies, Do.quickCards(lv(20, 28, 36), 8))],
    },
    {
      name: '愿者上钩',
      // `To.otherAllies` leaves him out, so he gives energy without gaining it himself.
      does: lv => [when(When.ticks(10), To.otherAllies, Do.energy(lv(10, 15, 20)))],
    },
  ],
  weapon: {
    name: '打神鞭',
    story: '二十一节木鞭，节节有符，专打榜上之神。',
    skill: {
      name: '号令',
      does: () => [when(When.placed, To.allies, Do.raise('damagePer', 6))],
    },
  },
}
