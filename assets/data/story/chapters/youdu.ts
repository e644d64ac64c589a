/*
 * Holds the words of the fifth chapter; its opening is numbered from 5001, and its closing, from
 * 5501, waits for checkpoint 601.
 */
import type { ChapterStory } from '../chapter.ts'
import { boss, jingwei, kuafu, nvjiao } from '../companions.ts'
import { narrate, player } from '../script.ts'

/**
 * The name has no "Hero_" before it, so `lookOf` places it as a figure of the battlefield, lower
 * than a portrait, at the zoom that `boss` sets.
 */
const tubo = boss('土伯', 'tubo')

export const youdu: ChapterStory = {
  summary: '鬼门大开，亡魂无人看管。幽都最深处有一座牢，锁着怨气的源头。一向话多的夸父，这一路格外沉默。',
  opening: {
    name: '黄泉引路',
    steps: [
      narrate('story_youdu', '幽都没有日月。照路的，只有两岸的红花和点点鬼火。'),
      jingwei('大个子，你一路都没喊渴，这可不像你。'),
      kuafu('幽都的主人后土，是俺的祖辈。小时候俺来这里玩，只有最底下那一层，谁也不许俺去。'),
      kuafu('有一回俺偷偷趴在门上听。里面的人问俺：孩子，天还是斜的吗？'),
      nvjiao('你怎么答的？'),
      kuafu('俺吓跑了。{name}，这一回，俺想把那扇门推开。'),
    ],
  },
  closing: {
    name: '空牢',
    steps: [
      tubo('不许看！牢里有人，犯人还在……还在……'),
      nvjiao('锁链都断了。土伯，你还要守着这间空屋子到几时？'),
      tubo('我守了三千年，只打了一个盹啊。共工他，顺着建木上天去了。'),
      jingwei('撞断不周山的共工？原来撕裂画卷的黑雾就是他！他还想做什么？'),
      tubo('他说，上一回没撞完。', { shake: [700, 16] }),
      kuafu('论辈分，俺该叫他一声老祖宗。可天底下，还住着那么多人。'),
      player('我们陪你去。这一回，你当面答他。'),
    ],
  },
}
