import { PlotTrigger } from '#managers/plot/kinds.ts'
import { chapterGrounds } from '../chapterMaps.ts'
import { chapters } from '../mainLine/index.ts'
import type { Scene, Step } from './script.ts'

interface Turn {
  name: string
  steps: Step[]
}

/** What is told at the two turns of a chapter. */
export interface ChapterStory {
  /** For the picture scrolls, where it can be read before the chapter is played. */
  summary: string
  /** The first chapter's belongs to the tutorial. */
  opening?: Turn
  closing: Turn
}

/** The steps of a chapter count from so many times its number, those of its closing from `CLOSING` further on. */
export const IDS_PER_CHAPTER = 1000
export const CLOSING = 501

/**
 * The story waits at a scene until its moment comes, so these moments are ones that no player can get past: the next tap
 * on the fight button, and the return from the chapter's last fight. The last chapter has no checkpoint behind it to wait for.
 */
export function scenesOf({ opening, closing }: ChapterStory, chapter: number): Scene[] {
  const { checkpoints } = chapters[chapter - 1]!
  const [firstGround, secondGround] = chapterGrounds[chapter - 1]!
  const [first, last] = [chapter * 100 + 1, chapter * 100 + checkpoints.length]
  const end: Scene['when'] =
    chapter < chapters.length ? [PlotTrigger.AT_CHECKPOINT, first + 100] : [PlotTrigger.FIGHT_DECIDED, last]
  const base = chapter * IDS_PER_CHAPTER
  const closes: Scene = { ...closing, id: base + CLOSING, ground: secondGround, when: end }
  return opening
    ? [{ ...opening, id: base + 1, ground: firstGround, when: [PlotTrigger.FIGHT_BUTTON] }, closes]
    : [closes]
}
