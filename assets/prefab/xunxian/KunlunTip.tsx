/*
 * Lays out the question asked before setting out, with a check box beside the buttons.
 */
import { Check, Question } from '#kit'
import { KunlunTip } from '#modules/xunxian/KunlunTip.ts'

export default (
  <Question use={KunlunTip} title="启程登仙" text="txt" ok="ok" cancel="cancel" h={340}>
    <Check text="" x={-70} y={-64} />
  </Question>
)
