/*
 * Holds the words of the third chapter; its opening gets the ids 3001 to 3006, and its closing,
 * from 3501 on, waits for checkpoint 401.
 */
import type { ChapterStory } from '../chapter.ts'
import { boss, jingwei, kuafu, nvjiao } from '../companions.ts'
import { narrate, player } from '../script.ts'

const kuiniu = boss('夔牛', 'kuiniu')

/**
 * The companions share the left side, so each takes the place of the one before. `kuiniu` has the
 * right side alone and stays there, dimmed, while they answer.
 */
export const eastSea: ChapterStory = {
  summary: '东海的风浪一个月不曾停歇，渔船全困在港里。精卫衔了千年木石，这一回却要亲自走进她最恨的那片海。',
  opening: {
    name: '旧日之海',
    steps: [
      narrate('story_eastSea', '浪头高过了桅杆。雷声从海的尽头滚来，一声接着一声。'),
      jingwei('我往这里扔了一千年石头，却一次也没敢落到水面上。'),
      nvjiao('你可以在岸上等我们，没有人会笑你。'),
      jingwei('村口那个小姑娘，天天在等她爹的船。她和我当年一般大。'),
      kuafu('那就站到俺肩上来。海水再深，也只到俺的腰。'),
      jingwei('谁要你驮！{name}，开船，我在前头领路。'),
    ],
  },
  closing: {
    name: '风平浪静',
    steps: [
      kuiniu('别打了，别打了！我只有一条腿，站不稳的。', { shake: [500, 12] }),
      jingwei('你吼了一个月，掀翻了多少条船，知道吗？'),
      kuiniu('我喝了一口河里漂来的黑水，从此满耳朵都是撞山的声音。不吼出来，头就要裂开。'),
      player('哪一条河？'),
      kuiniu('最长的那条。它的源头，是昆仑山的雪。'),
      nvjiao('精卫，渔船都回港了。你手里那块石头，还扔吗？'),
      jingwei('今天先记在账上。海这么蓝……我从前都没好好看过。'),
    ],
  },
}
