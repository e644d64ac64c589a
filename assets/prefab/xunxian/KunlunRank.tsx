/*
 * Lays out the ranking window from the shared rank pieces, with floor and team as its columns.
 */
import { FILL, OwnRank, RankBackdrop, RankGroups, RankRow, RankSheet, TeamStrip, Text, TitleBar } from '#kit'
import { KunlunRank } from '#modules/xunxian/KunlunRank.ts'

const columns = [
  ['登临', 50],
  ['阵容', 300],
] as const

/**
 * The x values 50 and 300 repeat those in `columns`, so headings and contents must move together.
 */
const result = [<Text name="height" bold x={50} />, <TeamStrip x={300} scale={0.67} />]

export default (
  <node widget={FILL} use={KunlunRank}>
    <RankBackdrop />
    <RankSheet
      columns={columns}
      row={<RankRow>{result}</RankRow>}
      own={<OwnRank unranked="挑战任意层级成功可上榜（速通不算）">{result}</OwnRank>}
    />
    <RankGroups groups={['昆仑登仙']} subs={['登临排行']} />
    <TitleBar text="登仙排行" />
  </node>
)
