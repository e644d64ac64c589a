import { DBMgr } from '#managers/DBMgr.ts'
import type { Row } from '#model/db.ts'
import { SkillModel } from '#model/SkillModel.ts'
import type { Num } from '#types'
import { int } from '#utils/num.ts'
import type { RoleVo } from '../vos/RoleVo.ts'
import type { Params } from './entries.ts'
import { PassiveKind } from './kinds.ts'

type Skill = Row<'SkillDB'>

const ALL_CARD_COUNTS = [1, 2, 3]
/** A step of a cast sequence takes so many parameters. */
export const SEQUENCE_STEP = 4

const whoCode = (params: Params) => params.slice(0, 1)

/** The who-codes or skills that an entry names: a check skips the events that concern none of its entries. */
const keysByKind: Readonly<Record<number, (params: Params) => Params>> = {
  [PassiveKind.SideSkillHit]: whoCode,
  [PassiveKind.CaptainCast]: whoCode,
  [PassiveKind.SideCards]: whoCode,
  [PassiveKind.SideClears]: whoCode,
  [PassiveKind.ClearWithGatheredCards]: whoCode,
  [PassiveKind.CastSequence]: params =>
    params.filter((_, at) => at % SEQUENCE_STEP === 0 && at + SEQUENCE_STEP <= params.length),
  [PassiveKind.CastWithFewEffects]: params => params.slice(0, 1),
  [PassiveKind.HitBurdened]: params => params.slice(2),
}

/** Empties the registry, and with it what passives and effects leave on a record. */
export function initPassive(this: RoleVo): void {
  this._passiveTypes = {}
  this._passiveParams = {}
  this._passiveSkills = {}
  this._passiveEffects = {}
  this._passiveTimes = {}
  this._passiveSecond = 0
  this._passtime = 0
  this.changeSkill = {}
  this._changeSkillBuff = {}
  this.turnedrole = undefined
  this.passiveForm = undefined
  this.prohibitenergy = false
  this.penetrate = true
  this.originalScale = 0
  this.damageCount47 = 0
  this._hasEffectType = {}
}

/** Registers every passive line of a skill. */
export function addPassive(this: RoleVo, skill: Skill | undefined): void {
  if (!skill) return
  for (const { kind, params, effects } of passiveLines(skill)) {
    this._passiveTypes[kind] = (this._passiveTypes[kind] ?? 0) + 1
    SkillModel.allPassive[kind] = true
    noteKeys(this, kind, params)
    append(this._passiveSkills, kind, skill)
    append(this._passiveEffects, kind, effects)
    append<Params>(this._passiveParams, kind, params)
  }
}

/** Counters stay by position: the entries behind a removed one take over those of their new places. */
export function removePassive(this: RoleVo, skill: Skill | undefined): void {
  if (!skill) return
  for (const { kind } of passiveLines(skill)) {
    const entry = this._passiveSkills[kind]?.indexOf(skill) ?? -1
    if (entry < 0) continue
    for (const lists of [this._passiveSkills, this._passiveEffects, this._passiveParams]) lists[kind]?.splice(entry, 1)
    this._passiveTypes[kind] = (this._passiveTypes[kind] ?? 1) - 1
  }
}

/** Gives other parameters to the entries of a condition's kind, in every skill that names the condition. */
export function replaceTriggerValues(this: RoleVo, conditionId: Num, values: readonly Num[]): void {
  const condition = DBMgr.row('SkillConditionsDB', conditionId)
  const params = condition && this._passiveParams[condition.triggerConType]
  if (!params) return
  this._passiveSkills[condition.triggerConType]?.forEach((skill, entry) => {
    if (skill.triggerConID.includes(condition.triggerConID)) params[entry] = values.map(value => int(value))
  })
}

function passiveLines(skill: Skill) {
  return skill.triggerConID.flatMap((id, line) => {
    const condition = DBMgr.row('SkillConditionsDB', id)
    const effects = skill.effectID[line]
    if (!condition || !effects || condition.triggerConType === PassiveKind.Cast) return []
    return { kind: condition.triggerConType, params: condition.par.map(value => int(value)), effects }
  })
}

function noteKeys(vo: RoleVo, kind: number, params: Params): void {
  for (const key of keysByKind[kind]?.(params) ?? []) {
    vo._passiveSpeical[kind] ??= new Set()
    vo._passiveSpeical[kind].add(key)
  }
  if (kind !== PassiveKind.SideClears) return
  const [, cards] = params
  for (const count of cards ? [cards] : ALL_CARD_COUNTS) vo._clearTypes[count] = true
}

function append<T>(lists: Record<number, T[]>, kind: number, value: T): void {
  lists[kind] ??= []
  lists[kind].push(value)
}
