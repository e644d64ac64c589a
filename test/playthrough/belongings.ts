import { ItemView } from '#common/ItemView.ts'
import type { Node } from '#engine'
import { UIEnums } from '#enums/UIEnums.ts'
import type { Pair } from '#model/db.ts'
import { UserModel } from '#model/UserModel.ts'
import type { Num } from '#types'
import { enter, findIn, goTo, returnTo, tap, tapIn } from './player.ts'
import { descendants, main, seen } from './screen.ts'

const { NEWBAG, OPENSELECTBOX, SHOP, BUYITEM } = UIEnums
export const BagTab = { ITEMS: 1, CREATURES: 5 } as const

export const held = (item: Num) => UserModel.instance.getItemNum(item)
export const canPay = (price: readonly Pair[]) => price.every(([item, count]) => held(item) >= Number(count))

const shows = (item: Num) => (cell: Node) =>
  descendants(cell).some(node => node instanceof ItemView && Number(node.id) === Number(item))

/** Selects an item in the bag, and taps its button to open it. */
export async function openInBag(item: number, tab: number = BagTab.ITEMS): Promise<void> {
  await enter('bottom/left/btn2')
  await tapIn(NEWBAG, `btns/view/content/btn${tab}`)
  await tap(await findIn(`${NEWBAG}:scrollView`, shows(item)))
  await tapIn(NEWBAG, 'iteminfo/pulic_btn_open')
}

/** Opens so many chests whose owner chooses what is in them. */
export async function chooseFromChests(chest: number, choice: Num, count = 1): Promise<void> {
  await openInBag(chest)
  const row = await findIn(`${OPENSELECTBOX}:scrollView`, shows(choice))
  for (let picks = 0; picks < count; picks++) await tap(() => row()?.find('btnAdd'))
  await tapIn(OPENSELECTBOX, 'btnGet')
}

export async function enterShop(): Promise<void> {
  await goTo('city')
  await tap(main('bg/zhong/btn_jishi'))
}

/** Buys one lot of an item on the page of the shop that is open. */
export async function buy(item: Num): Promise<void> {
  await tap(await findIn(`${SHOP}:scrollView`, shows(item)))
  if (seen(`${BUYITEM}:btnBuy`)) await tapIn(BUYITEM, 'btnBuy')
  await returnTo(SHOP)
}
