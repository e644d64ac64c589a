/*
 * Assembles the boss ranking page from the shared ranking parts, adding its own columns, two teams
 * per entry and a button to the reward list.
 */
import {
  Btn,
  FILL,
  OwnRank,
  RankBackdrop,
  RankGroups,
  RankRow,
  RankSheet,
  Rewards,
  TeamStrip,
  Text,
  TitleBar,
} from '#kit'
import { ActivityWorldBossRanks } from '#modules/activityworldboss/ActivityWorldBossRanks.ts'

/**
 * The offsets 70 and 320 come back in result, so a column has to be moved in both places to keep
 * its heading above its values.
 */
const columns = [
  ['最高伤害', 70],
  ['排名奖励', 320],
] as const

/**
 * Used both in the list's rows and in the player's own row, which keeps the two aligned and gives
 * them the same node names.
 */
const result = [<Text name="damageLbl" bold x={70} />, <Rewards x={320} scale={0.62} />]

const teams = (
  <node name="info_team" layout={{ kind: 'row', gap: 20, across: 'center', resize: true, scaled: true }}>
    <TeamStrip />
    <TeamStrip name="info2" />
  </node>
)

export default (
  <node widget={FILL} use={ActivityWorldBossRanks}>
    <RankBackdrop />
    <RankSheet
      columns={columns}
      row={<RankRow teams={teams}>{result}</RankRow>}
      own={<OwnRank unranked="挑战一次首领即可上榜">{result}</OwnRank>}
    />
    <RankGroups groups={['']} subs={['小组排行', '全服排行']} />
    <Btn name="btnReward" text="排名奖励" tone="blue" x={-530} y={-310} />
    <TitleBar text="首领排行" />
  </node>
)
