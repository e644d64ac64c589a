/*
 * Declares the tree for DescribeTip, a slate with a scrolling, masked text above a large node
 * named bg.
 */
import { Rich, Slate } from '#kit'
import { DescribeTip } from '#modules/tips/DescribeTip.ts'

/**
 * The scroll area takes 340 - 36 = 304 of it, the text 340 - 58 = 282.
 */
const WIDTH = 340

export default (
  <node use={DescribeTip}>
    <node name="bg" w={3000} h={2000} />
    <Slate w={WIDTH} h={120} ay={1}>
      <node name="scrollView" w={WIDTH - 36} h={80} scroll widget={{ centerX: 0, centerY: 0 }}>
        <node name="view" w={WIDTH - 36} h={80} mask>
          <Rich on="ink" name="content" w={WIDTH - 58} ay={1} y={40} />
        </node>
      </node>
    </Slate>
  </node>
)
