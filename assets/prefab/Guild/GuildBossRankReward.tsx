/*
 * Lays out the popup of daily rank rewards: a list of rank bands and, below it, what the player's
 * own guild gets. GuildBossRankReward drives the popup and GuildBossRankRewardItem the row.
 */
import { sizes, text } from '#art/style.ts'
import { Cells, Paper, Popup, Rewards, Row, Small, Text } from '#kit'
import { GuildBossRankReward } from '#modules/guild/guildBoss/GuildBossRankReward.ts'
import { GuildBossRankRewardItem } from '#modules/guild/guildBoss/GuildBossRankRewardItem.ts'

const W = 640

/**
 * In a row the rank picture and the rank text share one spot, so a row is meant to show one of
 * them. The same goes for hasReward and noReward in the own panel; neither is inactive here, so
 * the choice has to be made when the popup is filled.
 */
export default (
  <Popup use={GuildBossRankReward} title="排名奖励" w={720} h={600}>
    <Small text="每日5点按仙盟排名发给挑战过首领的成员，打开排行榜即可领取" y={226} />
    <Cells w={W + 12} h={340} y={36} gap={6}>
      <Row w={W} h={92} use={GuildBossRankRewardItem}>
        <sprite name="rankImg" x={-250} />
        <Text name="rankLbl" size={sizes.large} bold x={-250} />
        <Rewards ax={0} x={-150} scale={0.86} />
      </Row>
    </Cells>
    <node name="my" y={-214}>
      <Paper w={W + 12} h={110} />
      <node name="hasReward">
        <Text text="仙盟排名" color={text.softOnPaper} x={-250} y={22} />
        <Text name="rank" size={sizes.title} bold color={text.titleOnPaper} x={-250} y={-14} />
        <Rewards ax={0} x={-150} />
      </node>
      <Text name="noReward" text="所在仙盟暂无排名奖励" color={text.softOnPaper} />
    </node>
  </Popup>
)
