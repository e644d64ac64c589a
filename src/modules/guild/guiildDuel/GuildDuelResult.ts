/*
 * Presents the end of the duel in one of two layouts, with the best three members or with a notice
 * of the bye. Opening the window fixes the layout first; flushData then writes the outcome and
 * requests the ranking and the lots separately, so these may arrive in either order. REFRESHLAB
 * rewrites only the outcome text.
 */
import { padRanks, showPodium } from '#common/ranking/places.ts'
import { RichText } from '#engine'
import { UIEnums } from '#enums/UIEnums.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { UIBase } from '#koru/ui/UIBase.ts'
import { UIScrollView } from '#koru/ui/UIScrollView.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { SceneModel } from '#model/SceneModel.ts'
import { GuildDuelModel } from './GuildDuelModel.ts'
import { showDuelPodium } from './GuildDuelRank.ts'
import { hasWon, Part } from './rules.ts'

/** Where the list of lots stands: alone after a bye, else below the best three members. */
const LIST = { bye: { y: -38, height: 220 }, duel: { y: -134, height: 120 } }

/** How the duel has ended, who did the most for it, and what the guild's auction will sell. */
export class GuildDuelResult extends UIBase {
  protected override undisturbed = true

  override init(): void {
    this.hear('REFRESHLAB', this.showOutcome)
    this.hear('GUILDDUELGONE', this.hide)
    this.tap('btn1', this.openAuction)
    this.tap('btn2', this.hide)
    this.tap('dk_common_menhei80', this.hide)
  }

  override start(): void {
    const isBye = GuildDuelModel.activeInfo?.gStatus === Part.BYE
    const { y, height } = isBye ? LIST.bye : LIST.duel
    const list = this.need('showNode/UIScrollView')
    this.need('byeNode').active = isBye
    this.need('topThree').active = !isBye
    list.y = y
    // The list's first child gets the same height as the list, so both change together between the
    // two layouts.
    for (const part of [list, list.children[0]]) if (part) part.height = height
    this.flushData()
  }

  override flushData(): void {
    this.showOutcome()
    this.request(14708, {}, ({ rankList }) => {
      const best = padRanks(rankList, 3)
      showDuelPodium(showPodium(this.need('topThree'), best), best)
    })
    GuildDuelModel.sendGuildDuelReward().then(
      this.whileOpen(({ rewardMapList }) => {
        this.need('showNode/UIScrollView', UIScrollView).setDataList(
          SceneModel.modifyRewardData(rewardMapList).rewardList,
        )
      }),
    )
  }

  private showOutcome(): void {
    const { activeInfo, mutualInfo } = GuildDuelModel
    // Without the sides there is no score to judge, so the text stays as it is until a later call
    // finds them.
    if (!mutualInfo) return
    // The name goes into rich text, where markup characters in it would otherwise be read as
    // formatting.
    const name = RichText.escape(SceneModel.guildInfo?.guild?.name ?? '')
    // A draw such as 40 to 40 takes the second text. After a bye this choice is computed but not
    // used.
    const outcome = hasWon(mutualInfo) ? 2348 /* …大获全胜！ */ : 2349 /* …惜败，来日再战 */
    this.need('lab', RichText).text = DBMgr.getLang(
      activeInfo?.gStatus === Part.BYE ? 2347 /* …本轮轮空，直接晋级 */ : outcome,
      name,
    )
  }

  private openAuction(): void {
    UIMgr.show(UIEnums.AUCTION)
    UIMgr.hide(UIEnums.GUILDDUEL)
    this.hide()
  }
}
