import type { Rows } from '#model/db.ts'
import type { Num } from '#types'
import { mainStory } from '../story/index.ts'
import { storyRows } from '../story/script.ts'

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
  /** The two portraits: skeleton, offset, scale in ten-thousandths, and dimming (1 also hides the name plate). */
  verticalDrawing1?: string
  Position1?: Num[]
  zoomIn1?: number
  dustLaying1?: number
  verticalDrawing2?: string
  Position2?: Num[]
  zoomIn2?: number
  dustLaying2?: number
  /** 1: the first portrait is mirrored. */
  Towards1?: number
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
  /** A scene of "prefab/bgs/"; for the narrator a picture and for an animation a skeleton of "others/". */
  Background?: string
  Music?: string
  Dubbing?: string
  /** Milliseconds after which it may go on by itself. */
  playTime?: number
  /** Milliseconds and amplitude. */
  shake?: Num[]
}

export const rows: Rows<DramaplotRow> = storyRows(mainStory)
