// Fills the pieces that the cells and windows of all kinds of treasures share.
import { Label, type Node, ProgressBar, Skeleton, Sprite } from '#engine'
import { DBMgr } from '#managers/DBMgr.ts'
import type { Pair, Row } from '#model/db.ts'
import { SceneModel } from '#model/SceneModel.ts'
import { fillRows } from '#utils/fillRows.ts'
import { GameTool } from '#utils/GameTool.ts'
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

/** Colours by quality, such as those of `SceneModel`. */
type Colors = Readonly<Record<number, string | undefined>>

export function showName(label: Node, { name, quality }: { name: string; quality: number }, colors: Colors): void {
  label.need('', Label).text = name
  label.color = colors[quality] ?? '#ffffff'
}

/** A label that is only there while it has something to say. */
export function showOptional(label: Node, text: string | undefined): void {
  label.active = text !== undefined
  label.need('', Label).text = text ?? ''
}

/** Fills what `Emblem` put into a node: the small picture in its frame, the name and the stars. */
export function showEmblem(holder: Node, treasure: Row<'GubaoDB'>, star: number, colors: Colors): void {
  holder.need('quality', Sprite).src = `ui/public#${SceneModel.itemIconQuality[treasure.quality]}`
  holder.need('quality/icon', Sprite).src = `icon/${treasure.icon}`
  showName(holder.need('name'), treasure, colors)
  GameTool.gubaoStar(holder.need('stars'), star)
}

/** One star for each that there is to gain; those that are still to come are grey. */
export function showStarSlots(row: Node, stars: number, lastStar: number): void {
  const reached = Array.from({ length: lastStar }, (_, slot) => slot < stars)
  fillRows(row, reached, (slot, isReached) => {
    slot.need('', Sprite).grey = !isReached
  })
}
