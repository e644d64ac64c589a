import type { Label, Node, Skeleton } from '#engine'
import { ResMgr } from '#koru/manager/ResMgr.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import type { Num } from '#types'
import { SceneLooks } from './SceneLooks.ts'

/** Colours an affix's name by its quality. */
export function citiaoNameColor(label: Label, quality: Num): void {
  label.node.color = SceneLooks.citiaocolor[quality] ?? '#ffffff'
  label.outline = SceneLooks.citiaooutline[quality]
}

/** Shows the title that a player bears. */
export function loadHeadTitle(title: Num, skeleton: Skeleton, host: Node): void {
  const row = DBMgr.data.HeadsTitleDB[title]
  if (!row) return
  ResMgr.loadSpine(`headTitles/${row.icon}`, skeleton, () => {
    if (host.valid) skeleton.setAnimation(0, 'animation', true)
  })
}

/** Keeps a node out of sight until it has found its place. The end of a fight must not leave it so. */
export function delayShow(node: Node, delay = 100, shown?: () => void): void {
  node.opacity = 0
  setTimeout(() => {
    if (!node.valid) return
    node.opacity = 255
    shown?.()
  }, delay)
}
