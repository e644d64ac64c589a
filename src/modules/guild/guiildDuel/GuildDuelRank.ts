/*
 * Ranks the members of one guild at a time by stars and points, with a podium, a list and the
 * player's own row. Choosing a tab goes through load, which stores the group and requests its
 * ranking; showRanking then fills the window from the reply. The podium drawing is exported and
 * also serves the result window.
 */
import { padRanks } from '#common/ranking/places.ts'
import { RankList } from '#common/ranking/RankList.ts'
import { showRankTab } from '#common/showChosen.ts'
import { Label, type Node } from '#engine'
import { UIBase } from '#koru/ui/UIBase.ts'
import { Entrance } from '#koru/ui/window.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { TipMgr } from '#managers/TipMgr.ts'
import { edgeShift, placeTitle } from '#utils/screenEdges.ts'
import type { DuelRankEntry, DuelRanking } from './messages.ts'

const PLACES = 30
const Group = { OWN: 1, RIVAL: 2 } as const

const showResult = (body: Node, stars = 0, points = 0) => {
  body.need('starNum', Label).text = stars
  body.need('progressLab', Label).text = points
}

/** Names the places of the podium by stars and points. */
export function showDuelPodium(bodies: readonly Node[], entries: readonly (DuelRankEntry | undefined)[]): void {
  for (const [place, body] of bodies.entries()) {
    const entry = entries[place]
    // The line belonging to a place is a child of the body's parent, and its number starts at 0
    // like the index. It disappears when nobody holds that place.
    body.parent!.need(`xiahuaxian${place}`).active = entry !== undefined
    if (!entry) continue
    body.need('starNum', Label).text = entry.value1
    body.need('progressLab', Label).text = `${entry.value2}积分`
  }
}

/** The members of both guilds by the stars that they have taken. */
export class GuildDuelRank extends UIBase {
  private curShowGroupIdx: number = Group.OWN
  private rspdData: DuelRanking | undefined
  /**
   * This initialiser runs during construction, so the "rank" node must already be there by then.
   */
  private readonly list = new RankList<DuelRankEntry>(this.need('rank'), {
    player: entry => entry,
    row: (body, { value1, value2 }) => showResult(body, value1, value2),
  })

  override init(): void {
    this.popup = Entrance.POP
    this.tap('title/btn_common_back', this.hide)
    this.tap('btnRule', () =>
      TipMgr.commonRuleTip(DBMgr.getLang(2291 /* 1.每日5点为各仙盟匹… */), this.need('btnRule')),
    )
    for (const tab of this.need('cebian').children) {
      this.tap(tab, () => {
        // The group is read from the node's name after its first three characters: "btn2" gives 2.
        // Renaming the tabs would break the choice.
        const group = Number(tab.name.slice(3))
        if (group !== this.curShowGroupIdx) this.load(group)
      })
    }
  }

  override start(): void {
    placeTitle(this.need('title'))
    for (const name of ['cebian', 'btnRule']) this.need(name).x -= edgeShift()
    this.flushData()
  }

  override flushData(): void {
    this.load(this.curShowGroupIdx)
  }

  private load(group: number): void {
    this.curShowGroupIdx = group
    for (const tab of this.need('cebian').children) showRankTab(tab, 'nameLbl', Number(tab.name.slice(3)) === group)
    this.request(group === Group.OWN ? 14708 : 14709, {}, ranking => {
      // A ranking that arrives after the other group was chosen is dropped.
      if (group === this.curShowGroupIdx) this.showRanking(ranking)
    })
  }

  private showRanking(ranking: DuelRanking): void {
    this.rspdData = ranking
    const entries = padRanks(ranking.rankList, PLACES, false)
    showDuelPodium(this.list.show(entries, this.curShowGroupIdx), entries)
    this.need('rank/myRank').active = this.curShowGroupIdx === Group.OWN
    const { userRank = 0, userValue1, userValue2 } = this.rspdData
    // A negative rank is raised to 0 before the own row is drawn; a missing one becomes 0 as well.
    showResult(this.list.showOwn(Math.max(0, userRank)), userValue1, userValue2)
  }
}
