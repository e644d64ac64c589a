import { type Component, clone, Skeleton } from '#engine'
import { ItemTypeEnums } from '#enums/ItemTypeEnums.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import type { ById } from '#model/LoginSnapshot.ts'

/** By an item's quality, plus 10 for a treasure card. */
const _callEffMap: Readonly<ById<string>> = {
  2: 'uiEft_xiaogz_lv',
  3: 'uiEft_xiaogz_lan',
  4: 'uiEft_xiaogz_zi',
  5: 'uiEft_xiaogz_cheng',
  12: 'uiEft_dagz_lv',
  13: 'uiEft_dagz_lan',
  14: 'uiEft_dagz_zi',
  15: 'uiEft_dagz_cheng',
}
const CARD_KEY_OFFSET = 10
/** The ground is divided into strips, each with one place for a pillar. */
const GROUND = { strips: 10, stripWidth: 100, depth: 250 }
const INTERVAL_SECONDS = 0.06

function shuffledPlaces(): { x: number; y: number }[] {
  const { strips, stripWidth, depth } = GROUND
  return Array.from({ length: strips }, (_, strip) => ({
    x: (strip + Math.random()) * stripWidth,
    y: Math.random() * depth,
    order: Math.random(),
  })).sort((one, other) => one.order - other.order)
}

/** Lets a pillar of light rise in the window's "callEffs" for each result of a draw. */
export function playPillars(window: Component, drops: readonly ById<number>[]): void {
  const layer = window.need('callEffs')
  const pattern = layer.need('uiEft_xunbao_guangzhu')
  const places = shuffledPlaces()
  while (layer.children.length < drops.length) layer.add(clone(pattern))
  for (const [index, drop] of drops.entries()) {
    const { type, quality = 0 } = DBMgr.data.itemsDB[Object.keys(drop)[0] ?? 0] ?? {}
    const animation = _callEffMap[quality + (type === ItemTypeEnums.GUBAO ? CARD_KEY_OFFSET : 0)]
    const [pillar, place] = [layer.children[index], places[index % places.length]]
    if (!animation || !pillar || !place) continue
    window.scheduleOnce(() => {
      pillar.active = true
      pillar.place(place.x, place.y)
      pillar.need('', Skeleton).setAnimation(0, animation, false)
    }, index * INTERVAL_SECONDS)
  }
  for (const pillar of layer.children) pillar.active = false
}
