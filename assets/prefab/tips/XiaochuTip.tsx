/*
 * Declares the tree for XiaochuTip, a panel with a scrolling list of picture, title and
 * explanation.
 */
import { sizes } from '#art/style.ts'
import { Backdrop, Close, List, Panel, Rich, Row, Text } from '#kit'
import { XiaochuTip } from '#modules/tips/XiaochuTip.ts'

/**
 * The list, 388 high and lowered by 26, reaches from -220 to 168. That leaves 15 below it and 67
 * for the title above.
 */
const SIZE = [720, 470] as const

export default (
  <node use={XiaochuTip}>
    <Backdrop name="blackBg" />
    <Panel title="消除标签说明" w={SIZE[0]} h={SIZE[1]} />
    <List w={680} h={388} y={-26}>
      <Row w={670} h={120}>
        <sprite name="img" x={-272} />
        <Text name="lb" size={sizes.large} bold ax={0} x={-210} y={28} />
        <Rich name="rt" w={530} ax={0} ay={1} x={-210} y={8} lineHeight={28} />
      </Row>
    </List>
    <Close of={SIZE} />
  </node>
)
