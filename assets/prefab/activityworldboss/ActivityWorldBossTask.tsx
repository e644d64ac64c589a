import { sizes } from '#art/style.ts'
import { Cells, claimButtons, Num, Popup, Rewards, Row, Text } from '#kit'
import { ActivityWorldBossTask } from '#modules/activityworldboss/ActivityWorldBossTask.ts'
import { ActivityWorldBossTaskItem } from '#modules/activityworldboss/ActivityWorldBossTaskItem.ts'

const ROW = { w: 900, h: 104 } as const
const BAR = 564
const BAR_X = -428

export default (
  <Popup use={ActivityWorldBossTask} title="首领任务" w={980} h={560}>
    <Cells y={-20} w={ROW.w} h={440}>
      <Row {...ROW} use={ActivityWorldBossTaskItem}>
        <Text name="name" bold size={sizes.large} ax={0} x={BAR_X} y={20} />
        <sprite src="ui/public#btn_common_jdtx1" mode="sliced" ax={0} x={BAR_X - 3} y={-24} w={BAR + 6} h={18} />
        <sprite name="bar" src="ui/public#btn_common_jdtx2" mode="sliced" ax={0} x={BAR_X} y={-24} w={0} h={12} />
        <Num name="count" x={BAR_X + BAR / 2} y={-24} />
        <Rewards x={216} scale={0.84} />
        {claimButtons({ names: ['btnGo', 'btnGet', 'got'], x: 354 })}
      </Row>
    </Cells>
  </Popup>
)
