/*
 * Builds the task popup as a list with one Row, run by ActivityWorldBossTaskItem, as the pattern
 * for the tasks.
 */
import { sizes } from '#art/style.ts'
import { Cells, claimButtons, lengthBar, Num, Popup, Rewards, Row, Text } from '#kit'
import { ActivityWorldBossTask } from '#modules/activityworldboss/ActivityWorldBossTask.ts'
import { ActivityWorldBossTaskItem } from '#modules/activityworldboss/ActivityWorldBossTaskItem.ts'

const ROW = { w: 900, h: 104 } as const
const BAR = 564
/**
 * Left edge shared by the name and the bar. The count sits at the bar's middle, -428 + 564 / 2 =
 * -146, and the bar ends at 136, short of the rewards centred on 216.
 */
const BAR_X = -428

export default (
  <Popup use={ActivityWorldBossTask} title="首领任务" w={980} h={560}>
    <Cells y={-20} w={ROW.w} h={440}>
      <Row {...ROW} use={ActivityWorldBossTaskItem}>
        <Text name="name" bold size={sizes.large} ax={0} x={BAR_X} y={20} />
        {lengthBar({ w: BAR, x: BAR_X, y: -24 })}
        <Num name="count" x={BAR_X + BAR / 2} y={-24} />
        <Rewards x={216} scale={0.84} />
        {claimButtons({ names: ['btnGo', 'btnGet', 'got'], x: 354 })}
      </Row>
    </Cells>
  </Popup>
)
