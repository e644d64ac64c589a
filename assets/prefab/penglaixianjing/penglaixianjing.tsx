/*
 * Builds the Penglai screen: a map with its counters and entry buttons, and above it the windows
 * that the map's events and buttons open. `EventSheet` gives the event windows a common frame, and
 * small helpers such as `loot` and `health` fill in parts that recur. The windows all start
 * inactive, and many of them reuse the same child names, so a node is found by its path from the
 * window down. `ExpeditionMap` and `Penglaixianjing` sit together on the root and share this one
 * tree.
 */
import { sizes, text } from '#art/style.ts'
import type { NodeProps, Piece } from '#engine'
import {
  Backdrop,
  Btn,
  Close,
  Empty,
  FILL,
  Heading,
  Knob,
  Line,
  List,
  Num,
  ON_BUTTON,
  Panel,
  Plate,
  PriceNum,
  Progress,
  Small,
  Text,
  TitleBar,
} from '#kit'
import { ExpeditionMap } from '#modules/penglai/ExpeditionMap.ts'
import { Penglaixianjing } from '#modules/penglai/Penglaixianjing.ts'
import type { Child } from '#src/prefab/jsx.ts'

/**
 * Turns a frame name into its atlas path: `btn_plxj_hero` becomes
 * `ui/penglaixianjing#btn_plxj_hero`.
 */
const art = (frame: string) => `ui/penglaixianjing#${frame}`
/**
 * For lines that mix words and icons, such as a cost: the parts follow each other with a gap of 6,
 * so a longer number moves its neighbours instead of covering them.
 */
const ROW = { kind: 'row', gap: 6, across: 'center', resize: true } as const
/**
 * Width of a full health bar. Its trough is 6 wider, a rim of 3 at each end.
 */
const BAR = 207

/**
 * Inactive and outside the `map` node, which starts empty. The tap area is `item`, raised by 52 to
 * where the figure stands, not the platform under it. `skt` names no source here, unlike the glow
 * above it.
 */
const tile = (
  <sprite name="dk_plxj_taizi1" src={art('dk_plxj_taizi1')} w={200} h={150} active={false}>
    <spine name="uiEft_penglai" src="effect/uiEft_penglai" animation="uiEft_penglai" loop y={26} />
    <node name="item" w={150} h={120} y={52} button={{ zoom: 0.94 }}>
      <spine name="skt" y={6} />
    </node>
  </sprite>
)

/**
 * Slots are counted back from the right: 1, 2 and 3 stand at x -368, -184 and 0. At 170 wide they
 * leave 14 between them, and the last one marks the group's own position.
 */
const currency = (slot: number) => (
  <sprite name={`item${slot}`} src="ui/public#dk_purse" mode="sliced" w={170} h={36} x={184 * (slot - 3)}>
    <sprite name="icon" x={-70} />
    <Text name="num" on="ink" w={86} h={30} x={-4} fit="shrink" />
    <Knob name="btn_common_huobijia" src="btn_common_huobijia" x={68} scale={0.8} />
  </sprite>
)

/**
 * `name` serves as both the node's name and its picture frame, so renaming one means renaming the
 * other.
 */
const entry = (name: string, caption: string, x: number) => (
  <Knob name={name} src={art(name)} x={x}>
    <Num text={caption} size={sizes.body} y={-44} />
  </Knob>
)

/** The sheet of an event: its sign, its name and its story, and below them whatever is its own. */
function EventSheet({
  name,
  w,
  h,
  tall = 190,
  children,
}: {
  name: string
  w: number
  h: number
  /**
   * Room for the story at the top; the text gets 60 less, so the default gives it 130.
   */
  tall?: number
  children?: Child
}): Piece {
  // The panel is centred, so its upper edge is half its height. Counting from there keeps the head
  // alike in sheets of any size: for a height of 580 the title stands at 265 and the text starts
  // at 206.
  const top = h / 2
  // The content goes into `info`, beside the backdrop, which is why paths read like
  // `shop/info/item1`.
  return (
    <node name={name} active={false}>
      <Backdrop name="blackBg" />
      <node name="info" w={w} h={h}>
        <Panel title="" w={w} h={h} />
        <label name="title" size={sizes.title} bold color={text.titleOnInk} y={top - 25} />
        <spine name="icon" x={-w / 2 + 90} y={top - 130} scale={1.15} />
        <Text
          name="lb"
          ax={0}
          ay={1}
          x={-w / 2 + 170}
          y={top - 84}
          w={w - 220}
          h={tall - 60}
          fit="wrap"
          align="left"
          valign="top"
        />
        {children}
        <Close of={[w, h]} />
      </node>
    </node>
  )
}

/**
 * Heading and row come as siblings, to be put straight into a sheet. The row hangs 62 below the
 * heading and starts empty; its items are reached by number, as in `baoxiang/info/items/0`.
 */
