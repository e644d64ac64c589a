/*
 * Turns one list of missions into events on the map and into the lines spoken before and after
 * each. An event's id follows from the mission's position and is also the `group` of its lines,
 * which ties the two tables together. A third table, independent of the list, sets how many pieces
 * come back by kind of dispatch and quality. `eventIcons` serves encounters.ts too, so the events
 * there get their icons in the same way.
 */
import type { WorldDispatchRow } from '#db/WorldDispatchDB.ts'
import type { WorldDispatchRewardRow } from '#db/WorldDispatchRewardDB.ts'
import type { WorldOverallEventsRow } from '#db/WorldOverallEventsDB.ts'
import { ItemEnums } from '#enums/ItemEnums.ts'
import { HOUR } from '#koru/utils/time.ts'
import { Dispatch, EventType, Wanted } from '#modules/WorldMap/eventKinds.ts'
import { Occupation, Quality, Race } from '../../heroes/hero.ts'
import { jingwei, kuafu, nvjiao } from '../../story/companions.ts'
import { chain, right, type Step } from '../../story/script.ts'

// Missions: somebody asks for a hero, a creature or a treasure, and pays when it comes back.

type DispatchKind = (typeof Dispatch)[keyof typeof Dispatch]

export interface Mission {
  name: string
  dispatch: DispatchKind
  hours: number
  /** Who is wanted: see `WorldOverallEventsDB`. */
  conditions?: number[]
  /**
   * Read together with `dispatch` and `conditions`: a race beside `OF_RACE`, an occupation beside
   * `OF_OCCUPATION`, a quality for TALENT. Left out, it becomes an empty list in the row.
   */
  parameter?: number[]
  /**
   * Becomes the scene with `time` 1, and `after` the one with `time` 2. Together they may have at
   * most `LINES` steps.
   */
  before: Step[]
  after: Step[]
}

const OF_RACE = [Wanted.RACE]
const OF_OCCUPATION = [Wanted.OCCUPATION]

/**
 * Speakers for the missions: calling one with a line of text gives a `Step`. The three companions
 * come ready-made from companions.ts.
 */
const ziya = right('姜子牙', 'Hero_ziya')
const shennong = right('神农', 'Hero_shennong')
const mengpo = right('孟婆', 'Hero_mengpo')
const shigandang = right('石敢当', 'Hero_shigandang')
const nvwa = right('女娲', 'Hero_nvwa')
const yushi = right('雨师', 'Hero_yushi')
const fengbo = right('风伯', 'Hero_fengbo')
const dayu = right('大禹', 'Hero_dayu')
const baiyuan = right('白猿', 'Hero_baiyuan')
const zhongkui = right('钟馗', 'Hero_zhongkui')
const nezha = right('哪吒', 'Hero_nezha')
const yumin = right('羽民', 'Hero_yumin')

/**
 * The position decides a mission's event id and the ids of its lines, so a new one goes at the
 * end; in the middle it would move those of the missions after it.
 */
