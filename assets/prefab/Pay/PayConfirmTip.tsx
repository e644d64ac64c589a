/*
 * Builds the purchase popup: an icon, a line with the price, a line for the extra gift, and two
 * buttons, all bound to PayConfirmTip.
 */
import { cinnabar } from '#art/style.ts'
import { Btn, Popup, Text } from '#kit'
import { PayConfirmTip } from '#modules/pay/PayConfirmTip.ts'

const LINE = { kind: 'row', gap: 6, across: 'center', resize: true } as const

/**
 * Both desc and voucherGroup stand at y -30, so they would overlap if shown together. Each has its
 * own lb2, so look it up through its parent.
 */
export default (
  <Popup use={PayConfirmTip} title="购买" w={560} h={440}>
    <sprite name="icon" y={80} />
    <node name="desc" y={-30} layout={LINE}>
      <Text name="lb1" />
      <sprite src="icon/Item_4_xiao" />
      <Text name="lb2" bold />
    </node>
    <node name="voucherGroup" y={-30} layout={LINE}>
      <Text text="花费" />
      <sprite src="icon/Item_212_xiao" />
      <Text name="voucherLbl" bold />
      <Text text="获得" />
      <sprite src="icon/Item_4_xiao" />
      <Text name="lb2" bold />
    </node>
    <node name="first" y={-74} layout={LINE}>
      <Text text="购买后额外赠送" />
      <Text name="lb4" bold color={cinnabar.base} />
    </node>
    <Btn name="btnCancel" tone="zi" text="取消" x={-115} y={-160} />
    <Btn name="btnConfirm" text="确认" x={115} y={-160} />
  </Popup>
)
