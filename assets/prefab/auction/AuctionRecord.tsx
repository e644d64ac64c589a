/*
 * Lays out the trade records as two tabs, the player's own trades and the guild's, each with its
 * column heads and its list. AuctionRecord shows one pair at a time, as both pairs lie in the same
 * place. The rows begin with the same cells and differ in their last columns.
 */
import { sizes } from '#art/style.ts'
import { Cells, EdgeTab, Empty, Popup, Row, Small, Text } from '#kit'
import { AuctionRecord } from '#modules/auction/AuctionRecord.ts'
import { AuctionRecordGuildItem } from '#modules/auction/AuctionRecordGuildItem.ts'
import { AuctionRecordPersonItem } from '#modules/auction/AuctionRecordPersonItem.ts'
import { LotTag } from '#modules/auction/pieces.tsx'

const TRADE = { w: 960, h: 96 }
const TAB = { w: 150, h: 46 }
/**
 * Spread into both lists. The top edge is at -68 + 215 = 147, just under the heads at 164, and the
 * lower one at -283, inside the popup's edge at -310.
 */
const LIST = { w: TRADE.w + 10, h: 430, y: -68 }

/**
 * The x of a head has to match that of its cells in the rows, such as -90 for the time.
 */
const heads = (name: string, columns: readonly (readonly [words: string, x: number])[]) => (
  <node name={name} y={164}>
    {columns.map(([words, x]) => (
      <Small text={words} x={x} />
    ))}
  </node>
)

/**
 * Cells used by both kinds of row, so AuctionRecordPersonItem and AuctionRecordGuildItem find the
 * same names for item, time and price.
 */
const trade = [
  <node name="wupin" x={-424} scale={0.86} />,
  <Text name="name" bold ax={0} x={-372} w={170} h={34} fit="shrink" align="left" />,
  <Small name="time" x={-90} />,
  <sprite src="icon/Item_4_xiao" x={54} />,
  <Text name="price" bold ax={0} x={76} />,
]

/**
 * Tabs are 150 wide and centred on -80 and 80, which leaves 10 between them. In a guild row the
 * buyer and the note for an unsold lot share x 390, as a lot has one or the other.
 */
export default (
  <Popup use={AuctionRecord} title="交易记录" w={TRADE.w + 60} h={620}>
    <node name="menue" y={222}>
      {['我的交易', '仙盟交易'].map((words, index) => (
        <EdgeTab name={`btn${index}`} chosen="checkmark" {...TAB} x={160 * index - 80}>
          <label name="label" text={words} size={sizes.body} bold />
        </EdgeTab>
      ))}
    </node>
    {heads('fenlan1', [
      ['拍品', -390],
      ['时间', -90],
      ['出价', 80],
      ['结果', 300],
    ])}
    {heads('fenlan2', [
      ['拍品', -390],
      ['时间', -90],
      ['成交价', 80],
      ['来源', 230],
      ['买家', 390],
    ])}
    <Cells name="personSv" {...LIST}>
      <Row {...TRADE} use={AuctionRecordPersonItem}>
        {trade}
        <LotTag name="state" x={220} />
        <Small name="descLbl" ax={0} x={268} w={200} h={60} fit="wrap" align="left" />
      </Row>
    </Cells>
    <Cells name="guildSv" {...LIST}>
      <Row {...TRADE} use={AuctionRecordGuildItem}>
        {trade}
        <Small name="source" x={230} />
        <Text name="buyerLbl" color="#4d7ba3" x={390} w={150} h={34} fit="shrink" />
        <Small name="stateLbl" text="流拍" x={390} />
      </Row>
    </Cells>
    <Empty text="还没有交易" y={-40} />
  </Popup>
)
