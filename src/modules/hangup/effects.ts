/*
 * Adds the passing effects of the strip's fight: the flash on a fighter that is hit, and the coins
 * that fly from a fallen monster to the spirit. enemyReadyDie decides whether a death counts and
 * hands the place to enemyReward, which throws a small burst of coins. Each coin runs its own
 * tween and destroys itself at the end.
 */
import { SktBase } from '#common/SktBase.ts'
import { type Node, type Point, tween } from '#engine'
import { DBMgr } from '#managers/DBMgr.ts'
import type { Row } from '#model/db.ts'
import type { RoleBase } from '#scene/RoleBase.ts'
import type { HangUp } from '#src/HangUp.ts'

/** `vfxHitPos` of a visual row. */
const HitPlace = { TOP: 1, FOOT: 3 } as const
const COINS = 6
const COIN_Z = 9999
/** Seconds between two coins, and those that the glint of one that has arrived lives at most. */
const COIN_GAP = 0.05
const GLINT_LIFE = 3

const at = (x: number, y: number): Point => ({ x, y })
const upTo = (most: number) => Math.random() * most

export function hitOn(strip: HangUp, fighter: RoleBase, skill: Row<'SkillDB'> | undefined): void {
  const visual = skill && DBMgr.data.SkillVFXDB[skill.action]
  const [name, animation] = visual?.vfxHit ?? []
  // The fighter may be gone already, and a skill may have no visual row or no hit effect; all of
  // these end here without an effect.
  if (!fighter.valid || !strip.isShow || !visual || !name) return
  const effect = strip.content.add(SktBase.create(`effect/${name}`, false, animation))
  effect.place(fighter.hurtx, hitHeight(fighter, visual.vfxHitPos))
  // A scale of 0 or none counts as 1.
  effect.scale = visual.vfxHitScale || 1
  effect.z = fighter.z + 1
}

/**
 * Any other value, a missing one included, puts the effect at the fighter's `hurty`.
 */
function hitHeight(fighter: RoleBase, place: number | undefined): number {
  if (place === HitPlace.TOP) return fighter.realHeight
  return place === HitPlace.FOOT ? fighter.y : fighter.hurty
}

export function enemyReadyDie(strip: HangUp, fighter: RoleBase): void {
  // The monsters of an unattended fight fall elsewhere.
  if (strip.isFree && fighter.valid && fighter.isHangUp) strip.enemyReward(fighter.x, fighter.y + fighter.hurty)
}

export function enemyReward(strip: HangUp, x: number, y: number): void {
  // The coins fly to the spirit, so none are thrown while it is hidden.
  if (!strip.spirit.node.active) return
  // The coins start one after another, the first at once and the sixth after 0.25 seconds.
  for (let coin = 0; coin < COINS; coin++) throwCoin(strip, at(x, y), coin * COIN_GAP)
}

/** A coin bounces three times to one side, then swings over to the spirit. */
function throwCoin({ content, field, spirit }: HangUp, from: Point, delay: number): void {
  // The sign turns all three bounces the same way. From x 100 with side 1 and middling random
  // values, the coin lands at 180, 220 and 240.
  const side = Math.random() < 0.5 ? 1 : -1
  const first = from.x + (40 + upTo(80)) * side
  const second = first + (10 + upTo(60)) * side
  const rest = second + (5 + upTo(30)) * side
  // With the second landing at 220 and the spirit at -300, this is -40, where the two swings of
  // the flight meet.
  const halfway = (second + spirit.node.x) / 2
  const goal = at(spirit.node.x + upTo(60) - 30, 80 + upTo(40))

  const coin = content.add(SktBase.create('effect/GuaJiJinBiDiaoLuo', true, '', false))
  coin.place(from.x, from.y)
  coin.z = COIN_Z
  coin.angle = upTo(360)
  // Hidden until its delay is over, or the waiting coins would show at the monster's place.
  coin.opacity = 0
  tween<Node>(coin)
    .delay(delay)
    .to(0, { opacity: 255 })
    .curve(0.5, from, at(from.x + upTo(60) * side, from.y + upTo(160)), at(first, 0))
    .curve(0.3, at(first, 0), at(first + 20 * side, 30), at(second, 0))
    .curve(0.2, at(second, 0), at(second + 10 * side, 20), at(rest, 0))
    .delay(0.1)
    .curve(0.3, at(rest + 20, 0), at((rest + halfway) / 2, side > 0 ? -60 : 110), at(halfway, 50))
    .curve(0.3, at(halfway, 50), at((halfway + goal.x) / 2, side > 0 ? goal.y + 60 : -10), goal)
    .call(() => {
      // The coin flew inside `content` but the glint belongs to `field`, so the offset that
      // `content` has on arrival is added.
      coin.destroy()
      const glint = field.add(SktBase.create('effect/GuaJiShouQuJinBiFanKui'))
      glint.timeout = GLINT_LIFE
      glint.place(content.x + goal.x, content.y + goal.y)
    })
    .start()
}
