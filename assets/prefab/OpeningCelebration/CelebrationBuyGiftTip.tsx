/*
 * Builds the popup that confirms buying a gift: its items on top, the price beside a currency
 * icon, and cancel and buy buttons below. The price is anchored at its left, so longer numbers
 * grow away from the icon.
 */
import { sizes } from '#art/style.ts'
import { Btn, Popup, Rewards, Text } from '#kit'
import { CelebrationBuyGiftTip } from '#modules/OpeningCelebration/CelebrationBuyGiftTip.ts'

export default (
  <Popup use={CelebrationBuyGiftTip} title="购买礼包" w={520} h={360} close="close">
    <Rewards name="items" y={50} />
    <Text text="花费" size={sizes.large} x={-58} y={-40} />
    <sprite src="icon/yuanbao_xiao" x={-10} y={-40} />
    <Text name="lab_num" size={sizes.large} bold ax={0} x={14} y={-40} />
    <Btn name="pulic_btn_zi" text="取消" tone="zi" x={-110} y={-116} />
    <Btn name="btnBuy" text="购买" tone="red" x={110} y={-116} />
  </Popup>
)
