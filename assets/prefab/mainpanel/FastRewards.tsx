/*
 * Lays out the quick battle result: level and experience gained above a progress bar, the gathered
 * items below.
 */
import { sizes, text } from '#art/style.ts'
import { Backdrop, Heading, List, Num, Small, Text } from '#kit'
import { EXP_WIDTH, FastRewards } from '#modules/mainpanel/FastRewards.ts'

/**
 * Left end of the bar; negated it gives the right end, so lv and add line up with the two ends.
 */
const LEFT = -EXP_WIDTH / 2

/**
 * The groove is 6 wider and 6 higher than a full bar, leaving a rim of 3 around it. The bar starts
 * at width 0 and is anchored left, so it grows rightwards.
 */
export default (
  <node use={FastRewards}>
    <Backdrop name="blackBg" />
    <spine name="uiEft_jiesuanty" src="effect/uiEft_jiesuanty" y={160} />
    <sprite src="ui/main#dk_zhucheng_hengfu" mode="sliced" w={1100} h={430} y={-55} />
    <sprite src="ui/main#wz_guaji_kuaisu" y={160} />
    <Text name="lv" on="ink" size={sizes.large} bold ax={0} x={LEFT} y={82} />
    <Text name="add" color={text.goodOnInk} size={sizes.large} ax={1} x={-LEFT} y={82} />
    <sprite src="ui/public#btn_common_jdtx1" mode="sliced" w={EXP_WIDTH + 6} h={24} y={46} />
    <sprite name="bar" src="ui/public#btn_common_jdtx2" mode="sliced" ax={0} w={0} h={18} x={LEFT} y={46} />
    <Num name="exp" y={46} />
    <Heading text="挂机收获" on="ink" w={EXP_WIDTH} y={-14} />
    <List name="scrollview" sideways w={700} h={110} gap={14} y={-100} />
    <Small on="ink" text="点击任意处继续" y={-236} />
  </node>
)
