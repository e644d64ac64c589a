/*
 * Lays out the reset confirmation: three lines about the floors, the rewards in a sideways list,
 * and the confirm button.
 */
import { Backdrop, Btn, Cells, Close, Heading, Panel, Small, Text } from '#kit'
import { KunlunResetTip } from '#modules/xunxian/KunlunResetTip.ts'
import { resetItem } from '#modules/xunxian/resetItem.ts'

/**
 * Panel and close button both take this size, so a change moves the button along with the corner.
 */
const SIZE = [600, 450] as const

export default (
  <node use={KunlunResetTip}>
    <Backdrop />
    <Panel title="登仙重置" w={SIZE[0]} h={SIZE[1]} />
    <Text name="lab1" y={138} />
    <Text name="lab2" bold y={104} />
    <Small name="lab3" y={74} />
    <Heading text="重置可得" w={480} y={36} />
    <Cells sideways w={480} h={110} y={-40} gap={14} list={{ isHorizontalCenter: true }}>
      <node w={90} h={96} use={resetItem} />
    </Cells>
    <Small text="三名英雄全部痊愈，可重新选择阵容" y={-112} />
    <Btn name="ok" text="重置" y={-172} />
    <Close of={SIZE} />
  </node>
)
