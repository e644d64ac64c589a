/*
 * Writes the player's rank, his damage and the share of players he has beaten into two panels, of
 * which one is visible at a time. The new rank decides which panel that is, even while the old
 * rank is still written in it. After a rise the details stay hidden until the scheduled animation
 * has put the new rank in place; otherwise everything stands at once. The timers run on the owning
 * component.
 */
import { type Component, Label, type Node, Skeleton } from '#engine'
import { DBMgr } from '#managers/DBMgr.ts'
import { DaoyunModel } from './DaoyunModel.ts'
import type { RealmInfo } from './messages.ts'
import { getPercent, lifeOf } from './rules.ts'

/** Rises are shown a second after the panel; these are the moments in them. */
const RISE = { delay: 1, second: 1.2, number: 1.8, share: 0.2 }

/**
 * Rank 0 is written as a phrase and gets the smallest size; a single digit gets the largest.
 */
const fontSizeOf = (rank: number) => (rank === 0 ? 40 : rank < 10 ? 70 : 50)
const shareText = (share: number | string) => DBMgr.getLang(2333 /* 超越…%的玩家 */, share)

/**
 * With 200 ranked players, rank 21 gives (200 - 21 + 1) / 200, which is 90; rank 1 gives 100.
 * While nobody is ranked the result is 0, which also avoids dividing by zero.
 */
function beatenShare(rank: number): number {
  const { rankNum } = DaoyunModel
  return rankNum ? Math.floor(((rankNum - rank + 1) / rankNum) * 100) : 0
}

/**
 * Three cases: 0 is a vacant place, a rank up to `showNumRank` is given as a number, and one
 * beyond it as the share of players beaten.
 */
function rankText(rank: number): string {
  if (rank === 0) return DBMgr.getLang(1469 /* 虚位以待 */)
  return rank > DaoyunModel.showNumRank ? shareText(beatenShare(rank)) : DBMgr.getLang(1115 /* 第…名 */, rank)
}

function damageText(now: RealmInfo, shown: RealmInfo): string {
  // The ranked damage counts only once there is damage at the present difficulty; with `maxDamage`
  // at 0 the text says that there is no record, whatever `rankMaxDamage` holds.
  const damage = now.maxDamage ? now.rankMaxDamage : 0
  if (damage <= 0) return DBMgr.getLang(2334 /* 暂无伤害记录 */)
  const percent = getPercent(damage, lifeOf(shown.currCopyId, shown.hard), shown.hard)
  return `${percent}%(${DBMgr.formatNum(damage)})`
}

/** The player's rank: the first panel shows it as a share or says that there is none, the second as a number. */
export class RankPanels {
  private readonly owner: Component
  private readonly share: Node
  private readonly number: Node

  constructor(owner: Component) {
    this.owner = owner
    this.share = owner.need('right/rank1')
    this.number = owner.need('right/rank2')
  }

  /** Shows the current rank. One that has risen since `before` is shown rising. `then` is called when the new rank stands. */
  show(before: RealmInfo | undefined, then: () => void): void {
    const now = DaoyunModel.currInfo
    // Without the model's info the panels stay as they are and `then` isn't called.
    if (!now) return
    // Smaller is better, and 0 means unranked: 12 to 5 is a rise, and so is 0 to 5, but 5 to 5, 5
    // to 12 or 5 to 0 is not. Without an earlier state there is nothing to compare.
    const hasRisen = before !== undefined && now.rank > 0 && (before.rank > now.rank || before.rank === 0)
    const shown = hasRisen ? before : now
    this.choosePanel(now.rank)
    this.writeRank(shown.rank)
    for (const panel of [this.share, this.number]) panel.need('hurtLbl', Label).text = damageText(now, shown)
    this.number.need('shareLbl', Label).text = now.rank ? shareText(beatenShare(now.rank)) : ''
    this.showDetails(!hasRisen, !hasRisen && now.rank > 0)
    if (hasRisen) this.owner.scheduleOnce(() => this.rise(now, then), RISE.delay)
    else then()
  }

  private choosePanel(rank: number): void {
    // Rank 0 and ranks beyond `showNumRank` both fall to the share panel, so exactly one panel is
    // active.
    this.number.active = rank > 0 && rank <= DaoyunModel.showNumRank
    this.share.active = !this.number.active
  }

  private writeRank(rank: number): void {
    this.share.need('rankLbl', Label).text = rankText(rank)
    const label = this.number.need('rankLbl', Label)
    label.text = rankText(rank)
    label.size = fontSizeOf(rank)
  }

  private showDetails(shown: boolean, showsShare: boolean): void {
    for (const panel of [this.share, this.number])
      for (const name of ['hurtLbl', 'btnView']) panel.need(name).active = shown
    this.number.need('shareLbl').active = showsShare
  }

  private rise({ rank, targetRank, totalRoleNum }: RealmInfo, then: () => void): void {
    // `choosePanel` has already run for this same rank, so the active panel is the one to animate.
    const panel = this.number.active ? this.number : this.share
    const play = (path: string) => panel.need(path, Skeleton).setAnimation(0, 'animation')
    play('spine')
    // These moments count from the start of the rise, which itself comes a second after `show`.
    // The new number therefore stands after 1 + 1.8 = 2.8 seconds, and the share in the other
    // panel after 1.2.
    if (panel === this.number) {
      this.owner.scheduleOnce(() => play('spine/spine'), RISE.second)
      this.owner.scheduleOnce(() => {
        this.writeRank(rank)
        this.showDetails(true, rank !== 1 && targetRank > 0)
        then()
      }, RISE.number)
      return
    }
    this.owner.scheduleOnce(() => {
      const share = ((rank - DaoyunModel.showNumRank) / Math.max(1, totalRoleNum)) * 100
      panel.need('rankLbl', Label).text = shareText(share.toFixed(2))
      this.showDetails(true, false)
      then()
    }, RISE.share)
  }
}
