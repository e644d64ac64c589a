/*
 * Describes a healer who also cleanses. One and three cards remove harmful effects while they
 * heal, and two cards heal the whole team without cleansing. A triple also strips and saps the
 * enemies through the first passive.
 */
import { Do, Look, on, To, When, when } from '../skills/kit.ts'
import type { Hero } from './hero.ts'

export const mengpo: Hero = {
  id: 1008,
  key: 'mengpo',
  name: '孟婆',
  title: '忘川摆渡',
  quality: 'blue',
  race: 'ghost',
  occupation: 'healer',
  symbol: 'triple',
  tags: ['治疗', '净化'],
  tale: ['忘川', '桥头一锅汤，熬的是生者的眼泪。喝了的人忘记前尘，没喝的人要在忘川里等上千年。'],
  element: 'shadow',
  cards: {
    name: '忘川汤',
    one: {
      intro: '递上一碗热汤',
      look: Look.pillar('skill1', 'water', To.weakestAlly),
      does: lv => [on(To.weakestAlly, Do.heal(lv(130, 150, 170)), Do.cleanse(1))],
    },
    two: {
      intro: '汤香四溢',
      look: Look.pillar('skill2', 'water', To.allies),
      does: lv => [on(To.allies, Do.heal(lv(105, 120, 135)))],
    },
    three: {
      intro: '前尘尽忘',
      look: Look.pillar('skill3', 'water', To.allies),
      // Cleanses 2 where the single card cleanses 1; neither number grows with lv.
      does: lv => [on(To.allies, Do.heal(lv(160, 185, 210)), Do.cleanse(2), Do.free)],
    },
  },
  passives: [
    {
      name: '忘忧',
      does: lv => [when(When.ownTriple, To.enemies, Do.dispel(1), Do.sap(lv(15, 25, 35)))],
    },
    {
      name: '熬汤人',
      // Runs on ticks, not on clears, so it heals even while none of her cards is played.
      does: lv => [when(When.ticks(5), To.weakestAlly, Do.heal(lv(40, 60, 80)))],
    },
  ],
}
