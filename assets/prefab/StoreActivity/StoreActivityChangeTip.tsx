/*
 * Lays out the question asked when the current event has ended, with cancel and confirm mirrored
 * 110 units either side of centre.
 */
import { Btn, Popup, Text } from '#kit'
import { StoreActivityChangeTip } from '#modules/StoreActivity/StoreActivityChangeTip.ts'

export default (
  <Popup title="提示" w={560} h={300} use={StoreActivityChangeTip}>
    <Text text="本期活动已结束，是否进入下一期" y={20} />
    <Btn name="btn_common_zi" text="取消" tone="zi" x={-110} y={-90} />
    <Btn name="pulic_btn_yellow" text="确认" x={110} y={-90} />
  </Popup>
)
