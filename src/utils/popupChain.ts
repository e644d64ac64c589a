/** Opens a popup, and calls `next` when the player has closed it. */
export type Popup = (next: () => void) => void

/** Shows popups one after the other; `done` runs after the last, or at once where there is none. */
export function popupChain([first, ...rest]: readonly Popup[], done: () => void): void {
  if (first) first(() => popupChain(rest, done))
  else done()
}

/** One popup for each thing: `popupsFor(newHeroes, TipMgr.newheroTip)`. */
export function popupsFor<T>(things: readonly T[], open: (thing: T, next: () => void) => void): Popup[] {
  return things.map(thing => next => open(thing, next))
}
