/*
 * Lays out the report popup of a single stronghold: a list of shared record rows and a text for an
 * empty list.
 */
import { Cells, Empty, Popup } from '#kit'
import { GuildDuelNotice2 } from '#modules/guild/guiildDuel/GuildDuelNotice2.ts'
import { DuelRecordRow } from '#src/prefab/guild/records.tsx'

export default (
  <Popup use={GuildDuelNotice2} title="据点战报" w={860} h={560}>
    <Empty text="这座据点还没有受到进攻" y={-20} />
    <Cells w={800} h={470} y={-26} gap={6}>
      <DuelRecordRow w={788} />
    </Cells>
  </Popup>
)