const loot = (y: number) => [
  <Heading text="掉落奖励" w={520} y={y} />,
  <node
    name="items"
    y={y - 62}
    h={86}
    scale={0.92}
    layout={{ kind: 'row', gap: 12, across: 'center', resize: true }}
  />,
]

/** The bar is as long as the health that is left; `scaleX` fits it to its place. */
const health = ({ x = 0, y = 0, scaleX = 1 }: NodeProps) => [
  <sprite
    src="ui/public#btn_common_jdtx1"
    mode="sliced"
    w={BAR + 6}
    h={16}
    ax={0}
    x={x - 3 * scaleX}
    y={y}
    scaleX={scaleX}
  />,
  <sprite
    name="btn_common_jdtx2"
    src="ui/public#btn_common_jdtx2"
    mode="sliced"
    w={BAR}
    h={10}
    ax={0}
    x={x}
    y={y}
    scaleX={scaleX}
  />,
]

/**
 * One piece used in two windows: the guards take it as it is, while the roster spreads it into a
 * copy with a place of its own, which leaves this one unchanged.
 */
const fallen = <sprite name="bq_plxj_yizhenwang" src="ui/embattle1#bq_plxj_yizhenwang" />

/**
 * Heroes stand at x -198, -66 and 66, with the treasure at 200. Their bars are drawn at half
 * scale: the fill runs 103.5 from -52, and the trough begins 1.5 before it, as `health` scales the
 * rim too. `btnChallange` and `btnCrush` share one place, so just one of them should show.
 */
const guards = (
  <EventSheet name="lanluyaosou" w={640} h={580}>
    <node name="embattle" y={30}>
      {[1, 2, 3].map(slot => (
        <node name={`hero${slot}`} x={132 * slot - 330}>
          <node name="head" />
          {health({ x: -52, y: -62, scaleX: 0.5 })}
          {fallen}
        </node>
      ))}
      <node name="gubao" x={200} w={90} h={90} button>
        <sprite src="ui/public#dk_slot" />
        <sprite name="icon" w={74} h={74} />
        <Small text="神器" y={-60} />
      </node>
    </node>
    {loot(-74)}
    <Btn name="btnChallange" text="挑战" y={-244} />
    <Btn name="btnCrush" text="碾压" y={-244} />
  </EventSheet>
)

/**
 * The plainest sheet: the common frame with the loot row and one button to open the chest.
 */
const chest = (
  <EventSheet name="baoxiang" w={600} h={440}>
    {loot(10)}
    <Btn name="pulic_btn_yellow" text="打开" y={-172} />
  </EventSheet>
)

/**
 * Cards stand at x -243, -81, 81 and 243, 12 apart. Every card carries its own selection frame, 4
 * larger on each side, and its own button for a closer look inside the card's tap area. The button
 * to hire belongs to the sheet and stands for whichever card is chosen.
 */
const tavern = (
  <EventSheet name="guyongdian" w={720} h={520}>
    <node name="hero" y={-30}>
      {[1, 2, 3, 4].map(slot => (
        <sprite
          name={`hero${slot}`}
          src="ui/public#dk_common_tiaomu"
          mode="sliced"
          w={150}
          h={220}
          x={162 * slot - 405}
          button={{ zoom: 0.98 }}
        >
          <node name="wupin" y={48} />
          <Small text="战力" y={-16} />
          <Text name="fight" bold y={-40} />
          <Btn name="pulic_btn_green" text="查看" tone="blue" w={104} h={42} size={sizes.body} y={-80} />
          <sprite name="dk_common_xuanzhong" src="ui/public#dk_common_xuanzhong" mode="sliced" w={158} h={228} />
        </sprite>
      ))}
    </node>
    <Btn name="pulic_btn_yellow" text="雇佣" y={-208} />
  </EventSheet>
)

/**
 * Options stand at y 28, -72 and -172. In contrast to the tavern's cards they share one selection
 * frame, which comes after them and has to be moved to the chosen row. The description hangs from
 * the top of its 48 high window (y 24, half of that), so a long text grows downwards under the
 * mask and can be scrolled.
 */
const altar = (
  <EventSheet name="qianghuadaoju" w={680} h={600}>
    <Heading text="选择一个道具" w={580} y={96} />
    {[1, 2, 3].map(option => (
      <sprite
        name={`t${option}`}
        src="ui/public#dk_common_tiaomu"
        mode="sliced"
        w={590}
        h={92}
        y={128 - 100 * option}
        button={{ zoom: 0.98 }}
      >
        <sprite name="quality" x={-244} w={76} h={76} />
        <sprite name="icon_hun" x={-244} w={64} h={64} />
        <Text name="name" bold color={text.titleOnPaper} ax={0} x={-194} y={26} />
        <node name="descScrv" x={46} y={-16} w={480} h={48} scroll={{ vertical: true, horizontal: false }}>
          <node name="view" w={480} h={48} mask>
            <label
              name="content"
              size={sizes.small}
              color={text.onPaper}
              ay={1}
              y={24}
              w={480}
              fit="wrap"
              align="left"
            />
          </node>
        </node>
      </sprite>
    ))}
    <sprite name="dk_common_tiaomuxuanzhong" src="ui/public#dk_common_xuanzhong" mode="sliced" w={600} h={102} />
    <Btn name="pulic_btn_yellow" text="参悟" y={-256} />
  </EventSheet>
)

