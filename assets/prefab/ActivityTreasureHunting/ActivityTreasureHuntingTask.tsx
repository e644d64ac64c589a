/*
 * Lays out the task popup: a scrolling list whose single row template is bound to the item class,
 * with a fixed note on the daily refresh under it.
 */
import { sizes } from '#art/style.ts'
import { Cells, claimButtons, lengthBar, Num, Popup, Rewards, Row, Small, Text } from '#kit'
import { ActivityTreasureHuntingTask } from '#modules/ActivityTreasureHunting/ActivityTreasureHuntingTask.ts'
import { ActivityTreasureHuntingTaskItem } from '#modules/ActivityTreasureHunting/ActivityTreasureHuntingTaskItem.ts'

const ROW = { w: 900, h: 104 } as const
const BAR = 564
/**
 * Left edge shared by the caption and the bar. The count is centred on the bar at -428 + 564 / 2 =
 * -146, so a change to either constant moves it too.
 */
const BAR_X = -428

export default (
  <Popup use={ActivityTreasureHuntingTask} title="任务" w={980} h={580} backdrop="blackBg">
    <Cells y={-8} w={ROW.w} h={440}>
      <Row {...ROW} use={ActivityTreasureHuntingTaskItem}>
        <Text name="lb_1" bold size={sizes.large} ax={0} x={BAR_X} y={20} />
        {lengthBar({ w: BAR, x: BAR_X, y: -24 })}
        <Num name="lb_2" x={BAR_X + BAR / 2} y={-24} />
        <Rewards name="content" x={222} scale={0.72} />
        {claimButtons({ names: ['go', 'get', 'geted'], x: 368 })}
      </Row>
    </Cells>
    <Small text="每日05:00:00刷新任务" y={-256} />
  </Popup>
)
