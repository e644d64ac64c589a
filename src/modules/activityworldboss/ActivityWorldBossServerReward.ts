/*
 * Shows the fighter with the highest damage on the server and a track of reward tiers which that
 * damage unlocks. The info object comes with the opening message or from flushData; showInfo
 * stores it, starts the countdown and draws the best fighter, and showTiers draws the track from
 * it. A claim writes into the same object and redraws just the track.
 */
import { Countdown } from '#common/Countdown.ts'
import { Stage, stageOf } from '#common/claims.ts'
import { showFigure } from '#common/ranking/places.ts'
import { showTierDot, type Tier, TierTrack } from '#common/TierTrack.ts'
import { timeLeftText } from '#common/timeLeft.ts'
import { Label, ProgressBar } from '#engine'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import { Http } from '#koru/net/Http.ts'
import { UIBase } from '#koru/ui/UIBase.ts'
import { Entrance } from '#koru/ui/window.ts'
import { Tool } from '#koru/utils/Tool.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { TipMgr } from '#managers/TipMgr.ts'
import { ActivityModel } from '#model/ActivityModel.ts'
import type { WorldBossInfo } from './messages.ts'
import { tierProgress, WORLD_BOSS_TEMPLATE } from './rules.ts'
import { renewInfo } from './stages.ts'

/** A cell sits this much before the end of its share of the bar. */
const CELL_SHIFT = -9

type ServerTier = Tier & { id: number; damage: number }

/** The server's best fighter, and the rewards that his damage brings to everybody. */
export class ActivityWorldBossServerReward extends UIBase {
  private readonly holder = this.need('track/content')
  private readonly track = new TierTrack<ServerTier>(this.holder, {
    cell: 'content',
    look: { numLblScale: 1.4 },
    claim: tier => this.claim(tier),
    draw: (slot, { damage, stage }) => {
      // The dot is lit for a tier that has been reached, whether its reward is claimed or not.
      showTierDot(slot.need('dian'), stage !== Stage.UNDER_WAY)
      slot.need('lb', Label).text = Tool.formatNum(damage, 1)
    },
  })
  /** The event's screen shares it, and so sees what is claimed here. */
  private info: WorldBossInfo = {}

  override init(): void {
    this.popup = Entrance.ZOOM
    this.openOn('ACTIVITYWORLDBOSSSERVERREWARD', this.showInfo)
    this.tap('dk_common_menhei80', this.hide)
  }

  /** After the event it stays as it is. */
  override flushData(): void {
    const activityID = ActivityModel.getTemplateCurActivity(WORLD_BOSS_TEMPLATE)
    // Without a running activity there is no id to ask the tiers by, so the last info stays on
    // show.
    if (activityID === undefined) return
    this.request(13659, {}, info => {
      // The reply is completed with the activity's id, since the tiers and the end time are looked
      // up by it.
      this.showInfo(renewInfo(this.info, { ...info, activityID }))
    })
  }

  private showInfo(info: WorldBossInfo): void {
    const { maxDamage = 0, maxDamageUser: best, activityID = 0 } = info
    this.info = info
    Countdown.start(this.need('time'), ActivityModel.activityEndTime(activityID) ?? 0, {
      format: timeLeftText,
      roundDown: true,
    })
    const panel = this.need('best')
    panel.active = Boolean(best)
    // The placeholder and the panel exclude each other: one of them shows, depending on whether
    // there is a best fighter.
    this.need('dk_common_juese').active = !best
    panel.need('damage', Label).text = maxDamage
    panel.need('name', Label).text = best?.name ?? ''
    if (best) showFigure(panel, { userTitle: best.headTitle, userModel: best.headModel })
    this.showTiers()
  }

  private get tiers() {
    return DBMgr.worldBossDamageServerRewardList(this.info.activityID ?? 0) ?? []
  }

  private showTiers(): void {
    const { tiers, holder } = this
    const { maxDamage = 0, topHarmRewardList } = this.info
    const { next, share } = tierProgress(maxDamage, tiers)
    // Each tier takes an equal share of the bar, however far apart the damages are. With 5 tiers,
    // next at 2 and share at 0.5, the bar stands at 2.5 / 5 = 0.5. The limit of 1 holds it at
    // full.
    this.need('track/progressBar', ProgressBar).progress = Math.min(1, (next + share) / tiers.length)
    this.track.show(
      tiers.map(({ id, damage, Reward }) => ({
        id,
        damage,
        prize: Reward[0],
        stage: stageOf(damage <= maxDamage, topHarmRewardList?.includes(id)),
      })),
    )
    for (const [index, slot] of holder.children.entries()) {
      // On a holder 500 wide with 5 tiers the first cell lands at 100 - 9 = 91 and the last at
      // 491. This runs after the track is shown, so that it places the cells as they are then.
      slot.x = (holder.width * (index + 1)) / tiers.length + CELL_SHIFT
    }
  }

  private claim({ id, stage }: ServerTier): void {
    if (stage !== Stage.CLAIMABLE) return
    // The object is kept from before the request, so the reply is written to the info that the
    // claim was made from, even if flushData has replaced this.info in the meantime.
    const { info } = this
    const redraw = this.whileOpen(this.showTiers)
    Http.send(13662, { config: id }, ({ rewardList, rewardMap, shareResult }) => {
      // The list, the tip and the message are handled for every reply; the redraw alone goes
      // through whileOpen.
      info.topHarmRewardList = rewardList
      TipMgr.modifyRewardDataTip(rewardMap, shareResult)
      MsgMgr.emit('ACTIVITYBOSS_SERVER_REWARD_CHANGE')
      redraw()
    })
  }
}
