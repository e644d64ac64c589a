/*
 * Lays out the ranking popup with three tabs above two bodies. The week body has to serve both
 * last week and this week, since there is no separate node for each; the reward body belongs to
 * the third tab. Both bodies pair a scrolling list with a row for the player's own place beneath
 * it.
 */
import { sizes, text } from '#art/style.ts'
import { Avatar, Cells, EdgeTab, NameTag, Popup, Rewards, Row, Small, Text } from '#kit'
import { EscortRank } from '#modules/escort/EscortRank.ts'
import { EscortRankItem } from '#modules/escort/EscortRankItem.ts'
import { Power, RankRewardRow } from '#src/prefab/contests/pieces.tsx'

/**
 * The own row takes the full width, and the list rows 10 less, which makes them 920.
 */
const LIST_W = 930
const TAB = { w: 150, h: 50 } as const

/**
 * Places count from 1, and place 2 is the middle: x becomes -160, 0 and 160. With tabs 150 wide
 * this leaves gaps of 10.
 */
const tab = (place: number, caption: string) => (
  <EdgeTab name={`btn${place}`} chosen="selected" {...TAB} x={160 * (place - 2)}>
    <label name="lb" text={caption} size={sizes.large} bold outlineWidth={2} w={130} h={40} fit="shrink" />
  </EdgeTab>
)

/** The columns that the places and the own one share. */
const columns = () => [
  <Text name="lab_rank" size={sizes.large} bold w={76} h={30} fit="shrink" x={-418} />,
  <Avatar x={-330} scale={0.7} />,
  <NameTag ax={0} x={-284} y={15} maxWidth={270} color="#524c39" />,
  <Power on="paper" ax={0} x={-284} y={-17} />,
  <Small text="物资" x={70} y={16} />,
  <Text name="supplies" size={sizes.large} bold color={text.titleOnPaper} w={120} h={30} fit="shrink" x={70} y={-12} />,
  <Rewards ax={0} x={166} />,
]

/**
 * columns() is called once for the list row and once for the own row, so each gets its own pieces
 * in the same positions. The lists reach down to y = -198 and the own rows begin at -211, so the
 * two don't touch. icon_rank shares x = -418 with lab_rank.
 */
export default (
  <Popup use={EscortRank} title="物资榜" w={990} h={650}>
    <node name="menu" x={-220} y={238}>
      {tab(1, '上周')}
      {tab(2, '本周')}
      {tab(3, '奖励')}
    </node>
    <Small name="timeLbl" ax={1} x={464} y={238} />
    <node name="week">
      <Text name="empty" text="暂无排行" size={sizes.large} active={false} />
      <Cells w={LIST_W} h={400} y={2} gap={6}>
        <Row w={LIST_W - 10} h={90} use={EscortRankItem}>
          <sprite name="icon_rank" x={-418} />
          {columns()}
        </Row>
      </Cells>
      <Row name="my" chosen w={LIST_W} h={90} y={-256} active={false}>
        {columns()}
      </Row>
    </node>
    <node name="reward">
      <Cells w={LIST_W} h={400} y={2} gap={6}>
        <RankRewardRow w={LIST_W - 10} />
      </Cells>
      <Row name="my" chosen w={LIST_W} h={90} y={-256}>
        <Text name="not" text="暂无排名" />
        <node name="rank">
          <Small text="我的排名" x={-390} y={20} />
          <Text name="lab_rank" size={sizes.large} bold color={text.titleOnPaper} x={-390} y={-12} />
          <Rewards ax={0} x={-300} />
        </node>
      </Row>
    </node>
  </Popup>
)