export const missions: readonly Mission[] = [
  {
    name: '迷途的驿使',
    dispatch: Dispatch.HERO,
    hours: 2,
    before: [yumin('糟了，信鸟被大风吹散，十三封急信全落在荒野里。'), kuafu('跑腿的活儿？随便派个腿脚利索的去就成！')],
    after: [yumin('一封不少！连被山羊嚼过的那封都找回来了。'), jingwei('那封……是写给山羊的吧？')],
  },
  {
    name: '山鬼的夜祭',
    dispatch: Dispatch.HERO,
    hours: 3,
    conditions: OF_RACE,
    parameter: [Race.beast],
    before: [
      nvjiao('今夜山中有祭，只认同族的气味，旁人进不得林子。'),
      jingwei('那就请一位妖族的朋友，替我们去敬一杯酒。'),
    ],
    after: [nvjiao('山鬼很高兴，说好多年没人记得这个日子了。')],
  },
  {
    name: '镖车过峡',
    dispatch: Dispatch.HERO,
    hours: 4,
    conditions: OF_OCCUPATION,
    parameter: [Occupation.guard],
    before: [
      shigandang('峡口风大石多，车队需要一面走得动的墙。'),
      kuafu('你自己去不就得了？'),
      shigandang('我走了，谁来守这道门？借一位甲士吧。'),
    ],
    after: [shigandang('车队平安，只碎了一坛酱。酱已经被他吃了。')],
  },
  {
    name: '失落的妖怪图谱',
    dispatch: Dispatch.CREATURE,
    hours: 3,
    conditions: [1],
    before: [
      shennong('这卷妖怪图谱被水泡过，一万一千五百二十种，糊了大半。'),
      nvjiao('白泽通晓万物之情，让它去认一认。'),
    ],
    after: [shennong('它不但认全了，还顺手改了我三处错字。')],
  },
  {
    name: '熄灭的灯塔',
    dispatch: Dispatch.CREATURE,
    hours: 3,
    conditions: [2],
    before: [
      yushi('都怪我昨夜贪杯，雨下大了，把海边灯塔的火浇灭了。'),
      jingwei('毕方衔得来火，飞一趟就好。您先别再喝了。'),
    ],
    after: [yushi('火亮了，船也回来了。这点谢礼，可不是酒。')],
  },
  {
    name: '千里送药',
    dispatch: Dispatch.CREATURE,
    hours: 3,
    conditions: [3],
    before: [shennong('药熬好了，病人却在三座山外，凉了便不灵。'), kuafu('俺跑得快……可俺跑起来洒得也快。让乘黄去！')],
    after: [shennong('送到时碗还烫手。老人家喝完，说想骑一骑它。')],
  },
  {
    name: '决口的旧堤',
    dispatch: Dispatch.TREASURE,
    hours: 4,
    conditions: [1],
    parameter: [1],
    before: [
      dayu('堤坝缺口不大，只差一件镇得住水的宝物压上半日。'),
      nvjiao('借你可以，记得还。你上回借的斗笠还没还呢。'),
    ],
    after: [dayu('水退了，宝物擦干净了。斗笠……下次一定。')],
  },
  {
    name: '缺了眼的古阵',
    dispatch: Dispatch.TREASURE,
    hours: 6,
    conditions: [1],
    parameter: [2],
    before: [ziya('老夫布了个护村的阵，偏偏阵眼叫喜鹊叼走了。'), jingwei('用古宝先顶着？喜鹊那边，我去说说。')],
    after: [ziya('阵成了。喜鹊也把阵眼还了，换走了老夫的鱼钩。')],
  },
  {
    name: '补天余缝',
    dispatch: Dispatch.TREASURE,
    hours: 8,
    conditions: [1],
    parameter: [3],
    before: [nvwa('天幕上还漏着一线风。五色石用尽了，可否借你的至宝一照？'), jingwei('能帮上您的忙，求之不得。')],
    after: [nvwa('缝已合上。它沾了些霞光，你不介意吧？')],
  },
  {
    name: '河伯招贤',
    dispatch: Dispatch.TALENT,
    hours: 2,
    before: [yushi('河伯说水府缺人手，不问出身，有本事就行。'), kuafu('水府管饭不？管水就行！')],
    after: [yushi('河伯赞不绝口，工钱照付，还问下回几时再来。')],
  },
  {
    name: '竹海论剑',
    dispatch: Dispatch.TALENT,
    hours: 4,
    parameter: [Quality.purple],
    before: [baiyuan('老夫新悟了一招，寻常对手接不住，太强的又没意思。'), nvjiao('要紫品的，不多不少，对吗？')],
    after: [baiyuan('痛快！竹子断了九十九根，正好编个新凉席。')],
  },
  {
    name: '天门点将',
    dispatch: Dispatch.TALENT,
    hours: 8,
    parameter: [Quality.orange],
    before: [
      nezha('天门缺个当值的，一般人镇不住那几尊石狮子。'),
      jingwei('石狮子也要镇？'),
      nezha('它们半夜打牌，吵得很。'),
    ],
    after: [nezha('一夜清净！谢礼拿好，牌也没收了。')],
  },
  {
    name: '旧友来信',
    dispatch: Dispatch.FRIEND,
    hours: 4,
    before: [fengbo('有封信在我袖子里吹了三年，收信人写着“故人”。'), nvjiao('那就让大家都看看，是谁的故人。')],
    after: [fengbo('原来是约了喝酒的信。迟了三年，酒倒更香了。')],
  },
  {
    name: '忘川客栈',
    dispatch: Dispatch.FRIEND,
    hours: 6,
    conditions: OF_RACE,
    parameter: [Race.ghost],
    before: [
      mengpo('桥头新开了间客栈，只做夜里的生意，缺个不怕黑的掌柜。'),
      zhongkui('冥族的最好。老夫一进门，客人全跑了。'),
    ],
    after: [mengpo('一夜坐满，汤都卖光了。这是分红，收好。')],
  },
]

/**
 * Events, lines and rewards each start counting here, in tables of their own. Among the events the
 * 14 missions take 51501 to 51514, and the tales of encounters.ts begin at 51531, which leaves
 * room for 30 missions.
 */
