import { Backdrop, Close, List, Panel, Rich, Row, Text } from '#kit'
import { XiaochuTip } from '../../../src/modules/tips/XiaochuTip.ts'

const SIZE = [620, 460] as const

export default (
  <node use={XiaochuTip}>
    <Backdrop name="blackBg" />
    <Panel title="消除标签说明" w={SIZE[0]} h={SIZE[1]} />
    <List w={580} h={376} y={-26}>
      <Row w={570} h={116}>
        <sprite name="img" x={-226} />
        <Text name="lb" bold ax={0} x={-166} y={34} />
        <Rich name="rt" w={430} ax={0} ay={1} x={-166} y={18} lineHeight={26} />
      </Row>
    </List>
    <Close of={SIZE} />
  </node>
)
