/*
 * Assembles a ranking page from shared pieces: backdrop, sheet, group tabs and title bar, under a
 * root that carries `RankSample`.
 */
import { FILL, OwnRank, RankBackdrop, RankGroups, RankRow, RankSheet, TeamStrip, Text, TitleBar } from '#kit'
import { RankSample } from '#src/dev/ranks.ts'

/**
 * Used in the list rows and in the own rank alike. Its x equals the 200 given for the column
 * heading, so move both together.
 */
const score = <Text name="score" x={200} />

/** A whole ranking of the shared pieces. */
export default (
  <node widget={FILL} use={RankSample}>
    <RankBackdrop />
    <RankSheet
      columns={[['积分', 200]]}
      row={<RankRow teams={<TeamStrip />}>{score}</RankRow>}
      own={<OwnRank>{score}</OwnRank>}
    />
    <RankGroups groups={['第一期', '第二期']} subs={['小组排行', '全服排行']} />
    <TitleBar text="排行榜" />
  </node>
)
