import type { Node } from '#engine'
import type { EventName, Events } from '#types'

type Message = { [E in EventName]: { event: E; payload?: Events[E][0] } }[EventName]

/**
 * One case of a prefab that is worth seeing. `Alert.sample.ts` beside `Alert.tsx` exports a list of them as its default;
 * pictures and the test that opens every window take them from there.
 */
export type Sample = {
  /** "short", "long", "empty"... */
  name: string
  /** What else a player would do before the look: it gets the prefab's root. */
  after?(root: Node): void
} & (Message | { event?: undefined; payload?: undefined })
