import { scenesOf } from './chapter.ts'
import { chapterStories } from './chapters/index.ts'
import { opening } from './opening.ts'
import type { Scene } from './script.ts'

/** The story's main line. The server keeps a player's place in it by the number of the scene. */
export const mainStory: readonly Scene[] = [
  ...opening,
  ...chapterStories.flatMap((story, index) => scenesOf(story, index + 1)),
]
