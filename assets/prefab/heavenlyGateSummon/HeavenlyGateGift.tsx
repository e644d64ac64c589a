/*
 * Layout of the gift offer: a painted panel with name, value badge, a row of items and a buy
 * button showing the price. The row starts empty and resizes around its centre, which it shares
 * with the plate, so the items stay centred on the plate whatever their number.
 */
import { sizes, text } from '#art/style.ts'
import { Backdrop, Btn, Num, Plate, PriceTag, Small } from '#kit'
import { HeavenlyGateGift } from '#modules/heavenlyGateSummon/HeavenlyGateGift.ts'

export default (
  <node use={HeavenlyGateGift}>
    <Backdrop />
    <sprite name="panel" src="ui/heavenlyGateSummon#dk_tmqy_libao" blocks />
    <label name="name" size={sizes.banner} bold color={text.titleOnInk} outline="#4a2c12" x={130} y={130} />
    <sprite name="value" src="ui/heavenlyGateSummon#bq_tmqy_chaozhi" x={-210} y={150} angle={8}>
      <Num name="lb" size={sizes.large} w={140} h={36} fit="shrink" />
    </sprite>
    <Plate w={440} h={126} x={130} y={16} />
    <node name="items" x={130} y={16} layout={{ kind: 'row', gap: 18, resize: true }} />
    <Btn name="btnBuy" tone="red" w={210} h={64} x={130} y={-120}>
      <PriceTag />
    </Btn>
    <Small on="ink" text="点击空白处关闭" y={-250} />
  </node>
)
