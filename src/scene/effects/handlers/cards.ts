import { CampEnums } from '#enums/CampEnums.ts'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import { SkillModel } from '#model/SkillModel.ts'
import type { SkillEffectVo } from '../../vos/SkillEffectVo.ts'

// Effects on cards, clears and energy.

export function addCards({ target, values }: SkillEffectVo): void {
  if (!target.isCall) MsgMgr.emit('CREATESKILLICON', target.vo, values)
}

export function addHeroEnergy({ target, params: [amount] }: SkillEffectVo): void {
  if (target.objectType !== CampEnums.PLAYER) return
  target.energy += amount
  MsgMgr.emit('UPDATEENERGY', target)
}

export function addEnemyEnergy({ target, params: [amount] }: SkillEffectVo): void {
  if (target.objectType !== CampEnums.PLAYER) target.addEnergy(amount)
}

/** Who hears of a pretended clear; with any other value all but the bearer. */
const Scope = { WholeSide: 0, BearerOnly: 1 } as const

/** Passives are told of a clear that never took place. */
export function noticeClear({ target, params: [cards, scope] }: SkillEffectVo): void {
  const hero = target.vo.roleId
  const { pid, pnum } = SkillModel.shiftClear(target.camp, hero, cards)
  if (scope === Scope.BearerOnly) target.vo.teamClear(cards, hero, pnum, pid)
  else SkillModel.teamClear(target, cards, hero, pnum, pid, scope === Scope.WholeSide)
}

export function changeClearType({ target, params: [clearType] }: SkillEffectVo): void {
  MsgMgr.emit('CHANGECLEARTYPE', target.camp, target.vo.roleId, clearType)
}

export function restoreClearType({ target }: SkillEffectVo): void {
  MsgMgr.emit('CHANGECLEARTYPE', target.camp, target.vo.roleId, target.vo.baseData.battleSymbol[0] ?? 0)
}
