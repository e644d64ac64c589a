/*
 * Asks whether to spend items on opening the boss, with the price above and the player's holdings
 * below.
 */
import { sizes, text } from '#art/style.ts'
import { Cost, Question, Text } from '#kit'
import { ComConfirmTip } from '#modules/tips/ComConfirmTip.ts'

/**
 * Both rows resize around their content. Each holds a cost node, so the names price and has tell
 * the two apart.
 */
const row = { h: 34, layout: { kind: 'row', gap: 8, across: 'center', resize: true } } as const
const size = sizes.large

export default (
  <Question use={ComConfirmTip} title="开启BOSS" ok="pulic_btn_yellow" cancel="btn_common_zi" closes>
    <node name="price" y={42} {...row}>
      <Text text="是否消耗" size={size} />
      <Cost size={size} />
      <Text text="开启公会BOSS？" size={size} />
    </node>
    <node name="has" y={-10} {...row}>
      <Text text="当前拥有" color={text.softOnPaper} />
      <Cost />
    </node>
  </Question>
)
