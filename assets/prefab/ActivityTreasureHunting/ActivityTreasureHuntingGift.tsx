/*
 * Lays out the gift window as a sideways list with one pack as its template, holding title, icon,
 * rewards, limit and buy button.
 */
import { sizes } from '#art/style.ts'
import { Btn, List, Popup, PriceTag, Rewards, Small, Title } from '#kit'
import { ActivityTreasureHuntingGift } from '#modules/ActivityTreasureHunting/ActivityTreasureHuntingGift.ts'

/**
 * Used for the card and for its sold-out mask, so the mask covers the card exactly. The mask is
 * the last child, which puts it above the button, and it starts hidden.
 */
const PACK = { w: 236, h: 430 }

export default (
  <Popup use={ActivityTreasureHuntingGift} title="探宝礼包" w={1060} h={560} backdrop="bg" close="btn_close">
    <List sideways w={1000} h={PACK.h + 10} y={-24} gap={14}>
      <sprite name="item" src="ui/public#paper" mode="sliced" {...PACK}>
        <Title name="nameLbl" size={sizes.large} y={186} w={210} h={34} fit="shrink" />
        <sprite name="icon" y={102} />
        <Rewards name="reward" y={-8} scale={0.7} />
        <node name="limit" y={-84}>
          <Small name="lab_1" />
        </node>
        <Btn name="btnBuy" tone="red" w={170} y={-160}>
          <PriceTag names={['icon_yuanbao', 'lab_price']} />
        </Btn>
        <sprite name="mask" src="ui/public#dk_common_menhei80" mode="sliced" {...PACK} active={false}>
          <sprite src="ui/Shop#img_shangdian_shouqing" />
        </sprite>
      </sprite>
    </List>
  </Popup>
)
