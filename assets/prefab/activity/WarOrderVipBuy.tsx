/*
 * Fills the shared purchase popup with the deluxe pass's title, picture and two reward lists,
 * whose names the samples use in their paths.
 */
import { PassPurchase } from '#kit'
import { WarOrderVipBuy } from '#modules/activity/WarOrderVipBuy.ts'

export default (
  <PassPurchase
    use={WarOrderVipBuy}
    title="豪华战令"
    picture={<sprite src="ui/warOrderActivity#img_zhanling_haohua" x={-252} y={-10} />}
    lists={['topSv', 'bottomSv']}
  />
)
