import type { SkillConditionsRow } from '#db/SkillConditionsDB.ts'
import type { SkillRow } from '#db/SkillDB.ts'
import type { SkillEffectRow } from '#db/SkillEffectDB.ts'
import type { SkillVFXRow } from '#db/SkillVFXDB.ts'
import type { TargetRow } from '#db/TargetDB.ts'

// What skills are written in. Every piece brings its table columns and the words for them, so a skill's description is
// put together from the very values that the fight uses.

export interface Effect {
  /** Only effects that several skills share, or that others refer to, have an id of their own. */
  id?: number
  row: Omit<SkillEffectRow, 'id'>
  /** A clause that says what happens to `whom`. */
  words(whom: string): string
}

export interface Target {
  row: TargetRow
  words: string
}

export interface Trigger {
  row: Omit<SkillConditionsRow, 'triggerConID'>
  /** The opening of the line's sentence. */
  words: string
  /** Seconds between two firings. */
  cooldown?: number
}

/** One line of a skill. Without a trigger it runs when the skill is cast. */
export interface Line {
  trigger?: Trigger
  target: Target
  effects: readonly Effect[]
}

export interface Visual {
  row: SkillVFXRow
  /** It strikes several times within so many milliseconds, and the skill must still act only once. */
  strikesFor?: number
}

/** Picks the value for the level that is being built; the last one holds for all higher levels. */
export type ByLevel = (...values: number[]) => number

/** What a skill does, and how that looks. */
export interface Action {
  /** Told before what the lines do. */
  intro?: string
  look?: Visual
  does(lv: ByLevel): readonly Line[]
}

export interface Skill extends Action {
  /** Of the first level; the others follow it. */
  id: number
  type: SkillRow['skillType']
  name: string
  icon: string
  /** Combat power of each level, and so their number. */
  power: readonly number[]
  /** Its windows make links of the terms in braces; for all others they are spelled out. */
  linksTerms?: boolean
  /** Seconds that the button of a treasure or creature rests. */
  cooldown?: number
}

/** `level` counts from 0. */
export function linesOf(skill: Skill, level: number): readonly Line[] {
  return skill.does((...values) => values[level] ?? values.at(-1) ?? 0)
}