/**
 * Wares stand at x -258, -86, 86 and 258. The discount is split at the tag's middle: the number
 * ends at -42 and its sign starts at -40, so they stay together whatever the number's length.
 * `pulic_btn_yellow` occurs in every ware as the price button and once more on the sheet as the
 * way onward; the path tells them apart.
 */
const bazaar = (
  <EventSheet name="shop" w={760} h={520}>
    {[1, 2, 3, 4].map(slot => (
      <sprite
        name={`item${slot}`}
        src="ui/public#dk_common_tiaomu"
        mode="sliced"
        w={160}
        h={210}
        x={172 * slot - 430}
        y={-26}
      >
        <sprite name="dk_plxj_dazebiaoqian" src={art('dk_plxj_dazebiaoqian')} x={-42} y={88} />
        <Num name="zhe" ax={1} x={-42} y={88} />
        <Num name="label" text="折" ax={0} x={-40} y={88} />
        <Btn name="pulic_btn_yellow" tone="red" w={136} h={50} y={-68} layout={ON_BUTTON}>
          <sprite name="icon_yuanbao" />
          <PriceNum name="label" />
        </Btn>
      </sprite>
    ))}
    <Btn name="pulic_btn_yellow" label="label" text="前往" y={-206} />
  </EventSheet>
)

/** Hangs from its upper edge: the text takes the place of the button where there is none. */
const story = (
  <node name="fuhuo" active={false}>
    <Backdrop name="blackBg" />
    <node name="info" y={210}>
      <Panel title="" w={560} h={420} y={-210} />
      <label name="title" size={sizes.title} bold color={text.titleOnInk} y={-25} />
      <spine name="icon" y={-124} scale={1.3} />
      <Text name="lb" y={-246} w={460} h={90} fit="wrap" />
      <Line name="dk_common_fgx" w={480} y={-318} />
      <Btn name="pulic_btn_yellow" text="前往" y={-366} />
      <Close of={[560, 420]} y={-210} />
    </node>
  </node>
)

/**
 * Three cards of 255 with two gaps of 10 make 785, which fits the list's 800. The health bar
 * starts at -104, so its full 207 is centred in the card. The inner `fuhuo` asks for the price of
 * a revival; it lives under `hero` and is not the `fuhuo` on the root, which tells a story. Being
 * the last child, it covers the roster when shown.
 */
const roster = (
  <node name="hero" active={false}>
    <Backdrop name="blackBg" />
    <Panel title="探索队伍" w={860} h={580} />
    <List w={800} h={410} y={18} flow={{ kind: 'grid', gap: 10, resize: true }}>
      <sprite name="item" src="ui/public#dk_common_tiaomu" mode="sliced" w={255} h={130} button={{ zoom: 0.98 }}>
        <node name="wupin" x={-70} y={12} />
        <sprite
          name="dk_common_xuanzhong"
          src="ui/public#dk_common_xuanzhong"
          mode="sliced"
          w={100}
          h={100}
          x={-70}
          y={12}
        />
        <Text name="name" bold x={46} y={4} w={136} h={34} fit="shrink" />
        {{ ...fallen, props: { ...fallen.props, x: 46, y: -26 } }}
        <sprite name="bq_plxj_zhu" src="ui/embattle1#bq_plxj_zhu" x={100} y={40} />
        {health({ x: -104, y: -50 })}
      </sprite>
    </List>
    <Btn name="pulic_btn_yellow" text="复活英雄" y={-238} />
    <Close of={[860, 580]} />
    <node name="fuhuo" active={false}>
      <Backdrop name="blackBg" />
      <Panel title="复活英雄" w={560} h={320} />
      <node name="labs" y={50} h={34} layout={ROW}>
        <Text text="消耗" />
        <sprite name="itemIcon" />
        <Text name="lab2" />
      </node>
      <node name="has" y={-8} h={34} layout={ROW}>
        <Small text="当前拥有" size={sizes.body} />
        <sprite name="itemIcon" />
        <Small name="lab4" size={sizes.body} />
      </node>
      <Btn name="pulic_btn_green" tone="zi" text="取消" x={-110} y={-104} />
      <Btn name="pulic_btn_yellow" text="复活" x={110} y={-104} />
      <Close of={[560, 320]} />
    </node>
  </node>
)

