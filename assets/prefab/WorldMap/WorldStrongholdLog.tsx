/*
 * Lays out the battle report as a list of one-line rich texts. The line for an empty report starts
 * hidden and lies over the list, so it should be shown just when there are no rows.
 */
import { Cells, Popup, Rich, Row, Text } from '#kit'
import { WorldStrongholdLog, WorldStrongholdLogItem } from '#modules/WorldMap/WorldStrongholdLog.ts'

export default (
  <Popup title="战报" w={760} h={540} use={WorldStrongholdLog}>
    <Cells w={720} h={450} y={-22} gap={6}>
      <Row w={700} h={56} use={WorldStrongholdLogItem}>
        <Rich name="rt1" ax={0} x={-330} w={660} align="left" />
      </Row>
    </Cells>
    <Text name="empty" text="还没有人攻打过这里" active={false} />
  </Popup>
)
