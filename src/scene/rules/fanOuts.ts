import { SkillModel } from '#model/SkillModel.ts'
import { fightersIn, layerOf, leadsCamp, opposingLayer } from '../fighter/sides.ts'
import { PassiveKind, Who } from '../passives/kinds.ts'
import type { RoleBase } from '../RoleBase.ts'

// News that a whole side hears.

/** Whether any fighter of this fight has a passive of the kind. Without one nobody needs to be told. */
export function inThisFight(kind: number): boolean {
  return SkillModel.allPassive[kind] === true
}

/** A hero has cleared `num` cards; before him hero `pid` cleared `pnum`. */
export function teamClear(
  source: RoleBase,
  num: number,
  id: number,
  pnum: number,
  pid: number,
  withSource = false,
): void {
  for (const fighter of fightersIn(layerOf(source.camp))) {
    if (fighter.camp !== source.camp) continue
    const { vo } = fighter
    if (fighter !== source || withSource) {
      vo.teamClear(num, id, pnum, pid)
      if (pnum > 0 && pid !== id && pid === vo.roleId) vo.checkPassive66(pnum, num)
    }
    countClear(fighter, source, num, id)
  }
}

/** Cards count by the rank of the fighter who is told, clears by the rank of the one who made them. */
function countClear(fighter: RoleBase, source: RoleBase, num: number, id: number): void {
  const { vo } = fighter
  const countCards = (who: number) => {
    vo.checkPassive65(who, num)
    vo.passive85Counts(who, num)
  }
  const countAll = (...codes: number[]) => {
    for (const who of codes) vo.checkPassive65(who, num)
    for (const who of codes) vo.checkPassive67(who, num)
    for (const who of codes) vo.passive85Counts(who, num)
  }
  countAll(Who.Self, Who.Anyone)
  if (vo.roleId !== id) countAll(Who.Other)
  const leads = leadsCamp(fighter)
  if (leads) countCards(Who.Captain)
  vo.checkPassive67(leadsCamp(source) ? Who.Captain : Who.NotCaptain, num)
  if (!leads) countCards(Who.NotCaptain)
}

export function enemyClear(source: RoleBase, num: number): void {
  if (!inThisFight(PassiveKind.EnemyClear)) return
  for (const enemy of fightersIn(opposingLayer(source.camp)))
    if (enemy.isLive && !enemy.isDie) enemy.vo.checkPassive80(num)
}

/** A hero was hurt, or has landed a critical hit. */
export function teamPassive(hero: RoleBase, crit = false): void {
  if (!hero.isPlayer || !hero.valid || !inThisFight(crit ? PassiveKind.TeamCrits : PassiveKind.TeammateHurtInField))
    return
  for (const fighter of fightersIn(layerOf(hero.camp))) {
    if (crit) fighter.vo.checkPassive84()
    else if (fighter !== hero) fighter.vo.checkPassive9(hero)
  }
}

/** A hero has put an effect of this category on an enemy. */
export function teamPassive90(hero: RoleBase, category: number): void {
  if (!hero.isPlayer || !hero.valid || !inThisFight(PassiveKind.SideAfflicts)) return
  for (const fighter of fightersIn(layerOf(hero.camp))) if (fighter !== hero) fighter.vo.checkPassive90(category)
}

/** A fighter's health has changed. */
export function enemyPassive(fighter: RoleBase): void {
  if (!inThisFight(PassiveKind.EnemyHealth)) return
  for (const enemy of fightersIn(opposingLayer(fighter.camp))) if (enemy.isPlayer) enemy.vo.checkPassive74(fighter)
}

/** A team has fired its treasure. */
export function enemyPassive98(team: RoleBase, skillType: number): void {
  if (!inThisFight(PassiveKind.EnemyTreasure)) return
  for (const enemy of fightersIn(opposingLayer(team.camp))) enemy.vo.checkPassive98(skillType)
}
