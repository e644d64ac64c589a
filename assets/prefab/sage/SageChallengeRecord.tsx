/*
 * Lays out the popup that lists the challenges made on one seat. The popup script fills the list,
 * and the single row given to Cells is the pattern for its entries, each run by its own item
 * script. When there is nothing to list, the Empty text stands in the same area.
 */
import { sizes } from '#art/style.ts'
import { Avatar, Cells, Empty, Popup, Row, Small, Text } from '#kit'
import { SageChallengeRecord } from '#modules/sage/SageChallengeRecord.ts'
import { SageRecorddetailedItem } from '#modules/sage/SageRecorddetailedItem.ts'
import { roundPlace } from '#src/prefab/contests/pieces.tsx'

const HEADS = { kind: 'row', gap: 6, across: 'center', resize: true } as const

/**
 * The row is 956 wide, so its right edge is at 478 and the two texts that end at 458 keep a margin
 * of 20. They are anchored on the right and grow to the left, while name and power grow to the
 * right from their x.
 */
const record = (
  <Row w={956} h={112} use={SageRecorddetailedItem}>
    <Avatar x={-420} scale={0.84} />
    <Text name="lb_Name" size={sizes.large} bold ax={0} x={-364} y={24} w={220} h={30} fit="shrink" align="left" />
    <sprite src="ui/public#icon_common_zhanli" w={24} h={24} x={-352} y={-14} />
    <Text name="lb_2" bold ax={0} x={-336} y={-14} />
    <node name="heros" h={90} x={-10} scale={0.82} layout={HEADS} />
    <node name="fb" x={164} scale={0.82}>
      {roundPlace}
      <sprite name="icon" w={78} h={78} />
    </node>
    <node name="sz" x={248} scale={0.82}>
      {roundPlace}
      <sprite name="quality" w={82} h={82} />
      <node name="head" w={72} h={72} mask={{ shape: 'ellipse' }}>
        <sprite name="icon" w={72} h={72} />
      </node>
    </node>
    <Text name="lb_3" ax={1} x={458} y={18} />
    <Small name="lb_1" ax={1} x={458} y={-18} />
  </Row>
)

export default (
  <Popup use={SageChallengeRecord} title="挑战记录" w={1020} h={600}>
    <Empty text="还没有人挑战过这个席位" y={-20} />
    <Cells name="scrollview" w={970} h={510} y={-25}>
      {record}
    </Cells>
  </Popup>
)
