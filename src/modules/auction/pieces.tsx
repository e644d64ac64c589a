/*
 * Builds the parts from which lists of lots are made: the status tag, the row of a lot, and the
 * heads above the rows. Row and heads take their horizontal places from the same table, which
 * keeps each value under its title. `AuctionItem` is attached to the row, so the node names given
 * here must match those it looks up.
 */
import { sizes } from '#art/style.ts'
import type { NodeProps, Piece } from '#engine'
import { Btn, Row, Small, Text } from '#kit'
import { AuctionItem } from './AuctionItem.ts'

export const LOT = { w: 960, h: 108 }
const COLUMNS = { time: -120, bid: 66, purchase: 236, follow: 400 }

/** The player's part in a lot, or how it has ended, for `setAuctionStateTag`. */
export function LotTag(props: NodeProps): Piece {
  // The caller's props come after `src` and so can replace the picture as well as set name and
  // place.
  return (
    <sprite src="ui/auction#dk_paimaihang_bqhui" {...props}>
      <label name="label" size={16} bold color="#ffffff" w={72} h={24} fit="shrink" />
    </sprite>
  )
}

/**
 * Makes two buttons with the same caption in the same spot: `btnBuy1` in colour and `btnBuy2` in
 * grey, for example. With both active they would overlap.
 */
function PriceBtn({ name, label, text, x }: { name: string; label: string; text: string; x: number }): Piece[] {
  return [
    <sprite src="icon/Item_4_xiao" x={x - 34} y={30} />,
    <Text name={label} bold ax={0} x={x - 14} y={30} />,
    <Btn name={`${name}1`} text={text} tone={name === 'btnBuy' ? 'yellow' : 'red'} w={140} h={48} x={x} y={-18} />,
    <Btn name={`${name}2`} text={text} tone="grey" w={140} h={48} x={x} y={-18} />,
  ]
}

/** One lot of a list. */
export function LotCell(): Piece {
  // Order matters here: the mask spans the whole row and follows the price buttons, while `follow`
  // comes after the mask and lies above it.
  return (
    <Row {...LOT} use={AuctionItem}>
      <node name="wupin" x={-424} />
      <Text name="name" size={sizes.large} bold ax={0} x={-368} y={16} w={170} h={34} fit="shrink" align="left" />
      <LotTag name="tag" x={-330} y={-20} />
      <Text name="time" bold x={COLUMNS.time} />
      <Small name="state" x={COLUMNS.time} />
      {PriceBtn({ name: 'btnBuy', label: 'buyLbl', text: '竞价', x: COLUMNS.bid })}
      {PriceBtn({ name: 'btnOne', label: 'oneLbl', text: '一口价', x: COLUMNS.purchase })}
      <sprite name="mask" src="ui/auction#dk_paimaihang_mengban" mode="sliced" {...LOT} blocks active={false} />
      <sprite name="follow" src="ui/auction#icon_paimaihang_weishoucang" x={COLUMNS.follow} button />
    </Row>
  )
}

/** The heads of the columns above a list of lots. */
export function LotColumns(props: NodeProps): Piece {
  return (
    <node {...props}>
      {(
        [
          ['拍品', -390],
          ['剩余时间', COLUMNS.time],
          ['当前竞价', COLUMNS.bid],
          ['一口价', COLUMNS.purchase],
          ['关注', COLUMNS.follow],
        ] as const
      ).map(([words, x]) => (
        <Small text={words} on="ink" x={x} />
      ))}
    </node>
  )
}
