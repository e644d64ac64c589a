/*
 * Lays out the task screen in three parts: a wheel of stages on the left, the chosen stage's
 * reward in the middle and its tasks on the right. TianDaoTask drives the whole, while the wheel,
 * its tabs and the task rows have classes of their own. The middle and both faces of the right
 * part start inactive, so nothing of a stage shows until one has been chosen. The effect layer
 * lies after everything else and blocks input while it is active.
 */
import { jade, sizes, text } from '#art/style.ts'
import { Btn, Cells, FILL, Heading, Num, PageTitle, Paper, Plate, RedDot, Row, RuleKnob, Slate, Text } from '#kit'
import { CircularScrollView2 } from '#koru/ui/CircularScrollView2.ts'
import { Bar, REWARD_CELLS } from '#modules/Daily/pieces.tsx'
import { TianDaoTask } from '#modules/tianDaoTask/TianDaoTask.ts'
import { TITLE_BAR_WIDTH, TianDaoTaskItem } from '#modules/tianDaoTask/TianDaoTaskItem.ts'
import { TianDaoTaskTabItem } from '#modules/tianDaoTask/TianDaoTaskTabItem.ts'

/**
 * Shared by btnGo and btnGet, which take the same place in a row; the claimed mark uses its x as
 * well.
 */
const ROW_BUTTON = { x: 172, w: 108, h: 50, size: sizes.body }
/**
 * The const assertion keeps 'row' and 'center' as literal types through the spreads. The reward
 * line overrides the gap with 0.
 */
const inRow = { kind: 'row', gap: 8, across: 'center', resize: true } as const

/**
 * tabItem is an inactive pattern. The sample taps tabItem3, which is not laid out here, so the
 * numbered tabs come into being at run time and their parts must keep these names.
 */
const wheel = (
  <node name="zhuanPan" x={-700} y={-24} w={680} h={620} use={CircularScrollView2}>
    <sprite src="ui/tianDaoTask#img_tdzl_zhuanpan" y={6} />
    <node name="tabItem" w={120} h={116} active={false} use={TianDaoTaskTabItem}>
      <sprite name="selected" src="ui/tianDaoTask#dk_tdzl_xuanzhong" y={8} />
      <sprite name="icon" w={88} h={88} y={8} />
      <sprite name="tag" src="ui/public2#dk_common_chenghao0" y={-42} scale={0.9}>
        <label name="name" size={sizes.body} bold outlineWidth={3} w={110} h={30} fit="shrink" />
      </sprite>
      <sprite name="gou" src="ui/public#img_common_gou" x={36} y={36} />
    </node>
  </node>
)

/**
 * hero and gubao occupy the same spot, one for each kind of reward, so they should not show
 * together. The four bonus lines fill two columns: n = 0 and 1 go to x -184 and 16 at y -278, n =
 * 2 and 3 to the same columns at y -310.
 */
const middle = (
  <node name="middle" x={-136} active={false}>
    <node name="hero" w={260} h={340} y={50}>
      <spine name="spine" y={-130} scale={0.76} />
    </node>
    <node name="gubao" w={260} h={260} y={50}>
      <spine src="effect/uiEft_tdzl_gubao" animation="animation" loop />
      <sprite name="img" w={220} h={220} />
    </node>
    <label name="name" font="ttf/CTKaiTiSJ" size={52} outline="#1b1714" outlineWidth={3} y={280} />
    <Text on="ink" name="desc" y={234} />
    <Slate w={440} h={206} y={-238} />
    <node name="reward" y={-164} layout={{ ...inRow, gap: 0 }}>
      <Text on="ink" text="传承奖励：" size={sizes.large} />
      <Text name="name" size={sizes.large} bold />
    </node>
    <node name="tags" y={-202} layout={inRow}>
      {[1, 2, 3].map(n => (
        <sprite name={`tag${n}`} mode="sliced" w={115} h={28}>
          <label name="lb" size={sizes.small} />
        </sprite>
      ))}
    </node>
    <Heading on="ink" text="传承属性" w={400} y={-242} />
    {[0, 1, 2, 3].map(n => (
      <Text on="ink" name={`item${n + 1}`} ax={0} x={n % 2 ? 16 : -184} y={n < 2 ? -278 : -310} />
    ))}
  </node>
)

/**
 * task and lock are alternatives, as are achieved and progress at y 262. has ends at x -110 and
 * need starts at -108, so the two read as one fraction such as 0/4 whatever their lengths. In a
 * row, the number is centred on the bar: the bar starts at -218, so its middle is half its width
 * further on. Rewards are anchored at their right edge, x 104, and grow leftwards, clear of the
 * button that begins at 118.
 */
const right = (
  <Paper name="right" w={510} h={660} x={370} y={-12}>
    <node name="task" active={false}>
      <Text name="achieved" text="已达成" size={sizes.banner} bold color={jade.base} y={262} />
      <node name="progress" y={262}>
        <Text name="has" size={sizes.banner} bold color={text.good} ax={1} x={-110} />
        <Text name="need" size={sizes.title} ax={0} x={-108} y={-4} />
        <Text text="任务可得" size={sizes.large} bold x={10} y={-4} />
        <node name="reward" x={126} />
      </node>
      <Heading text="传承任务" w={470} y={194} />
      <Cells name="scrollView" w={480} h={484} y={-72}>
        <Row w={476} h={112} use={TianDaoTaskItem}>
          <Text name="name" bold ax={0} x={-218} y={20} w={200} h={54} align="left" fit="shrink" />
          <node name="content" ax={1} x={104} y={18} scale={0.7} layout={REWARD_CELLS} />
          {Bar({ w: TITLE_BAR_WIDTH, x: -218, y: -30 })}
          <Num name="progress" x={TITLE_BAR_WIDTH / 2 - 218} y={-30} />
          <Btn name="btnGo" text="前往" tone="blue" {...ROW_BUTTON} />
          <Btn name="btnGet" text="领取" {...ROW_BUTTON}>
            <RedDot of={[ROW_BUTTON.w, ROW_BUTTON.h]} active />
          </Btn>
          <sprite name="geted" src="ui/public#bq_common_yilingqu" x={ROW_BUTTON.x} />
        </Row>
      </Cells>
    </node>
    <node name="lock" active={false}>
      <sprite src="ui/public#img_common_suo" scale={2} y={50} />
      <Text text="完成上一阶传承后解锁" size={sizes.large} color={text.softOnPaper} y={-30} />
    </node>
  </Paper>
)

/**
 * Inside effect everything but the clouds starts inactive, so each step switches on what it needs.
 * effectBtnNode fills the screen, not just the strip with the text.
 */
export default (
  <node use={TianDaoTask} widget={FILL}>
    <sprite src="tiandao/bg" blocks />
    {wheel}
    {middle}
    {right}
    <PageTitle text="天道之力" />
    <RuleKnob name="btnInfo" title="天道之力" />
    <spine name="firstEffect" src="effect/uiEft_tdzl_kaichang" active={false} />
    <node name="effect" widget={FILL} blocks active={false}>
      <sprite name="fengyin" src="tiandao/fengyin" active={false} />
      <spine name="seal" src="effect/uiEft_tdzl_fengyin" active={false} />
      <node name="effectBtnNode" widget={FILL} active={false}>
        <Plate w={420} h={46} y={-280}>
          <Text on="ink" text="点击破除封印" size={sizes.large} />
        </Plate>
      </node>
      <spine name="rise" src="effect/uiEft_tdzl_jinjie" active={false} />
      <spine name="clouds" src="effect/uiEft_tdzl_yun" />
    </node>
  </node>
)
