/*
 * Draws the exchange popup: a purse above a grid of wares, where the shared `Ware` cell gains a
 * limit line, a price button and a sold-out stamp that starts hidden.
 */
import { Btn, Cells, ON_BUTTON, Popup, PriceNum, Purse, Small } from '#kit'
import { DaoyunShop } from '#modules/Daoyun/DaoyunShop.ts'
import { DaoyunShopItem } from '#modules/Daoyun/DaoyunShopItem.ts'
import { Ware } from '#modules/shop/pieces.tsx'

/**
 * Four cells fit across, as 4 × 226 + 3 × 14 = 946 of 970, and two rows take 478 of the 482 in
 * height.
 */
const CELL = { w: 226, h: 232 }
export default (
  <Popup title="异兽兑换" w={1020} h={620} use={DaoyunShop}>
    <Purse x={470} y={226} />
    <Cells grid w={970} h={482} y={-56} gap={14}>
      <Ware {...CELL} use={DaoyunShopItem}>
        <Small name="limitLbl" y={-42} />
        <Btn name="price" tone="red" w={176} h={50} y={-84} layout={ON_BUTTON}>
          <sprite name="icon" />
          <PriceNum name="num" />
        </Btn>
        <sprite name="out" src="ui/Shop#img_shangdian_shouqing" y={14} angle={12} active={false} />
      </Ware>
    </Cells>
  </Popup>
)
