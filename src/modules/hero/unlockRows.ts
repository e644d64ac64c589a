/*
 * Rebuilds a window's list of unlocks by cloning one of the window's pattern nodes for each entry
 * and filling the clone. The patterns stand beside `unlockLayout` and not in it, so clearing the
 * list leaves them in place for the next call.
 */
import { clone, Label, type Node, Sprite } from '#engine'
import { DBMgr } from '#managers/DBMgr.ts'
import type { Row } from '#model/db.ts'
import { skillIconOf } from './heroLooks.ts'

/** The patterns of `<UnlockRows>`, by `functionType`. */
const PATTERNS: Readonly<Record<number, string>> = { 1: 'equip', 2: 'skill', 3: 'miJi' }

/** Lists what a level opens for a hero, in the `<UnlockRows>` of a window. */
export function showUnlockRows(window: Node, hero: number, unlocks: readonly Row<'RoleUnlockDB'>[]): void {
  const list = window.need('unlockLayout')
  const passive = DBMgr.data.RoleDB[hero]?.passiveSkillLvGroupId[0] ?? 0
  list.clear()
  for (const { functionType, icon, describe } of unlocks) {
    const pattern = PATTERNS[functionType]
    // A `functionType` other than 1, 2 or 3 gets no row.
    if (!pattern) continue
    const row = list.add(clone(window.need(pattern)))
    // The patterns are inactive in the prefab, so their clones have to be switched on.
    row.active = true
    const label = row.need('lblTip', Label)
    if (pattern === 'skill') {
      row.need('mask/icon', Sprite).src = skillIconOf(passive)
      label.text = DBMgr.formatContent(describe, [DBMgr.data.SkillDB[passive]?.skillName ?? ''])
    } else {
      row.need('imgIcon', Sprite).src = `ui/hero#${icon}`
      label.text = describe
    }
  }
}
