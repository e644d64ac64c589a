/*
 * Lays out the pass page: a side panel with the attempt count, a head with the task and all
 * rewards, and a table whose rows are the free and the paid track and whose columns are the steps.
 * `ActivityTemplate` is attached to the whole page, `ActivityTemplateItem` to a step and to the
 * special one on the right. Positions derive from the constants at the top. Names such as `tipLbl`
 * and `btnUpgrade` are also the paths by which the samples find the nodes.
 */
import { gold, sizes, text } from '#art/style.ts'
import type { Piece } from '#engine'
import { Btn, Cells, FILL, List, Num, Plate, PriceNum, Small, Text, TitleBar } from '#kit'
import { ActivityTemplate } from '#modules/activity/ActivityTemplate.ts'
import { ActivityTemplateItem } from '#modules/activity/ActivityTemplateItem.ts'

const art = (name: string) => `ui/ActivityTemplate#${name}`

/** The column on the left, and the page beside it. */
const SIDE = { x: -538, w: 184 }
/**
 * The item subtracts it to be placed in page terms: 244 - 117 = 127 inside the panel lands at y
 * 244 on the page.
 */
const SIDE_Y = 117
const PAGE = { x: 96, w: 1060 }
/** From the left: the names of the tracks, the steps, the next special one. */
const TRACKS = { x: -388, w: 90 }
const STEPS = { x: 44, w: 770 }
/**
 * The columns follow each other across the page: tracks end at -343, steps run from -341 to 429,
 * and this one from 438 to 626.
 */
const SPECIAL = { x: 532, w: 188 }
const BODY = { y: -66, h: 324 }
/**
 * 770 / 120 gives about 6.4 cells in view, so the last one is cut off and shows that the row
 * scrolls on.
 */
const CELL = { w: 120, h: BODY.h }
/** Heights of the three bands of a step, from the middle of its cell. */
const FREE = 108
const BAR = 46
/**
 * Tracks, steps and the special cell share the middle of `BODY`, so one offset lines up a band
 * across them; change it here, not in a single column.
 */
const PAID = -66
const HEAD = 200
const BUTTONS = -284

const frame = (name: string, size: { w: number; h: number }) => <sprite src={art(name)} mode="sliced" {...size} />

/** The rewards of a step, for an `ActivityTemplateItem`. */
const rewards = (): Piece[] => [
  <node name="reward1" y={FREE} scale={0.84} layout={{ kind: 'row', gap: 4, across: 'center', resize: true }} />,
  <node name="reward2" y={PAID} scale={0.84} layout={{ kind: 'column', gap: 8, across: 'center', resize: true }} />,
]

const side = (
  <sprite name="menuGroup" src="ui/Pay#dk_cebian" mode="sliced" {...SIDE} y={SIDE_Y} h={336}>
    <sprite name="item" src="ui/Pay#dk_yeqian_xuanzhong" mode="sliced" w={164} h={62} y={244 - SIDE_Y}>
      <label name="nameLbl" size={sizes.large} bold outline="#b0630d" w={140} h={40} fit="shrink" />
    </sprite>
  </sprite>
)

const count = [
  <sprite src={art('dk_cishu')} x={SIDE.x} y={80} />,
  <Small on="ink" text="当前挑战次数" x={SIDE.x} y={142} />,
  <Num name="countLbl" size={sizes.banner} x={SIDE.x} y={80} />,
]

const head = [
  <Plate x={PAGE.x - 262} y={HEAD + 48} w={520} h={40} />,
  <Text name="tipLbl" on="ink" bold size={sizes.large} x={PAGE.x - 262} y={HEAD + 48} w={490} h={36} fit="shrink" />,
  <Text on="ink" text="全部奖励" x={-386} y={HEAD - 20} />,
  <List
    name="scrollView2"
    sideways
    x={-78}
    y={HEAD - 22}
    w={500}
    h={88}
    flow={{ kind: 'row', gap: 8, across: 'center', resize: true }}
  />,
]

