/*
 * Lays out the battle pass page as three columns over one body: the track names, a scrolling strip
 * of levels, and a panel for the next big reward or the repeating box. The columns share BODY and
 * the band heights FREE, STRIP and PAID, so a track's name stays level with its rewards.
 * WarOrderActivity drives the page and WarOrderActivityItem a level's cell; both depend on the
 * node names, which also form the paths the samples read.
 */
import { gold, sizes, text } from '#art/style.ts'
import { Btn, Knob, Num, PassProgress, PassTrack, Plate, Rewards, Text, WelfareFrame } from '#kit'
import { claimMarks, PadLock, PaidReward } from '#modules/activity/passPieces.tsx'
import { WarOrderActivity } from '#modules/activity/WarOrderActivity.ts'
import { WarOrderActivityItem } from '#modules/activity/WarOrderActivityItem.ts'

const art = (name: string) => `ui/warOrderActivity#${name}`

/** From the left: the names of the tracks, the levels, the next big reward. */
const LEFT = { x: -486, w: 88 }
/**
 * Spans -440 to 334, between the left column's edge at -442 and the right panel's at 342. A change
 * to one width has to be carried into its neighbours.
 */
const LEVELS = { x: -53, w: 774 }
const RIGHT = { x: 436, w: 188 }
/**
 * Reaches from 49 down to -241, half of 290 either side of -96.
 */
const BODY = { y: -96, h: 290 }
const CELL = { w: 118, h: BODY.h }
/** Heights of the three bands of a level, from the middle of its cell. */
const FREE = 100
/**
 * Sits in the gap between the other two bands: the free plate ends at 100 - 43 = 57 and the paid
 * one starts at -62 + 81 = 19.
 */
const STRIP = 44
const PAID = -62
/**
 * Measured from the page's middle, unlike the three bands above. Buttons 62 high reach up to -251,
 * 10 below the body.
 */
const BUTTONS = -282

const header = [
  <sprite src={art('wz_shanhai')} x={-410} y={274} />,
  <Plate x={-186} y={270} w={236} h={34} />,
  <Text name="timeLbl" on="ink" x={-186} y={270} />,
  <PassProgress x={-310} y={202} w={370} length={1105} />,
  <Btn name="btnHuoYue" text="获取活跃" tone="blue" x={-444} y={132} w={150} h={52} size={sizes.body} />,
  <Text on="ink" text="获得每日活跃提升等级" ax={0} x={-354} y={132} />,
]

const grandPrize = (
  <Plate x={204} y={72} w={460} h={36}>
    <Num text="终极大奖 · 群英帖：任选一位传说英雄" size={sizes.body} color={text.titleOnInk} />
  </Plate>
)

/**
 * The paid plate is itself a button, while the free one is plain. The lock lies 46 below the
 * middle of the paid band.
 */
const tracks = (
  <node name="left" x={LEFT.x} y={BODY.y}>
    <sprite src={art('dk_zhanling_mianfei')} mode="sliced" y={FREE} w={LEFT.w} h={86}>
      <Num text="免费" size={sizes.large} />
    </sprite>
    <sprite name="btnLuxury" src={art('dk_zhanling_haohua')} mode="sliced" y={PAID} w={LEFT.w} h={162} button>
      <Num text="豪华" size={sizes.large} color={gold.pale} />
    </sprite>
    <PadLock x={0} y={PAID - 46} scale={0.7} />
  </node>
)

/**
 * The cell is the pattern for a level. Its ground is 4 narrower than the cell, which keeps a thin
 * gap between neighbours, and the paid rewards stack in a column because a level can hold more
 * than one.
 */
const levels = (
  <PassTrack {...LEVELS} y={BODY.y} h={BODY.h} stripY={STRIP}>
    <node name="cell" {...CELL} use={WarOrderActivityItem}>
      <sprite name="ground" src={art('dk_zhanling_tiaomu')} mode="sliced" w={CELL.w - 4} h={CELL.h} />
      <node name="reward1" y={FREE} scale={0.86}>
        <Rewards name="wupin1" />
        {claimMarks({ suffix: '1' })}
      </node>
      <node name="reward2" y={PAID} scale={0.86} layout={{ kind: 'column', gap: 6, across: 'center', resize: true }}>
        <PaidReward />
      </node>
    </node>
  </PassTrack>
)

/**
 * Shown first. It repeats the names wupin1 and lvLbl, so they must be looked up below state1 and
 * not across the whole page.
 */
const bigReward = (
  <node name="state1">
    <Num text="大奖预告" size={sizes.body} color={text.titleOnInk} y={126} />
    <Rewards name="wupin1" y={80} scale={0.74} />
    <node name="lvNode" y={22}>
      <sprite src={art('dk_zhanling_xiaodengji2')} />
      <Num name="lvLbl" size={sizes.body} />
    </node>
    <node name="wupin2" y={PAID} layout={{ kind: 'row', gap: 4, across: 'center', resize: true }}>
      <node name="item" w={86} h={86}>
        <node name="wupin" />
        <PadLock />
      </node>
    </node>
  </node>
)

/**
 * Takes the place of state1 once the levels are full, and starts hidden. Inside it unFull and full
 * exclude each other in the same way. The bar hangs from a node at -78 and is anchored on its
 * left, so its 156 units fill rightwards and leave 2 free at either end of the 160 frame.
 */
const boxes = (
  <node name="state2" active={false}>
    <node name="unFull">
      <Num text="战令满级后 可获得" y={108} />
      <Num text="循环奖励" size={sizes.large} color={text.titleOnInk} y={78} />
      <Knob name="btnUnFullBox" src={art('img_zhanling_baoxiang')} y={-20} />
    </node>
    <node name="full" active={false}>
      <Num text="循环奖励" size={sizes.large} color={text.titleOnInk} y={108} />
      <node name="btnFullBox" w={150} h={130} y={10} button={{ zoom: 0.95 }}>
        <spine name="box" src="effect/uiEft_zl_bx" animation="1" loop />
        <sprite name="num" src={art('dk_zhanling_shuliang')} x={52} y={44} active={false}>
          <Num name="lbl" size={sizes.body} />
        </sprite>
      </node>
      <sprite name="progressBar" src="ui/public#btn_common_jdtx1" mode="sliced" y={-100} w={160} h={20}>
        <node name="node" x={-78}>
          <sprite name="bar" src={art('img_zhanling_jindu')} mode="sliced" ax={0} w={156} h={14} />
        </node>
        <Num name="progressLbl" />
      </sprite>
    </node>
  </node>
)

/**
 * Both states of the right panel sit in the same sprite, so switching between them moves nothing
 * else on the page.
 */
export default (
  <WelfareFrame scenery="imgs/war_order" use={WarOrderActivity}>
    {header}
    {grandPrize}
    {tracks}
    {levels}
    <sprite name="right" src={art('dk_zhanling_dajiang')} mode="sliced" {...RIGHT} y={BODY.y} h={BODY.h}>
      {bigReward}
      {boxes}
    </sprite>
    <Btn name="btnUpgrade" text="升级战令" tone="red" x={RIGHT.x} y={BUTTONS} w={RIGHT.w} h={62} />
    <Btn name="btnOneKey" text="一键领取" x={LEVELS.x} y={BUTTONS} w={220} h={62} />
  </WelfareFrame>
)
