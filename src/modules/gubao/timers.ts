import type { Component } from '#engine'
import { TickerMgr } from '#koru/ticker/TickerMgr.ts'

/** Runs after so many seconds of game time, unless its owner is gone by then. */
export function afterGameTime(owner: Component, seconds: number, run: () => void): void {
  TickerMgr.setTimeout(seconds, () => owner.valid && run())
}
