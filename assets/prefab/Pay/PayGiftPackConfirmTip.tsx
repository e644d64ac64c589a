/*
 * Builds the pack confirmation popup with title, item row, limit and two buttons. The confirm
 * button holds both an icon with a number and a plain word, since the samples read its price in
 * either form.
 */
import { sizes, text } from '#art/style.ts'
import { Btn, BtnWord, ON_BUTTON, Popup, PriceTag, Row, Small } from '#kit'
import { PayGiftPackConfirmTip } from '#modules/pay/PayGiftPackConfirmTip.ts'

export default (
  <Popup use={PayGiftPackConfirmTip} title="购买礼包" w={620} h={400}>
    <label name="Title" size={sizes.title} bold color={text.titleOnPaper} y={112} />
    <Row w={560} h={120} y={20} />
    <node name="items" y={20} layout={{ kind: 'row', gap: 14, resize: true }} />
    <Small name="lab_limit" y={-66} />
    <Btn name="btnCancel" tone="zi" text="取消" x={-130} y={-138} w={200} />
    <Btn name="btnConfirm" tone="red" x={130} y={-138} w={200} layout={ON_BUTTON}>
      <PriceTag name="icon" names={['img', 'lab_num']} />
      <BtnWord name="lb" tone="red" />
    </Btn>
  </Popup>
)
