/*
 * Lays out the list of breeding applications, one row per creature with its remaining count, and a
 * footer with the automatic consent box, the rewards left and two buttons for the whole list.
 */
import { sizes, text } from '#art/style.ts'
import { Btn, Cells, Check, Popup, RedDot, Small, Text } from '#kit'
import { CreaturApplyRecord } from '#modules/creatur/breeding/CreaturApplyRecord.ts'
import { CreaturApplyRecordItem } from '#modules/creatur/breeding/CreaturApplyRecordItem.ts'
import { CREATURE_ROW, CreatureRow, Empty } from '#modules/creatur/pieces.tsx'

/**
 * Shared by the whole footer. The list ends at 16 - 240 = -224, which leaves room above the
 * buttons.
 */
const FOOT = -270

export default (
  <Popup use={CreaturApplyRecord} title="申请记录" w={1100} h={640}>
    <Cells grid w={1052} h={480} y={16}>
      <CreatureRow use={CreaturApplyRecordItem}>
        <Small text="剩余次数:" x={184} y={14} />
        <Text name="countLbl" size={sizes.title} bold color={text.titleOnPaper} x={184} y={-24} />
        <RedDot of={[CREATURE_ROW.w - 12, CREATURE_ROW.h - 12]} />
      </CreatureRow>
    </Cells>
    <Empty text="暂时还没有好友申请哦~" y={20} />
    <Check name="btnBox" text="自动同意申请" x={-500} y={FOOT} button />
    <Small text="剩余奖励次数：" ax={0} x={-290} y={FOOT} />
    <Text name="rewardLbl" bold ax={0} x={-168} y={FOOT} />
    <Btn name="btnIgnore" text="全部忽略" tone="zi" x={250} y={FOOT} />
    <Btn name="btnOneKey" text="一键同意" x={436} y={FOOT} />
  </Popup>
)
