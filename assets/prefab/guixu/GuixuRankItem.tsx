/*
 * One row of the ranking: place, round portrait, level, name and storey, filled in by
 * `GuixuRankItem`. The name starts at -140 and is 260 wide, so it ends at 120, and longer names
 * shrink instead of running into the storey at 250.
 */
import { Row, Text } from '#kit'
import { GuixuRankItem } from '#modules/guixu/GuixuRankItem.ts'

export default (
  <Row w={720} h={76} use={GuixuRankItem}>
    <sprite name="stripe" src="ui/public#dk_common_xiaoheidi" mode="sliced" w={720} h={76} opacity={60} />
    <sprite name="rank" x={-316}>
      <Text name="lb" bold />
    </sprite>
    <node name="head" x={-240} w={64} h={64} mask={{ shape: 'ellipse' }}>
      <sprite name="icon" w={64} h={64} />
    </node>
    <Text name="lv" x={-180} />
    <Text name="name" ax={0} x={-140} w={260} h={34} align="left" fit="shrink" />
    <Text name="storey" bold x={250} />
  </Row>
)
