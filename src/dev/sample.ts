import type { Node } from '#engine'
import type { PlayerSetup } from '#model/gm.ts'
import type { EventName, Events } from '#types'

type Message = { [E in EventName]: { event: E; payload?: Events[E][0] } }[EventName]

/** Lets so many seconds pass, and waits for the replies and prefabs that are on their way. */
export type Wait = (seconds?: number) => Promise<void>

/**
 * One case of a prefab that is worth seeing. `Alert.sample.ts` beside `Alert.tsx` exports a list of them as its default;
 * pictures and the test that opens every window take them from there. The local server answers all requests.
 */
export type Sample = {
  /** "short", "long", "empty"... */
  name: string
  /** Who looks at it; without it a newcomer. */
  player?: PlayerSetup
  /** On the real main screen, in place of empty layers. */
  main?: boolean
  /** Opens the window in place of `event`: where requests come first, or the payload is made of the player's data. */
  open?(wait: Wait): void | Promise<void>
  /** Of a window that soon closes by itself: after so many seconds there is most to see. */
  moment?: number
  /** What else a player would do before the look: it gets the prefab's root. */
  after?(root: Node, wait: Wait): unknown
  /**
   * What the numbers that matter read (prices, odds, counts, shares, times), by the path of a node below the root. Work
   * them out by hand from tables and rules; copied from the screen they would repeat its faults. A node with several texts
   * reads them joined by blanks. In a path, a number is the place of a child that can be seen, from 0 on, as in
   * "list/view/content/0"; a text in quotes stands for the first child that shows it, as in 'list/view/content/"经验丹"',
   * for lists that get new rows. A countdown is a pattern, since some seconds pass before it is read: `/^11:59:/`.
   */
  reads?: Readonly<Record<string, string | RegExp>>
} & (Message | { event?: undefined; payload?: undefined })

/** Adds what it reads to a case that a helper has made. */
export function reading(reads: Sample['reads'], sample: Sample): Sample {
  return Object.assign(sample, { reads })
}
