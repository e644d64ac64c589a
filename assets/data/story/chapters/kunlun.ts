/*
 * Holds the words of the fourth chapter, whose opening contains a choice and whose closing waits
 * for checkpoint 501.
 */
import type { ChapterStory } from '../chapter.ts'
import { boss, jingwei, kuafu, nvjiao } from '../companions.ts'
import { choose, narrate, player } from '../script.ts'

const zhulong = boss('烛龙', 'zhulong')

/**
 * The answers of the choice take ids too: it is row 4004, its two replies are 4005 and 4006, and
 * both lead on to 4007. A step added before or inside it moves all later ids of the opening.
 */
export const kunlun: ChapterStory = {
  summary: '逆流而上，便到了众神居住的昆仑。山门紧闭，风雪封路，而山的北面已经很久没有天亮过了。',
  opening: {
    name: '雪拥天阙',
    steps: [
      narrate('story_kunlun', '昆仑是天帝在人间的都城。如今从山上流下的雪水，却黑得像墨。'),
      kuafu('阿嚏！俺收回从前的话，十个太阳其实也挺好。'),
      nvjiao('守山的陆吾最重规矩。没有天帝的符节，他不会放任何人过去。'),
      choose(
        ['先同他讲道理。', nvjiao('好，我来说。不过你们的兵器，也别收得太深。')],
        ['那就闯过去。', kuafu('正合俺意，打一架还能暖和些！')],
      ),
      jingwei('你们看北边。明明是正午，那半边天却全是星星。'),
    ],
  },
  closing: {
    name: '烛龙睁眼',
    steps: [
      narrate('story_dawn', '烛龙缓缓睁开双眼。极北的冰原上，天亮了。'),
      zhulong('我睡了多久？……梦里有人在地底扯着锁链，一下，又一下。'),
      player('金乌、九尾狐和夔牛，都听见过他的声音。'),
      zhulong('那不是妖法，是怨气。积了几千年，从幽都渗上来，顺着水流遍了四海。'),
      jingwei('幽都关着的是谁？'),
      zhulong('去问你们那位大个子吧。他心里已经有数了。'),
      kuafu('……走吧。下去的路，俺认得。'),
    ],
  },
}
