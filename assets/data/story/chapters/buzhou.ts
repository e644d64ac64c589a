/*
 * Holds the words of the sixth chapter, the last in `chapterStories`; `scenesOf` numbers its
 * opening from 6001 and its closing from 6501.
 */
import type { ChapterStory } from '../chapter.ts'
import { boss, jingwei, kuafu, nvjiao } from '../companions.ts'
import { card, narrate, player } from '../script.ts'

const gonggong = boss('共工', 'gonggong')

/**
 * The closing is the end of `mainStory`, so `storyRows` finds no scene after it and marks all its
 * rows with `End` 1. The narration near its end empties the cast, so `gonggong` is gone when
 * `jingwei` speaks again.
 */
export const buzhou: ChapterStory = {
  summary: '共工放出四凶，打破天门，直奔不周山的残柱。女娲补过的天又裂开了缝，留给众人的时间已经不多。',
  opening: {
    name: '天梯',
    steps: [
      narrate('story_buzhou', '天空向西北倾斜下去，星辰一颗接一颗滑落。'),
      nvjiao('天河一旦决口，人间又是一场洪水。禹治了十三年的水，不能白治。'),
      jingwei('一片海我都还没填完，可不想再多几片。'),
      kuafu('俺这辈子什么都没追上过。这一回，一定要赶在他前头。'),
      player('从焦土村走到这里，我们哪一回不是赶上了？上天梯！'),
    ],
  },
  closing: {
    name: '四海清平',
    steps: [
      gonggong('又输了……三千年，人人只记得我撞了山，有谁问过我为什么？', { shake: [600, 14] }),
      kuafu('老祖宗，你问过俺，天还是不是斜的。是斜的，一直都是。'),
      kuafu('可正因为它斜，日月才会西行，江河才会东流。人们沿着河种地、行船，过得很好。'),
      gonggong('江河……东流？我当年争的，不过是给天下的水找一条出路。'),
      nvjiao('它们早就有出路了。您若不信，就自己下去看一看。'),
      gonggong('原来如此。原来……早就不必再撞了。'),
      narrate('story_rain', '黑气散作一场细雨，落进了江河。残破的长卷上，山与海重新连成了一片。'),
      jingwei('{name}，画卷的末尾还空着一截呢。听说海的那一边，还有山。'),
      player('那就歇一歇，再出发。'),
      card('山海无尽，后会有期。'),
    ],
  },
}
