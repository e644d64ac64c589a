/*
 * Turns two hand-written lists, tales and furnaces, into rows for four tables that refer to each
 * other by id. A tale's id and the ids of its answers come from its position in the list, while a
 * furnace carries its own id. `encounterRows` puts both kinds on the map, `taleRows` and
 * `gameRows` hold their texts and pictures under the same ids, and `answerRows` holds what each
 * choice pays. Reordering the tales therefore changes ids in three tables at once.
 */
import type { WorldGamesRow } from '#db/WorldGamesDB.ts'
import type { WorldOverallEventsRow } from '#db/WorldOverallEventsDB.ts'
import type { WorldRepeatEventsRow } from '#db/WorldRepeatEventsDB.ts'
import type { WorldRepeatEventsRewardRow } from '#db/WorldRepeatEventsRewardDB.ts'
import { EventType } from '#modules/WorldMap/eventKinds.ts'
import type { Loot } from '../../mainLine/chapter.ts'
import * as Get from '../../mainLine/loot.ts'
import { pairs } from '../../mainLine/rewards.ts'
import { eventIcons } from './missions.ts'

// What teams run into on the world map: tales in which the player chooses, and furnaces for the link game.

interface Answer {
  words: string
  outcome: string
  reward: Loot[]
}

export interface Tale {
  name: string
  /** Names its two pictures in assets/art/encounters.ts. */
  key: string
  /** Rarer, and better paid. */
  isLegend?: true
  intro: string[]
  answers: Answer[]
}

/**
 * Takes any number of rewards, as one answer may pay several things: the dance at the fox feast
 * gives a summon and 40 jade.
 */
const answer = (words: string, outcome: string, ...reward: Loot[]): Answer => ({ words, outcome, reward })

/**
 * A new tale goes at the end: put in the middle, it would shift the ids of the tales and answers
 * after it.
 */
