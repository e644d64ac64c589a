import type { WindowId } from '#koru/ui/window.ts'
import type { EventName, Events } from '#types'
import type { FightOrder } from './fights.ts'

/**
 * What the page offers to browser tests, `npm run shots` and `npm run bench`. Whatever sets it stands behind
 * `import.meta.env.MODE !== 'production'`, so that players' builds have none of it.
 *
 * Addresses:
 * - `/?clock=hand` starts the game with its clock stopped; `window.__game.step` moves it.
 * - `/?player={"level":30}` skips the login screen, and enters the main screen with a new player who is set up so.
 * - `/?shot=prefab/tips/Alert&case=0` shows that prefab with the first case of its sample data instead of the game, and
 *   sets `window.__shot` before any other work.
 */
export interface GameHook {
  /** Moves frame time on by so many seconds, frame by frame, and draws the last frame before it returns. */
  step(seconds: number): void
  /** The same without drawing, and frames stand still while replies and prefabs are on their way. */
  wait(seconds?: number): Promise<void>
  /** Draws the stage as it is, with all of its pictures. */
  draw(): Promise<void>
  /** Opens a window, by a message with data where one is given. */
  open<K extends EventName>(id: WindowId, event?: K, data?: Events[K][0]): void
  close(id: WindowId): void
  /** Starts a fight without the windows that lead to it. */
  fight(order?: FightOrder): Promise<void>
  /** Where to tap a node; throws where it would not get the touch. */
  aim(path: string): Seen
  /** What is at a path such as "Canvas/MainUI/topui" or "prefab/tips/Alert:panel"; nothing where no player can see it. */
  find(path: string): Seen | undefined
  /** How many pictures and texts the renderer keeps. */
  textureCount(): Promise<number>
  /** Puts story and tutorial behind the player, from the next start of the page on. */
  passGuides(): Promise<void>
  /** Where story and tutorial lead the player. */
  lead(): Promise<Lead>
}

/** The point in the window to tap next, if there is one, and whether the tutorial is over. */
export interface Lead {
  at?: { x: number; y: number }
  isOver: boolean
}

/** Where the middle of a node is in the window, and all texts in it. */
export interface Seen {
  x: number
  y: number
  text: string
}

export interface Shot {
  /** Names of all cases of the prefab, in order; never empty. */
  cases: string[]
}

declare global {
  interface Window {
    /** Set once the start scene runs. */
    __game?: GameHook
    /** Kept once the case is loaded, at rest and drawn; broken with the reason where it can't be shown. */
    __shot?: Promise<Shot>
    /** Moves the page's timers and its clock on. The scripts that hold the page's clock bring it along. */
    __passTimers?(milliseconds: number): Promise<void>
    /** Shows another case in the place of the first one. */
    __nextShot?(id: string, index: number): Promise<Shot>
  }
}

/** The default export of a file in bench/: `NAME.bench.ts` runs in Node, `NAME.browser.ts` in Chromium. */
export interface Bench {
  name: string
  /** How often `run` is called, 5 times where nothing is said; the table shows medians. */
  rounds?: number
  /** One measurement. Figures of the same unit are held against the first of them. */
  run(): Figure[] | Promise<Figure[]>
}

export interface Figure {
  what: string
  value: number
  unit: string
}
