/*
 * Launches the objects that skills send out, such as bursts, projectiles, runners and fields, and
 * measures whom they hit and when they go. `duel` sets up a caster with two enemies and returns
 * `launch`, which builds a skill row and hands it to `createSkill`. Time then passes through
 * `play` or `frames`, and `lost`, `objects` and recorded events tell the outcome. Since objects
 * live on the shared scene, the table test also checks that its layers are empty before the other
 * side takes its turn.
 */
import { expect, test } from 'vitest'
import { DBMgr } from '#managers/DBMgr.ts'
import type { Row } from '#model/db.ts'
import { SceneModel } from '#model/SceneModel.ts'
import { SkillModel } from '#model/SkillModel.ts'
import { bestTarget, createSkill } from '#scene/casting/objects.ts'
import { EffectType, TargetGroup, TargetRule } from '#scene/kinds.ts'
import { GubaoSkill } from '#scene/skills/GubaoSkill.ts'
import { ObjectKind as Kind } from '#scene/skills/kinds.ts'
import { heard, hold, lost } from '../arena.ts'
import { rule } from '../rows.ts'
import { animationsIn, cast, fighter, foe, frames, objects, play, still } from './staged.ts'

/** Strikes once in each animation, 130 pixels to either side. */
const BURST = 'jueseqiu'
type Look = Partial<Row<'SkillVFXDB'>>

/**
 * A function, like the looks in the table below, so that the row is made when a test runs and not
 * while the module loads.
 */
const allEnemies = () => rule(TargetGroup.Enemies).id

/** A caster at 0 and two enemies at 500 and 900; with `side` -1 everything is the other way round. */
function duel(side = 1) {
  // With side -1 the two makers swap and the places of the enemies change sign, so one set of
  // expectations serves both directions.
  const [own, other] = side > 0 ? [fighter, foe] : [foe, fighter]
  const caster = still(own(0))
  const enemies = [500, 900].map(x => still(other(x * side)))
  caster.target = enemies[0]
  const launch = (look: Look, columns?: Partial<Row<'SkillDB'>>) => {
    const skill = cast(look, columns)
    createSkill(skill, caster, enemies[0])
    return skill
  }
  return { caster, enemies, launch }
}

/**
 * The last column counts the hits on the enemy at 500 and on the one at 900. The two Missile rows
 * show the difference that `isPierce` makes: [1, 0] without it and [1, 1] with it.
 */
const kinds: [name: keyof typeof Kind, look: () => Look, hits: [near: number, far: number]][] = [
  ['Burst', () => ({ vfxAttack: BURST, pos: [500, 0] }), [1, 0]],
  ['QuietBurst', () => ({ vfxAttack: BURST, isLockTarget: 1 }), [1, 0]],
  ['Missile', () => ({ vfxparam: [900, ''] }), [1, 0]],
  ['Missile', () => ({ vfxparam: [900, ''], isPierce: 1 }), [1, 1]],
  ['Lasting', () => ({ vfxAttack: BURST, pos: [500, 0], vfxparam: [2000, 'open', 'loop'] }), [2, 0]],
  ['Sweep', () => ({ vfxparam: [900, ''] }), [1, 0]],
  ['NearTarget', () => ({ vfxAttack: BURST, vfxparam: ['', -20, 20] }), [1, 0]],
  ['Escort', () => ({ vfxAttack: BURST, pos: [500, 0], vfxparam: [1000, ''] }), [1, 0]],
  ['Lob', () => ({ pos: [0, 80], vfxparam: [600, '', 300, 1] }), [1, 0]],
  ['BouncingLob', () => ({ pos: [0, 80], vfxparam: [600, '', 300, 300] }), [1, 0]],
  ['Runner', () => ({ vfxparam: [4000, ''] }), [1, 0]],
  ['OnTarget', () => ({ vfxAttack: BURST }), [1, 0]],
  ['OnRandomTarget', () => ({ vfxAttack: BURST, vfxparam: [allEnemies(), '', 1] }), [0, 1]],
  ['Wave', () => ({ vfxparam: [900, ''], isPierce: 1 }), [1, 1]],
  ['Runners', () => ({ vfxparam: [1500, ''] }), [1, 1]],
  ['Whirl', () => ({ vfxparam: ['open', 600, 500, 'loop', 1, 'close', 200] }), [7, 0]],
  ['OnEachTarget', () => ({ vfxAttack: BURST, vfxparam: [allEnemies(), ''] }), [1, 1]],
  ['WorldBoss', () => ({ vfxAttack: BURST, pos: [500, 0], vfxparam: [1, 1, 'open', 'loop', '', 'close'] }), [2, 0]],
]

