/*
 * Lays out a page of large entrance cards in a centred row over a full background. One card is
 * drawn here as the pattern; the sample finds a card under the path layout/20, so cards are told
 * apart by number below the layout node.
 */
import { sizes } from '#art/style.ts'
import { FILL, Num, Plate, RedDot, Rewards, Small, TitleBar } from '#kit'
import { XunxianEntrance } from '#modules/xunxian/XunxianEntrance.ts'

/**
 * Shared by the card and its red dot, so the dot keeps to the corner when the size changes.
 */
const CARD = { w: 430, h: 540 }

/**
 * The trusteeship plate and the pass chest start inactive. The chest is a button of its own inside
 * the card's button and lies over the reward row. Both it and the card have a child named lab, so
 * a lookup must go through the right parent.
 */
const entry = (
  <node name="item" {...CARD} button={{ zoom: 0.98 }}>
    <sprite name="entranceIcon" />
    <sprite name="title" y={196} />
    <sprite name="lock" src="ui/public#dk_common_suo1" y={30} />
    <Plate name="plate" w={400} h={40} y={-118} />
    <Num name="lab" size={sizes.body} y={-118} w={390} h={34} fit="shrink" />
    <sprite name="dk_xxwl_jiangli" src="ui/XunxianEntrance#dk_xxwl_jiangli" y={-160} />
    <Rewards name="reward" y={-214} scale={0.8} />
    <Plate name="trusteeship" w={190} h={66} y={96} active={false}>
      <Num name="lab1" y={14} />
      <Small name="lab2" on="ink" y={-14} />
    </Plate>
    <node name="pass" y={-180} w={200} h={130} button active={false}>
      <spine name="box" src="effect/uiEft_xxwl_baoxiang" y={14} />
      <Num name="lab" size={sizes.body} y={-50} />
      <RedDot of={[110, 100]} />
    </node>
    <RedDot of={[CARD.w, CARD.h]} />
  </node>
)

export default (
  <node widget={FILL} use={XunxianEntrance}>
    <sprite name="bg" src="imgs/bg_xunxian" blocks />
    <node name="layout" y={-28} layout={{ kind: 'row', gap: 56, across: 'center', resize: true }}>
      {entry}
    </node>
    <TitleBar text="寻仙问道" />
  </node>
)
