/*
 * Lays out the odds window as three sheets, one for each ring, each with a list whose single row
 * serves as the template.
 */
import { sizes } from '#art/style.ts'
import { Heading, List, Paper, Popup, Row, Text } from '#kit'
import { ActivityTreasureHuntingCallTip } from '#modules/ActivityTreasureHunting/ActivityTreasureHuntingCallTip.ts'

/**
 * Sheets stand 316 apart, which leaves 16 between them and fits all three, 932 wide, into the
 * popup.
 */
const SECTION = { w: 300, h: 430 }

export default (
  <Popup use={ActivityTreasureHuntingCallTip} title="概率公示" w={1000} h={580} backdrop="blackBg">
    <node name="content" y={-24}>
      {['外环', '中环', '内环'].map((name, index) => (
        <Paper name={`item${index + 1}`} {...SECTION} x={316 * (index - 1)}>
          <Heading text={name} w={260} y={SECTION.h / 2 - 28} />
          <List w={280} h={SECTION.h - 66} y={-22} gap={6}>
            <Row w={274} h={76}>
              <node name="icon" x={-90} scale={0.72} />
              <Text name="lab_1" bold size={sizes.large} x={40} />
            </Row>
          </List>
        </Paper>
      ))}
    </node>
  </Popup>
)
