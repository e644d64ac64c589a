/*
 * Tells fighters' passives about a skill use after its effects have run, working from the records
 * and hostile hits that exeSkill collected. The caster hears first, then its side, then those
 * concerned by hostile hits, and last the side again if its captain cast the skill. Most steps are
 * skipped when no fighter in the fight has a matching passive, and a skipped step still answers
 * true.
 */
import type { Node } from '#engine'
import { isFighter, isStanding, layerOf, leadsCamp, opposingLayer } from '../fighter/sides.ts'
import { SkillType } from '../kinds.ts'
import { PassiveKind, Who } from '../passives/kinds.ts'
import type { RoleBase } from '../RoleBase.ts'
import { inThisFight } from './fanOuts.ts'
import type { SkillUse } from './resolve.ts'

// The passives that answer a skill once its effects are applied. Each step answers false when the stage has gone under
// it, which ends the use.

export function tellPassives(use: SkillUse): boolean {
  const { skill, caster, records } = use
  if (records.length > 0) {
    const reached = records.map(({ target }) => target).filter(isFighter)
    // Deaths are read before any passive is told, so one caused by the SkillHit passives below is
    // not credited to this skill.
    const killed = reached.some(target => target.isDie)
    caster.vo.checkSkillPassive(PassiveKind.SkillHit, skill.skillID, reached)
    if (killed) caster.vo.checkPassive37(skill.skillID)
  }
  // The order matters: the first false skips the remaining steps and makes exeSkill answer
  // undefined.
  return tellSide(use) && tellOfHostileHits(use) && tellOfCaptainCast(use)
}

function forStanding(side: Node | undefined, tell: (fighter: RoleBase) => void): boolean {
  // Standing is tested just before each fighter is told, so what an earlier telling changed is
  // taken into account. An empty layer still answers true; only an absent one answers false.
  for (const child of side?.children ?? []) if (isStanding(child)) tell(child)
  return side !== undefined
}

/** The caster's side hears whose skill it was, and whether it reached anybody. */
function tellSide({ skill, caster, records }: SkillUse): boolean {
  const [first] = records
  // A use that reached nobody still matters to cast sequences, but not to passives about hits.
  const heard = inThisFight(PassiveKind.CastSequence) || (first && inThisFight(PassiveKind.SideSkillHit))
  if (!caster.isPlayer || !heard) return true
  const rank = leadsCamp(caster) ? Who.Captain : Who.NotCaptain
  return forStanding(layerOf(caster.camp), hero => {
    // Each hero is told three times. If captain 7 casts, hero 7 hears Anyone, Self and Captain,
    // while hero 8 hears Anyone, Other and Captain.
    for (const who of [Who.Anyone, hero.vo.roleId === caster.vo.roleId ? Who.Self : Who.Other, rank]) {
      if (first) hero.vo.checkPassive31(who, skill.skillType, skill.skillID, who === Who.Self ? hero : first.target)
      hero.vo.checkPassive63(who, skill.skillID, first ? 1 : 0)
    }
  })
}

function tellOfHostileHits(use: SkillUse): boolean {
  const { skill, caster, hostile, hostileEffects } = use
  // Without hostile hits the use goes on, so a captain's healing skill, say, is still announced
  // afterwards.
  if (hostile.length === 0) return true
  const isCard = skill.skillType === SkillType.Card
  if (isCard) caster.vo.checkPassive45(skill.skillID, hostile)
  if (inThisFight(PassiveKind.HostileEffects)) {
    if (!forStanding(opposingLayer(caster.camp), ({ vo }) => vo.checkPassive36(hostileEffects))) return false
  }
  if (inThisFight(PassiveKind.HitMarked) || inThisFight(PassiveKind.SkillHitsMarked)) {
    // The list has one entry for each line that reached an enemy, so an enemy struck by two lines
    // is reported twice.
    for (const enemy of hostile) {
      caster.vo.checkPassive6(enemy)
      caster.vo.checkPassive68(skill, enemy)
    }
  }
  return !isCard || tellOfCardHits(use)
}

function tellOfCardHits({ caster, hostile }: SkillUse): boolean {
  if (inThisFight(PassiveKind.TeammateHitsMarked) || inThisFight(PassiveKind.TeammateHitsCategory)) {
    const told = forStanding(layerOf(caster.camp), teammate => {
      // The caster is left out by identity, as these passives answer hits made by somebody else.
      if (teammate === caster) return
      for (const enemy of hostile) {
        teammate.vo.checkPassive33(enemy)
        teammate.vo.checkPassive40(enemy)
      }
    })
    if (!told) return false
  }
  // The caster is told after its teammates, once per hostile entry, repeats included.
  if (inThisFight(PassiveKind.CardHitPerEffect)) for (const enemy of hostile) caster.vo.checkPassive47(enemy)
  return true
}

function tellOfCaptainCast({ skill: { skillID }, caster }: SkillUse): boolean {
  if (!inThisFight(PassiveKind.CaptainCast) || !caster.isPlayer || !leadsCamp(caster)) return true
  return forStanding(layerOf(caster.camp), ({ camp, vo }) => {
    // Being in the layer is not enough; the fighter's own camp must match as well.
    if (camp !== caster.camp) return
    vo.checkPassive64(Who.Self, skillID)
    vo.checkPassive64(Who.Anyone, skillID)
    if (vo.roleId !== caster.vo.roleId) vo.checkPassive64(Who.Other, skillID)
    vo.checkPassive64(Who.Captain, skillID)
  })
}
