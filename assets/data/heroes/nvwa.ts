/*
 * Describes an orange god healer: three healing cards, two passives and an artifact with a skill
 * of its own. The cards move from the weakest ally to the whole team, and their fixed extras,
 * `Do.ward` and `Do.free`, do not depend on the level.
 */
import { Do, Look, on, To, When, when } from '../skills/kit.ts'
import type { Hero } from './hero.ts'

export const nvwa: Hero = {
  id: 1014,
  key: 'nvwa',
  name: '女娲',
  title: '补天圣母',
  quality: 'orange',
  race: 'god',
  occupation: 'healer',
  symbol: 'triple',
  tags: ['治疗', '复活', '护盾'],
  tale: [
    '补天',
    '天塌了一角，洪水和大火一齐涌进人间。她炼出五色的石头补上窟窿，又斩下巨鳌的脚撑住四方，这才坐下来歇了一歇。',
  ],
  element: 'light',
  cards: {
    name: '五色石',
    one: {
      intro: '拈起一枚彩石',
      look: Look.pillar('skill1', 'light', To.weakestAlly),
      does: lv => [on(To.weakestAlly, Do.heal(lv(100, 120, 140)), Do.ward(60))],
    },
    two: {
      intro: '石光流转',
      look: Look.pillar('skill2', 'light', To.allies),
      does: lv => [on(To.allies, Do.heal(lv(80, 95, 110)), Do.ward(50))],
    },
    three: {
      intro: '炼石补天',
      look: Look.pillar('skill3', 'light', To.allies),
      does: lv => [on(To.allies, Do.heal(lv(200, 230, 260)), Do.free)],
    },
  },
  passives: [
    {
      name: '抟土造人',
      // `When.limited` wraps the trigger, so its 20 restricts how the triple may set this off; the
      // levels change only the revival.
      does: lv => [when(When.limited(When.ownTriple, 20), To.self, Do.revive(lv(25, 35, 45)))],
    },
    {
      name: '大地之母',
      does: lv => [when(When.placed, To.allies, Do.raise('hp', lv(5, 8, 11)))],
    },
  ],
  weapon: {
    name: '补天石',
    story: '炼了三万六千块，只剩这一块还带着炉温。',
    skill: {
      name: '余温',
      // Takes no `lv`, since `skillsOf` gives artifact skills a single power.
      does: () => [when(When.cardHeal, To.thatOne, Do.raise('redPer', 9, 5))],
    },
  },
}
