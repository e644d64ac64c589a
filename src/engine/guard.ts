import type { Component } from './component.ts'
import { log } from './log.ts'
import { own } from './own.ts'

/** Runs a step of a component; each fault in it is named once, and everything else goes on. */
export function guarded(component: Component, step: string, run: () => void): void {
  try {
    run()
  } catch (cause) {
    const fault = `${step}: ${cause}`
    const state = component[own]
    state.faults ??= new Set()
    if (state.faults.has(fault)) return
    state.faults.add(fault)
    log.error(`${component.constructor.name} on ${component.node} failed in ${step}`, cause)
  }
}
