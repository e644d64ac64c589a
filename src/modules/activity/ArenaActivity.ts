/*
 * Shows the ranking of the arena's event and the player's own place in it. start requests ranks 1
 * to 100, fills the list and passes the player's rank to showOwn, which takes the team from
 * UserModel. The rows of the list find this page through UIMgr and call getRankRewark for their
 * rewards.
 */
import { ownEntry, showRankedPlayer } from '#common/ranking/places.ts'
import { Label } from '#engine'
import { TeamEnums } from '#enums/TeamEnums.ts'
import { UIEnums } from '#enums/UIEnums.ts'
import { UIScrollView } from '#koru/ui/UIScrollView.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { ActivityModel } from '#model/ActivityModel.ts'
import type { Row } from '#model/db.ts'
import { UserModel } from '#model/UserModel.ts'
import { updateItems } from '#utils/itemCells.ts'
import { num } from '#utils/num.ts'
import { ARENA_EVENT, type ArenaEventRank } from './arenaEvent.ts'
import { HallPage } from './HallPage.ts'
import { showDefence } from './showDefence.ts'

/** What the ranks of the arena will bring when its event ends. */
export class ArenaActivity extends HallPage {
  protected override readonly returnsToOpener = true
  private readonly minRank = 1
  private readonly maxRank = 100
  private readonly list = this.need('scrollView', UIScrollView<ArenaEventRank>)

  protected get curActivityId(): number | undefined {
    return ActivityModel.getTemplateCurActivity(ARENA_EVENT)
  }

  private get rankRewardList(): Row<'CompetitiveactivityDB'>[] {
    return Object.values(DBMgr.data.CompetitiveactivityDB).filter(({ activityId }) => activityId === this.stage)
  }

  override init(): void {
    super.init()
    this.bindGoButton('btn_go', UIEnums.ARENA)
  }

  override start(): void {
    const { curActivityId: aId, minRank, maxRank } = this
    // Without a running event nothing is requested.
    if (!aId) return
    this.request(13210, { aId, minRank, maxRank }, ({ rankList, userRank }) => {
      this.list.setDataList(rankList ?? [])
      this.showOwn(userRank ?? 0)
    })
  }

  /** The first row that reaches as far as the rank. */
  getRankRewark(rank: number): Row<'CompetitiveactivityDB'> | undefined {
    // If the rows end at 1, 3 and 10, rank 2 gets the one ending at 3. This relies on rows in
    // ascending order. Rank 0 means unranked and gets none, as does a rank beyond the last row.
    return rank > 0 ? this.rankRewardList.find(({ ranking }) => num(ranking[1] ?? 0) >= rank) : undefined
  }

  private showOwn(rank: number): void {
    const own = this.need('myRank')
    own.active = true
    own.need('rankLbl', Label).text = rank || DBMgr.getLang(1114 /* 未上榜 */)
    showRankedPlayer(own, ownEntry())
    const reward = this.getRankRewark(rank)?.Reward
    own.need('not_reward').active = !reward
    own.need('content').active = reward !== undefined
    if (reward) updateItems(own.need('content'), reward)
    const user = UserModel.instance
    // The defence team comes first; the PVE team stands in if that one is missing or has no hero
    // list.
    const team = [TeamEnums.PVP_DEF, TeamEnums.PVE].map(type => user.getTeam(type)).find(one => one?.teamHeroIdList)
    // An id that heroMap does not hold turns into an empty array, which flatMap drops.
    const heroes = (team?.teamHeroIdList ?? '').split(',').flatMap(id => user.heroMap[id] ?? [])
    showDefence(own, heroes, team?.gubaoId, user.activeGubaoMap[team?.gubaoId ?? 0]?.star)
  }
}
