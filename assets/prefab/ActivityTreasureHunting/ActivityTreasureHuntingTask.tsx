import { sizes } from '#art/style.ts'
import { Cells, claimButtons, Num, Popup, Rewards, Row, Small, Text } from '#kit'
import { ActivityTreasureHuntingTask } from '#modules/ActivityTreasureHunting/ActivityTreasureHuntingTask.ts'
import { ActivityTreasureHuntingTaskItem } from '#modules/ActivityTreasureHunting/ActivityTreasureHuntingTaskItem.ts'

const ROW = { w: 900, h: 104 } as const
const BAR = 564
const BAR_X = -428

export default (
  <Popup use={ActivityTreasureHuntingTask} title="任务" w={980} h={580} backdrop="blackBg">
    <Cells y={-8} w={ROW.w} h={440}>
      <Row {...ROW} use={ActivityTreasureHuntingTaskItem}>
        <Text name="lb_1" bold size={sizes.large} ax={0} x={BAR_X} y={20} />
        <sprite src="ui/public#btn_common_jdtx1" mode="sliced" ax={0} x={BAR_X - 3} y={-24} w={BAR + 6} h={18} />
        <sprite name="bar" src="ui/public#btn_common_jdtx2" mode="sliced" ax={0} x={BAR_X} y={-24} w={0} h={12} />
        <Num name="lb_2" x={BAR_X + BAR / 2} y={-24} />
        <Rewards name="content" x={212} scale={0.72} />
        {claimButtons({ names: ['go', 'get', 'geted'], x: 354 })}
      </Row>
    </Cells>
    <Small text="每日05:00:00刷新任务" y={-256} />
  </Popup>
)
