/*
 * Defines the three bosses that the new-hero event's trial sends out by turns. Each boss has two
 * skills, which join a look with effects on chosen targets, and one passive. The passives differ
 * in when they act: the first is tied to ticks, the second holds throughout, and the third waits
 * for health below 50. The order of the list matters, because the trial picks a boss by its
 * position.
 */
import { boss, type Monster, passive, skill } from '../../mainLine/monster.ts'
import { always, Do, Look, on, To, When, when } from '../../skills/kit.ts'

/** The champions of Chi You's camp. They stand long enough for anybody to show how much damage he does. */
export const trialBosses = [
  boss(56201, 'jiulijiang', '九黎战将', {
    race: 'demon',
    occupation: 'warrior',
    element: 'blade',
    might: [2400, 70],
    tags: ['sweeps'],
    lore: ['兵主八十一兄弟之首，铜头铁额，以砂石为食。', '每隔一阵便更凶猛，趁早把伤害打足。'],
    skills: [
      skill('五兵乱舞', Look.blow('skill2', 'blade'), on(To.struck, Do.physical(150))),
      skill('裂地', Look.eruption('skill3', 'earth'), on(To.struck, Do.physical(120), Do.knockBack)),
    ],
    passive: passive('铁额', when(When.ticks(10), To.self, Do.raise('atk', 10, 90, 10))),
  }),
  boss(56202, 'chimeiwang', '魑魅之王', {
    race: 'ghost',
    occupation: 'mage',
    element: 'shadow',
    might: [2600, 70],
    tags: ['sweeps', 'controls'],
    lore: ['涿鹿大雾里的影子，学得会任何人的声音。', '法术伤及全队，治疗不能断。'],
    skills: [
      skill('迷雾', Look.pillar('skill3', 'shadow', To.enemies), on(To.enemies, Do.magic(75))),
      skill('夺魄', Look.fall('skill2', 'shadow', To.nearest), on(To.nearest, Do.magic(130), Do.slow(30, 4))),
    ],
    passive: passive('虚影', always(Do.raise('dodge', 10))),
  }),
  boss(56203, 'kuafubu', '夸父族长', {
    race: 'man',
    occupation: 'guard',
    element: 'fire',
    might: [2000, 75],
    tags: ['controls'],
    lore: ['夸父一族助兵主出战，一步就能跨过一条河。', '皮糙肉厚，用法术伤害更有效。'],
    skills: [
      skill('追日', Look.blow('skill3', 'fire'), on(To.threeAtRandom, Do.physical(110), Do.burn)),
      skill('投山', Look.blow('skill2', 'earth'), on(To.struck, Do.physical(160))),
    ],
    passive: passive('不竭', when(When.healthBelow(50), To.self, Do.raise('redPer', 15))),
  }),
] as const

/**
 * The same bosses as a plain mutable list of the general type. `trialBosses` keeps its narrower
 * tuple type for the trial.
 */
export const monsters: Monster[] = [...trialBosses]
