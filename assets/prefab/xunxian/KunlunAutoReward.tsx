/*
 * Lays out the summary shown after automatic climbing: a count line, a grid of rewards and a
 * confirm button.
 */
import { Backdrop, Btn, Cells, Close, Heading, Panel, Text } from '#kit'
import { KunlunAutoReward } from '#modules/xunxian/KunlunAutoReward.ts'
import { resetItem } from '#modules/xunxian/resetItem.ts'

/**
 * Shared by the panel and the close button, so the button keeps to the panel's corner.
 */
const SIZE = [620, 460] as const

export default (
  <node use={KunlunAutoReward}>
    <Backdrop />
    <Panel title="挑战结束" w={SIZE[0]} h={SIZE[1]} />
    <Text name="lab1" y={146} />
    <Heading text="奖励统计" w={500} y={104} />
    <Cells grid w={560} h={210} y={-22} gap={14}>
      <node w={90} h={96} use={resetItem} />
    </Cells>
    <Btn name="ok" text="确定" y={-176} />
    <Close of={SIZE} />
  </node>
)
