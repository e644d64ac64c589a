import { Backdrop, Cells, Close, Panel, Paper, Row, Small, Text } from '#kit'
import { text } from '../../../src/art/style.ts'
import { CommonRankReward } from '../../../src/modules/tips/CommonRankReward.ts'
import { CommonRankRewardItem } from '../../../src/modules/tips/CommonRankRewardItem.ts'

const box = [780, 600] as const
const rewards = { kind: 'row', gap: 14, across: 'center', resize: true, scaled: true } as const

export default (
  <node use={CommonRankReward}>
    <Backdrop />
    <Panel title="排名奖励" w={box[0]} h={box[1]} />
    <Small name="timeLbl" y={224} />
    <Cells w={740} h={356} y={26} gap={6}>
      <Row w={724} h={88} use={CommonRankRewardItem}>
        <sprite name="icon_rank" x={-290} />
        <Text name="lab_rank" bold x={-290} />
        <node name="content" h={70} ax={0} x={-210} layout={rewards} />
      </Row>
    </Cells>
    <node name="my" y={-224}>
      <Paper w={740} h={108} />
      <node name="rank">
        <Small text="我的排名" x={-290} y={22} />
        <Text name="lab_rank" bold color={text.titleOnPaper} x={-290} y={-10} />
        <node name="content" h={70} ax={0} x={-210} layout={rewards} />
      </node>
    </node>
    <Close of={box} />
  </node>
)
