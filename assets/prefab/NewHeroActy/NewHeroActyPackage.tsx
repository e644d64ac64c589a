/*
 * Lays out the page of limited packs as a scrolling grid of cells, with the event's time above.
 * The one cell is the pattern, driven by NewHeroActyPackageItem, and holds the nodes for its
 * different states on top of each other.
 */
import { sizes, text } from '#art/style.ts'
import { Btn, Cells, Num, PriceTag, Rewards, Small, Text } from '#kit'
import { PAGE } from '#modules/NewHeroActy/layout.ts'
import { NewHeroActyPackage } from '#modules/NewHeroActy/NewHeroActyPackage.ts'
import { NewHeroActyPackageItem } from '#modules/NewHeroActy/NewHeroActyPackageItem.ts'
import { EventSheet, EventTime } from '#modules/NewHeroActy/pieces.tsx'

const PACK = { w: 520, h: 150 }
/**
 * The buy and sold-out buttons both spread this, so one replaces the other without a shift.
 */
const BUTTON = { w: 148, h: 56, x: 170, y: -26 }

/**
 * The list is 56 shorter than the page and moved down by half of that, so its bottom stays on the
 * page's bottom and the space is freed at the top. mustImg and rebateTag share one corner of the
 * cell.
 */
export default (
  <EventSheet use={NewHeroActyPackage} text="限时礼包">
    <EventTime />
    <Cells grid w={PAGE.w} h={PAGE.h - 56} y={-28} gap={10}>
      <sprite name="cell" src="ui/newHeroActy#dk_tiaomu" mode="sliced" {...PACK} use={NewHeroActyPackageItem}>
        <Text name="nameLbl" size={sizes.large} bold color={text.titleOnPaper} ax={0} x={-240} y={50} />
        <Rewards name="wupin" ax={0} x={-242} y={-18} scale={0.92} />
        <Small name="limitLbl" x={BUTTON.x} y={20} w={168} h={24} fit="shrink" />
        <Btn name="btnBuy" tone="red" {...BUTTON}>
          <PriceTag names={['itemImg', 'valueLbl']} />
        </Btn>
        <Btn name="btnGray" text="已购买" tone="grey" button={false} {...BUTTON} />
        <sprite name="mustImg" src="ui/newHeroActy#bq_chaozhi" x={206} y={54} />
        <sprite name="rebateTag" src="ui/newHeroActy#bq_fanli" x={206} y={54}>
          <Num name="label" size={sizes.small} />
        </sprite>
      </sprite>
    </Cells>
  </EventSheet>
)
