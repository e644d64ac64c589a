/*
 * Lays out the gift window: one page, `item1`, between two arrows. The page holds two forms, a
 * single offer and a grid of products, and a third for when nothing is left, which starts
 * inactive. Sizes and middles are constants, so that sheet, tip and time move together.
 */
import { sizes, text } from '#art/style.ts'
import { Backdrop, Btn, Cells, Knob, Num, Plate, PriceTag, RedDot, Rewards, Text } from '#kit'
import { limitGift } from '#modules/limitGift/limitGift.ts'
import { limitGiftItem } from '#modules/limitGift/limitGiftItem.ts'

const SHEET = { w: 1080, h: 560 }
/**
 * Shared by the product, its lock and its taken cover, so that both covers fit it exactly.
 */
const PRODUCT = { w: 300, h: 175 }
const GAP = 24
/** The picture on the left, and the middle of what stands beside it. */
const PICTURE_X = -350
/**
 * The product grid is 624 wide and centred here, so it starts at 186 - 312 = -126, the same x as
 * the left end of the label above it.
 */
const WORDS_X = 186

/**
 * A function because the two forms put the mark in different places: beside the button at (362,
 * -112), and at the top right at (420, 236).
 */
const discount = (x: number, y: number) => (
  <sprite name="discount" src="ui/limitGift#bq_lb_zhekou" x={x} y={y}>
    <Num name="lb" size={sizes.body} w={110} h={30} fit="shrink" />
  </sprite>
)

/**
 * Stands above the sheet: the middle is at 280 + 34 = 314, so the lower edge is at 291, 11 clear
 * of the sheet's top. Both forms use it.
 */
const tip = (
  <sprite name="dk_lb_tishi" src="ui/limitGift#dk_lb_tishi" mode="sliced" w={620} h={46} y={SHEET.h / 2 + 34}>
    <Text name="giftTips" w={590} h={36} fit="shrink" />
  </sprite>
)

/**
 * The right arrow is the left picture mirrored by a negative `scaleX`. Its red dot is mirrored
 * back by its own -1, and its x of -14 comes out 18.2 to the right of the arrow's middle. The
 * bottom padding of 56 in the grid lets the last products scroll clear of its lower edge.
 */
export default (
  <node use={limitGift}>
    <Backdrop />
    <node name="item1">
      <sprite src="ui/limitGift#dk_lb" {...SHEET} blocks />
      <node name="type1">
        <sprite name="background" x={PICTURE_X + 30} />
        <label name="name" font="ttf/CTKaiTiSJ" size={54} bold color={text.titleOnInk} x={WORDS_X} y={170} />
        <Text name="label" on="ink" x={WORDS_X} y={112} w={560} h={34} fit="shrink" />
        <Rewards name="wupin" x={WORDS_X} y={10} />
        <Btn name="btn" w={230} h={68} x={WORDS_X} y={-140}>
          <PriceTag />
        </Btn>
        {discount(WORDS_X + 176, -112)}
        {tip}
      </node>
      <node name="type2">
        <spine name="hero" x={PICTURE_X + 16} y={-20} scale={0.78} />
        <sprite name="weapon" x={PICTURE_X} />
        <sprite name="commonIcom" src="ui/limitGift#img_lb_libao" x={PICTURE_X} />
        <label
          name="label"
          size={sizes.large}
          bold
          color={text.titleOnInk}
          align="left"
          ax={0}
          x={-126}
          y={236}
          w={460}
          h={40}
          fit="shrink"
        />
        {discount(420, 236)}
        <Cells grid w={2 * PRODUCT.w + GAP} h={430} x={WORDS_X} y={-40} gap={GAP} list={{ paddingBottom: 56 }}>
          <node use={limitGiftItem} {...PRODUCT}>
            <sprite src="ui/limitGift#dk_lb_shangpin" mode="sliced" {...PRODUCT} />
            <Rewards name="wupin" y={28} scale={0.9} />
            <Btn name="btn" w={170} h={50} y={-52}>
              <PriceTag />
            </Btn>
            <sprite name="lock" src="ui/limitGift#dk_lb_suo" mode="sliced" {...PRODUCT}>
              <sprite src="ui/public#img_common_suo" x={118} y={62} />
            </sprite>
            <sprite name="over" src="ui/limitGift#dk_lb_suo" mode="sliced" {...PRODUCT}>
              <sprite src="ui/public#bq_common_yilingqu" />
            </sprite>
            <sprite name="dir" src="ui/limitGift#img_lb_jiantou" />
            <RedDot of={[PRODUCT.w, PRODUCT.h]} />
          </node>
        </Cells>
        {tip}
      </node>
      <node name="nothing" active={false}>
        <sprite src="ui/Bag#img_beibao_kong" y={40} />
        <Text on="ink" text="礼包已收入囊中，或已随风而去" y={-70} />
      </node>
      <Plate w={420} h={38} y={-SHEET.h / 2 - 32} />
      <Text name="time" on="ink" y={-SHEET.h / 2 - 32} />
    </node>
    <Knob name="leftBtn" src="btn_left" x={-590} scale={1.3}>
      <RedDot of={[44, 44]} />
    </Knob>
    <Knob name="rightBtn" src="btn_left" x={590} scaleX={-1.3} scaleY={1.3}>
      <RedDot x={-14} y={14} scaleX={-1} />
    </Knob>
  </node>
)
