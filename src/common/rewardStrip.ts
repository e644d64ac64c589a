import { type Node, ScrollView } from '#engine'
import { type ItemList, updateItems } from '#utils/itemCells.ts'

const SCROLL_BACK_SECONDS = 0.1

/** Fills a `<RewardStrip>`: up to `fitting` cells stand still in its middle, more of them scroll from the left end. */
export function showRewardStrip(strip: Node, rewards: ItemList | undefined, fitting = 4): void {
  const scroll = strip.need('', ScrollView)
  const shownBefore = scroll.content.children.length
  updateItems(scroll.content, rewards)
  scroll.horizontal = scroll.content.children.length > fitting
  if (shownBefore === scroll.content.children.length) return
  if (scroll.horizontal) scroll.scrollTo('left', SCROLL_BACK_SECONDS)
  else scroll.content.place(0, 0)
}
