/*
 * Shows the server's rankings one board at a time in a single shared list. The static
 * rankTypeIndex picks the entry of boards that supplies the loading, the player and value of a row
 * and the icon, so the drawing code stays the same for all of them. Choosing a tab or jumping to a
 * page sets the index first and then redraws tabs, column heads and list. Answers are drawn only
 * if the index is still the one they were asked for.
 */
import { PlayerAvatar } from '#common/PlayerAvatar.ts'
import { ownEntry, padRanks, rankText } from '#common/ranking/places.ts'
import { RankList } from '#common/ranking/RankList.ts'
import { showRankTab } from '#common/showChosen.ts'
import { Label, type Node, Sprite } from '#engine'
import { UIEnums } from '#enums/UIEnums.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { Http } from '#koru/net/Http.ts'
import { UIBase } from '#koru/ui/UIBase.ts'
import { Entrance } from '#koru/ui/window.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { RedMgr } from '#managers/RedMgr.ts'
import { TipMgr } from '#managers/TipMgr.ts'
import { SceneModel } from '#model/SceneModel.ts'
import type { Num } from '#types'
import { edgeShift } from '#utils/screenEdges.ts'
import { BoardIndex, boards, type Content } from './boards.ts'
import type { RankEntry } from './messages.ts'

const PLACES = 100
/** What the reward window of the competition shows when a ranking opens it. */
const FROM_RANKING = 2

/** Six rankings of the server, a tab for each. */
export class Rank extends UIBase {
  /** The board that is shown. */
  static rankTypeIndex = 0

  private readonly list = new RankList<RankEntry>(this.need('rank'), {
    // The board is looked up on each call, because this list is built once and outlives a change
    // of tab.
    player: entry => this.board.player(entry),
    row: (body, entry) => this.showRow(body, entry),
  })

  override init(): void {
    Rank.rankTypeIndex = BoardIndex.POWER
    this.popup = Entrance.POP
    this.tap('title/btn_common_back', this.hide)
    for (const [index] of boards.entries()) this.tap(`tabs/tab${index}`, () => this.chooseTab(index))
    this.tapRequest('btnReward', this.openRewards)
    this.hear('UPDATERANKRED', this.showTabs)
    this.hear('REFRESHRANK', this.load)
    // The shift is added to the current position, so it belongs in init; repeated on each redraw
    // it would add up.
    for (const name of ['tabs', 'btnReward']) this.need(name).x -= edgeShift()
    RedMgr.bindRed(RedMgr.GUBAOCOLLECTRANK, this.need('tabs/tab1/red'), UIEnums.RANK)
    RedMgr.bindRed(RedMgr.GUIXURANK, this.need('tabs/tab2/red'), UIEnums.RANK)
  }

  override jump(page: number): void {
    // A page without a board falls back to the power ranking, which keeps the index valid for the
    // board getter.
    Rank.rankTypeIndex = boards[page] ? page : BoardIndex.POWER
    // A window that is already open is redrawn directly; otherwise show leads to start, which
    // draws the board.
    if (this.isShow) this.showBoard()
    else this.show()
  }

  override start(): void {
    this.showBoard()
  }

  private get board() {
    return boards[Rank.rankTypeIndex]!
  }

  private chooseTab(index: number): void {
    // Nothing changes if the tab is already chosen or the feature behind it is not open, so the
    // old board stays in view.
    if (index === Rank.rankTypeIndex || !SceneModel.funOpen(boards[index]!.feature, true)) return
    Rank.rankTypeIndex = index
    this.showBoard()
  }

  private showBoard(): void {
    this.showTabs()
    for (const [index] of boards.entries()) this.need(`heads/node${index}`).active = index === Rank.rankTypeIndex
    this.load()
  }

  private showTabs(): void {
    const { rankTypeIndex } = Rank
    for (const [index] of boards.entries()) showRankTab(this.need(`tabs/tab${index}`), 'lb', index === rankTypeIndex)
    // The button's dot belongs to the board in view: it can light up only on the treasures and
    // Guixu boards, each with its own server flag.
    this.need('btnReward/red').active =
      (rankTypeIndex === BoardIndex.TREASURES && RedMgr.getServerRed(RedMgr.GUBAOCOLLECTRANK)) ||
      (rankTypeIndex === BoardIndex.GUIXU && RedMgr.getServerRed(RedMgr.GUIXURANK))
  }

  override flushData(): void {
    const { board } = this
    // A board may have its own way to refresh; one without it is simply loaded again.
    if (board.update) board.update(this.showWhenLoaded())
    else this.load()
  }

  private load(): void {
    this.board.load(this.showWhenLoaded())
  }

  /** A late reply of another board is not drawn. */
  private showWhenLoaded() {
    // The index is noted when the request is made. If board 1 is asked for and the player moves to
    // board 3, the answer finds 3 instead of 1 and is left out.
    const index = Rank.rankTypeIndex
    return this.whileOpen(({ rankList, userRank, own }: Content) => {
      if (index !== Rank.rankTypeIndex) return
      this.list.show(padRanks(rankList, PLACES), index)
      const ownRow = this.list.showOwn(rankText(userRank), ownEntry())
      // A board that gives no value for the player leaves the value in his own row to what showOwn
      // did.
      if (own !== undefined) this.showValue(ownRow, own)
    })
  }

  private showRow(body: Node, entry: RankEntry): void {
    // Set to true or false for each row, as the boards share the list and a row could otherwise
    // keep the flag of the board before.
    body.need('PlayerAvatar', PlayerAvatar).isMultiPvp = Rank.rankTypeIndex === BoardIndex.COMPETITION
    this.showValue(body, this.board.value(entry))
  }

  private showValue(body: Node, value: Num): void {
    const { icon } = this.board
    const sprite = body.need('value/icon', Sprite)
    // Boards without an icon hide the sprite, so that the picture of another board doesn't stay
    // beside the number.
    sprite.node.active = icon !== undefined
    if (icon) sprite.src = icon
    body.need('value/num', Label).text = value
  }

  private openRewards(): void {
    const { rankTypeIndex } = Rank
    // Power and escort pass their reward tables to a common window, arena has its own, and the
    // competition must ask the server first. Boards not named here end at the general reward
    // window.
    if (rankTypeIndex === BoardIndex.POWER) TipMgr.comRankReward(12801, DBMgr.data.CombatEffectivenessRewardDB)
    else if (rankTypeIndex === BoardIndex.ARENA) UIMgr.show(UIEnums.ARENARANKREWARD)
    else if (rankTypeIndex === BoardIndex.ESCORT) {
      TipMgr.comRankReward(14012, DBMgr.data.EscortrankingDB, { minRank: 0, maxRank: 1 })
    } else if (rankTypeIndex === BoardIndex.COMPETITION) this.openCompetitionRewards()
    else UIMgr.show(UIEnums.RANKREWARD)
  }

  private openCompetitionRewards(): void {
    Http.send(13670, {}, reply =>
      UIMgr.dispatch(UIEnums.COMPETITIONREARD, 'COMPETITIONRESULT', { ...reply, tag: FROM_RANKING }),
    )
  }
}
