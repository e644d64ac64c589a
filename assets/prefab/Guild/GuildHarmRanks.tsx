/*
 * Lays out the damage ranking of a guild boss as a list of wide rows, with a text for a boss
 * nobody has fought. Each row carries its own GuildHarmRansItem, while GuildHarmRans sits on the
 * popup.
 */
import { sizes, text } from '#art/style.ts'
import { Avatar, Cells, Empty, NameTag, Popup, Row, Small, TeamStrip, Text } from '#kit'
import { GuildHarmRans } from '#modules/guild/guildBoss/GuildHarmRans.ts'
import { GuildHarmRansItem } from '#modules/guild/guildBoss/GuildHarmRansItem.ts'
import { Power } from '#src/prefab/contests/pieces.tsx'

const ROW = { w: 980, h: 96 } as const

/**
 * rankImg and rankLbl share one spot, so a row can give its rank as a picture or as a number.
 */
export default (
  <Popup use={GuildHarmRans} title="伤害排行" w={1060} h={620}>
    <Empty text="还没有人挑战过这位首领" />
    <Cells w={ROW.w + 12} h={520} y={-26} gap={6}>
      <Row {...ROW} use={GuildHarmRansItem}>
        <sprite name="rankImg" x={-440} />
        <Text name="rankLbl" size={sizes.large} bold x={-440} />
        <Avatar x={-362} scale={0.74} />
        <NameTag ax={0} x={-312} y={16} maxWidth={250} color="#524c39" />
        <Power on="paper" ax={0} x={-306} y={-20} />
        <TeamStrip x={110} scale={0.68} />
        <Small text="最高伤害" x={392} y={22} />
        <Text name="damage" size={sizes.large} bold color={text.titleOnPaper} x={392} y={-8} />
      </Row>
    </Cells>
  </Popup>
)
