/*
 * Times sorting, opening and scrolling the bag for a player with few items and for one with many.
 * The client and the tables are set up once on load; each play then fills the bag, measures and
 * hides the page again, so that the next one can open it anew.
 */
import { ScrollView } from '#engine'
import { UIEnums } from '#enums/UIEnums.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { BagPage } from '#modules/newbag/items.ts'
import { entriesOf } from '#modules/newbag/tabs.ts'
import type { Bench } from '#src/dev/contract.ts'
import { client } from '#test/client.ts'
import { usePlayer } from '#test/player.ts'
import { packDb } from '../scripts/packDb.ts'
import { comparePlayers, RICH_PLAYER, scrollDownAndUp, timed, type Wealth } from './comparePlayers.ts'

const FIRST_ITEM = 1e6
const OPENING_SECONDS = 0.4

client.begin()
DBMgr.parse(packDb())
const { itemsDB } = DBMgr.data
// Copies of one item under the ids 1000000 to 1002999, so each id that a play hands out has its
// row.
for (let id = FIRST_ITEM; id < FIRST_ITEM + RICH_PLAYER.items; id++) itemsDB[id] = { ...itemsDB[20500]!, id }

async function play({ items }: Wealth): Promise<number[]> {
  const { itemNumMap } = usePlayer({})
  for (let id = FIRST_ITEM; id < FIRST_ITEM + items; id++) itemNumMap[id] = 1
  const sorts = timed(() => entriesOf(BagPage.ITEMS))
  const opens = timed(() => {
    UIMgr.show(UIEnums.NEWBAG)
    client.step(OPENING_SECONDS)
  })
  await client.loaded()
  const scrolls = timed(() => scrollDownAndUp(client.get(`${UIEnums.NEWBAG}:scrollView`, ScrollView)))
  UIMgr.hide(UIEnums.NEWBAG)
  // The sort is timed alone and taken off the opening.
  return [sorts, opens - sorts, scrolls]
}

export default {
  name: 'bag',
  async run() {
    usePlayer({})
    await client.open(UIEnums.NEWBAG)
    return comparePlayers(play, ({ items }) => `the bag of ${items} items`)
  },
} satisfies Bench
