/*
 * Turns short dialogues, each tied to a checkpoint, into rows of their own table, apart from
 * `mainStory`. `rowsOf` lets `chain` number and link the lines, then lays what belongs to the
 * story as a whole (its condition, reward and button) over the first row alone. `storyRows` plays
 * no part here, so these rows get no scene name or skip target.
 */
import type { BranchLineRow } from '#db/BranchLineDB.ts'
import { routeAt } from '../chapterMaps.ts'
import type { Loot } from '../mainLine/chapter.ts'
import * as Get from '../mainLine/loot.ts'
import { jingwei, kuafu, nvjiao } from './companions.ts'
import { chain, player, right, type Step } from './script.ts'

interface SideStory {
  /** It opens when this checkpoint is passed. Players' claims are stored under ids made of it. */
  checkpoint: number
  /**
   * Only the item and the count of each entry reach the row.
   */
  reward: Loot[]
  /**
   * They may contain choices, since `chain` gives the replies rows as well.
   */
  lines: Step[]
}

const shigandang = right('石敢当', 'Hero_shigandang')
const baiyuan = right('白猿', 'Hero_baiyuan')
const dayu = right('大禹', 'Hero_dayu')
const shennong = right('神农', 'Hero_shennong')
const mengpo = right('孟婆', 'Hero_mengpo')
const nezha = right('哪吒', 'Hero_nezha')

/**
 * The guests speak from the right and the companions from the left, so both stay in view while
 * they talk. The order of the entries does not matter for the ids, which come from `checkpoint`
 * alone.
 */
const sideStories: SideStory[] = [
  {
    checkpoint: 107,
    reward: [Get.jade(50)],
    lines: [
      shigandang('站住！此路不通，妖邪退避！'),
      jingwei('看清楚，我们不是妖怪。再说你身后的村子早就搬空了，你还挡什么？'),
      shigandang('他们走的时候说，下了雨就回来。我若让开，他们回来住哪儿？'),
      kuafu('好石头！你再站几天，咱们这就去把多出来的太阳劝下来。'),
      shigandang('这是村里人压在我脚下的香火钱。拿去做盘缠，快去快回。'),
    ],
  },
  {
    checkpoint: 205,
    reward: [Get.summons(1)],
    lines: [
      baiyuan('几位留步。老夫在竹海等了三百年，只想找个人比剑。'),
      nvjiao('猿公，您上回输给那位采桑的姑娘，不是说从此封剑了吗？'),
      baiyuan('咳，封的是剑，这是竹枝。看招！'),
      player('前辈，您的竹枝上停着一只钦原。'),
      baiyuan('哎哟！今日手肿，算作平局。这张符送你，下回多带几个帮手来。'),
    ],
  },
  {
    checkpoint: 308,
    reward: [Get.jade(80)],
    lines: [
      dayu('这条锁链是我亲手打的，怎么会断……几位，劳驾搭把手。'),
      nvjiao('十三年不进家门，如今见了面，头一句是“劳驾”？'),
      dayu('阿娇？！我、我每回路过，都在门外站了一会儿的。'),
      nvjiao('我知道。门口的泥脚印，我一个也没舍得扫。'),
      dayu('等这片海太平了，我一定回家。这些你们带着，路上别让她受冻。'),
    ],
  },
  {
    checkpoint: 404,
    reward: [Get.spiritFruit(10)],
    lines: [
      shennong('这颗仙果，入口微甜，随后舌头发麻，眼前……有两个小姑娘。'),
      jingwei('只有一个！爹，您怎么又乱吃东西！'),
      shennong('女娃？……我尝遍百草，总想着，兴许有一味能把你从海里唤回来。'),
      jingwei('我不是好好的吗？有翅膀，还有朋友。您别再尝啦。'),
      shennong('好，好。这几颗没有毒，爹都替你试过了，拿去喂灵兽吧。'),
    ],
  },
  {
    checkpoint: 505,
    reward: [Get.summons(2)],
    lines: [
      mengpo('桥上的魂都叫鬼车叼走了，老身这锅汤，熬了三天没人喝。'),
      kuafu('有汤？正好，俺渴了一路了！'),
      nvjiao('放下！喝了它，你连自己追过太阳都会忘掉。'),
      kuafu('那不行。虽说没追上，那可是俺跑得最痛快的一天。'),
      mengpo('舍不得忘的，才算没白活。汤不给你们了，这两张符拿去吧。'),
    ],
  },
  {
    checkpoint: 604,
    reward: [Get.jade(120)],
    lines: [
      nezha('喂！你们也是来闹天宫的？排队，我先来的。'),
      player('我们是来拦共工的。天兵都被黑气迷住了，你怎么没事？'),
      nezha('它在我耳边念叨了半天，说我该恨这个、恨那个。可我的仇，向来当天就报完了。'),
      jingwei('……真羡慕你。'),
      nezha('后头的追兵交给我。这是从龙宫顺来的，接着！'),
    ],
  },
]

const BY_CHECKPOINT = 1
/**
 * A story has the ids from 1 to 99 past this multiple for itself: 107 gives 10701 to 10705 for its
 * five lines.
 */
const IDS_PER_CHECKPOINT = 100
/** The button floats so far above its checkpoint on the map, clear of the avatar that stands there. */
const BUTTON_LIFT = 120

function rowsOf({ checkpoint, reward, lines }: SideStory): BranchLineRow[] {
  // The hundreds are the chapter and the rest counts from 1, while the place on the route counts
  // from 0: 308 asks for chapter 3, place 7.
  const [x, y] = routeAt(Math.floor(checkpoint / 100), (checkpoint % 100) - 1)
  const entry = {
    time: BY_CHECKPOINT,
    parameters: checkpoint,
    feederRewards: reward.map(([item, count]): [number, number] => [item, count]),
    coordinates: [x, y + BUTTON_LIFT],
    dynamicIcon: 'animation',
  }
  // The exit 0 ends the story, as no row has that id.
  const steps = chain(checkpoint * IDS_PER_CHECKPOINT + 1, lines, 0)
  // The `entry` comes last so that its `parameters` and `time` win on the first row; the others
  // keep 0 and the `time` from `chain`.
  return steps.map((step, index) => ({ ...step, parameters: 0, ...(index === 0 && entry) }))
}

export const sideStoryRows = sideStories.flatMap(rowsOf)
