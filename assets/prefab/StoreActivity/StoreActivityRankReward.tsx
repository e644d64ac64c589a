/*
 * Lays out the reward table by rank, with the player's own result on a strip beneath it. The strip
 * holds two alternatives, a rank with its rewards or a line saying there are none; they overlap,
 * so both should not be visible together.
 */
import { sizes, text } from '#art/style.ts'
import { Cells, Paper, Popup, Rewards, Row, Small, Text } from '#kit'
import { StoreActivityRankReward } from '#modules/StoreActivity/StoreActivityRankReward.ts'
import { StoreActivityRankRewardItem } from '#modules/StoreActivity/StoreActivityRankRewardItem.ts'

/**
 * Shared by the table rows and the player's strip, so both rank columns line up; rewards begin 90
 * units further right.
 */
const RANK_X = -290

export default (
  <Popup title="排行奖励" w={780} h={610} use={StoreActivityRankReward}>
    <Small text="每周日21:00结算排行榜奖励" y={232} />
    <Cells w={730} h={356} y={34} gap={6}>
      <Row w={716} h={92} use={StoreActivityRankRewardItem}>
        <sprite name="icon_rank" x={RANK_X} />
        <Text name="lab_rank" size={sizes.large} bold x={RANK_X} />
        <Rewards name="content" ax={0} x={-200} scale={0.84} />
      </Row>
    </Cells>
    <Paper w={730} h={112} y={-222} />
    <node name="my" y={-222}>
      <node name="rank">
        <Text text="我的排名：" color={text.softOnPaper} x={RANK_X} y={20} />
        <Text name="lab_rank" size={sizes.large} bold color={text.titleOnPaper} x={RANK_X} y={-14} />
        <Rewards name="content" ax={0} x={-200} scale={0.9} />
      </node>
      <Text name="not" text="暂无奖励" color={text.softOnPaper} />
    </node>
  </Popup>
)
