/*
 * Lays out the notice bar with an 800 wide mask, 25 in from either end; the text is anchored at
 * its left so its length does not shift its start.
 */
import { LoopRollNotice } from '#common/LoopRollNotice.ts'
import { Rich } from '#kit'

export default (
  <node use={LoopRollNotice}>
    <sprite name="rollNotice" src="ui/public#dk_paomadeng_tongzhi" mode="sliced" w={850} h={41} y={204}>
      <node name="mask" w={800} h={41} mask>
        <Rich name="rt_1" on="ink" ax={0} />
      </node>
    </sprite>
  </node>
)
