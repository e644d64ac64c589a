/*
 * Lays out the task window: side tabs, one shared panel, and three pages stacked in the same place
 * for daily tasks, achievements and guild tasks. Each page starts inactive and has its own class,
 * while the class on the root sits above them. Bar widths and the number of boxes come from the
 * page classes, so the drawn layout and the code that uses those numbers stay in step.
 */
import { sizes } from '#art/style.ts'
import { Backdrop, Btn, Cells, Close, Knob, Num, Panel, Paper, Progress, RedDot, Rich, Row, Small, Text } from '#kit'
import { Achievement, AchievementReward, MILESTONE_BAR_WIDTH } from '#modules/Daily/Achievement.ts'
import { Daily } from '#modules/Daily/Daily.ts'
import { BOXES, DailyPanel, POINTS_BAR_WIDTH } from '#modules/Daily/DailyPanel.ts'
import { GuildTask, WEEK_BAR_WIDTH } from '#modules/Daily/GuildTask.ts'
import { Bar, REWARD_CELLS, RowBar, TaskRow } from '#modules/Daily/pieces.tsx'
import { AchievementItem, AchievementRewardItem, DailyItem, GuildTaskItem } from '#modules/Daily/rows.ts'

const SIZE = [1076, 660] as const
/**
 * Sizes both the milestone panel and its close button, which have to agree.
 */
const MILESTONES_SIZE = [700, 560] as const
const ROW_WIDTH = 1016
/**
 * Shared list area, reaching from y 140 down to -312. The head parts sit above it, around HEAD_Y.
 */
const LIST = { w: 1024, h: 452, y: -86 }
/**
 * Inset of 26 from the left edge of a row, measured from its centre: 26 - 508 = -482.
 */
const LEFT = 26 - ROW_WIDTH / 2
const HEAD_Y = 204

/**
 * Boxes and their labels sit at equal steps along the bar, counted from its left end, so the last
 * one stands at the full bar width. Their names count from 1. The list is named scrollVIew with
 * that spelling, and the sample paths use it too, so it has to be changed in both places or not at
 * all.
 */
const daily = (
  <node name="richang" use={DailyPanel} active={false}>
    <node name="jianli" x={-400} y={HEAD_Y}>
      <sprite src="icon/Item_29" x={-62} y={12} scale={0.8} />
      <Small text="每日5点刷新" x={-58} y={-38} />
      {Bar({ w: POINTS_BAR_WIDTH })}
      {Array.from({ length: BOXES }, (_, index) => [
        <node name={`box${index + 1}`} w={84} h={84} x={(POINTS_BAR_WIDTH * (index + 1)) / BOXES} y={16} button>
          <spine name="chest" src="effect/HuoYueBaoXiang" />
        </node>,
        <Text name={`lb_${index + 1}`} bold x={(POINTS_BAR_WIDTH * (index + 1)) / BOXES} y={-38} />,
      ])}
    </node>
    <node name="btnWarOrder" w={88} h={96} x={466} y={HEAD_Y + 10} button>
      <spine name="uiEft_richangzl" src="effect/uiEft_richangzl" y={6} />
      <Text text="战令" bold y={-48} />
    </node>
    <Cells name="scrollVIew" {...LIST}>
      <TaskRow w={ROW_WIDTH} cell={DailyItem}>
        {RowBar({ x: LEFT })}
      </TaskRow>
    </Cells>
  </node>
)

/**
 * The milestone popup is nested inside this page, last among its children so that it draws over
 * the list, and is therefore visible only while the page is active. Tapping the chest
 * HuoYueBaoXiang is how the sample reaches it. Its list is named UIScrollView, unlike the page's
 * own.
 */
