import { Label } from '#engine'
import { goTo, tap } from './player.ts'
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
