/*
 * Lays out the gift code window: one field, a button to clear it and one to confirm. The field
 * ends at x 200 and the clear button starts at 208.
 */
import { Backdrop, Btn, Close, field, Panel } from '#kit'
import { RedeemCode } from '#modules/myinfo/RedeemCode.ts'

const SIZE = [640, 320] as const

export default (
  <node use={RedeemCode}>
    <Backdrop />
    <Panel title="礼包码" w={SIZE[0]} h={SIZE[1]} />
    {field({ w: 400, h: 54, y: 24, placeholder: '请输入礼包码', maxLength: 64 })}
    <Btn name="btnDel" text="清除" tone="blue" size={20} w={88} h={46} x={252} y={24} />
    <Btn name="btnConfirm" text="确定" y={-90} />
    <Close of={SIZE} />
  </node>
)