/**
 * Starts hidden. The negative gap in `discount` makes neighbouring sprites overlap by 11.
 */
const upgrade = (
  <Btn name="btnUpgrade" tone="red" x={416} y={HEAD + 8} w={236} h={76} active={false}>
    <Num name="caption" text="解锁豪华奖励" size={sizes.body} y={17} />
    <PriceNum name="label" y={-13} />
    <sprite src={art('bq_chaozhi')} x={96} y={46}>
      <Num text="超值" size={sizes.body} x={-40} y={1} />
    </sprite>
    <node
      name="discount"
      x={118}
      y={47}
      layout={{ kind: 'row', gap: -11, across: 'center', align: 'center', resize: true }}
    >
      <sprite />
    </node>
  </Btn>
)

const tracks = (
  <node name="left" x={TRACKS.x} y={BODY.y}>
    <sprite src={art('dk_mianfei')} mode="sliced" y={FREE} w={TRACKS.w} h={92}>
      <Num text="免费" size={sizes.large} />
    </sprite>
    <sprite name="btnLuxury" src={art('dk_haohua')} mode="sliced" y={PAID} w={TRACKS.w} h={184} button={{ zoom: 0.97 }}>
      <Num text="豪华" size={sizes.large} color={gold.pale} />
    </sprite>
  </node>
)

/**
 * The fill is anchored left at -60, half the cell's width, and starts at width 0, so it grows
 * rightwards. With no gap between cells, the bars of neighbours join into one line.
 */
const steps = (
  <Cells sideways gap={0} {...STEPS} y={BODY.y} h={BODY.h}>
    <node name="cell" {...CELL} use={ActivityTemplateItem}>
      {frame('dk_tiaomu', { w: CELL.w - 6, h: CELL.h })}
      <sprite name="specialImg" src={art('dk_tiaomuteshu')} mode="sliced" w={CELL.w - 6} h={CELL.h} />
      <sprite src="ui/public#btn_common_jdtx1" mode="sliced" y={BAR} w={CELL.w} h={16} />
      <sprite name="progress" src="ui/public#btn_common_jdtx2" mode="sliced" ax={0} x={-60} y={BAR} w={0} h={10} />
      <sprite src={art('dk_jiedian')} mode="sliced" y={BAR} w={78} h={30} />
      <Num name="lab" size={sizes.body} y={BAR} />
      {rewards()}
    </node>
  </Cells>
)

/**
 * Uses the same component as a step, so `lab`, `specialImg`, `reward1` and `reward2` must keep
 * their names in both; this cell has no `progress`.
 */
const special = (
  <sprite name="right" src={art('dk_dajiang')} mode="sliced" {...SPECIAL} y={BODY.y} h={BODY.h} active={false}>
    <node name="item" w={CELL.w} h={CELL.h} use={ActivityTemplateItem}>
      <sprite name="specialImg" src={art('bq_dajiang')} x={-60} y={144} />
      <sprite src={art('dk_jiedian')} mode="sliced" y={BAR} w={110} h={30} />
      <Num name="lab" size={sizes.body} color={text.titleOnInk} y={BAR} />
      {rewards()}
    </node>
  </sprite>
)

/**
 * `bg` stands first, beneath the rest. `count` follows `side` because it lies on that panel, which
 * spans y -51 to 285.
 */
export default (
  <node widget={FILL} use={ActivityTemplate}>
    <sprite name="bg" w={1680} h={720} blocks />
    {side}
    {count}
    <Btn name="goBtn" text="前往挑战" tone="blue" x={SIDE.x} y={-4} w={156} h={56} size={sizes.body} />
    {head}
    {upgrade}
    {tracks}
    {steps}
    {special}
    <Plate x={-260} y={BUTTONS} w={340} h={36} />
    <rich name="timeLbl" size={sizes.body} color={text.onInk} x={-260} y={BUTTONS} />
    <Btn name="btnOneKey" text="一键领取" x={PAGE.x} y={BUTTONS} w={230} h={66} />
    <TitleBar text="" />
  </node>
)
