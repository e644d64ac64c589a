import type { SkillEffectRow } from '#db/SkillEffectDB.ts'
import type { Point } from '#engine'
import { Tool } from '#koru/utils/Tool.ts'
import { int, num } from '#utils/num.ts'
import type { RoleBase } from '../RoleBase.ts'

// What `vfxBuffPos` says: "1" head, "2" middle, "3" feet, "5|x|y|1" a point on him, "5|x|y|0" a point of the stage
// that stays where it is, "a|b" anywhere on the ground between these two.

/** The world boss's figure stands beside its node. */
export const WORLD_BOSS_X = 350
const WORLD_BOSS_GROUND = 100

const BODY_SPOTS: Record<number, { heightShare: number; onWorldBoss: Point } | undefined> = {
  1: { heightShare: 1, onWorldBoss: { x: WORLD_BOSS_X, y: 400 } },
  2: { heightShare: 0.5, onWorldBoss: { x: WORLD_BOSS_X, y: 250 } },
  3: { heightShare: 0, onWorldBoss: { x: 0, y: 0 } },
}

/** Whether an effect's node lies on the stage's hub and not on its bearer. */
export function staysOnStage({ vfxBuffPos = '' }: SkillEffectRow): boolean {
  return vfxBuffPos.startsWith('5') && int(vfxBuffPos.split('|')[3]) !== 1
}

/** Where an effect's node goes, in the space of its parent. */
export function buffPlace(effect: SkillEffectRow, bearer: RoleBase): Point {
  const text = effect.vfxBuffPos ?? ''
  const spot = BODY_SPOTS[int(text)]
  if (spot) return bearer.isWorldBoss ? spot.onWorldBoss : { x: 0, y: bearer.realHeight * spot.heightShare }

  const [first = 0, second = 0, third = 0] = text.split('|').map(field => num(field))
  if (text.startsWith('5')) {
    const y = effect.vfxBufffixed === 1 ? third / Math.abs(bearer.scale) : third
    return staysOnStage(effect) ? { x: bearer.x + second, y: bearer.y + y } : { x: second, y }
  }
  const x = Tool.getRandomNumber(first, second)
  return bearer.isWorldBoss ? { x: x + WORLD_BOSS_X, y: WORLD_BOSS_GROUND } : { x, y: 0 }
}