test.each(kinds)('%s (%#) hits whom it should, for either side, and then goes', (name, look, hits) => {
  for (const side of [1, -1]) {
    const { caster, enemies, launch } = duel(side)
    launch({ vfxAttackType: Kind[name], ...look() })
    // Guards against an empty pass: without an object, the check for leftovers at the end would
    // succeed as well.
    expect(objects()).not.toHaveLength(0)
    play(5)
    // One hit takes 100, so a loss of 700 reads as 7 hits, the value expected for Whirl.
    expect(enemies.map(enemy => lost(enemy) / 100)).toEqual(hits)
    // The fighters go first, so whatever is still found in the two layers is a leftover of the
    // skill.
    for (const one of [caster, ...enemies]) one.destroy()
    expect([...SceneModel.scene!.hub.children, ...SceneModel.scene!.bottom.children].map(node => node.name)).toEqual([])
  }
})

test('backdrop and banner come with the cast, however often it strikes', () => {
  const { caster } = duel()
  const shown = [heard('SKILLCHANGEBG'), heard('SKILLFLOATEFFECT')]
  const strikes = heard('EXESKILL')
  const look = { action: '', vfxBackdrop: 'fire_seal', vfxPiaozi: 'fire_hit' }
  const skill = cast({ ...look, vfxAttackType: Kind.OnEachTarget, vfxAttack: BURST, vfxparam: [allEnemies(), ''] })
  caster.atk(skill.skillID)
  play(3)
  // The cast strikes twice, once for each enemy, yet backdrop and banner are announced once.
  expect([strikes.length, ...shown.map(events => events.length)]).toEqual([2, 1, 1])

  const ultimate = new GubaoSkill()
  SceneModel.scene!.hub.add(ultimate)
  ultimate.init(skill, DBMgr.data.SkillVFXDB[skill.action]!, caster)
  // Two strikes of one ultimate must raise each count by one, from 1 to 2.
  ultimate.checkAtk()
  ultimate.checkAtk()
  expect(shown.map(events => events.length)).toEqual([2, 2])
  ultimate.destroy()
})

test('a piercing projectile stops at one who lets none pass, and one that meets nobody ends after 1600 pixels', () => {
  const { enemies, launch } = duel()
  // The projectile has `isPierce` set and would go on to 900; this effect on the nearer enemy ends
  // its flight there, so the farther one loses nothing.
  hold(enemies[0]!, EffectType.StopPiercing)
  launch({ vfxAttackType: Kind.Missile, vfxparam: [600, ''], isPierce: 1 })
  launch({ vfxAttackType: Kind.Missile, vfxparam: [600, ''], pos: [0, 400] })
  play(2.6)
  // At 600 pixels a second the free projectile is at 600 * 2.6 = 1560. Another 0.1 seconds would
  // make it 1620, past the limit of 1600, so it is gone by then.
  expect([enemies.map(lost), objects().map(object => Math.round(object.x))]).toEqual([[100, 0], [1560]])
  play(0.1)
  expect(objects()).toEqual([])
})

test.each([1, -1])('a homing projectile comes down on the marked enemy, flying to side %i', side => {
  const { enemies, launch } = duel(side)
  // The rule looks for the holder of exactly this marker. The enemy at 900 is chosen although the
  // caster's target is the nearer one.
  const marked = rule(TargetGroup.Enemies, TargetRule.HoldsEffect, hold(enemies[1]!, EffectType.Marker))
  launch({ vfxAttackType: Kind.Homing, vfxparam: [600, '', marked.id], vfxAttackPos: '1|50', pos: [0, 450] })
  play(0.75)
  expect(objects()[0]?.y).toBeCloseTo(250)
  play(1)
  expect(enemies.map(lost)).toEqual([0, 100])
})

