import { stage } from '#engine'
import { CampEnums } from '#enums/CampEnums.ts'
import { SceneModel } from '#model/SceneModel.ts'
import type { Num } from '#types'
import { WHOLE } from '#utils/num.ts'
import { fightersIn, isStanding, layerOf, listedId, opposingLayer } from '../fighter/sides.ts'
import type { RoleBase } from '../RoleBase.ts'

/** Enemies farther ahead than so many pixels are nobody's target. */
const MAX_TARGET_DISTANCE = 999_999

/** Makes the nearest enemy the fighter's target. The player's fighters don't look back, unless two teams fight. */
export function findTarget(fighter: RoleBase): void {
  if (!fighter.parent) return
  const { camp, isOwn, x } = fighter
  let nearest: RoleBase | undefined
  let least = MAX_TARGET_DISTANCE
  for (const enemy of fightersIn(opposingLayer(camp))) {
    if (!isStanding(enemy) || enemy.isAll || enemy.camp === camp) continue
    const ahead = isOwn ? enemy.x - x : x - enemy.x
    if (ahead >= least || (isOwn && ahead < 0 && !SceneModel.isNewOperation)) continue
    nearest = enemy
    least = ahead
  }
  fighter.target = nearest
}

/** Whether the fighter is the rearmost of its side among those on screen. */
export function isBestFar(fighter: RoleBase): boolean {
  const side = fighter.parent
  if (!side?.valid) return false
  const scale = SceneModel.scene?.node.scale ?? 1
  let rearmost: RoleBase | undefined
  for (const one of fightersIn(side)) {
    if (!isStanding(one) || one.isAll || one.camp !== fighter.camp) continue
    if (Math.abs((one.x + side.x) * scale) >= stage.width / 2) continue
    if (!rearmost || (fighter.isOwn ? one.x < rearmost.x : one.x > rearmost.x)) rearmost = one
  }
  return rearmost === fighter
}

function heroNode(id: Num, camp: number): RoleBase | undefined {
  const name = `${camp === CampEnums.SELFCAMP ? 'player' : 'eplayer'}${id}`
  return fightersIn(layerOf(camp)).find(fighter => fighter.name === name)
}

/** Whether a hero is dead or not there at all. */
export function playerDie(heroId: Num, camp: number): boolean {
  if (!layerOf(camp)) return false
  return heroNode(listedId(heroId, camp), camp)?.isDie ?? true
}

/** Pixels between a hero and the other side's front line. */
export function playerDis(heroId: Num, camp: number): number {
  const hero = heroNode(heroId, camp)
  if (!hero) return 0
  return camp === CampEnums.SELFCAMP
    ? SceneModel.front1 - (hero.x + hero.halfWidth)
    : hero.x - hero.halfWidth - SceneModel.front2
}

/** What a fighter's resistance and weight leave of a push. */
export function knockbackDis(value: number, { vo }: RoleBase): number {
  return (value * Math.max(WHOLE - vo.knockbackResistance, 0) * vo.baseData.knockbackRevise) / WHOLE / WHOLE
}
