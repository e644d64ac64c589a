/*
 * Draws the battle-report popup: a list of records, with a notice for a player who has none. A
 * record shows its icon, name and damage on the left and two team strips on the right.
 */
import { sizes, text } from '#art/style.ts'
import { Btn, Cells, Empty, Popup, Row, TeamStrip, Text } from '#kit'
import { DaoyunRecord } from '#modules/Daoyun/DaoyunRecord.ts'
import { DaoyunRecordItem } from '#modules/Daoyun/DaoyunRecordItem.ts'

/**
 * Both strips hold a button named `btnStatistics`, so the parent's name, `team1` or `team2`, is
 * what tells the two apart.
 */
const team = (name: string, y: number) => (
  <node name={name} x={170} y={y}>
    <TeamStrip x={-60} />
    <Btn name="btnStatistics" text="统计" tone="blue" w={88} h={44} size={sizes.body} x={150} />
  </node>
)

export default (
  <Popup title="战报" w={840} h={620} use={DaoyunRecord}>
    <Cells w={770} h={520} y={-28} gap={8}>
      <Row w={760} h={136} use={DaoyunRecordItem}>
        <sprite src="ui/public#dk_slot" x={-318} />
        <sprite name="icon" w={78} h={78} x={-318} />
        <sprite name="hardImg" w={38} h={38} x={-282} y={-34} />
        <Text name="nameLbl" bold ax={0} x={-256} y={24} />
        <Text text="伤害" size={sizes.small} color={text.softOnPaper} ax={0} x={-256} y={-18} />
        <Text name="hurtLbl" size={sizes.large} bold color={text.titleOnPaper} ax={0} x={-212} y={-18} />
        {team('team1', 32)}
        {team('team2', -32)}
      </Row>
    </Cells>
    <Empty text="还没有战斗记录" />
  </Popup>
)
