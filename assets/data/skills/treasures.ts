/*
 * Defines two families of skills of the same type: monuments with one fixed level, and supreme
 * treasures that grow with their stars. `monument` and `ultimate` fill in id, icon, power and
 * cooldown, and the action adds look and lines.
 */
import { SkillType } from '#scene/kinds.ts'
import { STARS } from '../treasures/rows.ts'
import { Do, Look, on, To } from './kit.ts'
import type { Action, Skill } from './skill.ts'

/** The skill of a supreme treasure, with one level for each of its stars. */
function ultimate(id: number, name: string, treasure: string, power: number, action: Action): Skill {
  // The base is the power at one star, and each further star adds half of it: 150 becomes 225 at
  // two stars and 300 at three.
  const levels = STARS.map(star => (power * (star + 1)) / 2)
  return { id, type: SkillType.Treasure, name, icon: `gubao_${treasure}`, power: levels, cooldown: 5, ...action }
}

/** The skill of a monument has a single level. */
function monument(id: number, name: string, action: Action): Skill {
  // The icon contains the id, so a new id needs a picture of that name.
  return { id, type: SkillType.Treasure, name, icon: `fengbei_jineng${id}`, power: [0], cooldown: 30, ...action }
}

export const monuments = [
  monument(77011, '开天辟地', { look: Look.seal('earth'), does: () => [on(To.enemies, Do.smite(80))] }),
  monument(77021, '炼石补天', { look: Look.seal('earth'), does: () => [on(To.allies, Do.teamHeal(70))] }),
  monument(77031, '薪火相传', { look: Look.seal('fire'), does: () => [on(To.allies, Do.raise('atk', 15, 8))] }),
  monument(77041, '百草回春', {
    look: Look.seal('water'),
    does: () => [on(To.allies, Do.teamHeal(80), Do.cleanse(2))],
  }),
  monument(77051, '九日俱落', { look: Look.seal('fire'), does: () => [on(To.enemies, Do.smite(130))] }),
  monument(77061, '百川归海', {
    look: Look.seal('water'),
    // Effects in one `on` share its target, so the enemies who are hit are also the ones slowed.
    does: () => [on(To.enemies, Do.smite(110), Do.slow(30, 5))],
  }),
  monument(77071, '九鼎镇世', { look: Look.seal('earth'), does: () => [on(To.allies, Do.raise('redPer', 25, 8))] }),
  monument(77081, '敕封诸神', { look: Look.seal('ice'), does: () => [on(To.enemies, Do.smite(160), Do.stun(2))] }),
]

export const treasures = [
  ultimate(62011, '炉火纯青', 'bagualu', 150, {
    look: Look.seal('fire'),
    // The two lists differ in length. An eighth level would take 30 for the raise, while the heal,
    // with seven values, stays at its last, 70.
    does: lv => [
      on(
        To.allies,
        Do.raise('atk', lv(15, 18, 18, 21, 21, 24, 24, 30), 8),
        Do.teamHeal(lv(20, 20, 35, 35, 50, 50, 70)),
      ),
    ],
  }),
  ultimate(62021, '阴阳易位', 'hunyuantaiji', 200, {
    look: Look.seal('ice'),
    // Silence moves in steps of its own: 2 for three levels, 3 for four, then 4, while the damage
    // stays at 220 after the seventh.
    does: lv => [
      on(To.enemies, Do.smite(lv(120, 140, 160, 160, 180, 200, 220)), Do.silence(lv(2, 2, 2, 3, 3, 3, 3, 4))),
    ],
  }),
]
