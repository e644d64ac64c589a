/*
 * Fills the shared refresh question with a cost set between two pieces of text.
 */
import { Cost, Text } from '#kit'
import { RefreshQuestion } from '#modules/shop/pieces.tsx'
import { ShopBuyTip } from '#modules/shop/ShopBuyTip.ts'

export default (
  <RefreshQuestion okText="确认" use={ShopBuyTip}>
    <Text text="是否花费" />
    <Cost />
    <Text text="刷新商品列表?" />
  </RefreshQuestion>
)
