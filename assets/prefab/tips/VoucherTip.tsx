import { Backdrop, Btn, Close, Panel, Small, Text } from '#kit'
import { sizes, text } from '../../../src/art/style.ts'
import { VoucherTip } from '../../../src/modules/tips/VoucherTip.ts'

const box = [580, 330] as const

export default (
  <node use={VoucherTip}>
    <Backdrop />
    <Panel title="选择支付方式" w={box[0]} h={box[1]} />
    <node name="labs" y={50}>
      <Text name="lab_name" bold size={sizes.large} w={480} h={34} fit="shrink" y={24} />
      <sprite name="itemIcon" x={-32} y={-18} />
      <Text name="lab_num" ax={0} x={-8} y={-18} />
    </node>
    <node name="has" y={-38}>
      <Small text="拥有代金券" ax={1} x={-20} />
      <sprite name="img_main_ziyuandi" src="ui/public#dk_purse" mode="sliced" w={140} h={34} x={60}>
        <sprite name="icon" x={-52} />
        <label name="gold" size={sizes.body} color={text.onInk} w={92} h={28} x={16} fit="shrink" />
      </sprite>
    </node>
    <Btn name="btn_common_zi" tone="zi" text="现金支付" x={-115} y={-112} />
    <Btn name="pulic_btn_yellow" text="代金券支付" x={115} y={-112} />
    <Close of={box} />
  </node>
)
