/*
 * Draws a running fight's damage from `SceneModel.ActivityWorldBoss`, which has to be set before
 * the bar opens for its tiers to be found. `init` starts at zero with the first tier's emblem;
 * each update event then recomputes total, bar and emblem. Buff events add or remove icons on the
 * same panel.
 */
import { Label, Skeleton, Sprite, stage } from '#engine'
import { CampEnums } from '#enums/CampEnums.ts'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import { UIBase } from '#koru/ui/UIBase.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { SceneModel } from '#model/SceneModel.ts'
import type { Events } from '#types'
import { GameTool } from '#utils/GameTool.ts'
import { playOnce } from '#utils/playOnce.ts'
import { type Tier, tierProgress } from './rules.ts'

const RIGHT_MARGIN = 260
const BAR_LENGTH = 300

/** How much damage a fight has done to the world boss, and which reward comes next. */
export class ActivityWorldBossBar extends UIBase {
  private readonly bar = this.need('panel')
  private readonly effect = this.need('panel/effect', Skeleton)
  private emblem = ''

  override init(): void {
    this.hear('UPDATEACTIVITYWORLDBOSSBAR', this.updateBar)
    this.hear('HPBARBUFF', this.hpBarBuff)
    this.tap('panel', touch => MsgMgr.emit('SHOWWORLDBOSSBUFF', touch))
    // A stage 1000 wide gives 500 - 260 = 240.
    this.bar.x = stage.width / 2 - RIGHT_MARGIN
    this.bar.need('bar').width = 0
    this.showDamage(0)
    this.showEmblem(this.tiers[0])
  }

  private showDamage(damage: number): void {
    this.bar.need('damage', Label).text = `${DBMgr.getLang(1932 /* 总伤害 */)}：${damage}`
  }

  private get tiers(): readonly Tier[] {
    const activity = SceneModel.ActivityWorldBoss?.base.act_id ?? 0
    const stageNumber = DBMgr.activityToStageValue(activity)
    return Object.values(DBMgr.data.WorldBossDamageRewardsDB).filter(tier => tier.stage === stageNumber)
  }

  /** `firstTeam` is what the first team did while the second one fights. */
  updateBar(firstTeam: number): void {
    const fight = SceneModel.ActivityWorldBoss
    // `hp` is counted as damage dealt here; while it is 0 or no fight is set, the last drawing
    // stays.
    if (!fight?.hp) return
    const { tiers } = this
    const damage = fight.hp + firstTeam
    this.showDamage(damage)
    this.bar.need('newRecord').active = damage > fight.damage
    // A share of 0.4 gives a width of 120; anything above 1 stops at 300.
    this.bar.need('bar').width = BAR_LENGTH * Math.min(1, tierProgress(damage, tiers).share)
    // Takes the last tier reached, so tiers must be in rising order. Below the first one, that
    // first tier is shown.
    this.showEmblem(tiers.findLast(tier => tier.damage <= damage) ?? tiers[0])
  }

  private showEmblem(tier: Tier | undefined): void {
    // An unchanged emblem is left alone. The first one is set without the effect, because `emblem`
    // is still empty.
    if (!tier || tier.icon === this.emblem) return
    if (this.emblem) {
      playOnce(this.effect, 'uiEft_boss_dj', () => {
        this.effect.node.active = false
      })
    }
    this.emblem = tier.icon
    this.bar.need('emblem', Sprite).src = `ui/ActivityWorldBoss#${tier.icon.replace('wz', 'img')}`
  }

  hpBarBuff(...[effect, isShown, bearer, stacks]: Events['HPBARBUFF']): void {
    // Only buffs on an opposing boss are shown.
    if (bearer.isOwn || bearer.vo.baseData.objectType !== CampEnums.BOSS) return
    const row = this.bar.need('buffs')
    for (const icons of ['vfxBigBuffIcon', 'vfxBuffIcon'] as const) {
      GameTool.addHpbuff(isShown, row, effect, `buff${effect.id}`, stacks, icons)
    }
  }
}