const FIRST_ID = 51_501
/** Each type of event has its own look on the map. */
export const eventIcons = (type: number) => ({
  staticIcon: `icon_dashijie_shijiandi${type}`,
  dynamicIcon: `uiEft_dashijie_shijian${type}`,
})

export const missionRows = missions.map(
  ({ name, dispatch, hours, conditions = [], parameter = [] }, index): WorldOverallEventsRow => ({
    id: FIRST_ID + index,
    name,
    type: EventType.MISSION,
    dispatch,
    countdown: hours * HOUR,
    conditions,
    parameter,
    ...eventIcons(EventType.MISSION),
  }),
)

/**
 * Values of `way`: a line with a speaker's name is spoken, one without is told.
 */
const SPOKEN = 1
const TOLD = 2

/**
 * Makes one scene. `chain` gives the steps their ids and successors; this adds the group and the
 * time, and fills portrait fields that a step leaves out. The last row gets `end` 1 and an empty
 * `nextID` whatever `chain` gave it, so that the scene before a mission can't run on into the one
 * after it, whose ids follow directly.
 */
function sceneRows(group: number, time: number, steps: readonly Step[], firstId: number): WorldDispatchRow[] {
  return chain(firstId, steps, 0).map((row, index) => ({
    id: row.ID,
    group,
    time,
    Name: row.Name,
    Content: row.Content,
    way: row.Name ? SPOKEN : TOLD,
    verticalDrawing1: row.verticalDrawing1 ?? '',
    verticalDrawing2: row.verticalDrawing2 ?? '',
    Position1: row.Position1 ?? [],
    Position2: row.Position2 ?? [],
    zoomIn1: row.zoomIn1 ?? 0,
    zoomIn2: row.zoomIn2 ?? 0,
    dustLaying1: row.dustLaying1 ?? 0,
    dustLaying2: row.dustLaying2 ?? 0,
    // portraits look to the right
    Towards1: 1,
    Towards2: 0,
    end: Number(index === steps.length - 1),
    nextID: index === steps.length - 1 ? [] : row.nextID,
  }))
}

/** Room for the lines of one mission. */
const LINES = 10

export const dispatchRows = missions.flatMap(({ before, after }, index) => {
  // Both scenes share a block of ten ids. The second mission starts at 51511: its two lines before
  // take 51511 and 51512, its line after 51513. An eleventh line would collide with the next
  // mission's first.
  const firstId = FIRST_ID + index * LINES
  // Must stay the same sum as the `id` in `missionRows`, or the lines would belong to another
  // event.
  const mission = FIRST_ID + index
  return [...sceneRows(mission, 1, before, firstId), ...sceneRows(mission, 2, after, firstId + before.length)]
})

/** How many pieces come back with a blue, a purple and an orange one. */
const COUNTS: readonly (readonly [dispatch: DispatchKind, blue: number, purple: number, orange: number])[] = [
  [Dispatch.HERO, 4, 3, 2],
  [Dispatch.TREASURE, 4, 3, 2],
  [Dispatch.TALENT, 12, 4, 2],
  [Dispatch.FRIEND, 6, 9, 14],
]
/**
 * In step with the counts of TALENT: 12 JINGPO for blue, 4 SHENCUI for purple, 2 CHOUKA for
 * orange.
 */
const TALENT_ITEMS = [ItemEnums.JINGPO, ItemEnums.SHENCUI, ItemEnums.CHOUKA]
/**
 * One number for all creatures, as their row has quality 0 in place of a grade.
 */
const CREATURE_CORES = 2

/**
 * One row for creatures and three for each entry of `COUNTS`, 13 in all. Adding the grade to
 * `Quality.blue` relies on purple and orange being the next two values. Only TALENT names an item;
 * the others leave `itemId` at 0. Ids are given last, over the joined list: a purple TREASURE is
 * at index 5 and gets 51506, with 3 pieces.
 */
export const dispatchRewardRows: WorldDispatchRewardRow[] = [
  { type: Dispatch.CREATURE, quality: 0, num: CREATURE_CORES, itemId: 0 },
  ...COUNTS.flatMap(([type, ...counts]) =>
    counts.map((num, grade) => ({
      type,
      quality: Quality.blue + grade,
      num,
      itemId: type === Dispatch.TALENT ? (TALENT_ITEMS[grade] ?? 0) : 0,
    })),
  ),
].map((row, index) => ({ id: FIRST_ID + index, ...row }))
