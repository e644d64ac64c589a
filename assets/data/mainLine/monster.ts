import type { Element } from '#assets/art/skills.ts'
import type { Occupation, Race } from '../heroes/hero.ts'
import type { Line, Visual } from '../skills/skill.ts'

/** Rows of `MonsterTagDB`. */
export const Tag = { sweeps: 1, controls: 2, summons: 3 } as const

export interface MonsterSkill {
  name: string
  look?: Visual
  lines: Line[]
  /** No energy bar leads to a skill with an id of its own: the fight's staging casts it. */
  id?: number
}

/** All that is a monster's own. The rest of its rows follows from its rank and occupation (monsterRows.ts). */
export interface Monster {
  id: number
  /** Names its figure in assets/role, and its pictures. */
  key: string
  name: string
  rank: 'minion' | 'elite' | 'boss'
  race: keyof typeof Race
  /** Warriors and guards fight hand to hand. */
  occupation: keyof typeof Occupation
  /** What its plain attack looks like. */
  element: Element
  /** What the old books say of it, and how it fights. */
  lore: [tale: string, advice: string]
  /** Cast in turn, each with a full energy bar. */
  skills?: MonsterSkill[]
  passive?: MonsterSkill
  tags?: (keyof typeof Tag)[]
  /** Its health and attack in percent of what is usual for its rank. */
  might?: [health: number, attack: number]
  /** How wide the ground is that a giant takes, who never moves. */
  giantWidth?: number
}

type Traits = Omit<Monster, 'id' | 'key' | 'name' | 'rank'>

const ofRank =
  (rank: Monster['rank']) =>
  (id: number, key: string, name: string, traits: Traits): Monster => ({ id, key, name, rank, ...traits })

export const minion = ofRank('minion')
export const elite = ofRank('elite')
export const boss = ofRank('boss')

export const skill = (name: string, look: Visual, ...lines: Line[]): MonsterSkill => ({ name, look, lines })
export const passive = (name: string, ...lines: Line[]): MonsterSkill => ({ name, lines })
