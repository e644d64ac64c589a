/*
 * Lays out the preview of layer rewards: a sideways strip of grand prizes above a vertical list
 * with the rewards of each layer. Each list has one template cell with its own controller, and the
 * popup's controller is attached to the whole.
 */
import { sizes } from '#art/style.ts'
import { Cells, Heading, Num, Popup, Rewards, Row, Text } from '#kit'
import { ActivityTreasureHuntingLayerReward } from '#modules/ActivityTreasureHunting/ActivityTreasureHuntingLayerReward.ts'
import { ActivityTreasureHuntingLayerRewardItem1 } from '#modules/ActivityTreasureHunting/ActivityTreasureHuntingLayerRewardItem1.ts'
import { ActivityTreasureHuntingLayerRewardItem2 } from '#modules/ActivityTreasureHunting/ActivityTreasureHuntingLayerRewardItem2.ts'

/**
 * Common width of the heading and both lists. It leaves 30 on each side of the popup, and rows are
 * 10 narrower than their list.
 */
const WIDTH = 760

/**
 * In a layer's row, `btn` and `geted` share the spot at x 290, so they would overlap if both were
 * shown.
 */
export default (
  <Popup use={ActivityTreasureHuntingLayerReward} title="层数奖励预览" w={820} h={620} backdrop="blackBg">
    <Heading text="大奖预览" w={WIDTH} y={236} />
    <Cells name="scrollview1" sideways w={WIDTH} h={126} y={154} gap={20}>
      <node w={110} h={124} use={ActivityTreasureHuntingLayerRewardItem1} button={{ zoom: 0.96 }}>
        <node name="item" y={14} />
        <Text name="lab_1" bold y={-46} />
      </node>
    </Cells>
    <Cells name="scrollView2" w={WIDTH} h={376} y={-106}>
      <Row w={WIDTH - 10} h={96} use={ActivityTreasureHuntingLayerRewardItem2}>
        <Text name="lb_1" bold size={sizes.large} x={-300} />
        <Rewards name="content" ax={0} x={-210} scale={0.84} />
        <sprite name="btn" src="ui/public#btn_common_hui" mode="sliced" x={290} w={120} h={46}>
          <Num text="未完成" size={sizes.body} y={2} />
        </sprite>
        <sprite name="geted" src="ui/public#bq_common_yilingqu" x={290} />
      </Row>
    </Cells>
  </Popup>
)
