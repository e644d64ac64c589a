/** What features note on nodes and touches. Each feature adds its optional fields by declaration merging. */
export interface Marks {
  /** Set on a touch that the guidance sent, not a finger. */
  guide?: boolean
}

const notes = new WeakMap<object, Marks>()

/** The notes that hang on this node or touch; they go with it. */
export function marks(target: object): Marks {
  let found = notes.get(target)
  if (!found) {
    found = {}
    notes.set(target, found)
  }
  return found
}
