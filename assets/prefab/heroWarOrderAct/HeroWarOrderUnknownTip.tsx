/*
 * Lays out a small note explaining that unknown hero shards turn into the chosen hero's and cannot
 * be claimed before.
 */
import { Backdrop, Slate, Text } from '#kit'
import { HeroWarOrderUnknownTip } from '#modules/heroWarOrderAct/HeroWarOrderUnknownTip.ts'

const WIDTH = 340

/**
 * The slate starts hidden and hangs from its top edge (ay 1), so resizing to the text extends it
 * downwards. The text's width is WIDTH less 20 of padding on both sides, 300.
 */
export default (
  <node use={HeroWarOrderUnknownTip}>
    <Backdrop opacity={1} />
    <Slate
      name="tip"
      w={WIDTH}
      h={130}
      ay={1}
      active={false}
      layout={{
        kind: 'column',
        across: 'center',
        paddingTop: 20,
        paddingBottom: 20,
        paddingLeft: 20,
        paddingRight: 20,
        resize: true,
      }}
    >
      <Text
        on="ink"
        text="未知英雄碎片，选择英雄后将转化为当前选择的英雄碎片，未选择前无法领取"
        w={WIDTH - 40}
        fit="wrap"
        align="left"
      />
    </Slate>
  </node>
)