const tales: readonly Tale[] = [
  {
    name: '树下残局',
    key: 'qiju',
    intro: ['老槐树下摆着一盘残局，执黑的老猿已经想了三天三夜。', '它头也不抬，把棋篓往你们这边推了推：“你们来。”'],
    answers: [
      answer(
        '落子天元',
        '老猿怔了半晌，忽然拍腿大笑：“妙！这一手，连我也没看懂！”它把压棋盘的玉石送给了你们。',
        Get.jade(60),
      ),
      answer(
        '悄悄换掉一颗白子',
        '老猿眯起眼：“我守了三天，就等有人敢这么干。”它从树洞里掏出一包藏了多年的丹药。',
        Get.essence(20),
      ),
      answer(
        '坐下陪它一起想',
        '太阳落了又升。谁也没想出来，可老猿觉得，有人陪着，输赢都不要紧了。',
        Get.spiritFruit(20),
      ),
    ],
  },
  {
    name: '三只陶罐',
    key: 'taoguan',
    intro: [
      '古窑塌了半边，窑口整整齐齐摆着三只陶罐，罐口都封着红泥。',
      '一只在轻轻摇晃，一只烫得冒烟，还有一只里面传出鼾声。',
    ],
    answers: [
      answer('打开摇晃的那只', '罐子里跳出一串铜钱，绕着你们转了三圈，才肯老老实实落进钱袋。', Get.coins(60_000)),
      answer(
        '打开冒烟的那只',
        '红泥一揭，热气扑面。罐底躺着几块烧得透亮的晶石，还带着窑火的颜色。',
        Get.artifactCrystals(12),
      ),
      answer(
        '不吵醒打鼾的那只',
        '你们踮着脚离开。身后的鼾声停了停，一只小手从罐口伸出来，放下一份谢礼。',
        Get.springWater(6),
      ),
    ],
  },
  {
    name: '渡口老翁',
    key: 'dukou',
    intro: ['渡口只有一条小船，船上的老翁正在补一张没有底的网。', '“过河不收钱，”他说，“讲个故事就行。”'],
    answers: [
      answer(
        '讲后羿射日',
        '老翁听完，抬头看看天：“剩下那一个，今早还跟我抱怨太累呢。”他分给你们半篓河鲜。',
        Get.spiritFruit(15),
      ),
      answer('讲自己的旅途', '小船在河心慢了下来。“故事还没完，”老翁把船钱倒塞给你们，“下回接着讲。”', Get.jade(50)),
      answer('讲一个笑话', '老翁笑得船桨都掉进了水里。捞桨的时候，顺手捞上来一只沉了百年的匣子。', Get.forgeCoins(15)),
      answer(
        '问他为何补没底的网',
        '“我只想留住水里的月亮。”他抖了抖网，落下几颗亮晶晶的东西，“多余的，你们拿去。”',
        Get.essence(18),
      ),
    ],
  },
  {
    name: '饿肚子的讹兽',
    key: 'eshou',
    intro: [
      '一只白兔模样的小兽拦在路中间，眼泪汪汪：“我三天没吃东西了。”',
      '精卫小声提醒：“是讹兽，它嘴里没有一句真话。”',
    ],
    answers: [
      answer('给它一块饼', '“真难吃！”它边说边吃得干干净净，又丢来一包东西，“我才不想谢你们！”', Get.spiritFruit(20)),
      answer('夸它诚实', '讹兽的耳朵红透了。从来没有人这么说过它。它慌慌张张跑掉，落下了整个钱袋。', Get.coins(50_000)),
      answer('问它哪边没有宝贝', '“左边！左边绝对没有！”你们向左走了十步，果然挖到了它藏的家当。', Get.jade(55)),
    ],
  },
  {
    name: '月下狐宴',
    key: 'huyan',
    isLegend: true,
    intro: [
      '林中灯火通明，九条尾巴的影子映在纱帐上。狐族今夜设宴，席间恰好空着几个座位。',
      '主人举杯相邀：“入席容易，离席可得留下点什么。”',
    ],
    answers: [
      answer(
        '献上一支舞',
        '夸父的舞步震落了满树灯笼，狐狸们却笑作一团。主人说，千年没这么热闹过了。',
        Get.summons(1),
        Get.jade(40),
      ),
      answer('以一诗相赠', '诗只有四句，小狐狸们却抄了整整一夜。临别时，主人回赠了一卷珍藏的书页。', Get.marrow(4)),
      answer('只饮清水', '“你们不贪杯，也就不会贪心。”主人亲自送出林外，把一只锦囊系在你们腰间。', Get.treasureDew(10)),
    ],
  },
  {
    name: '石碑残文',
    key: 'shibei',
    isLegend: true,
    intro: [
      '荒草里立着一座没有字的石碑。日头偏西，碑影落在地上，却显出了一行古字。',
      '“见此字者，可取一愿。”碑前的四个石龛，各自亮了起来。',
    ],
    answers: [
      answer('愿此行平安', '石龛里升起一缕青烟，绕过每个人的手腕。烟散之后，掌心多了一枚温热的玉。', Get.jade(100)),
      answer('愿神兵锋利', '碑身轻轻一震，剥落的石皮下露出晶亮的矿脉，正好够你们带走一袋。', Get.artifactCrystals(20)),
      answer('愿故人重逢', '影子里的古字变了模样，像是一封信的开头。石龛中躺着一枚求仙令。', Get.summons(2)),
      answer(
        '愿石碑不再孤单',
        '你们在碑旁种下一棵小树。风吹过，影子里多出了一个“谢”字，和一地落花似的晶石。',
        Get.treasureDew(14),
      ),
    ],
  },
]

interface Furnace {
  id: number
  name: string
  key: string
  intro: string[]
  ending: string[]
  /** One for each find. */
  rewards: Loot[]
}

const FIRST_FURNACE = 30_001
/**
 * The six tales take 51531 to 51536. They share a table with the furnaces, so there is room for 20
 * before they reach `SECOND_FURNACE`.
 */
const FIRST_TALE = 51_531
const SECOND_FURNACE = 51_551
const FIRST_ANSWER = 51_601
/**
 * An upper limit: the id of an eleventh answer would equal that of the next tale's first one.
 */
