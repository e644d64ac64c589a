import { DBMgr } from '#managers/DBMgr.ts'
import type { Row } from '#model/db.ts'
import { LifeCycle, SkillType, TargetGroup, TargetRule } from '#scene/kinds.ts'
import { PassiveKind } from '#scene/passives/kinds.ts'
import { NO_ROLE } from '#scene/vos/fighter/roleRow.ts'
import type { Num } from '#types'

// Made-up rows of the battle's tables. Each call writes one under a new id.

/** Far from all ids of the real tables. */
const FIRST_ID = 990_000_000
/** The levels of a skill have the ids that follow its own. */
export const ID_STEP = 10
let lastId = FIRST_ID

export function newId(): number {
  lastId += ID_STEP
  return lastId
}

export const isMadeUp = (id: Num) => Number(id) > FIRST_ID && Number(id) < FIRST_ID + 1_000_000

/** The next rows take the places of those that were made so far. */
export function reuseIds(): void {
  lastId = FIRST_ID
}

type EffectColumns = Partial<Row<'SkillEffectDB'>>

export const lasting = (ms = 600_000): EffectColumns => ({ lifeCycleType: LifeCycle.Timed, lifeCyclePar: ms })
export const life = (lifeCycleType: number, lifeCyclePar = 0): EffectColumns => ({ lifeCycleType, lifeCyclePar })

/** An instant effect of category 1, unless the columns say otherwise. Its values are text, as in the real table. */
export function effect(type: number, values: readonly Num[] = [], columns: EffectColumns = {}): number {
  const id = columns.id ?? newId()
  DBMgr.data.SkillEffectDB[id] = {
    id,
    effectType1: 1,
    effectType2: type,
    effectType2Par: [values.map(String)],
    lifeCycleType: LifeCycle.Instant,
    lifeCyclePar: 0,
    ...columns,
  }
  return id
}

export function rule(target: number, targetType: number = TargetRule.All, ...par: number[]): Row<'TargetDB'> {
  const row = { id: newId(), target, targetType, par }
  DBMgr.data.TargetDB[row.id] = row
  return row
}

export function condition(triggerConType: number, ...par: Num[]): number {
  const triggerConID = newId()
  DBMgr.data.SkillConditionsDB[triggerConID] = { triggerConID, triggerConType, par }
  return triggerConID
}

export interface Line {
  effects: number[]
  /** All enemies without one. */
  at?: Row<'TargetDB'>
  /** The cast itself without one. */
  when?: number
  cooldown?: number
}

/** A card skill, unless the columns say otherwise. */
export function skill(lines: Line[], columns: Partial<Row<'SkillDB'>> = {}): Row<'SkillDB'> {
  const row: Row<'SkillDB'> = {
    skillID: newId(),
    skillType: SkillType.Card,
    skillLv: 1,
    skillName: '试招',
    skillIcon: 'skill_atk',
    skillDes: '',
    skillDes2: [],
    action: 0,
    triggerConID: lines.map(line => line.when ?? condition(PassiveKind.Cast)),
    target: lines.map(line => (line.at ?? rule(TargetGroup.Enemies)).id),
    effectID: lines.map(line => line.effects),
    CoolingTime: lines.map(line => line.cooldown ?? 0),
    battlePower: 0,
    ...columns,
  }
  DBMgr.data.SkillDB[row.skillID] = row
  return row
}

/** A role without skills, 100 wide, with these attributes at level 1. */
export function role(columns: Partial<Row<'RoleDB'>>, attributes: Omit<Row<'AttritubeDB'>, 'id'> = {}): number {
  const id = newId()
  const actorID = DBMgr.data.RoleDB[1001]?.actorID ?? ''
  const body = { actorID, high: [100, 150], roleScale: [10_000, 10_000], knockbackRevise: 10_000, battleSymbol: [1] }
  DBMgr.data.RoleDB[id] = { ...NO_ROLE, ...body, id, attritubeID: id, ...columns }
  DBMgr.data.AttritubeDB[id] = { id, ...attributes }
  return id
}
