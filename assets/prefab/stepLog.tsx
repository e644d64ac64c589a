/*
 * Lays out the start log as a scrolling list, whose one text is the pattern for the entries and
 * wraps at 680.
 */
import { Backdrop, Close, List, Panel, Text } from '#kit'
import { stepLog } from '#modules/gmtools/stepLog.ts'

const SIZE = [760, 560] as const

export default (
  <node use={stepLog}>
    <Backdrop />
    <Panel title="启动日志" w={SIZE[0]} h={SIZE[1]} />
    <List name="ScrollView" w={700} h={460} y={-24}>
      <Text name="item" w={680} fit="wrap" align="left" lineHeight={28} />
    </List>
    <Close of={SIZE} />
  </node>
)
