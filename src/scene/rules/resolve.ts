import type { Rect } from '#engine'
import { flog } from '#koru/utils/flog.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { SkillCDMgr } from '#managers/SkillCDMgr.ts'
import type { Row } from '#model/db.ts'
import { SceneModel } from '#model/SceneModel.ts'
import { int } from '#utils/num.ts'
import { EffectType, SkillType, TargetRule } from '../kinds.ts'
import { PassiveKind } from '../passives/kinds.ts'
import type { RoleBase } from '../RoleBase.ts'
import { type Aim, type Given, selectTargets } from '../targets/select.ts'
import { tellPassives } from './aftermath.ts'

type Skill = Row<'SkillDB'>

/** One fighter that one line selected, and the line's very list of effects. */
export interface HitRecord {
  source: RoleBase
  target: RoleBase | undefined
  effect: number[]
  skill: Skill
  excludehurt: readonly RoleBase[]
}

/** One use of a skill. Its hooks and effects may use skills in turn, each with a record of its own. */
export interface SkillUse {
  skill: Skill
  caster: RoleBase
  noDamage: readonly RoleBase[]
  records: HitRecord[]
  /** The selected fighters of the other camp, one for each line that reached them, and what those lines apply. */
  hostile: RoleBase[]
  hostileEffects: number[][]
}

const NOBODY: readonly RoleBase[] = []

/**
 * Lets a skill take effect, and answers the fighters of the other camp that it reached; nothing outside a fight.
 * @param rect What the rules with a box test; the caster's attack box without one.
 * @param conditionId Above 0: only lines with this condition run.
 * @param onlyLine Only the line with this very list of effects runs.
 * @param asPassive The lines' conditions count as met.
 * @param excluded Fighters that are not selected.
 * @param noDamage Fighters that take all effects but direct damage.
 */
export function exeSkill(
  skill: Skill | undefined,
  caster: RoleBase,
  rect?: Rect,
  given?: Given,
  conditionId = 0,
  onlyLine?: readonly number[],
  asPassive = false,
  excluded = NOBODY,
  noDamage = NOBODY,
  firstLineOnly = false,
  checkDie = true,
): RoleBase[] | undefined {
  if (!skill || !SceneModel.running) return undefined
  runCastHooks(skill, caster)

  const use: SkillUse = { skill, caster, noDamage, records: [], hostile: [], hostileEffects: [] }
  const aim: Aim = { caster, rect: rect ?? caster.atkrect, given, excluded, checkDie }
  for (const [line, condition] of skill.triggerConID.entries()) {
    if (firstLineOnly && line > 0) break
    if ((conditionId > 0 && condition !== conditionId) || (onlyLine && onlyLine !== skill.effectID[line])) continue
    if (startCooldown(use, line) && !selectLine(use, line, aim, asPassive)) return undefined
  }

  const notifies = SceneModel.running && caster.isLive
  if (notifies && caster.vo.baseData.baseSkillLvGroupId.includes(skill.skillID)) caster.vo.atkAdd()
  const count = notifies ? use.hostile.length : use.records.length
  for (const hit of use.records) exeEffect(hit.source, hit.target, hit.effect, hit.skill, hit.excludehurt, count)
  if (notifies && !tellPassives(use)) return undefined
  caster.vo.checkPassive95(skill.skillID)
  return use.hostile
}

function runCastHooks({ skillID, skillType }: Skill, { vo }: RoleBase): void {
  vo.effect57(skillID)
  if (skillType < SkillType.Instant) vo.checkPassive56(skillType)
  vo.checkSkillPassive(PassiveKind.SkillCast, skillID)
  vo.checkPassive39(skillID)
  vo.checkPassive86(skillID)
  if (skillType === SkillType.Normal) vo.checkPassive2()
}

/** Answers whether the line was ready. It cools down whether or not it then reaches anybody. */
function startCooldown({ skill, caster: { vo } }: SkillUse, line: number): boolean {
  const key = SkillCDMgr.lineKey(vo.tempid, skill.skillID, line)
  if (!SkillCDMgr.isReady(key)) {
    flog.log(`${skill.skillID}技能CD中 ${line}`)
    return false
  }
  const ms = vo.skilltime(skill, line)
  if (ms > 0) SkillCDMgr.setCd(key, ms / 1000)
  return true
}

/** Records whom the line reaches. False when the stage is gone. */
function selectLine(use: SkillUse, line: number, aim: Aim, asPassive: boolean): boolean {
  const { skill, caster } = use
  const condition = DBMgr.row('SkillConditionsDB', skill.triggerConID[line] ?? 0)
  const rule = DBMgr.row('TargetDB', skill.target[line] ?? 0)
  const effects = skill.effectID[line]
  if (!condition || !rule || !effects) return true

  const targets = selectTargets(rule, aim, candidate => skillcondition(condition, caster, candidate, 0, asPassive))
  for (const target of targets ?? []) {
    use.records.push({ source: caster, target, effect: effects, skill, excludehurt: use.noDamage })
    if (!target || target.camp === caster.camp || rule.targetType === TargetRule.OfTeam) continue
    use.hostile.push(target)
    use.hostileEffects.push(effects)
  }
  return targets !== undefined
}

/** Whether a line runs in this use: a cast runs its own lines, a fired passive whatever line it names. */
export function skillcondition(
  condition: Row<'SkillConditionsDB'>,
  caster: RoleBase,
  candidate: RoleBase | undefined,
  _conditionId: number,
  asPassive: boolean,
): boolean {
  if (condition.triggerConType === PassiveKind.Cast) return true
  if (condition.triggerConType !== PassiveKind.Stacks) return asPassive
  const effectId = int(condition.par[0])
  const stacks = (caster.vo.buffs[effectId]?.superpositionNum ?? 0) + 1
  return caster.vo.checkPassive4(effectId, stacks, candidate, true)
}

/** Applies a line's effects to one fighter. `count` is what split damage divides by. */
export function exeEffect(
  source: RoleBase,
  target: RoleBase | undefined,
  effects: readonly number[],
  skill: Skill,
  noDamage: readonly RoleBase[],
  count: number,
): void {
  if (!target) return
  for (const id of effects) {
    const row = DBMgr.row('SkillEffectDB', id)
    if (row && !(row.effectType2 === EffectType.Damage && noDamage.includes(target)))
      target.addBuff(id, source, skill, count)
  }
}
