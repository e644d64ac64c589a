import { DBMgr } from '#managers/DBMgr.ts'
import { SkillCDMgr } from '#managers/SkillCDMgr.ts'
import type { Row } from '#model/db.ts'
import { SceneModel } from '#model/SceneModel.ts'
import { SkillModel } from '#model/SkillModel.ts'
import { int } from '#utils/num.ts'
import { EffectType, LifeCycle } from '../kinds.ts'
import { announceUse } from '../skills/announce.ts'
import type { RoleVo } from '../vos/RoleVo.ts'
import type { Given } from './entries.ts'

type Skill = Row<'SkillDB'>

/** Runs one passive line, named by its very list of effects. Answers whether it fired. */
export function exePassive(this: RoleVo, skill: Skill, effects: number[], given?: Given, checkDie = true): boolean {
  if (!SceneModel.running || !this.view.valid || (checkDie && this.view.isDie)) return false
  const line = skill.effectID.indexOf(effects)
  // A line may set off its own trigger; firing again inside itself would never end.
  if (this._firing.has(effects) || !isLineReady(this, skill, line)) return false

  const swapped = this.changeSkill[skill.skillID]
  const running = swapped ? DBMgr.row('SkillDB', swapped) : skill
  if (running && running !== skill && !isLineReady(this, running, line)) return false
  if (swapped) this.exeChangeSkill(skill.skillID)
  const filter = running?.effectID[line]
  if (!running || !filter) return true

  announceUse(DBMgr.data.SkillVFXDB[running.action], this.view)
  this._firing.add(effects)
  try {
    SkillModel.exeSkill(running, this.view, undefined, given, 0, filter, true, undefined, undefined, false, checkDie)
  } finally {
    this._firing.delete(effects)
  }
  return true
}

export function isLineReady(vo: RoleVo, skill: Skill, line: number): boolean {
  return SkillCDMgr.isReady(SkillCDMgr.lineKey(vo.tempid, skill.skillID, line))
}

/** Counts one use of the effects that replace a skill. */
export function exeChangeSkill(this: RoleVo, skillId: number): void {
  for (const swap of this._changeSkillBuff[skillId] ?? []) {
    if (swap.base.lifeCycleType !== LifeCycle.PerUse || --swap.round > 0) continue
    this.removeBuff(swap)
    return
  }
}

/** The cooldown of a line in milliseconds. An effect may override it, and counts lines from 1 on. */
export function skilltime(this: RoleVo, skill: Skill, line: number): number {
  for (const override of this.effectsOfType(EffectType.Cooldown)) {
    const [skillId, position, time] = override.params
    if (skillId === skill.skillID && position === line + 1) return time
  }
  return int(skill.CoolingTime[line])
}
