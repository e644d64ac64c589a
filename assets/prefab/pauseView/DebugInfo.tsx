/*
 * Lays out the debug text window: a scrolling list with one text item that wraps at 890, so long
 * lines grow downwards.
 */
import { Backdrop, Close, List, Panel, Small } from '#kit'
import { DebugInfo } from '#modules/pauseView/DebugInfo.ts'

const SIZE = [960, 600] as const

export default (
  <node use={DebugInfo}>
    <Backdrop name="blackBg" />
    <Panel title="调试信息" w={SIZE[0]} h={SIZE[1]} />
    <List name="scrollview" w={900} h={510} y={-22}>
      <Small name="item" w={890} align="left" fit="wrap" />
    </List>
    <Close of={SIZE} />
  </node>
)
