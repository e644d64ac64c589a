import { Cost, Question, Small, Text } from '#kit'
import { ComConfirmTip } from '../../../src/modules/tips/ComConfirmTip.ts'

const row = { h: 34, layout: { kind: 'row', gap: 8, across: 'center', resize: true } } as const

export default (
  <Question use={ComConfirmTip} title="开启BOSS" ok="pulic_btn_yellow" cancel="btn_common_zi" closes>
    <node name="price" y={45} {...row}>
      <Text text="是否消耗" />
      <Cost />
      <Text text="开启公会BOSS？" />
    </node>
    <node name="has" y={-8} {...row}>
      <Small text="当前拥有" />
      <Cost />
    </node>
  </Question>
)
