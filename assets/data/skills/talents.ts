/*
 * Defines ten talents, two for each of five occupations, as skills of three levels. `talent`
 * derives id and icon from occupation and slot, and the action passed in supplies the look and the
 * lines. Each `lv` call lists three values, in step with the three entries of `power`.
 */
import { SkillType } from '#scene/kinds.ts'
import { Do, Look, on, To } from './kit.ts'
import type { Action, Skill } from './skill.ts'

/** The skill on the card that a hero's full energy bar deals. It is no card skill, so it charges no energy itself. */
function talent(occupation: number, slot: number, name: string, action: Action): Skill {
  // Occupation 1, slot 1 gives 50111, and slot 2 gives 50121. The step of ten leaves room for the
  // ids of the higher levels, which follow the first.
  const id = 50001 + occupation * 100 + slot * 10
  const icon = `talent_${occupation}_${slot}`
  return { id, type: SkillType.Passive, name, icon, power: [90, 135, 180], linksTerms: true, ...action }
}

export const talents = [
  talent(1, 1, '破阵', {
    look: Look.eruption('skill3', 'blade'),
    does: lv => [on(To.struck, Do.physical(lv(220, 260, 300)), Do.knockBack)],
  }),
  talent(1, 2, '斗志', {
    look: Look.pillar('skill3', 'fire', To.self),
    // Only the raise grows with the level; `Do.recover(10)` is the same at all three.
    does: lv => [on(To.self, Do.raise('atk', lv(20, 25, 30), 8), Do.recover(10))],
  }),
  talent(2, 1, '铁壁', {
    look: Look.pillar('skill3', 'earth', To.allies),
    does: lv => [on(To.allies, Do.shield(lv(8, 10, 12)))],
  }),
  talent(2, 2, '震慑', {
    look: Look.eruption('skill3', 'earth'),
    does: lv => [on(To.struck, Do.physical(lv(80, 120, 160)), Do.stun(2))],
  }),
  talent(3, 1, '回春', {
    look: Look.pillar('skill2', 'wood', To.allies),
    does: lv => [on(To.allies, Do.heal(lv(110, 130, 155)))],
  }),
  talent(3, 2, '清心', {
    look: Look.pillar('skill2', 'water', To.allies),
    does: lv => [on(To.allies, Do.heal(lv(50, 70, 90)), Do.cleanse(2), Do.free)],
  }),
  talent(4, 1, '穿云', {
    look: Look.fall('skill2', 'arrow', To.farthest),
    // The target is named twice: the look draws on it, the line acts on it. Change both together,
    // or the arrow falls on one fighter and another is hurt.
    does: lv => [on(To.farthest, Do.physical(lv(250, 300, 350)))],
  }),
  talent(4, 2, '连珠', {
    look: Look.blow('skill2', 'arrow'),
    // A random target can't be given to `fall` or `pillar`, so the look is a blow that names none.
    does: lv => [on(To.threeAtRandom, Do.physical(lv(130, 155, 180)))],
  }),
  talent(5, 1, '天雷', {
    look: Look.fall('skill3', 'thunder', To.enemies),
    does: lv => [on(To.enemies, Do.magic(lv(125, 150, 175)))],
  }),
  talent(5, 2, '禁言', {
    look: Look.pillar('skill2', 'shadow', To.enemies),
    does: lv => [on(To.enemies, Do.magic(lv(50, 80, 110)), Do.silence(3))],
  }),
]
