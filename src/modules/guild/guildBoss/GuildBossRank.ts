/*
 * Ranks guilds by their boss points for today or yesterday, with the player's own guild in a row
 * of its own. Opening, refreshing and choosing another tab all go through `load`, whose answer
 * sets the tab and the ranking together and then redraws. Today's answer also updates the main
 * boss window, if it exists. The last answer is kept, because the reward window is opened with it.
 */
import { padRanks, type RankedPlayer, rankText, showOwnRank } from '#common/ranking/places.ts'
import { RankList } from '#common/ranking/RankList.ts'
import { showRankTab } from '#common/showChosen.ts'
import { Label, type Node, Sprite } from '#engine'
import { UIEnums } from '#enums/UIEnums.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { UIBase } from '#koru/ui/UIBase.ts'
import { Entrance } from '#koru/ui/window.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { TipMgr } from '#managers/TipMgr.ts'
import { edgeShift, placeTitle } from '#utils/screenEdges.ts'
import { GuildBoss } from './GuildBoss.ts'
import { type GuildBossRanking, RankDay, type RankedGuild } from './messages.ts'

const rankMax = 100
/**
 * The position in this array is the position of the button under `tabs`, so both must keep the
 * same order.
 */
const TABS = [RankDay.TODAY, RankDay.YESTERDAY] as const

/** A guild is ranked under its leader's name and face. */
const leaderOf = (guild: Partial<RankedGuild>): RankedPlayer => ({
  ...guild,
  uId: guild.leaderId,
  name: guild.leaderName,
})

/** Shows a guild's banner and name beside its leader. */
export function showGuild(body: Node, name = '', flag = 0, points = 0): void {
  // A flag without a row in `GuildIconDB` leaves the bare path `icon/`, and the name and points
  // are still written.
  body.need('flag', Sprite).src = `icon/${DBMgr.data.GuildIconDB[flag]?.icon ?? ''}`
  body.need('guildName', Label).text = name
  body.need('points', Label).text = points
}

/** The guilds by what they did to their bosses, today and yesterday. */
export class GuildBossRank extends UIBase {
  /**
   * Changes only when an answer arrives, so the highlighted button matches the list that is shown.
   */
  private tab = 0
  private ranking: GuildBossRanking | undefined
  private readonly list = new RankList<RankedGuild>(this.need('rank'), {
    player: leaderOf,
    row: (body, { guildName, guildFlag, bossPoints }) => showGuild(body, guildName, guildFlag, bossPoints),
  })

  override init(): void {
    this.popup = Entrance.ZOOM
    this.tap('title/btn_common_back', this.hide)
    this.tap('btnReward', () => {
      // Does nothing until the first answer is there, as the reward window needs the guild's rank
      // from it.
      if (this.ranking) UIMgr.dispatch(UIEnums.GUILDBOSSRANKREWARD, 'GUILDBOSSRANKREWARD', this.ranking)
    })
    for (const [tab, button] of this.need('tabs').children.entries()) {
      this.tap(button, () => tab !== this.tab && this.load(tab))
    }
  }

  override start(): void {
    placeTitle(this.need('title'))
    this.need('tabs').x -= edgeShift()
    this.flushData()
  }

  override flushData(): void {
    this.load(this.tab)
  }

  private load(tab: number): void {
    this.request(12528, { istoday: TABS[tab] ?? RankDay.TODAY }, ranking => {
      this.ranking = ranking
      // Must be set before `showRanking`, which reads it to highlight the button and passes it on
      // to the list.
      this.tab = tab
      const { rewardMap, shareResult, rankNum = 0, guildPoints = 0 } = ranking
      // The answer itself may carry a reward that was still due, so asking for a ranking can also
      // bring items to show.
      if (rewardMap) TipMgr.modifyRewardDataTip(rewardMap, shareResult)
      const window = UIMgr.allModuleInstance[UIEnums.GUILDBOSS]
      // Yesterday's rank and points must not replace the current ones in the main window, hence
      // the check of the day.
      if (TABS[tab] === RankDay.TODAY && window instanceof GuildBoss) window.refreshGuildRankData(rankNum, guildPoints)
      this.showRanking(ranking)
    })
  }

  private showRanking(ranking: GuildBossRanking): void {
    for (const [tab, button] of this.need('tabs').children.entries()) {
      showRankTab(button, 'lb', tab === this.tab, 'selected')
    }
    const guilds = ranking.guildBossInfoList ?? []
    for (const [place, body] of this.list.show(padRanks(guilds, rankMax), this.tab).entries()) {
      // `place` counts from 0 and matches the index in `guilds`. A row beyond the end of that list
      // gets an empty name.
      body.need('guildName', Label).text = guilds[place]?.guildName ?? ''
    }
    const { leaderId, rankNum, guildName, guildFlag, guildPoints } = ranking
    // Without a leader in the answer there is no guild to show: the rank is passed as 0, and the
    // banner, name and points are not written.
    const own = showOwnRank(this.need('rank/myRank'), leaderId ? rankText(rankNum, rankMax) : 0, leaderOf(ranking))
    if (leaderId) showGuild(own, guildName, guildFlag, guildPoints)
  }
}
