/*
 * Lays out the popup that confirms a bid or an outright purchase. Both questions come from one
 * function and lie in the same place, so AuctionBuyTip has to show one and hide the other.
 */
import { Btn, Popup, Rich, Text } from '#kit'
import { AuctionBuyTip } from '#modules/auction/AuctionBuyTip.ts'

/**
 * Resizes with its children, so a line stays centred whatever the length of the price or the name.
 */
const ROW = { kind: 'row', gap: 6, across: 'center', resize: true } as const

const question = (name: string, words: string) => (
  <node name={name} y={30}>
    <node name="content" y={24} h={34} layout={ROW}>
      <Text text="是否花费" />
      <sprite src="icon/Item_4_xiao" />
      <Text name="countLbl" bold color="#b9422f" />
    </node>
    <node name="content2" y={-20} h={34} layout={ROW}>
      <Text text={words} />
      <Rich name="nameLbl" color="#926bb9" />
      <Text text="？" />
    </node>
  </node>
)

export default (
  <Popup use={AuctionBuyTip} title="确认出价" w={560} h={320}>
    {question('state1', '竞拍')}
    {question('state2', '直接买下')}
    <Btn name="btnCancel" text="取消" tone="zi" x={-110} y={-96} />
    <Btn name="btnConfirm" text="确定" x={110} y={-96} />
  </Popup>
)
