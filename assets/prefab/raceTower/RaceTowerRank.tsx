/*
 * Lays out the tower ranking: the sheet of rows, the player's own rank, a heading and a column of
 * tabs made from a single template.
 */
import { sizes } from '#art/style.ts'
import { EdgeTab, FILL, OwnRank, RankBackdrop, RankRow, RankSheet, Text, Title, TitleBar } from '#kit'
import { RaceTowerRank } from '#modules/raceTower/RaceTowerRank.ts'

const TAB = { w: 184, h: 66 }
/**
 * Shared by the column's head and the figures, which keeps them in line.
 */
const STOREY_X = 260

/**
 * Used in both the list row and the own rank, so either one has its figure under the name
 * "storey".
 */
const storey = <Text name="storey" size={sizes.large} bold x={STOREY_X} />

export default (
  <node widget={FILL} use={RaceTowerRank}>
    <RankBackdrop />
    <RankSheet columns={[['最高层数', STOREY_X]]} row={<RankRow>{storey}</RankRow>} own={<OwnRank>{storey}</OwnRank>} />
    <Title name="heading" on="ink" x={484} y={300} />
    <node name="tabs" x={-536} y={246} ay={1} w={TAB.w} layout={{ kind: 'column', gap: 12, resize: true }}>
      <EdgeTab name="tab" chosen="selectedImg" {...TAB}>
        <Text name="lb" size={sizes.large} bold />
      </EdgeTab>
    </node>
    <TitleBar text="种族塔排行" />
  </node>
)
