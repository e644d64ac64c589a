/*
 * Lays out the fight history popup: a list of rows bound to the item class, and a text for when
 * there are no records.
 */
import { sizes } from '#art/style.ts'
import { Avatar, Cells, Empty, NameTag, Popup, Text } from '#kit'
import { ArenaHistory } from '#modules/arena/ArenaHistory.ts'
import { ArenaHistoryItem } from '#modules/arena/ArenaHistoryItem.ts'
import { IN_ROW, Power } from '#src/prefab/contests/pieces.tsx'

const ROW = { w: 836, h: 104 } as const

/**
 * The unchanged-rank text and the change group share x 300, so a row should show one or the other.
 * The group is a row layout, which keeps the arrow next to a number of varying length.
 */
export default (
  <Popup use={ArenaHistory} title="战报" w={900} h={600}>
    <Empty text="还没有斗法记录" y={-20} />
    <Cells w={850} h={510} y={-25} gap={8}>
      <sprite src="ui/Arena#dk_jjc_chenggong" mode="sliced" {...ROW} use={ArenaHistoryItem}>
        <sprite name="outcome" x={-372} y={18} />
        <Text name="time" size={sizes.small} x={-366} y={-24} />
        <Avatar x={-262} scale={0.84} />
        <NameTag ax={0} x={-204} y={18} maxWidth={290} color="#524c39" />
        <Power on="paper" ax={0} x={-204} y={-20} />
        <Text name="same" text="排名不变" x={300} />
        <node name="change" x={300} layout={IN_ROW}>
          <Text name="lb" bold />
          <sprite name="arrow" />
        </node>
      </sprite>
    </Cells>
  </Popup>
)
