import type { Row } from '#model/db.ts'
import { RoleEffects } from '../effects/RoleEffects.ts'
import * as casts from './casts.ts'
import * as clears from './clears.ts'
import * as effectEvents from './effectEvents.ts'
import type { Counters, Params } from './entries.ts'
import * as firing from './firing.ts'
import * as hits from './hits.ts'
import * as ownSkills from './ownSkills.ts'
import * as registry from './registry.ts'
import * as surroundings from './surroundings.ts'

type ByKind<T> = Record<number, T>
type ByEntry<T> = Record<number, T>

/**
 * The passive lines of a fighter, filed by trigger kind. The fight calls one check for each kind at the events that
 * concern it; the number in a check's name is its kind in kinds.ts.
 */
export abstract class RolePassives extends RoleEffects {
  /** How many entries each kind has. */
  _passiveTypes: ByKind<number> = {}
  /** An entry is one line: its skill, its very list of effects and its parameters stand at the same index of these. */
  _passiveSkills: ByKind<Row<'SkillDB'>[]> = {}
  _passiveEffects: ByKind<number[][]> = {}
  _passiveParams: ByKind<Params[]> = {}
  _passiveTimes: ByKind<Counters> = {}
  /** The who-codes or skills that the entries of a kind name. */
  _passiveSpeical: ByKind<Set<number>> = {}
  /** The numbers of cards that any entry counting the side's clears accepts. */
  _clearTypes: Record<number, boolean> = {}
  /** The first step of a cast sequence was seen. */
  _first63condition: ByEntry<boolean> = {}
  /** Whether the fighter stood in the field at the last check, and when the entry last fired there. */
  _infield: ByEntry<boolean> = {}
  _fieldtime: ByEntry<number> = {}
  /** The form of a hero whose skills are registered, and these skills. */
  passiveForm: { role: Row<'RoleDB'>; skills: number[] } | undefined
  /** The effect lists of the lines that are running right now. */
  readonly _firing = new Set<number[]>()

  /** Second ticks so far; seconds towards the next one; seconds since the last damage. */
  _passiveSecond = 0
  _passtime = 0
  _hurttime = 0
  /** The fighter has begun its first attack. */
  startfight = false
  /** Own triples that no clear of another hero has answered yet. */
  teamClear19num3 = 0
  /** Another hero of the side has cleared a triple. */
  teammate383 = false

  initPassive = registry.initPassive
  addPassive = registry.addPassive
  removePassive = registry.removePassive
  replaceTriggerValues = registry.replaceTriggerValues
  playerPassive = ownSkills.playerPassive
  changeWeapon = ownSkills.changeWeapon
  exePassive = firing.exePassive
  exeChangeSkill = firing.exeChangeSkill
  skilltime = firing.skilltime

  teamClear = clears.onTeamClear
  checkClearPassive = clears.countClear
  checkPassive24 = clears.ownCards
  checkPassive27 = clears.teammateClearDuringCast
  checkPassive32 = clears.tripleWithEffect
  checkPassive38 = clears.clearSinceTeammateTriple
  checkPassive41 = clears.clearWhileCaptainHolds
  checkPassive48 = clears.clearsWithEffect
  checkPassive59 = clears.triplesOnMarkedEnemy
  checkPassive65 = clears.sideCards
  checkPassive66 = clears.clearFollowed
  checkPassive67 = clears.sideClears
  checkPassive79 = clears.clearsWhileTeammateHolds
  checkPassive80 = clears.enemyClear
  passive85Counts = clears.gatherCards
  checkPassive85 = clears.clearWithGatheredCards

  checkSkillType = casts.checkSkillType
  checkEffectType = casts.checkEffectType
  checkSkillPassive = casts.listedSkill
  checkPassive2 = casts.plainAttack
  checkPassive6 = casts.hitMarked
  checkPassive31 = casts.sideSkillHit
  checkPassive33 = casts.teammateHitsMarked
  checkPassive36 = casts.hostileEffects
  checkPassive37 = casts.skillKill
  checkPassive39 = casts.skillCasts
  checkPassive40 = casts.teammateHitsCategory
  checkPassive42 = casts.afterSkill
  checkPassive43 = casts.attackWithEffect
  checkPassive45 = casts.cardHitWithEffect
  checkPassive47 = casts.cardHitPerEffect
  checkPassive56 = casts.typeCasts
  checkPassive63 = casts.castSequence
  checkPassive64 = casts.captainCast
  checkPassive68 = casts.skillHitsMarked
  check68Skill = casts.isWantedSkill
  check68Skill1 = casts.isWantedTarget
  checkPassive86 = casts.castWithFewEffects
  count86num = casts.countListedCategories
  checkPassive95 = casts.skillEndWithEffect
  checkPassive96 = casts.energySkillPerEffect
  checkPassive98 = casts.enemyTreasure

  checkPassive3 = hits.hitsTaken
  checkPassive7 = hits.ownHealth
  checkPassive9 = hits.teammateHurtInField
  checkPassive29 = hits.hurtWithEffect
  checkPassive46 = hits.dodges
  checkPassive49 = hits.critTaken
  checkPassive50 = hits.death
  checkPassive52 = hits.lethalBlow
  checkPassive53 = hits.deathAvoided
  checkPassive54 = hits.kills
  checkPassive55 = hits.parry
  checkPassive57 = hits.dodge
  checkPassive58 = hits.cardHeal
  checkPassive62 = hits.hitAsCaptain
  checkPassive69 = hits.damageSum
  checkPassive73 = hits.critLanded
  checkPassive74 = hits.enemyHealth
  checkPassive78 = hits.heavyHitTaken
  checkPassive83 = hits.hitsOnOneVictim
  checkPassive84 = hits.teamCrits
  checkPassive88 = hits.hurtWhileHolding
  checkPassive89 = hits.hitBurdened
  checkPassive91 = hits.critOnVictim
  checkPassive97 = hits.hitByRace
  checkPassive99 = hits.fullEnergy

  checkPassive4 = effectEvents.stacks
  checkPassive345 = effectEvents.listedEffect
  checkPassive51 = effectEvents.categoryReceived
  checkPassive60 = effectEvents.ownEffectEnded
  checkP72 = effectEvents.onEffectApplied
  checkPassive72 = effectEvents.categoryApplied
  checkPassive75 = effectEvents.effectReceived
  checkPassive76 = effectEvents.stacksReceived
  checkPassive90 = effectEvents.sideAfflicts
  checkPassive100 = effectEvents.cleansed

  checkPassive8 = surroundings.field
  checkPassive30 = surroundings.placed
  checkPassive44 = surroundings.period
  checkPassive61 = surroundings.enemyNear
  checkPassive70 = surroundings.deathsNear
  checkPassive71 = surroundings.unhurt
  checkPassive77 = surroundings.company
  checkPassive81 = surroundings.periodWithEffect
  checkPassive82 = surroundings.captainRace
  checkPassive87 = surroundings.periodWithFewEffects
  checkPassive92 = surroundings.symbolsDiffer
  checkPassive93 = surroundings.occupationsDiffer
  checkPassive94 = surroundings.sameRace
}
