import type { Rows } from '#model/db.ts'
import type { Num } from '#types'

/** What a step of any story shows. */
export interface StoryScene {
  ID: number
  /** What it does: a `PlotType`. */
  Types: number
  /** The speaker; the direction where the city scrolls; the window that opens. */
  Name: string
  /** Its successors: the first one is the default, the others are choices. */
  nextID: number[]
  Content: string[]
}

/** A step of the story's main line. */
export interface DramaplotRow extends StoryScene {
  /** Steps of one group are saved together. */
  Plot: number
  /** The `PlotTrigger` that it waits for, and what has to come with it. */
  time: number
  parameters: Num[]
  /** Its name in reports. */
  Name2: string
  /** The last step that skipping jumps over. */
  skipOverID: number
  /** 1: progress is saved when it is left. */
  End: number
}

export const rows: Rows<DramaplotRow> = {}
