/*
 * Builds the guide rows that introduce features as they open. Each call to guide makes the rows of
 * one feature: an entrance step that waits for the opening, then the steps that explain the window
 * behind it. Those later steps all pass through inWindow, by way of frame or enhancement or
 * directly, so each is held back by 700. Feature names and entrance paths come from the feature
 * table, while words, boxes and the node paths inside the windows are written here.
 */
import { rows as features } from '#db/FunctionUnlockDB.ts'
import type { GuideRow } from '#db/GuideDB.ts'
import { Feature } from '#enums/Feature.ts'
import { GuideAction, GuideTrigger } from '#managers/guide/kinds.ts'
import { act, after, hint, type Step, sideRows, stress, when } from './script.ts'

// Where a feature opens, a ring invites the player to its entrance, and what he finds there is explained in a step or two.

/** By then the window that the last tap opened has come to rest. */
const inWindow = after(700)

/**
 * Both offsets may be left out and then count as 0, so [396, 574] frames its node without a shift.
 */
type Box = readonly [width: number, height: number, x?: number, y?: number]

/** Frames a box around a node, with the words at an offset from the node. Any tap goes on. */
function frame(path: string, [width, height, x = 0, y = 0]: Box, words: string, coordinates: number[]): Step {
  // The action takes the box first and the path last: the shop's becomes [240, 244, -351, 152,
  // 'Shop/scrollView']. The offset of the words is not in that list; it goes on the step itself,
  // over any coordinates that act may have set.
  return inWindow({ ...act(GuideAction.FRAME, [width, height, x, y, path], words), coordinates })
}

/** The feature's id is also the guide's `type`. `via` is the feature whose entrance leads to it. */
function guide(feature: number, invitation: string, steps: Step[], via = feature): GuideRow[] {
  // The trigger keeps to `feature`, while the path comes from `via`: the formations' guide waits
  // until they open, yet points at the enhancement hub. An id without a row gives an empty path
  // here, not an error.
  const entrance = when(GuideTrigger.FEATURE_OPENED, feature)(hint(features[via]?.path ?? '', invitation))
  return sideRows(feature, { name: features[feature]?.name ?? '', steps: [entrance, ...steps] })
}

/**
 * The number ends the node's name: 1 for the formations, 2 for the totems. This step has to stand
 * between the hub's entrance and the frame, because its tap leads to the window that is framed
 * next.
 */
const enhancement = (card: number) =>
  inWindow(hint(`EnhanceMain/scrollView/view/content/item${card}`, '点开这一卷，进去看看吧。'))

/**
 * A call to guide returns an array, so the entries are flattened at the end into one list of rows,
 * in the order written here.
 */
export const sideGuideRows: readonly GuideRow[] = [
  guide(Feature.QUICK_BATTLE, `缺经验和铜钱？试试${stress('快速战斗')}。`, [
    inWindow(hint('FastPanel/btn', `每天都有${stress('免费')}次数，别浪费了。`)),
  ]),
  guide(Feature.DAILY_TASKS, `${stress('日常')}里已经有奖励在等你了。`, [
    frame(
      'Daily/richang/jianli/box3',
      [730, 120, 0, -8],
      `做任务积攒${stress('活跃度')}，就能开启这些宝箱。每天五点重置。`,
      [0, -130],
    ),
  ]),
  guide(Feature.SHOP, `${stress('坊市')}开张了，进去逛逛吧。`, [
    frame(
      'Shop/scrollView',
      [240, 244, -351, 152],
      `每天都有一份${stress('免费')}的货物，路过时别忘了来领。`,
      [60, 170],
    ),
  ]),
  guide(Feature.DISPATCH, `可以${stress('派遣')}英雄出去办差了。`, [
    frame(
      'Paiqian/panel/scrollView',
      [1036, 106, 0, 182],
      `花些${stress('线索')}接下差事，时间一到就能领赏。派出的英雄照样能出战。`,
      [0, 70],
    ),
  ]),
  guide(Feature.GUIXU, `${stress('归墟')}的潮水退了，山路露了出来。`, [
    frame(
      'guixu/info',
      [396, 574],
      `战胜守关者便能再上一层。站得越高，每小时挂机所得的${stress('冥石')}越多。`,
      [-480, 0],
    ),
  ]),
  guide(Feature.DAILY_DUNGEONS, `${stress('历练')}之地开放了。`, [
    frame(
      'DailyCopy/scrollView',
      [570, 110, 0, 196],
      `通关一层之后，每天都能${stress('免费扫荡')}。层数越高，收获越多。`,
      [0, 60],
    ),
  ]),
  guide(Feature.TITLES, `去看看你的${stress('头衔')}吧。`, [
    frame(
      'TianDaoTask/right/task/scrollView',
      [496, 496],
      `完成这些历练便能${stress('晋升头衔')}，全体英雄都会变强。`,
      [-480, -100],
    ),
  ]),
  guide(Feature.ACTIVE_TREASURES, `${stress('神器')}现世了，快去看看。`, [
    frame(
      'ActiveGuBao/scrollView',
      [836, 650],
      `布阵时带上一件${stress('神器')}。消除技能卡攒满灵力，就能祭出它。`,
      [600, 0],
    ),
  ]),
  guide(Feature.TRADER, `${stress('云游商人')}的船靠岸了。`, [
    frame(
      'Trader/btn_yysr_shuaxin',
      [190, 78],
      `没有中意的货，就${stress('刷新')}一批。折扣每次都不一样。`,
      [-360, 116],
    ),
  ]),
  guide(
    Feature.FORMATIONS,
    `${stress('阵法')}可以修习了。`,
    [
      enhancement(1),
      frame(
        'HeroFormation/scrollView',
        [252, 436, -496, 0],
        `${stress('集齐')}阵中的英雄便能结阵，他们的星级越高，加成越多。`,
        [-80, 60],
      ),
    ],
    Feature.ENHANCEMENT_HUB,
  ),
  guide(Feature.TREASURES, `${stress('古宝')}不必上阵，也能加持全队。`, [
    inWindow(hint('GuBao/menu/btn2', `先去${stress('寻宝')}，碰碰运气。`)),
  ]),
  guide(
    Feature.RACE_TOTEMS,
    `${stress('图腾')}可以供奉了。`,
    [
      enhancement(2),
      frame(
        'RaceTotem/tabs/item4',
        [132, 624],
        `每座图腾只庇佑${stress('同族')}英雄，先供奉主力最多的那一族。`,
        [360, 60],
      ),
    ],
    Feature.ENHANCEMENT_HUB,
  ),
  guide(Feature.CREATURES, `${stress('灵兽')}仙山的云雾散开了。`, [
    frame(
      'CreaturMainUI/btnPeiYu',
      [270, 270],
      `先在背包里${stress('孵化')}灵兽蛋，再来祀兽台喂养。布阵时可以带上它。`,
      [-380, -120],
    ),
  ]),
].flat()
