/*
 * Turns a cast into objects on the stage, and the strikes of those objects into the skill's
 * effects. `createSkill` picks by the visual's attack type how many objects there are and at whom
 * they aim, and `skillFactory` places and starts each one. A strike later comes in through
 * `checkSkill`, which runs the skill through `SkillModel` and tells the object whom it hit. Layers
 * come from `SceneModel.scene`, or from the caster's own parent outside a fight.
 */
import type { SkillRow } from '#db/SkillDB.ts'
import type { SkillVFXRow } from '#db/SkillVFXDB.ts'
import { type Node, tween } from '#engine'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { GuideMgr } from '#managers/GuideMgr.ts'
import { GuideTrigger } from '#managers/guide/kinds.ts'
import { SceneModel } from '#model/SceneModel.ts'
import { SkillModel } from '#model/SkillModel.ts'
import { fightersIn, inFight, opposingLayer } from '../fighter/sides.ts'
import { playOneOf } from '../fighter/sounds.ts'
import { SkillType } from '../kinds.ts'
import type { RoleBase } from '../RoleBase.ts'
import { placeWithOffset } from '../skills/behaviours.ts'
import { FlySkill } from '../skills/FlySkill.ts'
import { ActionType, BEHIND_FIGHTERS, ObjectKind } from '../skills/kinds.ts'
import { fightersOfRule, visualOf } from '../skills/rows.ts'
import { SkillBase } from '../skills/SkillBase.ts'
import { UnderSkill } from '../skills/UnderSkill.ts'
import { WorldbossSkill } from '../skills/WorldbossSkill.ts'
import { opponentsOf, placementOf } from './placements.ts'

// From a cast to its skill objects, and from their strikes to the skill's effects.

/** An object locks on to a target that is nearer to its caster than this. */
const LOCK_RANGE = 1000
/** What flies or runs to an enemy changes over to where he shows in this time. */
const CROSSING_SECONDS = 0.3

/**
 * Without a visual row nothing happens, not even the sound or the passives. The passives are
 * checked before any object exists.
 */
export function createSkill(skill: SkillRow, caster: RoleBase, target?: RoleBase): void {
  const visual = visualOf(skill, caster)
  if (!visual) return
  playOneOf(visual.vfxAttackSoundID)
  caster.vo.checkPassive42(skill.skillID)
  if (skill.skillType === SkillType.Normal) caster.vo.checkPassive43()
  const create = (aim: RoleBase | undefined) => skillFactory(skill, visual, caster, aim)
  switch (visual.vfxAttackType) {
    case ObjectKind.None:
      // No object will strike for this kind, so a plain action takes effect right here.
      if (visual.actionType === ActionType.Plain && !caster.isHangUp) SkillModel.exeSkill(skill, caster)
      break
    case ObjectKind.Runners:
      for (const enemy of opponentsOf(caster)) create(enemy)
      break
    case ObjectKind.OnEachTarget:
      for (const fighter of fightersOfRule(visual.vfxparam[0], caster)) create(fighter)
      break
    // A caster's stance that already stands is set off again instead of getting a second one
    // beside it.
    case ObjectKind.Stance: {
      const stance = findOnStage(layer => getSkillView(layer, nameOf(skill), caster))
      if (stance) stance.exeType16()
      else create(target)
      break
    }
    // Looked up by its fixed name alone, whoever the caster is.
    case ObjectKind.WorldBoss: {
      const standing = findOnStage(layer => layer.find(WorldbossSkill.NAME))
      if (standing instanceof WorldbossSkill) standing.playAtk(skill, String(visual.vfxparam[4] ?? ''))
      else create(target)
      break
    }
    default:
      create(target)
  }
}

/**
 * `skillFactory` names objects by this and the search for a stance relies on it, so both must use
 * the same form: skill 1205 gives `Skill1205`.
 */
const nameOf = (skill: SkillRow) => `Skill${skill.skillID}`

/**
 * Searches the two layers in which `layerFor` puts a fight's objects that are not fixed to the
 * screen, `hub` first.
 */
function findOnStage<T>(findIn: (layer: Node) => T | undefined): T | undefined {
  const { scene } = SceneModel
  return scene && (findIn(scene.hub) ?? findIn(scene.bottom))
}

export function getSkillView(layer: Node, name: string, caster: RoleBase): SkillBase | undefined {
  return layer.children.find(
    (node): node is SkillBase => node instanceof SkillBase && node.name === name && node.source === caster,
  )
}

