/*
 * Lays out the duel's report popup: two tabs at the left edge for all records or one's own, the
 * two guilds' signs facing each other, and a list of record rows with a text for the empty case.
 * The row is the same DuelRecordRow that the report of a single stronghold uses.
 */
import { Cells, EdgeTab, Empty, Popup } from '#kit'
import { GuildDuelNotice } from '#modules/guild/guiildDuel/GuildDuelNotice.ts'
import { guildSigns } from '#src/prefab/guild/pieces.tsx'
import { DuelRecordRow } from '#src/prefab/guild/records.tsx'

const TAB = { w: 150, h: 60 } as const

export default (
  <Popup use={GuildDuelNotice} title="对决战报" w={1000} h={620}>
    <node name="cebian" x={-406}>
      <EdgeTab name="btn1" text="全 部" {...TAB} y={200} />
      <EdgeTab name="btn2" text="自 己" {...TAB} y={132} />
    </node>
    <node name="guilds" x={84} y={222}>
      {guildSigns(330)}
      <sprite src="ui/GuildDuel#wz_xmdj_vs" scale={0.7} />
    </node>
    <Empty text="还没有进攻记录" x={84} y={-30} />
    <Cells w={800} h={460} x={84} y={-48} gap={6}>
      <DuelRecordRow w={788} />
    </Cells>
  </Popup>
)
