/*
 * Lays out a confirmation with a box for not being asked again during this login; box and label
 * share one line.
 */
import { text } from '#art/style.ts'
import { Check, Question, Text } from '#kit'
import { ConfirmTip } from '#modules/tips/ConfirmTip.ts'

export default (
  <Question use={ConfirmTip} text="rt1" ok="pulic_btn_yellow" cancel="btn_common_zi" h={360}>
    <Check x={-98} y={-50} reach={160} />
    <Text name="lab_1" text="此次登录不再提示" color={text.softOnPaper} ax={0} x={-70} y={-50} />
  </Question>
)
