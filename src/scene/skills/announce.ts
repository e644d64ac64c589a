import type { SkillVFXRow } from '#db/SkillVFXDB.ts'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import { inFight } from '../fighter/sides.ts'
import type { RoleBase } from '../RoleBase.ts'
import { ObjectKind } from './kinds.ts'

/** Shows a skill's backdrop and the banner with its name: once for each use, however many strikes follow. */
export function announceUse(visual: SkillVFXRow | undefined, caster: RoleBase): void {
  if (!visual || visual.vfxAttackType === ObjectKind.QuietBurst || caster.vo.isImage || !inFight(caster)) return
  if (visual.vfxBackdrop) MsgMgr.emit('SKILLCHANGEBG', visual)
  if (visual.vfxPiaozi) MsgMgr.emit('SKILLFLOATEFFECT', visual, caster)
}