/**
 * Five icons of 90 with gaps of 18 take 522 of the list's 560, so a sixth goes to the next line.
 * The `Empty` text is for a run that has gathered nothing yet.
 */
const learnt = (
  <node name="daoju" active={false}>
    <Backdrop name="blackBg" />
    <Panel title="已悟道言" w={620} h={400} />
    <List w={560} h={290} y={-20} flow={{ kind: 'grid', gap: 18, resize: true }}>
      <sprite name="item" src="ui/public#quality03" w={90} h={90} button={{ zoom: 0.95 }}>
        <sprite name="icon" w={76} h={76} />
      </sprite>
    </List>
    <Empty text="当前未收集到道具哦~" />
    <Close of={[620, 400]} />
  </node>
)

/**
 * `lab_2` takes the price, such as 50, and pushes the words after it along the row. `lab_1` tells
 * how many purchases are left.
 */
const staminaOffer = (
  <node name="buyTip" active={false}>
    <Backdrop name="blackBg" />
    <Panel title="体力购买" w={540} h={310} />
    <node name="labs" y={42} h={34} layout={ROW}>
      <Text text="是否消耗" />
      <sprite name="icon" />
      <Text name="lab_2" bold />
      <Text text="购买体力？" />
    </node>
    <Small name="lab_1" y={-8} />
    <Btn name="ok" text="确认" y={-96} />
    <Close of={[540, 310]} />
  </node>
)

/**
 * Not placed on the root: `shop` below appends it to the children of `bazaar`. Even when active,
 * it can be seen only while the shop is open.
 */
const goodbye = (
  <node name="tip" active={false}>
    <Backdrop name="blackBg" />
    <Panel title="提示" w={560} h={280} />
    <Text text="是否确定要离开商店，继续前进？" y={20} />
    <Btn name="cancel" tone="zi" text="取消" x={-110} y={-80} />
    <Btn name="ok" text="确认" x={110} y={-80} />
    <Close of={[560, 280]} />
  </node>
)

/** The shop's question belongs to its panel. */
const shop = { ...bazaar, children: [...bazaar.children, goodbye] }

/**
 * The bar is 360 wide around x 16, so it runs from -164 to 196. The chests stand at -44, 76 and
 * 196, which is one third, two thirds and the very end of it; a change to the bar's width or place
 * has to be carried into their formula.
 */
const progress = (
  <node name="jindutiao" x={-330} y={262}>
    <Plate w={560} h={92} x={4} />
    <Num text="探索奖励" size={sizes.body} x={-216} />
    <Progress name="groove" w={360} x={16} y={-16} tone="gold" bar="jdt_plxj_jljd1" />
    {[1, 2, 3].map(box => (
      <spine
        name={`HuoYueBaoXiang${box}`}
        src="effect/HuoYueBaoXiang"
        w={64}
        h={64}
        x={16 - 180 + 120 * box}
        y={12}
        scale={0.72}
        button
      />
    ))}
  </node>
)

/**
 * Order is depth here: background, map, counters and the finish notice come first and the windows
 * last, so an open window with its backdrop covers the rest. The `timer` node and the number
 * inside it have the same name, hence the path `timer/timer`.
 */
export default (
  <node widget={FILL} use={[ExpeditionMap, Penglaixianjing]}>
    <sprite name="bg_plxj_beijing" src="imgs/penglai" blocks />
    <node name="map" />
    {tile}
    <spine name="UI_linger_1" src="effect/UI_linger" animation="1dang_1" loop active={false} scale={0.62} />
    <TitleBar text="蓬莱仙境" />
    {progress}
    <node name="timer" x={-500} y={-326}>
      <Plate w={260} h={34} />
      <Small on="ink" text="刷新时间:" ax={1} x={-4} />
      <Num name="timer" size={sizes.body} ax={0} x={6} />
    </node>
    <node name="btns" x={570} y={-286}>
      {entry('btn_plxj_hero', '队伍', -220)}
      {entry('btn_plxj_qianghua', '道言', -110)}
      {entry('btn_plxj_shop', '商店', 0)}
    </node>
    <node name="huobi" x={540} y={330}>
      {[1, 2, 3].map(currency)}
    </node>
    <node name="PenglaiFinishTip" active={false}>
      <Plate w={760} h={220} />
      <Text on="ink" size={sizes.title} text="记得领取探索奖励呦！" y={30} />
      <Text on="ink" text="蓬莱仙境刷新时间:" ax={1} x={40} y={-30} />
      <Num name="lab_timer" size={sizes.large} ax={0} x={50} y={-30} />
    </node>
    {guards}
    {chest}
    {tavern}
    {altar}
    {story}
    {shop}
    {roster}
    {learnt}
    {staminaOffer}
  </node>
)
