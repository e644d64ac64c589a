/*
 * Asks whether to pay for a pill reset. The question is one sentence in four nodes, words around
 * an icon and an amount, and the resizing row keeps it together when the amount gets wider.
 */
import { sizes } from '#art/style.ts'
import { Question, Small, Text } from '#kit'
import { HeroPillResetTip } from '#modules/hero/HeroPillResetTip.ts'

export default (
  <Question use={HeroPillResetTip} ok="pulic_btn_yellow" cancel="btn_common_zi" closes>
    <node name="labs" h={36} y={32} layout={{ kind: 'row', gap: 6, across: 'center', resize: true }}>
      <Text text="是否消耗" size={sizes.large} />
      <sprite name="itemIcon" w={32} h={32} />
      <Text name="itemValue" size={sizes.large} bold />
      <Text text="进行灵丹重置？" size={sizes.large} />
    </node>
    <Small text="已服用的灵丹将全部返还" y={-20} />
  </Question>
)
