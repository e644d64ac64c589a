/*
 * Shows the ranking of one labyrinth part and switches between the group's ranking and the
 * server's. The opening event and each menu choice lead to load, which sends the request and
 * changes the window only once the answer arrives. The copy id and the shown kind are state that
 * the methods share: load sends the first and sets the second on success, and the row code needs
 * both to look up rewards. List rows and the player's own row are filled by the same method.
 */
import { padRanks } from '#common/ranking/places.ts'
import { RankList } from '#common/ranking/RankList.ts'
import { RankMenu } from '#common/ranking/RankMenu.ts'
import { showTeamStrip } from '#common/ranking/shownTeam.ts'
import { Label, type Node } from '#engine'
import { UIBase } from '#koru/ui/UIBase.ts'
import { Entrance } from '#koru/ui/window.ts'
import { DateUtil } from '#koru/utils/DateUtil.ts'
import { SECOND_MS } from '#koru/utils/time.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { TipMgr } from '#managers/TipMgr.ts'
import { UserModel } from '#model/UserModel.ts'
import type { Events } from '#types'
import { GameTool } from '#utils/GameTool.ts'
import { edgeShift } from '#utils/screenEdges.ts'
import { ChaosLabyrinthModel as Model, RankKind, rankBands } from './ChaosLabyrinthModel.ts'
import type { LabyrinthRank, LabyrinthRanking } from './messages.ts'

const GROUP = { message: 12314, places: 30 } as const
const WORLD = { message: 12313, places: 100 } as const

/** The season's rankings of one part of the labyrinth: the player's group, and the whole server. */
export class ChaosLabyrinthRank extends UIBase {
  private readonly menu = new RankMenu(this.need('cebian'), (_copy, kind) => this.load(kind))
  private readonly list = new RankList<LabyrinthRank>(this.need('rank'), {
    player: entry => entry,
    row: (body, { value1, value2, rank }) => this.showResult(body, value1, value2, rank),
    teams: (group, entry) => showTeamStrip(group.need('info_team/info'), entry),
  })
  private copyId = 0
  /** The ranking whose rows show. */
  private curShowSubGroupIdx: number = RankKind.WORLD

  override init(): void {
    this.popup = Entrance.POP
    this.openOn('CHAOSLABYRINTHRANK', this.showCopies)
    this.tap('title/btn_common_back', this.hide)
    this.tap('btnRule', () => TipMgr.commonRuleTip(DBMgr.getLang(1975 /* 1.按本赛季通关的最… */), this.need('btnRule')))
    this.tap('btnReward', this.on_btnReward_tap)
    for (const name of ['cebian', 'btnReward']) this.need(name).x -= edgeShift()
  }

  private showCopies({ param }: Events['CHAOSLABYRINTHRANK'][0]): void {
    // Only the first copy handed over is ranked; an empty list leaves the id at 0.
    this.copyId = param[0]?.copyId ?? 0
    this.menu.setGroups(param.map(({ copyName }) => copyName))
    this.menu.select(0, this.curShowSubGroupIdx)
    this.load(this.curShowSubGroupIdx)
  }

  override flushData(): void {
    this.load(this.curShowSubGroupIdx)
  }

  private load(kind: number): void {
    // The group ranking asks for 30 places; any other kind falls to the server ranking with 100.
    const { message, places } = kind === RankKind.GROUP ? GROUP : WORLD
    const show = (reply: LabyrinthRanking['answer']) => {
      // The kind changes only with the answer and before the rows are drawn, because showResult
      // reads it for the rewards. Set at the tap instead, it could pair old rows with the new kind
      // after a refusal.
      this.curShowSubGroupIdx = kind
      this.menu.select(0, kind)
      this.showRanking(reply, places)
    }
    // After a refusal the menu points at the rows that still show.
    const stay = () => this.menu.select(0, this.curShowSubGroupIdx)
    this.request(message, { copyId: this.copyId, minRank: 0, maxRank: places }, show, stay)
  }

  private showRanking({ rankList, userRank, harder, useTime }: LabyrinthRanking['answer'], places: number): void {
    this.list.show(padRanks(rankList, places, false), this.curShowSubGroupIdx)
    // The player's own result comes from separate fields of the answer, so this row does not
    // depend on the player being in the list.
    this.showResult(this.list.showOwn(userRank), harder, useTime, userRank)
  }

  private showResult(body: Node, harder: number, seconds: number, rank: number): void {
    body.need('diffLbl', Label).text = harder
    body.need('timeLbl', Label).text = DateUtil.secondsFormat(seconds, 'm:s')
    GameTool.updateItems(body.need('rewards'), Model.getRankReward(this.copyId, rank, this.curShowSubGroupIdx))
  }

  on_btnReward_tap(): void {
    // The kind is taken at the tap, so the reload below asks for that ranking even if another has
    // been shown meanwhile.
    const { copyId, curShowSubGroupIdx: kind } = this
    const { message } = kind === RankKind.GROUP ? GROUP : WORLD
    const seasonEnd = Model.rspdData?.seasonEndTime ?? 0
    // The season end is in seconds and the server time in milliseconds, hence the factor: an end
    // of 5000 is compared as 5000000. Without a record the end is 0, which counts as past and
    // sends the request.
    if (seasonEnd * SECOND_MS < UserModel.instance.servertime) this.request(12307, {}, () => this.load(kind))
    TipMgr.comRankReward(message, rankBands(copyId, kind), { copyId, minRank: 0, maxRank: 1 }, seasonEnd)
  }
}
