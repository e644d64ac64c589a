/*
 * Turns the health a boss has lost into a progress bar, a count of drops and drop events while the
 * fight runs. Each `UPDATEBOSSHP` works out the damage anew, pays out the tiers not yet counted
 * and redraws. Drawing also copies the values into `SceneModel.guildBoss`, which must be set
 * before this object is built, because the tiers are picked by its id then.
 */
import { Label, stage } from '#engine'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import { UIBase } from '#koru/ui/UIBase.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { SceneModel } from '#model/SceneModel.ts'
import type { RoleBase } from '#scene/RoleBase.ts'
import type { Events } from '#types'
import { GameTool } from '#utils/GameTool.ts'
import { damageProgress, dropsOf } from './rules.ts'

const DESIGN_WIDTH = 1280
const BAR_LENGTH = 455
const BUFFS = { x: -10, step: -50 }

/** How much damage a fight has done to the guild's boss; each tier that it passes makes him drop something. */
export class GuildBossBar extends UIBase {
  private readonly tiers = DBMgr.guildcopyrewards[SceneModel.guildBoss?.id ?? 0] ?? []
  private readonly buffs = this.need('buffs')
  /**
   * Tiers already paid out. It only grows, so a boss who regains health can't drop the same tier
   * twice.
   */
  private droppedTiers = 0
  private drops = 0

  override init(): void {
    this.hear('UPDATEBOSSHP', this.updateBar)
    this.hear('GUILDBOSSBUFF', this.showBuff)
    this.buffs.on('children', this.placeBuffs, this)
    this.node.x = (stage.width - DESIGN_WIDTH) / 2
    this.draw(0)
  }

  private updateBar(boss: RoleBase): void {
    const damage = boss.vo.hp - boss.vo.curHp
    const { passed } = damageProgress(this.tiers, damage)
    // One hit may pass several tiers, and each gets its own event. With conditions 100, 300 and
    // 600, damage of 350 gives `passed` 2, so the first two drop.
    for (const tier of this.tiers.slice(this.droppedTiers, passed)) {
      this.droppedTiers++
      this.drops += dropsOf(tier)
      MsgMgr.emit('GUILDBOSSDROP', boss, tier)
    }
    this.draw(damage)
  }

  /** The result of the fight is sent and shown with the same values. */
  private draw(damage: number): void {
    const { goal, share } = damageProgress(this.tiers, damage)
    const [progress, drops] = [`${damage}/${goal}`, String(this.drops)]
    this.need('progress', Label).text = progress
    this.need('drops', Label).text = drops
    // The bar fills anew for each tier: between conditions 100 and 300, damage of 200 gives a
    // share of 0.5 and a width of 227.5.
    this.need('bar').width = BAR_LENGTH * share
    if (SceneModel.guildBoss)
      Object.assign(SceneModel.guildBoss, { hurt: damage, bbp: share, bbpn: progress, bbd: drops })
  }

  private showBuff(...[effect, isShown, , stacks]: Events['GUILDBOSSBUFF']): void {
    for (const icons of ['vfxBuffIcon', 'vfxBigBuffIcon'] as const) {
      GameTool.addHpbuff(isShown, this.buffs, effect, `buff${effect.id}`, stacks, icons)
    }
  }

  private placeBuffs(): void {
    // Icons run leftwards from the first: -10, -60, -110.
    for (const [index, icon] of this.buffs.children.entries()) icon.x = BUFFS.x + BUFFS.step * index
  }
}
