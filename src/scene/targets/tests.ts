import { intersects, type Rect } from '#engine'
import type { Row } from '#model/db.ts'
import { SkillModel } from '#model/SkillModel.ts'
import { TargetGroup, TargetRule } from '../kinds.ts'
import type { RoleBase } from '../RoleBase.ts'

type Test = (fighter: RoleBase, par: readonly number[], caster: RoleBase, rect: Rect | undefined) => boolean

/** The rules that test each fighter of both sides on its own. */
const rules: Partial<Record<number, Test>> = {
  [TargetRule.All]: () => true,
  [TargetRule.InAttackBox]: (fighter, _, caster, rect) => intersects(fighter.hitrect, rect ?? caster.atkrect),
  [TargetRule.InBoxAtCaster]: (fighter, [width = 0, height = 0], { x, y }) => {
    // It reaches to the right and upwards, whichever way the caster looks.
    const box = SkillModel._rect
    box.x = x
    box.y = y
    box.width = width
    box.height = height
    return intersects(fighter.hitrect, box)
  },
  [TargetRule.HoldsCategory]: ({ vo }, par) => vo.heldEffects.some(({ base }) => par.includes(base.effectType1)),
  [TargetRule.HoldsEffect]: ({ vo }, par) => par.some(id => vo.buffs[id]),
  [TargetRule.OfObjectType]: (fighter, par) => par.includes(fighter.objectType),
}

const sameTeam = (one: RoleBase, other: RoleBase) => one.camp === other.camp && one.teamTag === other.teamTag

/** Who belongs to a group, for those rules. */
const groups: Partial<Record<number, (fighter: RoleBase, caster: RoleBase) => boolean>> = {
  [TargetGroup.Self]: (fighter, caster) => fighter === caster,
  [TargetGroup.Allies]: sameTeam,
  [TargetGroup.OtherAllies]: (fighter, caster) => fighter !== caster && sameTeam(fighter, caster),
  [TargetGroup.Captain]: (fighter, caster) => fighter.captain && sameTeam(fighter, caster),
  [TargetGroup.Enemies]: (fighter, caster) => fighter.camp !== caster.camp,
  [TargetGroup.Trigger]: () => true,
  [TargetGroup.Given]: () => true,
  [TargetGroup.LesserEnemies]: (fighter, caster) => fighter.camp !== caster.camp && !fighter.isBoss,
  [TargetGroup.Bosses]: (fighter, caster) => fighter.camp !== caster.camp && fighter.isBoss,
  [TargetGroup.OtherTeam]: (fighter, caster) => fighter.camp === caster.camp && fighter.teamTag !== caster.teamTag,
}

/** Whether the fighter is of the rule's group and passes its test. Nobody passes a rule that picks. */
export function isTarget(
  row: Row<'TargetDB'>,
  fighter: RoleBase,
  caster: RoleBase,
  rect?: Rect,
  checkDie = true,
): boolean {
  if (!fighter.isLive || (checkDie && fighter.isDie)) return false
  return Boolean(groups[row.target]?.(fighter, caster) && rules[row.targetType]?.(fighter, row.par, caster, rect))
}
