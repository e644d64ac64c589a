/*
 * Lays out the ranking screen and leaves its behaviour to ChaosLabyrinthRank. One set of result
 * pieces goes both into the list's row and into the player's own rank, under a shared set of
 * column headings.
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
  RuleKnob,
  TeamStrip,
  Text,
  TitleBar,
} from '#kit'
import { ChaosLabyrinthRank } from '#modules/chaosLabyrinth/ChaosLabyrinthRank.ts'

const columns = [
  ['层数', 20],
  ['用时', 140],
  ['赛季奖励', 320],
] as const

/**
 * The x values repeat those in columns (20, 140, 320), so a heading and its value must be moved
 * together.
 */
const result = [<Text name="diffLbl" x={20} />, <Text name="timeLbl" x={140} />, <Rewards x={320} scale={0.62} />]

const team = (
  <node name="info_team">
    <TeamStrip />
  </node>
)

export default (
  <node widget={FILL} use={ChaosLabyrinthRank}>
    <RankBackdrop />
    <RankSheet
      columns={columns}
      row={
        <RankRow body="hasbody" teams={team}>
          {result}
        </RankRow>
      }
      own={<OwnRank unranked="本赛季通关任意一层即可上榜">{result}</OwnRank>}
    />
    <RankGroups groups={['']} subs={['小组排行', '全服排行']} />
    <Btn name="btnReward" text="排名奖励" tone="blue" x={-530} y={-310} />
    <TitleBar text="迷宫排行" />
    <RuleKnob title="迷宫排行" />
  </node>
)
