import type { SkillConditionsRow } from '#db/SkillConditionsDB.ts'
import type { SkillRow } from '#db/SkillDB.ts'
import type { SkillEffectRow } from '#db/SkillEffectDB.ts'
import type { SkillVFXRow } from '#db/SkillVFXDB.ts'
import type { TargetRow } from '#db/TargetDB.ts'
import type { Rows } from '#model/db.ts'
import { SkillType, TargetRule } from '#scene/kinds.ts'
import { PassiveKind } from '#scene/passives/kinds.ts'
import { changedClauses, describe, spellOutTerms } from './describe.ts'
import { Category } from './effect.ts'
import { type Effect, type Line, linesOf, type Skill } from './skill.ts'
import * as To from './targets.ts'
import { unseen } from './visuals.ts'

export interface SkillTables {
  skills: Rows<SkillRow>
  effects: Rows<SkillEffectRow>
  conditions: Rows<SkillConditionsRow>
  targets: Rows<TargetRow>
  visuals: Rows<SkillVFXRow>
}

/** The condition of all lines that run with the cast. */
const ON_CAST = 1

/**
 * Turns skills into the rows of five tables. A row's id tells whose it is: skill 1001012 has the conditions 10010121,
 * 10010122... by line, the effects 100101201, 100101202..., and the visual 1001011 of its first level.
 */
export function compile(skills: readonly Skill[]): SkillTables {
  const tables: SkillTables = {
    skills: {},
    effects: {},
    conditions: { [ON_CAST]: { triggerConID: ON_CAST, triggerConType: PassiveKind.Cast, par: [] } },
    targets: Object.fromEntries(Object.values(To).map(({ row }) => [row.id, row])),
    visuals: {},
  }
  for (const skill of skills) {
    tables.visuals[skill.id] = (skill.look ?? unseen).row
    const texts = describe(skill)
    skill.power.forEach((battlePower, level) => {
      const skillID = skill.id + level
      if (tables.skills[skillID]) throw new Error(`two skills have the id ${skillID}`)
      tables.skills[skillID] = {
        skillID,
        skillType: skill.type,
        skillLv: level + 1,
        skillName: skill.name,
        skillIcon: skill.icon,
        ...textsAt(skill, texts, level),
        action: skill.id,
        battlePower,
        ...compileLines(tables, skill, level),
      }
    })
  }
  return tables
}

/** Most rows carry the texts of all levels. A treasure's tells its own star, and in one line what that star has changed. */
function textsAt({ type }: Skill, texts: readonly string[], level: number): Pick<SkillRow, 'skillDes' | 'skillDes2'> {
  const [first = '', ...later] = texts
  if (type !== SkillType.Treasure) return { skillDes: first, skillDes2: later }
  const [before, skillDes = first] = [texts[level - 1], texts[level]]
  return { skillDes, skillDes2: before ? [`${level + 1}星：${changedClauses(before, skillDes)}`] : [] }
}

function compileLines(tables: SkillTables, skill: Skill, level: number) {
  const skillID = skill.id + level
  // A button takes its cooldown from the first line, and starts it before the skill strikes. A line with effects would
  // sometimes still be cooling down when the button is ready, so the cooldown gets an empty line to itself.
  const rest: Line[] = skill.cooldown ? [{ target: To.self, effects: [] }] : []
  const lines = [...rest, ...linesOf(skill, level)]
  let effectId = skillID * 100
  return {
    triggerConID: lines.map(({ trigger }, line) => {
      if (!trigger) return ON_CAST
      const triggerConID = skillID * 10 + line + 1
      tables.conditions[triggerConID] = { triggerConID, ...trigger.row }
      return triggerConID
    }),
    target: lines.map(({ target }) => target.row.id),
    effectID: lines.map(({ effects }) =>
      effects.map(({ id = ++effectId, row, words }) => {
        tables.effects[id] = { id, ...row, ...listing(skill, { row, words }) }
        return id
      }),
    ),
    CoolingTime: lines.map(line => (rest.includes(line) ? (skill.cooldown ?? 0) * 1000 : cooldownOf(skill, line))),
  }
}

/** How the list of a fighter's effects shows one that has an icon. */
function listing({ name }: Skill, { row, words }: Effect) {
  if (!row.vfxBuffIcon) return {}
  const helps = row.effectType1 === Category.Gain || row.effectType1 === Category.Healing
  return { effectType0: helps ? 1 : 2, Name: [name], desc: [spellOutTerms(words('自身'))] }
}

function cooldownOf({ look }: Skill, { trigger, target }: Line): number {
  if (trigger) return (trigger.cooldown ?? 0) * 1000
  // Who stands in the attack box is hurt once by each attack anyway, and later strikes may reach others.
  return target.row.targetType === TargetRule.InAttackBox ? 0 : (look?.strikesFor ?? 0)
}
