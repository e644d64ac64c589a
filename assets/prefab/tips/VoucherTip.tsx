/*
 * Declares the tree for VoucherTip, a panel that names the goods with their price, shows the
 * vouchers owned and offers two buttons, one for cash and one for vouchers.
 */
import { sizes, text } from '#art/style.ts'
import { Backdrop, Btn, Close, Panel, Text } from '#kit'
import { VoucherTip } from '#modules/tips/VoucherTip.ts'

/**
 * Width and height, given to both the panel and the close button so that they fit together.
 */
const box = [580, 330] as const

/**
 * In the row has, the caption ends at -16 and the purse begins at 64 - 70 = -6, which keeps 10
 * between them however long the caption is.
 */
export default (
  <node use={VoucherTip}>
    <Backdrop />
    <Panel title="选择支付方式" w={box[0]} h={box[1]} />
    <node name="labs" y={50}>
      <Text name="lab_name" bold size={sizes.title} w={480} h={38} fit="shrink" y={26} />
      <sprite name="itemIcon" x={-34} y={-18} />
      <Text name="lab_num" size={sizes.large} ax={0} x={-8} y={-18} />
    </node>
    <node name="has" y={-38}>
      <Text text="拥有代金券" color={text.softOnPaper} ax={1} x={-16} />
      <sprite name="img_main_ziyuandi" src="ui/public#dk_purse" mode="sliced" w={140} h={34} x={64}>
        <sprite name="icon" x={-52} />
        <label name="gold" size={sizes.body} color={text.onInk} w={92} h={28} x={16} fit="shrink" />
      </sprite>
    </node>
    <Btn name="btn_common_zi" text="现金支付" tone="blue" x={-115} y={-112} />
    <Btn name="pulic_btn_yellow" text="代金券支付" x={115} y={-112} />
    <Close of={box} />
  </node>
)
