/*
 * Lays out the main task screen: the current stage with its reward on the left, its tasks on the
 * right, and a reward preview on top. The pieces used twice, such as bars, reward rows and the
 * claimed badge, are built by small helpers. info, empty and the preview all start inactive, so
 * MainTask decides what appears.
 */
import { gold, sizes, text } from '#art/style.ts'
import { Backdrop, Btn, Cells, Close, Knob, List, Num, Panel, Row, Slate, Small, Text, Title } from '#kit'
import { MainTask, STAGE_BAR_WIDTH, TASK_BAR_WIDTH } from '#modules/maintask/MainTask.ts'
import { MainTaskRewardItem } from '#modules/maintask/MainTaskRewardItem.ts'

const SIZE = [1080, 580] as const
const PREVIEW = [720, 540] as const
/** The middle of the stage's side. */
const STAGE_X = -350

/**
 * Groove, fill and count are centred on x. The fill is anchored at x - width / 2 and starts at
 * width 0, so widening it up to width fills the groove but for a rim of 3. The widths come from
 * MainTask.ts, which keeps a full bar the same there and here.
 */
const bar = (width: number, x: number, y: number) => [
  <sprite src="ui/public#btn_common_jdtx1" mode="sliced" w={width + 6} h={22} x={x} y={y} />,
  <sprite name="bar" src="ui/public#btn_common_jdtx2" mode="sliced" ax={0} w={0} h={16} x={x - width / 2} y={y} />,
  <Num name="pro" x={x} y={y} />,
]

/**
 * Anchored left, so more rewards extend to the right of x; the row resizes with its children.
 */
const rewards = (x: number) => (
  <node name="content" ax={0} x={x} scale={0.85} layout={{ kind: 'row', gap: 10, across: 'center', resize: true }} />
)
const claimed = (x: number) => <sprite name="geted" src="ui/public#bq_common_yilingqu" x={x} />

/**
 * One task row, used as the list's only child. get, go and the claimed badge all sit at x 254 and
 * none starts hidden, so code has to leave just one visible for each task.
 */
const task = (
  <Row w={680} h={114}>
    <Text name="name" bold ax={0} x={-316} y={20} />
    {bar(TASK_BAR_WIDTH, -184, -20)}
    {rewards(-20)}
    <Btn name="get" text="领取" w={136} h={52} x={254} />
    <Btn name="go" text="前往" tone="blue" w={136} h={52} x={254} />
    {claimed(254)}
  </Row>
)

/**
 * cur has the row's own size and comes first, so the highlight lies under the texts and rewards.
 * The preview has its own backdrop and Close, apart from those of the screen.
 */
const preview = (
  <node name="reward" active={false}>
    <Backdrop name="bg" />
    <Panel title="奖励预览" w={PREVIEW[0]} h={PREVIEW[1]} />
    <Cells name="scrollview" w={670} h={452} y={-24}>
      <Row w={670} h={100} use={MainTaskRewardItem}>
        <Row name="cur" chosen w={670} h={100}>
          <Text text="进行中" bold color={text.good} x={250} />
        </Row>
        <Small name="chapter" ax={0} x={-306} y={18} />
        <Title name="name" size={sizes.large} ax={0} x={-306} y={-14} />
        {rewards(-90)}
        {claimed(250)}
      </Row>
    </Cells>
    <Close of={PREVIEW} />
  </node>
)

/**
 * The stage's get button and its progress bar share one place below the picture, so only one can
 * show at a time. The preview comes last in the tree to draw over the rest.
 */
export default (
  <node use={MainTask}>
    <Backdrop name="bg" />
    <Panel title="主线任务" w={SIZE[0]} h={SIZE[1]} />
    <node name="info" active={false}>
      <Slate w={330} h={486} x={STAGE_X} y={-24} />
      <spine src="effect/uiEft_dengjitisheng" animation="loop" loop x={STAGE_X} y={36} scale={0.7} />
      <Title name="chapter" on="ink" x={STAGE_X} y={184} />
      <sprite name="frame" mode="sliced" w={184} h={184} x={STAGE_X} y={36} />
      <sprite name="img" x={STAGE_X} y={36} scale={1.15} button />
      <Title name="name" on="ink" x={STAGE_X} y={-116} />
      <Num name="num" size={sizes.large} color={gold.light} x={STAGE_X + 70} y={-66} />
      <Small on="ink" text="完成本阶段全部任务即可获得" x={STAGE_X} y={-154} />
      <Knob name="btn_zhuxianrenwu_yulan" src="ui/main#an_zhuxian_yulan" x={STAGE_X + 124} y={184}>
        <Num text="预览" size={sizes.tiny} y={-26} />
      </Knob>
      <Btn name="get" text="领取奖励" w={200} x={STAGE_X} y={-214} />
      <node name="pro" x={STAGE_X} y={-214}>
        {bar(STAGE_BAR_WIDTH, 0, 0)}
      </node>
      <List name="scrollview" w={680} h={486} gap={10} x={172} y={-24}>
        {task}
      </List>
    </node>
    <Title name="empty" text="主线任务已全部完成" active={false} />
    <Close of={SIZE} />
    {preview}
  </node>
)
