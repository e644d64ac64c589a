/*
 * Holds the words that close the first chapter, from id 1501 on, once checkpoint 201 is reached.
 */
import type { ChapterStory } from '../chapter.ts'
import { boss, jingwei, kuafu, nvjiao } from '../companions.ts'
import { narrate, player } from '../script.ts'

const jinwu = boss('金乌', 'jinwu')

/**
 * Without an `opening`, `scenesOf` returns the closing alone; the chapter's start is told by
 * `settingOut` in opening.ts.
 */
export const tenSuns: ChapterStory = {
  summary: '十个太阳一齐升上天空，河流见底，山里的异兽纷纷下山。一行人顶着烈日向东，要到太阳的家乡汤谷去问个明白。',
  closing: {
    name: '金乌归巢',
    steps: [
      jinwu('好烫……这些焦土，都是我烧的？'),
      kuafu('可不是。你那九个兄弟还在天上挂着呢，快叫它们回来，后羿的箭可都搭在弦上了。'),
      jinwu('那一夜有个声音在我耳边说：凭什么你们只能轮流发光？我听着听着，就什么都不记得了。'),
      jingwei('看它的眼睛！有一缕黑气钻出来了，往南边去了！', { shake: [400, 10] }),
      nvjiao('南边是青丘……我的族人都在那里。'),
      player('那就一刻也别耽搁。'),
      narrate('story_sunset', '九只金乌飞回扶桑。这天傍晚，人们终于又看见了日落。'),
    ],
  },
}
