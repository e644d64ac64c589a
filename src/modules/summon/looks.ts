import { priceRims } from '#art/style.ts'
import { paintCost, smallIconOf } from '#common/costs.ts'
import { ItemView } from '#common/ItemView.ts'
import { clone, Label, type Node, Sprite } from '#engine'
import { SceneModel } from '#model/SceneModel.ts'
import { UserModel } from '#model/UserModel.ts'
import { RoleHeadView } from '#modules/HeroView/RoleHeadView.ts'
import { jobIconOf, type Role, showPictures } from '#modules/hero/heroLooks.ts'
import type { Num } from '#types'
import { int } from '#utils/num.ts'
import { edgeShift } from '#utils/screenEdges.ts'
import type { Price } from './rules.ts'

// What the windows of all summons draw alike.

const PRICE_COLORS = { enough: '#ffffff', short: '#CC2C2C', rims: priceRims }

/** The word for a tier of a pool, by quality. */
export const TIER_ICONS: Readonly<Partial<Record<number, string>>> = {
  3: 'ui/public2#icon_soushen_xiyouda',
  4: 'ui/public2#icon_soushen_shishida',
  5: 'ui/public2#icon_soushen_chuanshuoda',
}

/** Tabs, slots and the like carry their number at the end of their names. */
export const numberOf = ({ name }: Node) => int(name.at(-1))

/** On a long screen, moves nodes from their places in the design out to the edges. */
export function spreadToEdges(root: Node, left: readonly string[], right: readonly string[]): void {
  for (const path of left) root.need(path).x -= edgeShift()
  for (const path of right) root.need(path).x += edgeShift()
}

/** The price on a button, red where the player lacks it. `shown` is the item whose icon stands for it. */
export function showPrice(icon: Node, label: Node, [item, count]: Price, shown: Num = item): void {
  icon.need('', Sprite).src = smallIconOf(shown)
  label.need('', Label).text = count
  paintCost(label, item, count, PRICE_COLORS)
}

/** The same for a `<DrawButton>`. */
export function showButtonPrice(button: Node, price: Price, shown?: Num): void {
  showPrice(button.need('cost/icon'), button.need('cost/num'), price, shown)
}

/** Fills a `<Currency>` of the kit. */
export function showPurse(purse: Node, item: Num): void {
  purse.need('icon', Sprite).src = smallIconOf(item)
  purse.need('lb', Label).text = UserModel.instance.getItemNum(item)
}

/** The head of a hero with the player's stars of him. It is made at the first call for a holder. */
export function showHead(holder: Node, hero: Num): RoleHeadView {
  const found = holder.find('HeroView')
  const head = found instanceof RoleHeadView ? found : holder.add(RoleHeadView.create())
  head.active = true
  head.show(hero, 0, UserModel.instance.heroMap[hero]?.starLv ?? 0)
  head.heroFeatureTag = true
  head.showTip = false
  return head
}

/** An item's cell that leaves taps to its holder. */
export function showQuietItem(holder: Node, item: Num): ItemView {
  return Object.assign(ItemView.in(holder), { active: true, id: item, showtip: false })
}

/** Fills a `<RoundHead>`. */
export function showRoundHead(head: Node, { icon, quality }: Role): void {
  showPictures(head, { ground: `ui/public#${SceneModel.itemIconQuality2[quality]}`, 'mask/icon': `icon/${icon}` })
}

/** Fills a `<HeroFace>`. */
export function showHeroFace(face: Node, role: Role): void {
  const frame = `ui/HeroList#${SceneModel.heroListQuality[role.quality]}`
  showPictures(face, {
    ground: frame,
    frame: `${frame}2`,
    art: `icon/${role.card}`,
    race: `ui/public#${SceneModel.zis[role.racialType]}`,
    job: jobIconOf(role),
  })
  face.need('name', Label).text = role.alias
}

/** Draws each section into a title and the group below it, which are copies of the content's first two children. */
export function fillSections<T>(
  content: Node,
  sections: readonly T[],
  draw: (title: Node, group: Node, section: T, index: number) => void,
): void {
  const patterns = content.children.slice(0, 2)
  while (patterns.length && content.children.length < 2 * sections.length) {
    for (const pattern of patterns) content.add(clone(pattern))
  }
  for (const [index, section] of sections.entries()) {
    const [title, group] = content.children.slice(2 * index)
    if (title && group) draw(title, group, section, index)
  }
}
