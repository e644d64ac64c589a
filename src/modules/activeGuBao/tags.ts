/*
 * Shows the type tags of an active treasure, passing showTags a lookup that gives frame, colour
 * and outline from SceneModel's tables for a kind.
 */
import type { Node } from '#engine'
import type { Row } from '#model/db.ts'
import { SceneModel } from '#model/SceneModel.ts'
import { showTags } from '#modules/gubao/parts.ts'

export function showActiveTags(flags: Node, { typeIcon }: Row<'ActiveGubaoDB'>): void {
  showTags(flags, typeIcon, kind => ({
    frame: `ui/activeGuBao#${SceneModel.activeGuBaoTag[kind]}`,
    color: SceneModel.activeGuBaoTagColor[kind],
    outline: SceneModel.activeGuBaoTagColorOutline[kind],
  }))
}
