import type { Element } from '#assets/art/skills.ts'
import type { Action } from '../skills/skill.ts'

export const Quality = { blue: 3, purple: 4, orange: 5 } as const
export const Race = { god: 1, man: 3, beast: 4, ghost: 5, demon: 6 } as const
export const Occupation = { warrior: 1, guard: 2, healer: 3, hunter: 4, mage: 5 } as const
/** How a hero likes his cards cleared: in any way, three at once, or right after another hero's three. */
export const ClearSymbol = { any: 1, triple: 2, chase: 3 } as const

export interface Named extends Action {
  name: string
}

/** All that is a hero's own. The rest of his rows follows from his quality and occupation (rows.ts). */
export interface Hero {
  id: number
  /** Names his figure in assets/role, his pictures and his sounds. */
  key: string
  name: string
  title: string
  quality: keyof typeof Quality
  race: keyof typeof Race
  occupation: keyof typeof Occupation
  symbol: keyof typeof ClearSymbol
  /** Up to three words on what he does. */
  tags: string[]
  /** The tale that he is known for, and its text. */
  tale: [name: string, text: string]
  /** What his plain attack looks like. */
  element: Element
  /** The skill that one, two and three cards cast. */
  cards: { name: string; one: Action; two: Action; three: Action }
  /** The first answers the clears that his symbol names. They open with his first and third order. */
  passives: [Named, Named]
  /** Orange heroes have an artifact, whose first skill is its own. */
  weapon?: { name: string; story: string; skill: Named }
}

/** 1 for the first hero: ids of his items and other rows count from it. */
export const numberOf = ({ id }: Hero) => id - 1000

export const fightsFromAfar = ({ occupation }: Pick<Hero, 'occupation'>) =>
  occupation !== 'warrior' && occupation !== 'guard'
