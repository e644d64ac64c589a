/*
 * Lays out an activity picture with a button to follow it and a box to silence it for today. The
 * paper shows 8 around the picture, whose sprite has no source in the tree.
 */
import { Backdrop, Btn, Check, Knob, Paper, Plate, Text } from '#kit'
import { ActivityGraph } from '#modules/publishActy/ActivityGraph.ts'

export default (
  <node use={ActivityGraph}>
    <Backdrop />
    <Paper w={1076} h={476} y={30} blocks />
    <sprite name="bg" w={1060} h={460} y={30} />
    <Btn name="pulic_btn_yellow" text="前往" y={-140} />
    <Plate w={340} h={44} y={-250} />
    <Check name="gou" mark="gou" x={-76} y={-250} reach={130} />
    <Text on="ink" text="今日不再提示" ax={0} x={-46} y={-250} />
    <Knob name="pulic_btn_close3" src="pulic_btn_close" x={530} y={260} />
  </node>
)
