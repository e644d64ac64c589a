/*
 * Lays out the purchase popup with one shared title, icon and buy button around two alternative
 * bodies. panel1 lists the contents of a pack; panel2 sets what is given at once beside what is
 * given daily.
 */
import { sizes, text } from '#art/style.ts'
import { Backdrop, DiscountBtn, Heading, Knob, Rewards, Small } from '#kit'
import { RechargeRecommend } from '#modules/firstCharge/RechargeRecommend.ts'

/**
 * The close knob is placed from this width: 620 / 2 - 29 = 281, just inside the right edge.
 */
const SHEET = { w: 620, h: 500 } as const

/**
 * Both panels start inactive and overlap in the middle of the sheet, so one at a time is to be
 * shown.
 */
export default (
  <node use={RechargeRecommend}>
    <Backdrop />
    <sprite src="ui/public#dk_window" mode="sliced" {...SHEET} blocks />
    <label name="tItleLabel" size={sizes.title} bold color={text.titleOnInk} y={225} w={440} h={40} fit="shrink" />
    <sprite name="icon" y={142} />
    <node name="panel1" active={false}>
      <Heading text="礼包内容" w={520} y={60} />
      <Rewards name="content" y={-12} />
    </node>
    <node name="panel2" active={false}>
      <sprite name="tag" x={-220} y={160} />
      <Small name="title" size={sizes.body} y={78} w={540} h={30} fit="shrink" />
      <Heading text="立即可得" w={270} x={-145} y={40} />
      <Rewards name="content1" x={-145} y={-28} scale={0.9} />
      <Heading text="每日可得" w={270} x={145} y={40} />
      <Rewards name="content2" x={145} y={-28} scale={0.9} />
    </node>
    <DiscountBtn w={230} h={66} y={-150} />
    <Knob name="close" src="pulic_btn_close" x={SHEET.w / 2 - 29} y={225} scale={0.86} />
  </node>
)
