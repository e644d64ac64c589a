/*
 * Redraws a team's line-up in place: old heads are cleared and one is made per hero, then icon,
 * cover and stars are switched by whether a treasure row was found, so the same holder can be
 * filled again.
 */
import { type Node, Sprite } from '#engine'
import { DBMgr } from '#managers/DBMgr.ts'
import { RoleHeadView } from '#modules/HeroView/RoleHeadView.ts'
import type { Num } from '#types'
import { GameTool } from '#utils/GameTool.ts'
import { num } from '#utils/num.ts'
import { showImage } from '#utils/showImage.ts'
import type { ShownHero } from './arenaEvent.ts'

/** Draws a team's heads into "heros" and its treasure into "fb", which is covered where there is none. */
export function showDefence(holder: Node, heroes: readonly ShownHero[], gubaoId: Num = 0, stars?: number): void {
  const heads = holder.need('heros')
  heads.clear()
  for (const { roleId, lv, starLv } of heroes) heads.add(RoleHeadView.create()).show(roleId, lv, starLv)
  const treasure = num(gubaoId) > 0 ? DBMgr.row('ActiveGubaoDB', gubaoId) : undefined
  const icon = holder.need('fb/icon', Sprite)
  icon.node.active = treasure !== undefined
  holder.need('fb/mask').active = !treasure
  // Stars need both a treasure and a count: leaving out `stars` hides them, while a count of 0
  // still shows them.
  holder.need('fb/stars').active = !!treasure && stars !== undefined
  if (treasure) showImage(icon, `icon/${treasure.icon}`)
  if (stars !== undefined) GameTool.visibleGuBaoStar(holder.need('fb/stars'), stars)
}
