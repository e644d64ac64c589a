import { SkillType } from '#scene/kinds.ts'
import { Do, Look, on, To } from './kit.ts'
import type { Action, Skill } from './skill.ts'

const STARS = [1, 2, 3, 4, 5]

/** A team's ultimate, with one level for each star of its treasure. */
function ultimate(id: number, name: string, treasure: string, power: number, action: Action): Skill {
  const levels = STARS.map(star => (power * (star + 1)) / 2)
  return { id, type: SkillType.Treasure, name, icon: `gubao_${treasure}`, power: levels, cooldown: 5, ...action }
}

export const treasures = [
  ultimate(61011, '翻天覆地', 'fantianyin', 150, {
    look: Look.seal('earth'),
    does: lv => [on(To.enemies, Do.smite(lv(80, 100, 120, 140, 160)), Do.stun(1.5))],
  }),
  ultimate(61021, '海晏河清', 'dinghaizhu', 150, {
    look: Look.seal('water'),
    does: lv => [on(To.allies, Do.teamHeal(lv(70, 85, 100, 115, 130)), Do.cleanse(2))],
  }),
  ultimate(61031, '镜照万古', 'kunlunjing', 200, {
    look: Look.seal('ice'),
    does: lv => [on(To.enemies, Do.smite(lv(105, 130, 155, 180, 205)), Do.slow(30, 5))],
  }),
  ultimate(62011, '炉火纯青', 'bagualu', 150, {
    look: Look.seal('fire'),
    does: lv => [on(To.allies, Do.raise('atk', lv(15, 18, 21, 24, 27), 8), Do.teamHeal(lv(20, 30, 40, 50, 60)))],
  }),
]
