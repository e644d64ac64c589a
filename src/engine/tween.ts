import { type Easing, easings } from './easing.ts'
import type { Point } from './geometry.ts'
import { log } from './log.ts'
import { own } from './own.ts'

/** The number fields of T. */
type Goals<T> = { [K in keyof T as T[K] extends number ? K : never]?: number }

/** A step reports the seconds that it did not use, or -1 while it goes on. */
type Step = (dt: number) => number
type MakeStep = () => Step

interface Running {
  run(dt: number): void
  stop(): void
}

const running = new Map<object, Set<Running>>()

/**
 * Changes number fields of anything over frame time: `tween(node).to(0.2, { y: 40 }, 'sineOut').call(done).start()`.
 * On a node or a component it moves only while that is on the stage, and ends with it.
 */
export class Tween<T extends object> {
  readonly #target: T
  readonly #steps: MakeStep[] = []
  #at = 0
  #step: Step | undefined

  constructor(target: T) {
    this.#target = target
  }

  /** Moves the fields to these values. */
  to(seconds: number, goals: Goals<T>, easing: Easing = 'linear'): this {
    return this.#move(seconds, goals, easing, false)
  }

  /** Moves the fields by these amounts. */
  by(seconds: number, ways: Goals<T>, easing: Easing = 'linear'): this {
    return this.#move(seconds, ways, easing, true)
  }

  #move(seconds: number, goals: Goals<T>, easing: Easing, relative: boolean): this {
    return this.custom(seconds, target => {
      const fields = target as Record<string, number>
      const ways = Object.entries(goals as Record<string, number>).map(([key, goal]) => {
        const from = fields[key] ?? 0
        return { key, from, way: relative ? goal : goal - from }
      })
      const ease = easings[easing]
      return share => {
        const part = ease(share)
        for (const { key, from, way } of ways) fields[key] = share === 1 ? from + way : from + way * part
      }
    })
  }

  /** Along a curve with two control points, to `end`; all relative to the start with `relative`. */
  curve(
    this: Tween<T & Point>,
    seconds: number,
    a: Point,
    b: Point,
    end: Point,
    easing: Easing = 'linear',
    relative = false,
  ): Tween<T & Point> {
    return this.custom(seconds, point => {
      const from = { x: point.x, y: point.y }
      const base = relative ? from : { x: 0, y: 0 }
      const ease = easings[easing]
      return share => {
        const t = ease(share)
        const u = 1 - t
        for (const k of ['x', 'y'] as const) {
          point[k] =
            u * u * u * from[k] +
            3 * u * u * t * (base[k] + a[k]) +
            3 * u * t * t * (base[k] + b[k]) +
            t * t * t * (base[k] + end[k])
        }
      }
    })
  }

  /** Calls `begin` when its turn comes and then what that answers, with the share of the time from 0 to 1. */
  custom(seconds: number, begin: (target: T) => (share: number) => void): this {
    return this.#add(() => {
      let passed = 0
      let go: ((share: number) => void) | undefined
      return dt => {
        go ??= begin(this.#target)
        passed += dt
        const done = passed >= seconds - 1e-9
        go(done ? 1 : passed / seconds)
        return done ? Math.max(0, passed - seconds) : -1
      }
    })
  }

  delay(seconds: number): this {
    return this.custom(seconds, () => () => {})
  }

  call(run: (target: T) => void): this {
    return this.#add(() => dt => {
      run(this.#target)
      return dt
    })
  }

  /** Several at the same time; goes on when the last has ended. Each is given an own, unstarted tween. */
  parallel(...fill: ((tween: Tween<T>) => void)[]): this {
    return this.#add(() => {
      let all = fill.map(f => this.#branch(f))
      return dt => {
        let rest = dt
        all = all.filter(step => {
          const left = step(dt)
          if (left >= 0) rest = Math.min(rest, left)
          return left < 0
        })
        return all.length ? -1 : rest
      }
    })
  }

  /** Repeats a chain of steps; without a number, for ever. */
  repeat(fill: (tween: Tween<T>) => void, times = Number.POSITIVE_INFINITY): this {
    return this.#add(() => {
      let done = 0
      let step = this.#branch(fill)
      return dt => {
        let rest = dt
        // a chain that takes no time repeats once a frame
        for (let round = 0; done < times; round++) {
          const left = step(rest)
          if (left < 0) return -1
          done++
          step = this.#branch(fill)
          if (left === rest && round > 0) return done < times ? -1 : rest
          rest = left
        }
        return rest
      }
    })
  }

  #branch(fill: (tween: Tween<T>) => void): Step {
    const tween = new Tween(this.#target)
    fill(tween)
    return dt => tween.#advance(dt)
  }

  #add(make: MakeStep): this {
    this.#steps.push(make)
    return this
  }

  start(): this {
    const tweens = running.get(this.#target) ?? new Set()
    tweens.add(this)
    running.set(this.#target, tweens)
    return this
  }

  stop(): void {
    this.#at = this.#steps.length
    const tweens = running.get(this.#target)
    tweens?.delete(this)
    if (!tweens?.size) running.delete(this.#target)
  }

  /** One frame; ends itself after the last step. */
  run(dt: number): void {
    if (this.#advance(dt) >= 0) this.stop()
  }

  #advance(dt: number): number {
    let rest = dt
    while (this.#at < this.#steps.length) {
      this.#step ??= this.#steps[this.#at]?.()
      const left = this.#step?.(rest) ?? rest
      if (left < 0) return -1
      rest = left
      this.#step = undefined
      this.#at++
    }
    return rest
  }
}

/** A chain of changes to this target; nothing happens before `start()`. */
export function tween<T extends object>(target: T): Tween<T> {
  return new Tween(target)
}

/** Ends all tweens of a target where they are. */
export function stopTweens(target: object): void {
  for (const t of running.get(target) ?? []) t.stop()
}

/** Nodes and components off the stage stand still. */
function rests(target: object): boolean {
  if (!(own in target)) return false
  const state = target[own] as { live?: boolean; on?: boolean }
  return !(state.live ?? state.on)
}

export function runTweens(dt: number): void {
  for (const [target, tweens] of running) {
    if (rests(target)) continue
    for (const t of tweens) {
      try {
        t.run(dt)
      } catch (cause) {
        t.stop()
        log.error(`a tween on ${target} failed and was dropped`, cause)
      }
    }
  }
}

export function tweenCount(): number {
  return running.size
}
