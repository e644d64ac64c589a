/*
 * Lays out the battle log as a scrolling list with a text for the empty case. The single row
 * written inside the list is bound to CompetitionHistoryItem, while the popup around it is bound
 * to CompetitionHistory.
 */
import { sizes } from '#art/style.ts'
import { Avatar, Btn, Cells, Empty, NameTag, Popup, Text } from '#kit'
import { CompetitionHistory } from '#modules/competition/CompetitionHistory.ts'
import { CompetitionHistoryItem } from '#modules/competition/CompetitionHistoryItem.ts'
import { Power } from '#src/prefab/contests/pieces.tsx'

/**
 * Slightly narrower than the 850 list. With the gap of 8 a row takes 112, so the height of 510
 * holds four full rows.
 */
const ROW = { w: 836, h: 104 } as const

export default (
  <Popup use={CompetitionHistory} title="战报" w={900} h={600} close="public_btn_close">
    <Empty text="还没有群仙斗法记录" y={-20} />
    <Cells w={850} h={510} y={-25} gap={8}>
      <sprite src="ui/Competition#dk_jjc_chenggong" mode="sliced" {...ROW} use={CompetitionHistoryItem}>
        <sprite name="outcome" x={-372} y={18} />
        <Text name="time" size={sizes.small} x={-366} y={-24} />
        <Avatar x={-262} scale={0.84} />
        <NameTag ax={0} x={-204} y={18} maxWidth={290} />
        <Power on="paper" ax={0} x={-204} y={-20} />
        <Text text="积分" x={140} y={18} />
        <Text name="score" size={sizes.large} bold x={140} y={-14} />
        <Btn name="pulic_btn_yellow" text="详情" tone="blue" x={326} w={136} h={52} />
      </sprite>
    </Cells>
  </Popup>
)
