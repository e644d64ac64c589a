/*
 * Counts what the running game holds, from nodes to timers, so that a bench can tell whether
 * repeated work piles anything up. watchLeftovers takes one census at once and returns a function
 * that takes another and subtracts the first. Both must be taken in the same state, say with the
 * window closed, or the difference includes what is on show.
 */
import type { Container } from 'pixi.js'
import { type Node, stage } from '#engine'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import { TickerMgr } from '#koru/ticker/TickerMgr.ts'
import type { Figure } from '#src/dev/contract.ts'
import { runningCount } from '#src/engine/lifecycle.ts'
import { timerCount } from '#src/engine/schedule.ts'
import { tweenCount } from '#src/engine/tween.ts'
import { pools } from '#src/render/Pool.ts'
import { wallTimerCount } from './wallClock.ts'

const count = (node: Node, of: (node: Node) => number): number =>
  of(node) + node.children.reduce((sum, child) => sum + count(child, of), 0)

const countViews = (view: Container): number => 1 + view.children.reduce((sum, child) => sum + countViews(child), 0)

/** Seconds after which the renderer has let go of every picture that nothing shows. */
const POOL_SECONDS = 12

function census(root: Container) {
  // Without these sweeps, pictures that merely wait in the pools would count as left over.
  for (let second = 0; second < POOL_SECONDS; second++) pools.sweep()
  return {
    nodes: count(stage.root, () => 1) + countViews(root),
    'pictures and texts': pools.size,
    listeners: count(stage.root, node => node.listenerCount) + MsgMgr.listenerCount,
    timers: runningCount() + timerCount() + tweenCount() + TickerMgr.instance.length + wallTimerCount(),
  }
}

/** Counts what is alive now; the answer tells how much more there is later. */
export function watchLeftovers(root: Container): () => Figure[] {
  const before = new Map(Object.entries(census(root)))
  return () =>
    Object.entries(census(root)).map(([what, now]) => ({
      what: `${what} left over`,
      value: now - (before.get(what) ?? 0),
      unit: '',
    }))
}
