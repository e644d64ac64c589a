/*
 * Lists the attacks of the guild duel under two tabs. Choosing a tab stores it, repaints the tab
 * buttons and asks the model for the matching records. The reply goes to showAttacks, which
 * GuildDuelNotice2 shares for its own list. A refresh redraws the two guilds and repeats the
 * request for the stored tab.
 */
import { showEdgeTab } from '#common/showChosen.ts'
import { UIBase } from '#koru/ui/UIBase.ts'
import { UIScrollView } from '#koru/ui/UIScrollView.ts'
import { GuildDuelModel } from './GuildDuelModel.ts'
import type { DuelRecords } from './messages.ts'
import { showGuilds } from './starRace.ts'

const Tab = { GUILD: 1, OWN: 2 } as const

/** Lists attacks, or says that there are none. */
export function showAttacks(window: UIBase, { recordList }: DuelRecords): void {
  const attacks = recordList ?? []
  window.need('dk_common_juese').active = !attacks.length
  window.need('scrollView').active = attacks.length > 0
  window.need('scrollView', UIScrollView).setDataList(attacks)
}

/** The attacks of the duel: those of the whole guild, or the player's own. */
export class GuildDuelNotice extends UIBase {
  private tab: number = Tab.GUILD

  override init(): void {
    this.hear('GUILDDUELGONE', this.hide)
    for (const tab of Object.values(Tab)) this.tap(`cebian/btn${tab}`, () => this.showTab(tab))
  }

  override start(): void {
    this.flushData()
  }

  override flushData(): void {
    showGuilds(this.need('guilds'), GuildDuelModel.mutualInfo)
    this.showTab(this.tab)
  }

  private showTab(tab: number): void {
    this.tab = tab
    for (const one of Object.values(Tab)) showEdgeTab(this.need(`cebian/btn${one}`), 'lb', one === tab)
    // A reply may arrive after the player has switched tabs. Its own tab is compared with the
    // current one, so a slow answer can't replace the newer list.
    const show = this.whileOpen((records: DuelRecords) => {
      if (tab === this.tab) showAttacks(this, records)
    })
    const load =
      tab === Tab.GUILD ? GuildDuelModel.sendGuildChallengeRecord() : GuildDuelModel.sendSelfChallengeRecord()
    load.then(show)
  }
}