test('a ground runner strikes where its target stood at the cast', () => {
  const { enemies, launch } = duel()
  const strikes = heard('EXESKILL')
  launch({ vfxAttackType: Kind.Runner, vfxparam: [1000, ''] })
  // Moved after the launch: the strike still falls at 500, and neither enemy is hurt.
  enemies[0]!.x = 700
  play(1)
  expect([strikes.map(([, , object]) => object?.x), enemies.map(lost)]).toEqual([[500], [0, 0]])
})

test('a stance and the standing attack of the world boss act again in place of a second object', () => {
  const { caster, launch } = duel()
  for (const look of [
    { vfxAttackType: Kind.Stance, vfxparam: [4000, 0, 'open', 'loop', 'act', 0, 'close'] },
    { vfxAttackType: Kind.WorldBoss, vfxparam: [0, 4, 'open', 'loop', 'act', 'close'] },
  ]) {
    const skill = launch(look)
    const [object] = objects()
    // The object is now in its loop; it has to be there still for the second cast to act through
    // it.
    expect(animationsIn(1.5, object!)).toEqual(['open', 'loop'])
    createSkill(skill, caster)
    // There is still one object after the second cast. It acts, loops once more, closes and is
    // gone within the four seconds.
    expect([objects().length, animationsIn(4, object!), objects()]).toEqual([1, ['act', 'loop', 'close'], []])
  }
})

test('a field counts for its life, not while it fades, and not once its stage is gone', () => {
  const { enemies, launch } = duel()
  const look = { vfxAttackType: Kind.Field, vfxparam: [allEnemies(), 200, 200, 3000, 0, 'loop', 'close'] }
  const inField = () => enemies.map(enemy => SkillModel.inField(2, enemy.hitrect, enemy))
  launch(look, { fieldType: 2 })
  play(2.9)
  // The field lives for 3000 ms, so at 2.9 seconds it still counts for the farther enemy.
  expect(inField()).toEqual([false, true])
  play(0.2)
  // At 3.1 seconds the object is still on the stage for its closing animation but no longer
  // counts.
  expect([inField(), objects().length]).toEqual([[false, false], 1])
  launch(look, { fieldType: 2 })
  // The stage goes while a fresh field is alive, so a list that kept the field would still report
  // the enemy as inside.
  SceneModel.scene?.hub.destroy()
  expect(inField()).toEqual([false, false])
})

test('an object with collision bones is listed from its first strike until it goes', () => {
  duel().launch({ vfxAttackType: Kind.Burst, vfxAttack: BURST }, { collision: ['colliderAtk'] })
  const listed = new Set<number>()
  frames(70, () => listed.add(SkillModel.collisionlist.length))
  // The 0 comes first in the set, which proves that the object was not listed on launch; the 1 is
  // added with its strike, and at the end the list is empty again.
  expect([[...listed], SkillModel.collisionlist]).toEqual([[0, 1], []])
})

test('objects that are fixed to the screen keep their place and size on a stage that has moved and zoomed', () => {
  const { caster, launch } = duel()
  const scene = SceneModel.scene!
  scene.left.x = -300
  scene.node.scale = 0.5
  launch({ vfxAttackType: Kind.ScreenAtCaster })
  launch({ vfxAttackType: Kind.ScreenCentre })
  // World values are compared because the stage is moved and halved: a horizontal scale of 1 in
  // the world matrix means that the object kept its full size.
  const shown = scene.top.parent!.children.slice(1).map(object => [object.toWorld().x, object.worldMatrix.a])
  expect(shown).toEqual([
    [caster.toWorld().x, 1],
    [scene.node.toWorld().x, 1],
  ])
})

test('the best target is the middle one, and of two middles the earlier', () => {
  const enemies = [100, 200, 300, 400].map(x => foe(x))
  // Of four enemies the two at 200 and 300 are in the middle, and the earlier one wins. Side 2 has
  // nobody, which gives undefined.
  expect(bestTarget(1)).toBe(enemies[1])
  expect(bestTarget(2)).toBeUndefined()
})
