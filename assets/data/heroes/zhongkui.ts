/*
 * Describes an orange ghost warrior who finishes off the weakest enemy and silences crowds. Cards
 * two and the chase passive both aim at `To.weakest`, while `always` holds his lasting bonuses and
 * the artifact pays energy for kills.
 */
import { always, Do, Look, on, To, When, when } from '../skills/kit.ts'
import type { Hero } from './hero.ts'

export const zhongkui: Hero = {
  id: 1006,
  key: 'zhongkui',
  name: '钟馗',
  title: '赐福镇宅',
  quality: 'orange',
  race: 'ghost',
  occupation: 'warrior',
  symbol: 'chase',
  tags: ['输出', '沉默', '斩杀'],
  tale: ['捉鬼', '应举不中，触阶而亡，却得一身红袍。从此立誓除尽天下恶鬼，门上贴着他，孩子睡得安稳。'],
  element: 'blade',
  cards: {
    name: '斩鬼诀',
    one: {
      intro: '一剑斩下',
      look: Look.blow('skill1', 'blade'),
      does: lv => [on(To.struck, Do.physical(lv(140, 160, 180)))],
    },
    two: {
      intro: '剑气追魂',
      look: Look.blow('skill2', 'shadow'),
      does: lv => [on(To.weakest, Do.physical(lv(250, 290, 330)))],
    },
    three: {
      intro: '百鬼退散',
      look: Look.fall('skill3', 'thunder', To.enemies),
      does: lv => [on(To.enemies, Do.physical(lv(170, 195, 220)), Do.silence(3))],
    },
  },
  passives: [
    {
      name: '铁面判官',
      look: Look.blow('', 'blade'),
      does: lv => [when(When.chase, To.weakest, Do.real(lv(80, 110, 140)))],
    },
    {
      name: '驱邪',
      // `always` accepts several effects at once. The level moves the first number of
      // `Do.execute`, and 35 stays. The stat name ends in a numeric race, as in `attributeRow`, so
      // it depends on the numbering of `Race`.
      does: lv => [always(Do.execute(lv(20, 30, 40), 35), Do.raise('damagePer_Racial5', lv(6, 12, 18)))],
    },
  ],
  weapon: {
    name: '七星剑',
    story: '剑身嵌着北斗七星，百鬼望而退避。',
    skill: {
      name: '北斗',
      does: () => [when(When.kill, To.self, Do.energy(25))],
    },
  },
}
