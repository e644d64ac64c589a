/*
 * Shows the rankings of the world boss by stage and by kind, with the player's own row below the
 * list. One reply holds both the group's and the server's ranking of a stage, so a change of stage
 * asks the server, while a change of kind redraws from what is already here. Tabs count from 0 and
 * stages from 1, hence the "tab + 1" in the requests and the reward lookups. A reply is stored
 * first, and then the menu, the list and the own row are drawn from it.
 */
import { ownEntry, padRanks, rankText } from '#common/ranking/places.ts'
import { RankList } from '#common/ranking/RankList.ts'
import { RankMenu } from '#common/ranking/RankMenu.ts'
import { showTeamStrip } from '#common/ranking/shownTeam.ts'
import { Label, type Node } from '#engine'
import { UIEnums } from '#enums/UIEnums.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { UIBase } from '#koru/ui/UIBase.ts'
import { Tool } from '#koru/utils/Tool.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { GameTool } from '#utils/GameTool.ts'
import { edgeShift } from '#utils/screenEdges.ts'
import type { StageRankings } from './events.ts'
import type { RankedTeam, WorldBossRanking } from './messages.ts'
import { RankKind, rankRewardRows, rewardOfRank } from './rules.ts'
import { askRankings, currentStage } from './stages.ts'

const PLACES = { [RankKind.GROUP]: 30, [RankKind.SERVER]: 100 } as const

/** The rankings of the world boss: for each stage that has come, the player's group and the whole server. */
export class ActivityWorldBossRanks extends UIBase {
  private currentStage = currentStage()
  /**
   * Opens on the newest stage. The field above must be initialized first, since this one reads it.
   */
  private tab = this.currentStage - 1
  private kind: RankKind = RankKind.SERVER
  private rankings: StageRankings | undefined
  private readonly menu = new RankMenu(this.need('cebian'), (tab, kind) => this.onRankSubTab_tap(tab, kind))
  private readonly list = new RankList<RankedTeam[]>(this.need('rank'), {
    player: ([best]) => best ?? {},
    row: (body, [best], index) => this.showResult(body, best?.damage ?? 0, index + 1),
    teams: (group, teams) => {
      // A row has a fixed set of strips; those beyond the player's number of teams are switched
      // off, so that a reused row shows no team of somebody else.
      for (const [index, strip] of group.need('info_team').children.entries()) {
        const team = teams[index]
        strip.active = team !== undefined
        if (team) showTeamStrip(strip, team)
      }
    },
  })

  override init(): void {
    this.tap('title/btn_common_back', this.hide)
    this.tap('btnReward', this.openRewards)
    this.need('cebian').x -= edgeShift()
    this.initTabView()
  }

  override start(): void {
    this.updateView()
  }

  /** The ranking of a new stage takes the place of the last one's. */
  override flushData(): void {
    const stage = currentStage()
    // The tab jumps to the newest stage just when the stage has changed; otherwise a refresh
    // leaves the player on the tab he chose.
    if (stage !== this.currentStage) {
      this.currentStage = stage
      this.tab = stage - 1
      this.initTabView()
    }
    this.updateView()
  }

  private initTabView(): void {
    this.menu.setGroups(DBMgr.setting('WORLDBOSS_NAME').split('|').slice(0, this.currentStage))
    this.updateSubTabView()
  }

  updateSubTabView(): void {
    this.menu.select(this.tab, this.kind)
  }

  updateView(): void {
    const show = this.whileOpen((rankings: StageRankings) => {
      this.rankings = rankings
      this.updateSubTabView()
      this._refreshRank()
    })
    // The reward window builds its rows from the current stage. In stage 2 the first tab shows the
    // earlier stage, so the button is hidden there.
    this.need('btnReward').active = this.currentStage === 1 || this.tab > 0
    askRankings(this.tab + 1, show)
  }

  private onRankSubTab_tap(tab: number, kind: number): void {
    const isOtherStage = tab !== this.tab
    this.tab = tab
    this.kind = kind === RankKind.GROUP ? RankKind.GROUP : RankKind.SERVER
    if (isOtherStage) this.updateView()
    else this._refreshRank()
  }

  private get ranking(): WorldBossRanking | undefined {
    return this.kind === RankKind.GROUP ? this.rankings?.subRank : this.rankings?.severRank
  }

  private get rewards() {
    return rankRewardRows(this.tab + 1, this.kind)
  }

  _refreshRank(): void {
    // Before a reply has come the ranking is undefined, and the list is drawn from an undefined
    // record list with a harm of 0.
    const { recordFightValueList, harm = 0 } = this.ranking ?? {}
    this.list.show(padRanks(recordFightValueList, PLACES[this.kind]), `${this.tab} ${this.kind}`)
    this._refreshMyRank(harm)
  }

  _refreshMyRank(harm: number): void {
    const rank = this.ranking?.sortNum ?? 0
    // In the server's ranking the numbers end just before the last reward row begins: if that row
    // starts at 101, then 100 is the last numbered rank. The group's ranking passes the rank
    // itself as the limit. A rank of 0 means unranked and skips rankText.
    const lastNumbered = this.kind === RankKind.SERVER ? Number(this.rewards.at(-1)?.ranking[0] ?? 1) - 1 : rank
    this.showResult(this.list.showOwn(rank && rankText(rank, lastNumbered), ownEntry()), harm, rank)
  }

  private showResult(body: Node, damage: number, rank: number): void {
    body.need('damageLbl', Label).text = Tool.formatNum(damage)
    GameTool.updateItems(body.need('rewards'), rewardOfRank(this.rewards, rank))
  }

  private openRewards(): void {
    if (this.rankings) UIMgr.dispatch(UIEnums.ACTIVITYWORLDBOSSREWARD, 'ACTIVITYWORLDBOSSREWARD', this.rankings)
  }
}
