/*
 * Draws one row of a ranking: place, player, fight value, damage, and the team with its creature,
 * treasure and heroes. A missing part of the team hides its pictures instead of failing, because
 * rows are redrawn with other players and must not keep what the last one showed.
 */
import { type RankedPlayer, showPlace, showRankedPlayer } from '#common/ranking/places.ts'
import { Component, Label, Sprite } from '#engine'
import { ResMgr } from '#koru/manager/ResMgr.ts'
import type { ListCell } from '#koru/ui/cells.ts'
import { Tool } from '#koru/utils/Tool.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import type { ById, CreaturRecord } from '#model/LoginSnapshot.ts'
import { RoleHeadView } from '#modules/HeroView/RoleHeadView.ts'
import type { Num } from '#types'
import { GameTool } from '#utils/GameTool.ts'
import { num } from '#utils/num.ts'

type RankedFighter = RankedPlayer & {
  userLv?: Num
  fightValue?: Num
  damage?: Num
  heroMap?: ById<{ roleId: Num; lv: Num; starLv: Num }> | null
  team?: { gubaoId?: Num } | null
  teamCreatur?: Pick<CreaturRecord, 'creaturNo' | 'quality'> | null
}

/** A player with his damage and his team, for lists that show the team at once. */
export class ActivityWorldBossRankItem1 extends Component implements ListCell<RankedFighter> {
  showItem(player: RankedFighter, index: number): void {
    // The index counts from 0 and places from 1, so the first row gets place 1.
    showPlace(this.need('rankImg'), this.need('rankLbl'), index + 1)
    showRankedPlayer(this.node, player, player.userLv)
    this.need('fightValue', Label).text = Tool.formatNum(player.fightValue ?? 0)
    this.need('damage', Label).text = Tool.formatNum(player.damage ?? 0)
    this.showCreature(player.teamCreatur)
    this.showTreasure(player.team?.gubaoId)
    this.showHeroes(Object.values(player.heroMap ?? {}))
  }

  private showCreature(creature: RankedFighter['teamCreatur']): void {
    const slot = this.need('creature')
    for (const part of ['quality', 'head']) slot.need(part).active = Boolean(creature)
    if (creature) GameTool.updateCreatur(slot, creature)
  }

  private showTreasure(id: Num = 0): void {
    // An absent id falls back to 0, and ids of 0 or less skip the lookup. An id without a row
    // hides the icon as well.
    const treasure = num(id) > 0 ? DBMgr.row('ActiveGubaoDB', id) : undefined
    const icon = this.need('treasure/icon', Sprite)
    icon.node.active = treasure !== undefined
    if (treasure) ResMgr.loadImage(`icon/${treasure.icon}`, icon)
  }

  private showHeroes(heroes: readonly { roleId: Num; lv: Num; starLv: Num }[]): void {
    const holder = this.need('heroes')
    // Heads are added but not removed. After a player with five heroes, one with three reuses the
    // first three heads, and the loop below switches the other two off.
    while (holder.children.length < heroes.length) holder.add(RoleHeadView.create())
    for (const [index, head] of holder.children.entries()) {
      const hero = heroes[index]
      head.active = hero !== undefined
      if (hero && head instanceof RoleHeadView) head.show(hero.roleId, hero.lv, hero.starLv)
    }
  }
}