const ANSWERS_PER_TALE = 10

const furnaces: readonly Furnace[] = [
  {
    id: FIRST_FURNACE,
    name: '余温未散的丹炉',
    key: 'danlu',
    intro: [
      '山腰的洞府里空无一人，丹炉却还烧着。案上散落着配好的材料，旁边压着一张字条。',
      '“有缘人，炉火只够再开一次。材料须成对入炉，切记，切记。”',
    ],
    ending: ['炉火渐渐暗了下去。揭开炉盖，满洞都是药香。'],
    rewards: [Get.essence(10), Get.spiritFruit(15), Get.jade(40), Get.marrow(2), Get.summons(1)],
  },
  {
    id: SECOND_FURNACE,
    name: '无人看守的剑炉',
    key: 'jianlu',
    intro: ['古战场边的剑炉自己燃了起来，半截剑坯插在火里，发出低低的嗡鸣。', '它在等人把没铸完的那一半铸完。'],
    ending: ['剑鸣清越，随即归于沉寂。炉底余下的精华，足够你们带上路了。'],
    rewards: [Get.forgeCoins(8), Get.artifactCrystals(8), Get.jade(40), Get.treasureDew(6), Get.summons(1)],
  },
]

/**
 * The layouts are the ids 1 and 2 of `layoutRows` in linkGames.ts. Both weigh the same, and each
 * furnace gets this one list.
 */
const LAYOUT_WEIGHTS: [layout: number, weight: number][] = [
  [1, 50],
  [2, 50],
]

/**
 * The mission fields stay at zero or empty here, as nobody is sent out and nothing has to be
 * waited for. The icons follow from the type alone.
 */
const eventRow = (id: number, name: string, type: number): WorldOverallEventsRow => ({
  id,
  name,
  type,
  dispatch: 0,
  countdown: 0,
  conditions: [],
  parameter: [],
  ...eventIcons(type),
})

/**
 * `isLegend` is absent on common tales, and undefined selects TALE. The fox feast, at index 4,
 * becomes event 51535 of type LEGEND.
 */
export const encounterRows = [
  ...tales.map(({ name, isLegend }, index) =>
    eventRow(FIRST_TALE + index, name, isLegend ? EventType.LEGEND : EventType.TALE),
  ),
  ...furnaces.map(({ id, name }) => eventRow(id, name, EventType.GAME)),
]

/**
 * Shared by `taleRows` and `answerRows`, so that an option finds its reward. The third answer of
 * the second tale gets 51601 + 1 × 10 + 2 = 51613.
 */
const answerId = (tale: number, index: number) => FIRST_ANSWER + tale * ANSWERS_PER_TALE + index

/**
 * `option` and `description2` run in parallel: the outcome at a position belongs to the answer id
 * at the same position. The words of the choice are in `answerRows`.
 */
export const taleRows = tales.map(
  ({ key, intro, answers }, tale): WorldRepeatEventsRow => ({
    id: FIRST_TALE + tale,
    description1: intro,
    option: answers.map((_, index) => answerId(tale, index)),
    description2: answers.map(({ outcome }) => outcome),
    illustration1: `qiyu_${key}1`,
    illustration2: `qiyu_${key}2`,
  }),
)

export const answerRows = tales.flatMap(({ answers }, tale) =>
  answers.map(
    ({ words, reward }, index): WorldRepeatEventsRewardRow => ({
      id: answerId(tale, index),
      copy: words,
      reward: pairs(reward),
    }),
  ),
)

/**
 * The finds keep the order of `rewards` in a single list. A furnace has one picture, so no digit
 * follows its key.
 */
export const gameRows = furnaces.map(
  ({ id, key, intro, ending, rewards }): WorldGamesRow => ({
    id,
    description1: intro,
    description2: ending,
    illustration1: `qiyu_${key}`,
    reward: pairs(rewards),
    layout: LAYOUT_WEIGHTS,
  }),
)
