/*
 * Lays out a dispatch mission: its story on the left, the picture with the chosen helper on the
 * right, rewards and buttons along the foot. One layout serves every state of the mission, so
 * several parts share a place and the bound class has to show those that fit the state.
 */
import { sizes, text } from '#art/style.ts'
import { Btn, List, Num, Popup, Rewards, Rich, Row, Small, Text } from '#kit'
import { WorldDispatch } from '#modules/WorldMap/WorldDispatch.ts'

const SIZE = { w: 1040, h: 630 }
/**
 * The backing is 24 wider and 16 higher than this, and the text 24 narrower, leaving a margin
 * around the scrolling story.
 */
const STORY = { w: 520, h: 330 }
const STORY_X = -230
/**
 * The chosen picture and the add button share this spot; the swap button hangs off its lower
 * right.
 */
const PICTURE = { x: 276, y: 64 }
/**
 * Cancel and send sit 100 units either side of the picture's middle; claim and the under-way text
 * take the middle itself, so they would overlap the pair.
 */
const BUTTON_Y = -222
const STORY_Y = 26
/**
 * Full length of the time bar. Its track is 6 longer, 400, matching the condition box in the same
 * place. The fill is anchored at its left end, so shortening it empties the bar from the right.
 */
const BAR = 394

export default (
  <Popup title="派遣事件" {...SIZE} use={WorldDispatch}>
    <Text name="lb_name" size={sizes.title} bold color={text.titleOnPaper} x={STORY_X} y={222} />
    <Row w={STORY.w + 24} h={STORY.h + 16} x={STORY_X} y={STORY_Y} />
    <List name="scrollview" {...STORY} x={STORY_X} y={STORY_Y}>
      <Text name="lb" size={sizes.large} lineHeight={38} w={STORY.w - 24} fit="wrap" align="left" />
    </List>
    <sprite src="ui/WorldExplore#dk_qiyu_renwu" x={PICTURE.x} y={PICTURE.y} />
    <sprite name="img" {...PICTURE} />
    <sprite name="btn_qiyu_jia" src="ui/WorldExplore#btn_qiyu_jia" button {...PICTURE} />
    <sprite
      name="btn_xiaoyouxi_qiehuan"
      src="ui/WorldExplore#btn_xiaoyouxi_qiehuan"
      button
      x={PICTURE.x + 150}
      y={PICTURE.y - 130}
    />
    <Small text="奖励预览" x={STORY_X - 200} y={BUTTON_Y} />
    <Rewards name="reward" x={STORY_X - 90} y={BUTTON_Y} />
    <sprite name="dk_jqdh_dibu" src="ui/public#quality04" button x={STORY_X - 90} y={BUTTON_Y}>
      <sprite name="icon" />
    </sprite>
    <node name="dk_qiyu_tiaojian" x={PICTURE.x} y={-158}>
      <Row w={400} h={46} />
      <Rich name="rt_1" />
    </node>
    <sprite name="barbg" src="ui/public#btn_common_jdtx1" mode="sliced" w={BAR + 6} h={26} x={PICTURE.x} y={-158}>
      <sprite name="bar" src="ui/public#btn_common_jdtx2" mode="sliced" ax={0} x={-BAR / 2} w={BAR} h={18} />
      <Num name="time" />
    </sprite>
    <Btn name="pulic_btn_zi" tone="zi" text="取消" x={PICTURE.x - 100} y={BUTTON_Y} />
    <Btn text="派出" x={PICTURE.x + 100} y={BUTTON_Y} />
    <Btn name="btnGray" tone="grey" text="派出" x={PICTURE.x + 100} y={BUTTON_Y} />
    <Btn name="getReward" text="领取" x={PICTURE.x} y={BUTTON_Y} />
    <Text name="dispatched" text="派遣中" size={sizes.large} bold color={text.good} x={PICTURE.x} y={BUTTON_Y} />
  </Popup>
)
