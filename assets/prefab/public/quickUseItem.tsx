/*
 * Lays out a small card for using an item at once, shifted left of centre.
 */
import { Btn, Knob, Slate, Text } from '#kit'
import { quickUseItem } from '#modules/newbag/quickUseItem.ts'

/**
 * The parts of the card share this offset and move together. The close knob at X + 90 sits 8
 * inside the right edge, at X + 98.
 */
const X = -116

export default (
  <node use={quickUseItem}>
    <node name="main" y={-40}>
      <Slate w={196} h={236} x={X} />
      <Text name="name" on="ink" bold x={X} y={86} w={140} h={28} fit="shrink" />
      <node name="reward" x={X} y={14} />
      <Btn name="btn" text="立即使用" w={156} h={52} x={X} y={-76} />
      <Knob name="closeBtn" src="pulic_btn_close" scale={0.72} x={X + 90} y={110} />
    </node>
  </node>
)
