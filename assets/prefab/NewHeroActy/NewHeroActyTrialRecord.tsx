/*
 * Builds the popup that lists past trial fights, each row with a name, the damage, a team strip
 * and a details button. The text for an empty list starts hidden and sits outside the list.
 */
import { sizes, text } from '#art/style.ts'
import { Btn, Cells, Popup, Row, TeamStrip, Text } from '#kit'
import { NewHeroActyTrialRecord } from '#modules/NewHeroActy/NewHeroActyTrialRecord.ts'
import { NewHeroActyTrialRecordItem } from '#modules/NewHeroActy/NewHeroActyTrialRecordItem.ts'

/**
 * Rows are 836 wide, so their left edge is at -418 and text anchored at -396 starts 22 inside it.
 */
export default (
  <Popup title="挑战记录" w={900} h={600} use={NewHeroActyTrialRecord}>
    <Cells w={850} h={510} y={-28} gap={8}>
      <Row w={836} h={100} use={NewHeroActyTrialRecordItem}>
        <Text name="nameLbl" bold ax={0} x={-396} y={20} />
        <Text text="伤害" size={sizes.small} color={text.softOnPaper} ax={0} x={-396} y={-18} />
        <Text name="hurtLbl" size={sizes.large} bold color={text.titleOnPaper} ax={0} x={-352} y={-18} />
        <TeamStrip name="team1" x={96} scale={0.7} />
        <Btn name="btn1" text="查看详细" tone="blue" w={124} h={48} x={340} size={sizes.body} />
      </Row>
    </Cells>
    <Text name="empty" text="暂时没有挑战记录哦" size={sizes.large} color={text.softOnPaper} active={false} />
  </Popup>
)
