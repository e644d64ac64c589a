// Fills the pieces that the cells and windows of all kinds of treasures share.
import { Label, type Node, ProgressBar, Skeleton, Sprite } from '#engine'
import { DBMgr } from '#managers/DBMgr.ts'
import type { Pair } from '#model/db.ts'
import { int } from '#utils/num.ts'
import { GubaoModel } from './GubaoModel.ts'

export function showQualityGlow(glow: Node, quality: number): void {
  const animation = GubaoModel.gubaoQualityEff[quality]
  const skeleton = glow.need('', Skeleton)
  glow.active = animation !== undefined
  if (animation && skeleton.animation !== animation) skeleton.setAnimation(0, animation, true)
}

/** Where nothing more is needed, the count stands alone and any fragment fills the bar. */
export function showFragmentBar(bar: Node, held: number, needed: number): void {
  bar.need('ProgressBar', ProgressBar).progress = held / (needed || 1)
  bar.need('proLbl', Label).text = needed ? `${held}/${needed}` : `${held}`
}

export interface TagLook {
  /** With its atlas. */
  frame: string
  color?: string
  outline?: string
}

/** `tags` is a row's `typeIcon`: kinds with their language ids. */
export function showTags(flags: Node, tags: readonly Pair[], lookOf: (kind: number) => TagLook): void {
  for (const [index, slot] of flags.children.entries()) {
    const tag = tags[index]
    slot.active = Boolean(tag?.length)
    if (!tag?.length) continue
    const { frame, color = '#ffffff', outline } = lookOf(int(tag[0]))
    const label = slot.need('lb', Label)
    slot.need('', Sprite).src = frame
    label.text = DBMgr.getLang(int(tag[1]))
    label.node.color = color
    if (outline) label.outline = outline
  }
}
