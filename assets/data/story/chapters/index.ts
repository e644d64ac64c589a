import type { ChapterStory } from '../chapter.ts'
import { buzhou } from './buzhou.ts'
import { eastSea } from './eastSea.ts'
import { kunlun } from './kunlun.ts'
import { qingqiu } from './qingqiu.ts'
import { tenSuns } from './tenSuns.ts'
import { youdu } from './youdu.ts'

/** In the order of the main line's chapters. */
export const chapterStories: readonly ChapterStory[] = [tenSuns, qingqiu, eastSea, kunlun, youdu, buzhou]
