import { Check, Question, Small } from '#kit'
import { ConfirmTip } from '../../../src/modules/tips/ConfirmTip.ts'

export default (
  <Question use={ConfirmTip} text="rt1" ok="pulic_btn_yellow" cancel="btn_common_zi" h={360}>
    <Check x={-85} y={-50} />
    <Small name="lab_1" text="此次登录不再提示" ax={0} x={-58} y={-50} />
  </Question>
)
