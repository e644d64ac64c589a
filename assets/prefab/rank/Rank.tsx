/*
 * Lays out the ranking page, where one sheet of rows serves six boards. BOARDS yields a tab and a
 * value head for each board under the same index, so tab2 belongs with node2.
 */
import { sizes } from '#art/style.ts'
import { Btn, EdgeTab, FILL, OwnRank, RankBackdrop, RankRow, RankSheet, RedDot, Small, Text, TitleBar } from '#kit'
import { Rank } from '#modules/rank/Rank.ts'

const TAB = { w: 184, h: 66 }
const VALUE_X = 240

/** Each ranking's tab, and the head over its values. */
const BOARDS = [
  ['战力榜', '战力'],
  ['古宝榜', '古宝总星数'],
  ['归墟榜', '最高层数'],
  ['斗法榜', '防守战力'],
  ['护送榜', '本周物资'],
  ['群仙榜', '积分'],
] as const

/**
 * Shared by the list row and the own rank; the row layout closes up around the icon and the
 * number.
 */
const value = (
  <node name="value" x={VALUE_X} layout={{ kind: 'row', gap: 6, across: 'center', resize: true }}>
    <sprite name="icon" />
    <Text name="num" size={sizes.large} bold />
  </node>
)

/**
 * The sheet gets no columns because the head changes with the board. The six heads lie on one
 * spot, x 100 + 240 = 340, so just the chosen board's head may be visible.
 */
export default (
  <node widget={FILL} use={Rank}>
    <RankBackdrop />
    <RankSheet columns={[]} row={<RankRow>{value}</RankRow>} own={<OwnRank>{value}</OwnRank>} />
    <node name="heads" x={100 + VALUE_X} y={64}>
      {BOARDS.map(([, head], index) => (
        <Small name={`node${index}`} text={head} bold />
      ))}
    </node>
    <node name="tabs" x={-536} y={246} ay={1} w={TAB.w} layout={{ kind: 'column', gap: 10, resize: true }}>
      {BOARDS.map(([caption], index) => (
        <EdgeTab name={`tab${index}`} chosen="selectedImg" {...TAB}>
          <Text name="lb" text={caption} size={sizes.large} bold />
          <RedDot of={[TAB.w, TAB.h]} />
        </EdgeTab>
      ))}
    </node>
    <Btn name="btnReward" text="排行奖励" tone="blue" x={-536} y={-310}>
      <RedDot of={[168, 58]} />
    </Btn>
    <TitleBar text="排行榜" />
  </node>
)
