/*
 * Lays out the newbie gift page: a banner with the daily free box on top, and below it a
 * two-column grid of gift cards. `NewbieGiftActy` drives the page, while the single card written
 * inside `Cells` carries `NewbieGiftActyItem` and serves as the pattern for the cells.
 */
import { sizes, text } from '#art/style.ts'
import { Cells, Knob, MoneyBtn, Num, Rewards, Small, Strike, WelfareFrame } from '#kit'
import { NewbieGiftActy } from '#modules/newbieGift/NewbieGiftActy.ts'
import { NewbieGiftActyItem } from '#modules/newbieGift/NewbieGiftActyItem.ts'

/**
 * Two cards and the gap fill the grid's width exactly: 514 + 12 + 514 = 1040. A wider card would
 * no longer fit twice in a row.
 */
const CARD = { w: 514, h: 196 }
/**
 * Shared by the buy button and the grey sold-out plate, which sit on the same spot; the plate
 * starts inactive.
 */
const BUTTON = { w: 152, h: 62 }

export default (
  <WelfareFrame use={NewbieGiftActy} discount>
    <sprite name="top" src="ui/newServerGift#dk_xinrenlibao" mode="sliced" w={1040} h={130} y={240}>
      <label text="新手礼包" size={sizes.banner} bold color={text.titleOnInk} ax={0} x={-480} y={20} />
      <Small on="ink" text="初入四海，行囊先满：每种礼包数量有限" ax={0} x={-480} y={-26} />
      <node name="boxBg" x={380} w={220} h={120}>
        <Num text="每日免费宝匣" size={sizes.small} y={-48} />
        <Knob src="ui/newServerGift#icon_xrlb_bx" y={10} />
        <sprite name="img_common_hongdian" src="ui/public2#dk_common_hongdian4" x={42} y={44} />
      </node>
    </sprite>
    <Cells grid w={1040} h={484} y={-72} gap={12}>
      <sprite src="ui/Pay#dk_shangpin" mode="sliced" {...CARD} use={NewbieGiftActyItem}>
        <label name="nameLbl" size={sizes.large} bold color={text.titleOnPaper} ax={0} x={-232} y={68} />
        <Small name="limitLbl" ax={1} x={232} y={68} />
        <Rewards name="content" ax={0} x={-232} y={-16} />
        <sprite name="btnGray" src="ui/public#btn_common_hui" mode="sliced" {...BUTTON} x={160} y={-34} active={false}>
          <Num text="已售罄" size={sizes.large} y={2} />
        </sprite>
        <MoneyBtn name="btnBuy" label="lab2" {...BUTTON} x={160} y={-34}>
          <Small name="lab1" y={46} />
          <Strike y={46} />
        </MoneyBtn>
      </sprite>
    </Cells>
  </WelfareFrame>
)
