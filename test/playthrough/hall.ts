import { Label } from '#engine'
import { UIEnums } from '#enums/UIEnums.ts'
import { goTo, tap, tapIfShown } from './player.ts'
import { main, openWindows, type Target } from './screen.ts'

/** A tab of a menu that all pages of a group carry, whichever of them is open. */
const tabNamed =
  (menu: string, title: string): Target =>
  () =>
    openWindows()
      .flatMap(({ node }) => node.find(`${menu}/view/content`)?.children ?? [])
      .find(tab => tab.activeInTree && tab.need('nameLbl', Label).text === title)

async function enterPage(button: string, menu: string, title: string): Promise<void> {
  await goTo('city')
  await tap(main(`activitys/${button}`), tabNamed(menu, title))
}

/** Opens the activity hall at the page of this title. */
export const enterHall = (title: string) => enterPage('btnact', 'cebian/menueScrv', title)
/** The same for the welfare pages and the discounts. */
export const enterWelfare = (title: string) => enterPage('btnWelfare', 'menuGroup/scrollView', title)
export const enterDiscounts = (title: string) => enterPage('btnPayGift', 'menuGroup/scrollView', title)
/** And the top-up window. */
export const enterTreasury = (title: string) => enterPage('btnCharge', 'menueScrv', title)

/** Opens the hall of the guild; who has none joins the first that takes him. */
export async function enterGuild(): Promise<void> {
  await goTo('strip')
  await tap(main('bottom/right/an_zhucheng_gonghui'))
  await tapIfShown(`${UIEnums.GUILDLIST}:anniu/jiaru`)
}
