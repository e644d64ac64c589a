/*
 * Fills the shared purchase layout with this pass's title, picture and the names of its two reward
 * lists.
 */
import { PassPurchase } from '#kit'
import { HeroWarOrderVipBuy } from '#modules/heroWarOrderAct/HeroWarOrderVipBuy.ts'

export default (
  <PassPurchase
    use={HeroWarOrderVipBuy}
    title="英雄战令"
    picture={<sprite src="ui/heroWarOrderActy#img_zhanling" x={-262} y={-10} />}
    lists={['topScrollV', 'bottomScrollV']}
  />
)
