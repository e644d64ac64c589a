/*
 * Lays out the event's points bar with its milestones above a scrolling list of tasks. Both bar
 * lengths come from the modules that drive them, so the drawn track and the computed fill cannot
 * drift apart.
 */
import { sizes, text } from '#art/style.ts'
import { Cells, claimButtons, Paper, Popup, Rewards, Row, Small, Text, TierSlot } from '#kit'
import { POINTS_BAR, StoreActivitySubTask } from '#modules/StoreActivity/StoreActivitySubTask.ts'
import { StoreActivitySubTaskItem, TASK_BAR_LENGTH } from '#modules/StoreActivity/StoreActivitySubTaskItem.ts'

/**
 * The bar's left end. The fill and the milestone container both start here, so a milestone's x is
 * simply its distance along the bar.
 */
const LEFT = -POINTS_BAR.length / 2
/**
 * One slot for each milestone the sample shows, ids 56300 to 56304.
 */
const MILESTONES = 5

/**
 * Each track starts 3 units before its fill and is 6 longer, which leaves an even border at both
 * ends.
 */
export default (
  <Popup title="任务" w={1010} h={640} use={StoreActivitySubTask}>
    <Paper w={970} h={160} y={184} />
    <node name="reward" x={30} y={154}>
      <Small text="盛会积分" x={LEFT - 46} y={22} />
      <sprite src="ui/public#btn_common_jdtx1" mode="sliced" ax={0} x={LEFT - 3} w={POINTS_BAR.length + 6} h={18} />
      <sprite name="progressBar" src="ui/public#dk_common_jsxthuang" mode="sliced" ax={0} x={LEFT} w={20} h={12} />
      <Text name="lb_1" size={sizes.large} bold color={text.titleOnPaper} x={LEFT - 46} y={-4} />
      <node name="content" x={LEFT}>
        {Array.from({ length: MILESTONES }, () => (
          <TierSlot names={['reward', 'dian', 'lb_1']} />
        ))}
      </node>
    </node>
    <Cells w={970} h={384} y={-100} gap={8}>
      <Row w={950} h={104} use={StoreActivitySubTaskItem}>
        <Text name="lb_1" size={sizes.large} bold ax={0} x={-456} y={26} />
        <Small name="lb_2" ax={1} x={-456 + TASK_BAR_LENGTH} y={24} />
        <sprite src="ui/public#btn_common_jdtx1" mode="sliced" ax={0} x={-459} y={-22} w={TASK_BAR_LENGTH + 6} h={18} />
        <sprite name="bar" src="ui/public#btn_common_jdtx2" mode="sliced" ax={0} x={-456} y={-22} h={12} />
        <Rewards name="content" x={160} scale={0.82} />
        {claimButtons({ names: ['go', 'get', 'geted'], x: 384 })}
      </Row>
    </Cells>
  </Popup>
)
