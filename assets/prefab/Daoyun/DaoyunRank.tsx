/*
 * Lays out the full-screen beast ranking: a sheet with headed columns, side tabs on the left and
 * the reward button below them.
 */
import { Btn, FILL, List, OwnRank, RankBackdrop, RankRow, RankSheet, SideTab, TeamStrip, TitleBar } from '#kit'
import { DaoyunRank } from '#modules/Daoyun/DaoyunRank.ts'
import { resultColumns } from '#modules/Daoyun/pieces.tsx'

const columns = [
  ['难度', 20],
  ['伤害', 150],
  ['排名奖励', 320],
] as const

const teams = [-240, 240].map((x, index) => (
  <node name={`team${index + 1}`} x={x}>
    <TeamStrip />
  </node>
))

/**
 * The same result columns go into the list rows and the player's own line, so the two stay
 * aligned; the header positions in columns have to match them.
 */
export default (
  <node widget={FILL} use={DaoyunRank}>
    <RankBackdrop />
    <RankSheet
      columns={columns}
      row={
        <RankRow body="hasbody" teams={teams}>
          {resultColumns}
        </RankRow>
      }
      own={<OwnRank>{resultColumns}</OwnRank>}
    />
    <node name="cebian" x={-530} y={30}>
      <List w={190} h={500} gap={8}>
        <SideTab w={176} h={56} />
      </List>
    </node>
    <Btn name="btnReward" text="排名奖励" tone="blue" x={-530} y={-310} />
    <TitleBar text="异兽排行" />
  </node>
)
