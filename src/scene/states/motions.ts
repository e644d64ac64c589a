import { SceneModel } from '#model/SceneModel.ts'
import type { RoleBase } from '../RoleBase.ts'

/** A glide ends at this speed, in pixels a second. */
const GLIDE_END_SPEED = 5
/** A jump lands so far before its target. */
const JUMP_GAP = 150
const JUMP_WITHOUT_TARGET = 200
const LONGEST_JUMP = 400

/** One stretch of an attack's way. Each frame it moves the fighter along his facing; it answers false when it is over. */
export interface Motion {
  /** Ground effects are placed this far ahead. */
  readonly speed: number
  advance(dt: number): boolean
}

/** Starts fast and slows evenly to a stop. With `strikeGap`, in seconds, it strikes again and again on the way. */
export function dash(fighter: RoleBase, pixels: number, ms: number, strikeGap: number, strike: () => void): Motion {
  let left = pixels
  let speed = (pixels / ms) * 2
  let sinceStrike = 0
  const friction = speed / ms
  return {
    get speed() {
      return speed
    },
    advance(dt) {
      if (SceneModel.ending) left = 0
      const step = speed > 0 ? Math.min(speed * dt * 1000, left) : left
      fighter.x += step * fighter.facing
      left -= step
      speed -= friction * dt * 1000
      sinceStrike += dt
      if (sinceStrike > strikeGap) {
        sinceStrike = 0
        strike()
      }
      return left > 0
    },
  }
}

/** At an even speed. */
export function run(fighter: RoleBase, pixels: number, ms: number): Motion {
  let left = pixels
  const speed = pixels / ms
  return {
    speed,
    advance(dt) {
      const step = speed > 0 ? Math.min(speed * dt * 1000, left) : left
      fighter.x += step * fighter.facing
      left -= step
      return left > 0
    },
  }
}

/** Keeps the share `kept` of its speed in each frame. */
export function glide(fighter: RoleBase, pixelsASecond: number, kept: number): Motion {
  let speed = pixelsASecond
  return {
    get speed() {
      return speed
    },
    advance(dt) {
      fighter.x += speed * dt * fighter.facing
      speed *= kept
      return speed > GLIDE_END_SPEED
    },
  }
}

/** Up to the target in so many seconds; with none, in one frame. The animation lifts him, the node stays on the ground. */
export function jump(fighter: RoleBase, seconds: number): Motion {
  const { target } = fighter
  const aimed = target?.valid && !target.isDie
  const way = aimed ? (target.front - fighter.front) * fighter.facing - JUMP_GAP : JUMP_WITHOUT_TARGET
  const pixels = Math.min(Math.max(way, 0), LONGEST_JUMP)
  const speed = seconds > 0 ? pixels / seconds : pixels
  let left = seconds
  return {
    speed,
    advance(dt) {
      fighter.place(fighter.x + (left > 0 ? speed * dt : speed) * fighter.facing, fighter.minY)
      left -= dt
      return left > 0
    },
  }
}
