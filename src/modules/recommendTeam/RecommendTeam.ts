/*
 * Shows the recommended line-ups above a track of collection rewards. Each reply to `loadProgress`
 * sets the bar and the flags of the boxes, and a tap on a box reads those flags to choose between
 * claiming and a tip. The static `isCanSetTeam` is shared with the list cells: the opening event
 * sets it, the cells read it while drawing, and `hide` clears it.
 */
import { ItemView } from '#common/ItemView.ts'
import { Label } from '#engine'
import { Http } from '#koru/net/Http.ts'
import { UIBase } from '#koru/ui/UIBase.ts'
import { UIScrollView } from '#koru/ui/UIScrollView.ts'
import { Entrance } from '#koru/ui/window.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { RedMgr } from '#managers/RedMgr.ts'
import { TipMgr } from '#managers/TipMgr.ts'
import type { Row } from '#model/db.ts'
import type { CollectionProgress } from './events.ts'
import { barWidth } from './track.ts'

const PAGE = 1
const TITLE_OUTLINE = '#4c808b'

/** Line-ups worth trying, and the rewards for collecting their heroes and skills. */
export class RecommendTeam extends UIBase {
  /** It was opened from the formation editor, which can take a line-up over. */
  static isCanSetTeam = false

  private readonly track = this.need('reward/track')
  /**
   * Must rise by `number`: `barWidth` looks for the first target not yet passed, and the total
   * shown is the last one. The index also picks the box.
   */
  private readonly rewards = DBMgr.recommendTeamRewardMap[PAGE] ?? []

  override init(): void {
    this.popup = Entrance.ZOOM
    this.openOn('RECOMMENDTEAM', options => {
      RecommendTeam.isCanSetTeam = options?.isCanSetTeam ?? false
    })
    // Sent once the server has taken a line-up over, so this window closes along with the
    // question.
    this.hear('RECOMMENDTEAMSETONEKEY', this.hide)
    this.tap('dk_common_menhei80', this.hide)
    for (const [index, reward] of this.rewards.entries()) {
      // Indexes count from 0 and the nodes from 1: reward 0 belongs to `box1` and `targetLbl1`.
      const box = this.boxAt(index)
      const [item = 0, count = 0] = reward.reward[0] ?? []
      Object.assign(box, { id: item, num: count, showtip: false })
      this.track.need(`targetLbl${index + 1}`, Label).text = reward.number
      // The flag is read at the tap, not now: before the first progress reply has set it, there is
      // nothing to go by for a claim.
      this.tapRequest(box, () => (box.canGetEffect ? this.claim(reward) : TipMgr.itemTip(item)))
    }
  }

  override start(): void {
    this.need('scrollView', UIScrollView<Row<'RecommendTeamDB'>>).setDataList(DBMgr.recommendTeamMap[PAGE])
    this.need('reward/state1').active = true
    this.need('reward/state2').active = false
    this.need('reward/title', Label).outline = TITLE_OUTLINE
    this.loadProgress()
  }

  /** A plain `show`, from an item's sources for one, must not keep the editor's buttons. */
  override hide(): void {
    RecommendTeam.isCanSetTeam = false
    super.hide()
  }

  private boxAt(index: number): ItemView {
    return ItemView.in(this.track.need(`box${index + 1}`))
  }

  override flushData(): void {
    this.loadProgress()
  }

  private loadProgress(): void {
    this.request(14070, {}, this.showProgress)
  }

  private showProgress({ activeNum, receivedList }: CollectionProgress): void {
    const targets = this.rewards.map(({ number }) => number)
    const bar = this.track.need('bar')
    this.need('reward/sumLbl', Label).text = `${activeNum}/${targets.at(-1) ?? 0}`
    // With targets 5 and 10 and a progress of 7 the bar ends two fifths of the way from 228 to
    // 451, at 317.2.
    bar.width = barWidth(targets, activeNum)
    bar.active = bar.width > 0
    for (const [index, { id, number }] of this.rewards.entries()) {
      const box = this.boxAt(index)
      box.geted = receivedList?.includes(id) ?? false
      // A claimed box can't be claimable too, so `geted` has to be set first. A missing list
      // counts as nothing claimed.
      box.canGetEffect = !box.geted && activeNum >= number
    }
  }

  private claim({ id }: Row<'RecommendTeamRewardDB'>): void {
    // Only the reload is tied to the open window; the reward tip and the red marks follow on every
    // successful reply.
    const reload = this.whileOpen(this.loadProgress)
    Http.send(14071, { configId: id }, ({ rewardMap }) => {
      TipMgr.modifyRewardDataTip(rewardMap)
      reload()
      RedMgr.updateRed(RedMgr.SUMMON)
      RedMgr.updateRed(RedMgr.HERO)
    })
  }
}
