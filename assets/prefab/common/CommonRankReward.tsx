/*
 * Lays out a panel with a scrolling list of reward bands and the player's own rank beneath it.
 * CommonRankReward drives the whole and CommonRankRewardItem each row.
 */
import { sizes, text } from '#art/style.ts'
import { Backdrop, Cells, Close, Panel, Paper, Row, Text } from '#kit'
import { CommonRankReward } from '#modules/tips/CommonRankReward.ts'
import { CommonRankRewardItem } from '#modules/tips/CommonRankRewardItem.ts'

/**
 * Shared by the panel and the close button, which is placed by the panel's size.
 */
const box = [940, 620] as const
const ranks = -380
/**
 * Rewards are held by their left edge here, so they line up in each row however many there are.
 * The player's own row uses the same start and layout.
 */
const first = -290
const rewards = { kind: 'row', gap: 10, across: 'center', resize: true, scaled: true } as const

export default (
  <node use={CommonRankReward}>
    <Backdrop />
    <Panel title="排名奖励" w={box[0]} h={box[1]} />
    <Text name="timeLbl" color={text.softOnPaper} y={234} />
    <Cells w={900} h={378} y={24} gap={6}>
      <Row w={886} h={90} use={CommonRankRewardItem}>
        <sprite name="icon_rank" x={ranks} />
        <Text name="lab_rank" size={sizes.large} bold x={ranks} />
        <node name="content" h={70} ax={0} x={first} layout={rewards} />
      </Row>
    </Cells>
    <node name="my" y={-230}>
      <Paper w={900} h={112} />
      <node name="rank">
        <Text text="我的排名" color={text.softOnPaper} x={ranks} y={20} />
        <Text name="lab_rank" size={sizes.large} bold color={text.titleOnPaper} x={ranks} y={-14} />
        <node name="content" h={70} ax={0} x={first} layout={rewards} />
      </node>
    </node>
    <Close of={box} />
  </node>
)
