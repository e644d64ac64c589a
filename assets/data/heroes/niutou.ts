/*
 * Describes a blue ghost guard who hits, stuns and drags enemies. Each `does` receives the level
 * picker `lv` and returns clauses that pair a target with effects, so one description covers all
 * three levels.
 */
import { Do, Look, on, To, When, when } from '../skills/kit.ts'
import type { Hero } from './hero.ts'

export const niutou: Hero = {
  id: 1020,
  key: 'niutou',
  name: '牛头',
  title: '地府狱卒',
  quality: 'blue',
  race: 'ghost',
  occupation: 'guard',
  symbol: 'triple',
  tags: ['防护', '牵引'],
  tale: ['狱卒', '他在鬼门关当差，力气能推倒一座山，却从没数清过名册。好在搭档识字，他只管把人带到。'],
  element: 'shadow',
  cards: {
    name: '拘魂叉',
    one: {
      intro: '钢叉前刺',
      look: Look.blow('skill1', 'blade'),
      // Only the blow grows with the level; the recovery stays at 4.
      does: lv => [on(To.struck, Do.physical(lv(120, 140, 160))), on(To.self, Do.recover(4))],
    },
    two: {
      intro: '低头猛顶',
      look: Look.dash('skill2', 'shadow'),
      does: lv => [on(To.struck, Do.physical(lv(160, 185, 210)), Do.stun(1))],
    },
    three: {
      intro: '锁链齐出',
      look: Look.pillar('skill3', 'shadow', To.enemies),
      // Damage goes to `To.enemies`, but the pull and root only to `To.lesserEnemies`, hence two
      // clauses.
      does: lv => [on(To.enemies, Do.physical(lv(120, 140, 160))), on(To.lesserEnemies, Do.pull, Do.root(3))],
    },
  },
  passives: [
    {
      name: '把守鬼门',
      does: lv => [when(When.ownTriple, To.self, Do.shield(lv(14, 18, 22)))],
    },
    {
      name: '死不松手',
      look: Look.blow('', 'shadow'),
      does: lv => [when(When.death, To.enemies, Do.crush(lv(6, 9, 12)), Do.stun(2))],
    },
  ],
}