export function skillFactory(
  skill: SkillRow,
  visual: SkillVFXRow,
  caster: RoleBase,
  target?: RoleBase,
): SkillBase | undefined {
  const { create, start: findStart, fixedToScreen = false, travels = false } = placementOf(visual)
  const layer = layerFor(visual, caster, fixedToScreen)
  const start = findStart({ visual, caster, target })
  // No layer or no starting point means no object; callers must expect `undefined`.
  if (!layer?.valid || !start) return undefined
  const object = layer.add(create())
  object.name = nameOf(skill)
  object.target = start.target
  placeWithOffset(object, start.x, start.y, visual, caster)
  const best = visual.isLockTarget === 1 && !caster.isHangUp ? bestTarget(caster.camp) : undefined
  if (start.at) object.showLike(start.at)
  // Locking on replaces only x and the look; y and `target` stay as placed. It comes after
  // `start.at`, so the locked enemy's look wins. With the caster at 200, an enemy at 900 is 700
  // away and is taken; one at 1300 is 1100 away and is not.
  if (best && Math.abs(best.x - caster.x) < LOCK_RANGE) {
    object.x = best.x
    object.showLike(best)
  }
  object.init(skill, visual, caster)
  // The target's `lift` and `shift` are read once, here; without a target both go to 0.
  if (travels)
    tween(object)
      .to(CROSSING_SECONDS, { lift: object.target?.lift ?? 0, shift: object.target?.shift ?? 0 })
      .start()
  if (fixedToScreen && inFight(caster)) undoZoom(object)
  if (visual.vfxAttackType === ObjectKind.Stance) object.changeTimeScale(caster)
  if (caster.isOwn && skill.skillType === SkillType.Instant) GuideMgr.trigger(GuideTrigger.INSTANT_SKILL, object)
  return object
}

function layerFor(visual: SkillVFXRow, caster: RoleBase, fixedToScreen: boolean): Node | undefined {
  const { scene } = SceneModel
  if (!scene || !inFight(caster)) return caster.parent
  const behind = visual.tier1 === BEHIND_FIGHTERS
  if (fixedToScreen) return behind ? scene.content : scene.top.parent
  return behind ? scene.bottom : scene.hub
}

/**
 * Divides by the stage's zoom: a scale of 1 at zoom 0.8 becomes 1.25. It must run once per object,
 * since each call divides again.
 */
function undoZoom(object: SkillBase): void {
  const zoom = SceneModel.scene?.node.scale ?? 1
  object.scaleX /= zoom
  object.scaleY /= zoom
}

/** The enemy in the middle of a camp's opponents. */
export function bestTarget(camp: number): RoleBase | undefined {
  if (!SceneModel.running) return undefined
  const enemies = fightersIn(opposingLayer(camp)).filter(one => one.camp !== camp && !one.isDie && !one.isPet)
  // Of five enemies this takes index 2, of four index 1. With none the index is -1, which yields
  // `undefined`.
  return enemies[Math.floor((enemies.length - 1) / 2)]
}

/** Lets a strike take effect. `noDamage` gathers whom the strikes of one attack have hit. */
export function checkSkill(
  skillId: number | undefined,
  caster: RoleBase,
  object?: SkillBase,
  noDamage?: RoleBase[],
  firstLineOnly = false,
): void {
  const skill = DBMgr.data.SkillDB[skillId ?? 0]
  if (!skill || caster.isHangUp || object?.valid === false) return
  // Only an `UnderSkill` hands over its target; other objects pass their rectangle without one.
  const given = object instanceof UnderSkill ? object.target : undefined
  const hit = SkillModel.exeSkill(
    skill,
    caster,
    object?.atkrect,
    given,
    0,
    undefined,
    false,
    object?.exclude,
    noDamage,
    firstLineOnly,
  )
  if (hit?.length) {
    // Adds to the caller's own array, so the next strike of the same attack knows who was hit
    // before.
    noDamage?.push(...hit)
    if (object) afterHit(object, hit)
  }
  // The shake needs no hit, only both numbers in the row. Its time goes out in seconds: 300 ms
  // becomes 0.3.
  const [ms, strength] = DBMgr.data.SkillVFXDB[skill.action]?.screenShake ?? []
  if (ms !== undefined && strength !== undefined) MsgMgr.emit('SHAKE', ms / 1000, strength)
}

function afterHit(object: SkillBase, hit: readonly RoleBase[]): void {
  if (object instanceof FlySkill) {
    object.exclude.push(...hit)
    // A piercing object flies on only if everyone it hit lets it through; a single fighter without
    // `penetrate` leads to `hurtEnd`. Those hit are put in `exclude` first, which later strikes
    // pass on to `exeSkill`.
    if (object.base.isPierce === 1 && hit.every(fighter => fighter.vo.penetrate)) return
  }
  object.hurtEnd()
}
