/*
 * Lays out the popup with the closing time above a grid of server names. The grid is 510 wide,
 * which takes three cells of 160 and leaves 30 over.
 */
import { sizes } from '#art/style.ts'
import { Cells, Popup, Rich, Row, Text } from '#kit'
import { SageCrossServer } from '#modules/sage/SageCrossServer.ts'
import { SageCrossServerItem } from '#modules/sage/SageCrossServerItem.ts'

export default (
  <Popup use={SageCrossServer} title="参与服务器" w={560} h={460}>
    <Rich name="time" y={148} />
    <Cells name="scrollview" grid w={510} h={300} y={-36}>
      <Row w={160} h={56} use={SageCrossServerItem}>
        <Text name="lab" size={sizes.large} />
      </Row>
    </Cells>
  </Popup>
)
