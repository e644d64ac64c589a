import type { Attr, Links, Rows } from '#model/db.ts'
import { SOUL_QUALITIES, SUITE_SLOTS, type SuiteType } from '#modules/HeroSoul/kinds.ts'
import { describe } from '../skills/describe.ts'
import { soulSkills } from '../skills/souls.ts'
import { type Suite, suiteIcon, suiteSkillId, suites, suiteType } from '../souls.ts'

/** Souls that work together. */
export interface SoulSuiteRow {
  id: number
  suitename: string
  type: SuiteType
  icon: string
  /** Slots that it takes. */
  number: number[]
  /** Of an attribute suite, with a place for the value. */
  desc: string
  /** What it does, at its lowest quality. */
  suiteDesc: string
  /** By quality, from 1 on. */
  suiteAttribute: Attr[]
  suiteSkill: number[]
}

export const links: Links<SoulSuiteRow> = { suiteSkill: 'SkillDB' }

const skillText = (suite: number) => soulSkills.filter(({ id }) => id === suiteSkillId(suite, 1)).flatMap(describe).join('')

function suiteRow(suite: Suite): SoulSuiteRow {
  const { id, name, bonus } = suite
  const type = suiteType(suite)
  return {
    id, suitename: name, type, icon: suiteIcon(suite), number: [...SUITE_SLOTS[type]],
    desc: bonus ? `${bonus[1]}提高{}` : '',
    suiteDesc: bonus ? `${bonus[1]}提高${bonus[2] / 100}%。` : skillText(id),
    suiteAttribute: bonus ? SOUL_QUALITIES.map(quality => [bonus[0], `${bonus[2] * quality}`]) : [],
    suiteSkill: bonus ? [] : SOUL_QUALITIES.map(quality => suiteSkillId(id, quality)),
  }
}

export const rows: Rows<SoulSuiteRow> = Object.fromEntries(suites.map(suite => [suite.id, suiteRow(suite)]))
