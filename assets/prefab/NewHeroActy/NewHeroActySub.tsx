/*
 * Lays out the frame that the event's pages share: a menu on the left and an empty layer for the
 * chosen page. NewHeroActySub drives it.
 */
import { sizes } from '#art/style.ts'
import { FILL, List, PageTitle, RedDot } from '#kit'
import { PAGE, PAGE_Y } from '#modules/NewHeroActy/layout.ts'
import { NewHeroActySub } from '#modules/NewHeroActy/NewHeroActySub.ts'
import { Stage } from '#modules/summon/pieces.tsx'

const MENU = { w: 196, h: PAGE.h }
/**
 * Also the size of the selected frame and of the red dot's box, so all three follow the entry.
 */
const ENTRY = { w: 184, h: 66 }

/**
 * In the List, h comes after the spread and so overrides MENU.h, leaving 12 free at both ends.
 * actyLayer has its origin at the page's centre and comes before the title, which stays in front.
 */
export default (
  <node use={NewHeroActySub} widget={FILL}>
    <Stage src="newhero_pages" />
    <sprite name="menuGroup" src="ui/newHeroActy#dk_cebian" mode="sliced" x={-538} y={PAGE_Y} {...MENU}>
      <List {...MENU} h={MENU.h - 24}>
        <sprite name="item" src="ui/newHeroActy#dk_yeqian" mode="sliced" {...ENTRY} button={{ zoom: 0.97 }}>
          <sprite name="selected" src="ui/newHeroActy#dk_yeqian_xuanzhong" mode="sliced" {...ENTRY} />
          <sprite name="dianImg" src="ui/newHeroActy#dk_hsbz_xuanzhongdian" x={-72} />
          <label name="nameLbl" size={sizes.large} bold outline="#b0630d" x={8} w={136} h={40} fit="shrink" />
          <RedDot of={[ENTRY.w, ENTRY.h]} />
        </sprite>
      </List>
    </sprite>
    <node name="actyLayer" x={PAGE.x} y={PAGE_Y} />
    <PageTitle text="活动福利" />
  </node>
)
