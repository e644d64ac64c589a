import { Label } from '#engine'
import { goTo, tap } from './player.ts'
import { main, openWindows, type Target } from './screen.ts'

/** A tab of the activity hall's menu, whichever of its pages is open. */
const hallTab =
  (title: string): Target =>
  () =>
    openWindows()
      .flatMap(({ node }) => node.find('cebian/menueScrv/view/content')?.children ?? [])
      .find(tab => tab.activeInTree && tab.need('nameLbl', Label).text === title)

/** Opens the activity hall at the page of this title. */
export async function enterHall(title: string): Promise<void> {
  await goTo('city')
  await tap(main('activitys/btnact'), hallTab(title))
}