const achievements = (
  <node name="chengjiu" use={Achievement} active={false}>
    <node name="jrhy" x={-496} y={HEAD_Y + 34}>
      <sprite name="icon" x={14} />
      <Text text="成就点" ax={0} x={36} />
      <Text name="lb_1" size={sizes.title} bold ax={0} x={108} />
    </node>
    <node name="jianli" x={-496} y={HEAD_Y - 20}>
      {Bar({ w: MILESTONE_BAR_WIDTH, h: 26 })}
      <Num name="lb_1" x={MILESTONE_BAR_WIDTH / 2} />
      <sprite name="dk_rcrw_qipao" src="ui/public#dk_common_tiaomuxuanzhong" mode="sliced" w={84} h={74} x={838} y={54}>
        <node name="content" scale={0.7} layout={REWARD_CELLS} />
      </sprite>
      <spine name="HuoYueBaoXiang" src="effect/HuoYueBaoXiang" w={90} h={90} x={948} y={20} button />
    </node>
    <Cells {...LIST}>
      <TaskRow w={ROW_WIDTH} cell={AchievementItem}>
        <Text name="lb_2" ax={0} x={LEFT + 124} y={17} />
        {RowBar({ x: LEFT })}
      </TaskRow>
    </Cells>
    <node name="chengjiujiangli" use={AchievementReward} active={false}>
      <Backdrop name="blackBg" />
      <Panel title="成就点奖励" w={MILESTONES_SIZE[0]} h={MILESTONES_SIZE[1]} />
      <Text name="lb" bold y={200} />
      <Cells name="UIScrollView" w={650} h={430} y={-42}>
        <Row w={640} h={96} use={AchievementRewardItem}>
          <Text name="lb" size={sizes.large} bold ax={0} x={-294} />
          <node name="content" x={40} scale={0.82} layout={REWARD_CELLS} />
          <sprite name="dk_common_bqk" src="ui/public#bq_common_yilingqu" x={226} />
          <Btn name="btn" text="" tone="grey" w={140} h={52} x={226} />
        </Row>
      </Cells>
      <Close of={MILESTONES_SIZE} />
    </node>
  </node>
)

/**
 * The info paper and the narrowed list share the area of LIST: the paper spans x -512 to -232 and
 * the list -221 to 513. The overrides w and x must follow the spread, or the shared width would
 * win. Caption lines step down by 44, at y 180, 136 and 92, in the order the keys are written. The
 * one child of content is the pattern for reward boxes, which the sample finds under task ids such
 * as 22001.
 */
const guild = (
  <node name="xianmeng" use={GuildTask} active={false}>
    <node name="reward" x={-380} y={HEAD_Y}>
      <Text name="lb_1" size={sizes.title} bold x={-72} y={10} />
      <Small text="每周一5点刷新" x={-68} y={-38} />
      {Bar({ name: 'progressBar', w: WEEK_BAR_WIDTH })}
      <node name="content">
        <node w={76} h={76} y={14}>
          <node name="reward" scale={0.78} />
          <Text name="lb_1" bold y={-54} />
        </node>
      </node>
    </node>
    <Paper name="info" w={280} h={LIST.h} x={-372} y={LIST.y}>
      {Object.entries({ lb_jab: '我的职位：', lb_add: '福利加成：', lb_yue: '本周活跃：' }).map(
        ([name, caption], line) => [
          <Text text={caption} ax={0} x={-116} y={180 - 44 * line} />,
          <Text name={name} bold ax={0} x={-8} y={180 - 44 * line} />,
        ],
      )}
      <node name="reward" y={10}>
        <Text text="仙盟总福利" />
        <Text name="lb_1" size={sizes.title} bold y={-40} />
      </node>
      <Knob name="dk_dymj_ckxq" src="btn_common_yulan" x={96} y={10} scale={0.8} />
      <Rich name="rt1" size={sizes.small} lineHeight={26} w={232} ay={1} y={-76} />
    </Paper>
    <Cells {...LIST} w={734} x={146}>
      <TaskRow w={726} cell={GuildTaskItem}>
        <Progress w={320} h={22} x={-177} y={-22} />
        <Num name="lb_2" x={-177} y={-22} />
      </TaskRow>
    </Cells>
  </node>
)

/**
 * Tabs are placed before the panel, so the panel covers their inner edge: a tab 108 wide centred
 * at 586 starts at 532, while the panel reaches 538. The column is anchored at its top and grows
 * downwards. The order of the words fixes the names btn1 to btn3, and the sample taps btn3 for the
 * guild page.
 */
export default (
  <node use={Daily}>
    <Backdrop />
    <node name="cebian" x={586} y={270} ay={1} layout={{ kind: 'column', gap: 10, resize: true }}>
      {['日 常', '成 就', '仙 盟'].map((words, index) => (
        <sprite name={`btn${index + 1}`} mode="sliced" w={108} h={66} button={{ zoom: 0.97 }}>
          <label name="lb" text={words} size={sizes.large} bold x={2} />
          <RedDot of={[102, 62]} />
        </sprite>
      ))}
    </node>
    <Panel title="任务" w={SIZE[0]} h={SIZE[1]} />
    <Close of={SIZE} />
    {daily}
    {achievements}
    {guild}
    <sprite name="icon_huoyuedu" src="icon/Item_29_xiao" active={false} />
  </node>
)
