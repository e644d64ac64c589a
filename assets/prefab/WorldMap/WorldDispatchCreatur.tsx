/*
 * Lays out the choice of a creature for a mission as a grid of cards, with a text for the case
 * that none qualifies. A tag on the card's corner marks the current choice.
 */
import { sizes } from '#art/style.ts'
import { Btn, Cells, Empty, Num, Popup, Row, Text } from '#kit'
import { WorldDispatchCreatur } from '#modules/WorldMap/WorldDispatchCreatur.ts'
import { WorldDispatchCreaturItem } from '#modules/WorldMap/WorldDispatchCreaturItem.ts'

const SIZE = { w: 900, h: 600 }
/**
 * Two cards of 418 take 836 of the grid's 850, so a wider card would leave room for only one per
 * line.
 */
const ROW = { w: 418, h: 108 }

export default (
  <Popup title="选择灵兽" {...SIZE} backdrop="blackBg" use={WorldDispatchCreatur}>
    <Cells name="scrollview" grid w={850} h={526} y={-26}>
      <Row {...ROW} use={WorldDispatchCreaturItem}>
        <sprite name="frame" src="ui/public#quality01" x={-156} />
        <sprite name="icon" x={-156} w={78} h={78} />
        <Text name="lb_name" bold ax={0} x={-102} />
        <Btn text="选择" w={112} h={50} x={140} />
        <sprite name="cur" src="ui/public#dk_common_bqlv" x={-176} y={36} w={62} h={26}>
          <Num text="当前" size={sizes.tiny + 1} />
        </sprite>
      </Row>
    </Cells>
    <Empty text="没有符合条件的灵兽" />
  </Popup>
)
