/*
 * Takes components through their life on a node: construction, one load, enabling and disabling,
 * one start, updates and the end. The node's `live` and the component's `loaded`, `on` and
 * `started` hold the state, and each flips before its hook runs, so a hook that leads back in here
 * isn't called twice. Enabling puts those with frame work into `running`, which startComponents
 * and updateComponents walk.
 */
import type { Component } from './component.ts'
import { guarded } from './guard.ts'
import type { Node } from './node.ts'
import { making, own, type Type } from './own.ts'
import { dropTimers } from './schedule.ts'
import { stopTweens } from './tween.ts'

/** Components that want frames. A set may change while it is walked. */
const running = new Set<Component>()

export function construct<T extends Component>(node: Node, type: Type<T>, props?: object): T {
  // Constructors such as Layout's already use `this.node`, and one may construct further
  // components, so the outer node comes back even after a throw.
  const outer = making.node
  making.node = node
  try {
    const made = new type()
    made[own].props = props
    for (const [key, value] of Object.entries(props ?? {})) {
      // `in` also finds accessors of the class, and the assignment below runs their setters in the
      // order of the props.
      if (!(key in made)) throw new Error(`${node}: ${type.name} has no "${key}"`)
      Object.assign(made, { [key]: value })
    }
    return made
  } finally {
    making.node = outer
  }
}

/** A node and all that is active in it gets onto the stage; or one component that was added there. */
export function activate(node: Node, single?: Component): void {
  const fresh: Component[] = single ? [single] : []
  if (!single) collectComponents(node, fresh)
  // Two passes, so that an onEnable normally finds the rest of the subtree loaded.
  for (const c of fresh) load(c)
  for (const c of fresh) enable(c)
}

function collectComponents(node: Node, into: Component[]): void {
  node[own].live = true
  into.push(...node.components)
  for (const child of node.children) if (child.active) collectComponents(child, into)
}

function load(c: Component): void {
  const state = c[own]
  // An earlier hook of the same batch may have taken the node off the stage; the component then
  // loads at a later activation.
  if (state.loaded || !c.node[own].live) return
  state.loaded = true
  if (c.onLoad) guarded(c, 'onLoad', () => c.onLoad?.())
}

export function enable(c: Component): void {
  const state = c[own]
  if (state.on || !c.enabled || !c.node[own].live) return
  load(c)
  state.on = true
  if (c.onEnable) guarded(c, 'onEnable', () => c.onEnable?.())
  // it may have left the stage again in the meantime
  if (state.on && (c.update || (c.start && !state.started))) running.add(c)
}

export function disable(c: Component): void {
  const state = c[own]
  if (!state.on) return
  state.on = false
  running.delete(c)
  if (c.onDisable) guarded(c, 'onDisable', () => c.onDisable?.())
}

export function deactivate(node: Node): void {
  const leaving: Component[] = []
  leave(node, leaving)
  // By now the whole subtree is marked as off, so `enable` refuses whatever an onDisable tries to
  // bring back.
  for (const c of leaving) disable(c)
}

function leave(node: Node, into: Component[]): void {
  if (!node[own].live) return
  node[own].live = false
  into.push(...node.components)
  for (const child of node.children) leave(child, into)
}

/** The end of a node's components. */
export function dismantle(node: Node): void {
  for (const c of node.components) {
    disable(c)
    dropTimers(c)
    stopTweens(c)
    // A component that never loaded gets no onDestroy, but its `ends` run all the same.
    if (c[own].loaded && c.onDestroy) guarded(c, 'onDestroy', () => c.onDestroy?.())
    for (const end of c[own].ends ?? []) guarded(c, 'its end', end)
  }
}

export function startComponents(): void {
  // A Set's walk reaches entries added meanwhile, so what a start hook enables is started in this
  // same pass.
  for (const c of running) {
    const state = c[own]
    if (state.started) continue
    state.started = true
    if (c.start) guarded(c, 'start', () => c.start?.())
    if (!c.update) running.delete(c)
  }
}

export function updateComponents(dt: number): void {
  // One enabled during this walk isn't started yet and waits for the next startComponents.
  for (const c of running) if (c[own].started && c.update) update(c, dt)
}

function update(c: Component, dt: number): void {
  guarded(c, 'update', () => c.update?.(dt))
}

export function runningCount(): number {
  return running.size
}
