/*
 * Holds the words of the second chapter, with a choice in its opening and a closing that waits for
 * checkpoint 301.
 */
import type { ChapterStory } from '../chapter.ts'
import { boss, jingwei, kuafu, nvjiao } from '../companions.ts'
import { choose, narrate, player } from '../script.ts'

const jiuwei = boss('九尾狐', 'jiuwei')

/**
 * The choice is row 2005 and its replies are 2006 and 2007, so the opening ends at 2008 whichever
 * answer is taken. Its ids may grow up to 2500, since the closing starts at 2501.
 */
export const qingqiu: ChapterStory = {
  summary: '黑气逃进了南方的竹海。女娇多年不曾回乡，如今故乡的每一条小路都在把她往外赶，青丘之主也闭门不见。',
  opening: {
    name: '近乡情怯',
    steps: [
      narrate('story_qingqiu', '竹海深处便是青丘。往年这个时节，十里之外就听得见狐族的歌声。'),
      nvjiao('太静了。连报信的小狐都不见一只。'),
      kuafu('这根竹子俺认得，一个时辰里已经撞上它三回了。'),
      nvjiao('是姥姥的迷阵。她从前说过，青丘的门永远给我留着……'),
      choose(
        ['她一定有苦衷。', nvjiao('嗯。她若是身不由己，就更该有人去接她。')],
        ['门关了，就敲开它。', jingwei('这话我爱听！敲门的石头我有的是。')],
      ),
      nvjiao('跟紧我。不管听见谁喊你们的名字，都不要答应。'),
    ],
  },
  closing: {
    name: '九尾梦醒',
    steps: [
      jiuwei('阿娇？你长高了……我方才，是不是伤着你了？'),
      nvjiao('没有，姥姥。那黑气对您说了什么？'),
      jiuwei('它说孩子们走了就不会再回来，不如把剩下的都关在身边。我明知不对，却句句听了进去。'),
      player('它专挑人心里最放不下的事。您可知道它从哪里来？'),
      jiuwei('它带着一股咸味，是随潮水来的。去东海吧。'),
      jingwei('……东海。'),
      kuafu('小鸟儿，你的脸色怎么比俺渴死那天还难看？'),
    ],
  },
}
