/*
 * Lists the lots the player follows, using the same LotCell as the auction house, with widths
 * taken from LOT.
 */
import { Cells, Empty, Popup } from '#kit'
import { AuctionMine } from '#modules/auction/AuctionMine.ts'
import { LOT, LotCell } from '#modules/auction/pieces.tsx'

export default (
  <Popup use={AuctionMine} title="我的关注" w={LOT.w + 60} h={620}>
    <Cells w={LOT.w + 10} h={530} y={-24}>
      <LotCell />
    </Cells>
    <Empty text="还没有关注的拍品" />
  </Popup>
)
