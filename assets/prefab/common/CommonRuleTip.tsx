/*
 * Lays out a slate with a scrolling rule text and an arrow at its lower edge.
 */
import { Backdrop, List, Rich, Slate } from '#kit'
import { CommonRuleTip } from '#modules/tips/CommonRuleTip.ts'

/**
 * The list takes 420 of it and the text 396, leaving margins of 20 and 12 a side.
 */
const WIDTH = 460

export default (
  <node use={CommonRuleTip}>
    <Backdrop />
    <Slate w={WIDTH} h={200}>
      <List w={WIDTH - 40} h={120} widget={{ centerX: 0, centerY: 0 }}>
        <Rich on="ink" name="item" w={WIDTH - 64} />
      </List>
      <sprite name="arrowImg" src="ui/public#img_common_xiala" widget={{ centerX: 0, bottom: 8 }} />
    </Slate>
  </node>
)
