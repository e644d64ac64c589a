/*
 * Lays out the event shop as a scrolling grid of goods, with the time and three purses above. The
 * single cell is the pattern, driven by NewHeroActyShopItem.
 */
import { text } from '#art/style.ts'
import { Btn, Cells, PriceTag, Rewards, Small, Text } from '#kit'
import { PAGE } from '#modules/NewHeroActy/layout.ts'
import { NewHeroActyShop } from '#modules/NewHeroActy/NewHeroActyShop.ts'
import { NewHeroActyShopItem } from '#modules/NewHeroActy/NewHeroActyShopItem.ts'
import { EventPurses, EventSheet, EventTime } from '#modules/NewHeroActy/pieces.tsx'

const GOODS = { w: 257, h: 246 }
/**
 * No x, so both buttons stay centred; the lower edge is at -88 - 26 = -114, 9 above the card's
 * bottom at -123.
 */
const BUTTON = { w: 176, h: 52, y: -88 }

/**
 * The purses sit 20 below the page's top right corner, in the 56 units that the shortened list
 * leaves free. Long names shrink to 220, inside the 257 wide card.
 */
export default (
  <EventSheet use={NewHeroActyShop} text="兵主宝库">
    <EventTime />
    <EventPurses count={3} x={PAGE.w / 2} y={PAGE.h / 2 - 20} />
    <Cells grid w={PAGE.w} h={PAGE.h - 56} y={-28} gap={10}>
      <sprite name="cell" src="ui/newHeroActy#dk_tiaomu" mode="sliced" {...GOODS} use={NewHeroActyShopItem}>
        <Text name="nameLbl" bold color={text.titleOnPaper} y={96} w={220} h={30} fit="shrink" />
        <Rewards name="wupin" y={32} />
        <Small name="limitLbl" y={-36} />
        <Btn name="btnBuy" tone="red" {...BUTTON}>
          <PriceTag names={['itemImg', 'valueLbl']} />
        </Btn>
        <Btn name="btnGray" text="已购买" tone="grey" button={false} {...BUTTON} />
      </sprite>
    </Cells>
  </EventSheet>
)
