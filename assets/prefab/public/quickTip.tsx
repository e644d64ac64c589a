/*
 * Adds the confirm button to the shared CountBox, which takes the title and the quickTip
 * component.
 */
import { Btn } from '#kit'
import { CONFIRM_Y, CountBox } from '#modules/newbag/pieces.tsx'
import { quickTip } from '#modules/newbag/quickTip.ts'

export default (
  <CountBox title="快速使用" use={quickTip}>
    <Btn name="pulic_btn_yellow" label="lab" text="" y={CONFIRM_Y} />
  </CountBox>
)
