/*
 * Builds the paged reward view: one inactive page template inside a masked window, with an arrow
 * on each side. A page shows the treasure on the left and, on the right, its attributes, skill,
 * rewards, progress and claim button.
 */
import { cinnabar, gold, sizes, text } from '#art/style.ts'
import { Btn, Cost, Knob, Num, PayFrame, RedDot, Rewards, Small, Text } from '#kit'
import { PayReward } from '#modules/pay/PayReward.ts'

/**
 * The window is 134 wider than a page, and its mask cuts off whatever slides outside.
 */
const VIEW = { w: 1034, h: 610 }
const CARD = { w: 900, h: 560 }
/** The middle of the words beside the treasure. */
const WORDS_X = 190

/**
 * The filling of the bar is anchored at its left end: from -140 with a width of 280 it leaves 3
 * free on either side of the 286 trough, and grows rightwards. The consume line and the unlock tip
 * share one place, so they are alternatives. The right arrow is the left one's art mirrored by
 * scaleX -1.
 */
export default (
  <PayFrame use={PayReward}>
    <node name="PageView" {...VIEW} mask>
      <sprite name="page" src="ui/Pay#dk_shangpin" mode="sliced" {...CARD} blocks active={false}>
        <sprite src="ui/Pay#dk_lianzhi" x={-245} w={370} h={520} />
        <sprite name="icon" x={-245} y={30} />
        <label name="lab_name" size={sizes.title} bold color={text.titleOnInk} x={-245} y={206} />

        <Small text="基础属性" x={WORDS_X} y={236} />
        <node name="atts" x={WORDS_X} y={200} layout={{ kind: 'row', gap: 36, across: 'center', resize: true }}>
          <Text bold />
          <Text bold />
        </node>
        <label name="lab_skill" size={sizes.body} color={cinnabar.base} x={WORDS_X} y={112} w={420} h={36} fit="shrink">
          <Small text="被动技能" y={40} />
        </label>
        <Small text="炼成可得" x={WORDS_X} y={62} />
        <Rewards name="reward" x={WORDS_X} y={0} />

        <node name="bar" x={WORDS_X} y={-86} w={286} h={22}>
          <sprite src="ui/public#btn_common_jdtx1" mode="sliced" w={286} h={22} />
          <sprite name="pro" src="ui/public#dk_common_jsxthuang" mode="sliced" ax={0} x={-140} w={280} h={16} />
          <Num name="lab_pro" />
        </node>
        <Cost name="consume" names={['icon', 'lab_num']} x={WORDS_X} y={-126} />
        <Small name="lab_unlock_tip" text="炼制上一仙宝后解锁" x={WORDS_X} y={-126} />
        <Btn text="" x={WORDS_X} y={-190} w={210} h={64}>
          <RedDot of={[210, 64]} />
        </Btn>
        <label name="geted" text="已领取" size={sizes.title} bold color={gold.deep} x={WORDS_X} y={-170} />
      </sprite>
    </node>
    <Knob name="btn_left" src="btn_left" x={-492} active={false} />
    <Knob name="btn_right" src="btn_left" x={492} scaleX={-1} active={false} />
  </PayFrame>
)
