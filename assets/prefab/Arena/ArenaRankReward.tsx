/*
 * Lays out the daily reward popup: a list of reward rows per rank, and below it a separate strip
 * with the player's own rank and rewards, which stays put while the list scrolls.
 */
import { sizes, text } from '#art/style.ts'
import { Cells, Paper, Popup, Rewards, Small, Text } from '#kit'
import { ArenaRankReward } from '#modules/arena/ArenaRankReward.ts'
import { RankRewardRow } from '#src/prefab/contests/pieces.tsx'

export default (
  <Popup use={ArenaRankReward} title="每日奖励" w={820} h={620}>
    <Small text="每晚21:00按当前排名发放奖励" y={236} />
    <Cells w={780} h={370} y={30} gap={6}>
      <RankRewardRow w={766} />
    </Cells>
    <node name="my" y={-226}>
      <Paper w={780} h={120} />
      <Text text="我的排名" color={text.softOnPaper} x={-322} y={20} />
      <Text name="rank" size={sizes.large} bold color={text.titleOnPaper} x={-322} y={-14} />
      <Rewards ax={0} x={-232} />
    </node>
  </Popup>
)
