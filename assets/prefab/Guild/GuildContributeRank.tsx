/*
 * Lays out the weekly activity ranking as a list of DevotionCell rows in a popup. The wu node,
 * with the text for a week without any activity, starts inactive.
 */
import { sizes } from '#art/style.ts'
import { Cells, Popup, Small } from '#kit'
import { GuildContributeRank, GuildContributeRankItem } from '#modules/guild/GuildContributeRank.ts'
import { DevotionCell } from '#modules/guild/pieces.tsx'

export default (
  <Popup use={GuildContributeRank} title="本周活跃" w={680} h={600}>
    <Cells w={640} h={506} y={-24}>
      <DevotionCell w={630} use={GuildContributeRankItem} />
    </Cells>
    <node name="wu" active={false}>
      <Small text="本周还没有人为仙盟出力" size={sizes.large} />
    </node>
  </Popup>
)
