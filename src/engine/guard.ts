import type { Component } from './component.ts'
import { log } from './log.ts'
import { own } from './own.ts'

/** Runs a step of a component; a fault in it is named, once for each step in a row, and everything else goes on. */
export function guarded(component: Component, step: string, run: () => void): void {
  try {
    run()
  } catch (cause) {
    const state = component[own]
    if (state.fault === step) return
    state.fault = step
    log.error(`${component.constructor.name} on ${component.node} failed in ${step}`, cause)
  }
}
