/*
 * Shows the ranking of one race's tower at a time, with a tab for each tower. The chosen tab is a
 * static index into raceTowers(), which jump sets before showing, a tap changes and hide puts back
 * to the first. Each change runs load, which marks the tab at once, then asks for the ranking and
 * after it the player's summary, and draws when both are here.
 */
import { ownEntry, padRanks, rankText } from '#common/ranking/places.ts'
import { RankList } from '#common/ranking/RankList.ts'
import { showRankTab } from '#common/showChosen.ts'
import { Label, type Node } from '#engine'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import { UIBase } from '#koru/ui/UIBase.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { BoundRows } from '#utils/BoundRows.ts'
import { edgeShift } from '#utils/screenEdges.ts'
import type { Climber } from './messages.ts'
import { RaceTowerModel } from './RaceTowerModel.ts'
import { raceTowers } from './rules.ts'

type Tower = ReturnType<typeof raceTowers>[number]

const PLACES = 100

/** The rankings of the races' towers, a tab for each. */
export class RaceTowerRank extends UIBase {
  static rankTabIdx = 0

  private readonly tabs = new BoundRows<Tower>(this.need('tabs'), (tab, tower) =>
    this.tap(tab, () => this.chooseTab(raceTowers().indexOf(tower()))),
  )
  private readonly list = new RankList<Climber>(this.need('rank'), {
    player: entry => entry,
    row: (body, { maxStorey }) => showStorey(body, RaceTowerModel.getRaceTowerLayerText(maxStorey)),
  })

  override init(): void {
    this.fullScreen = true
    this.tap('title/btn_common_back', this.hide)
    this.hear('RACETOWERTABCLICK', this.load)
    this.need('tabs').x -= edgeShift()
  }

  override jump(pagodaId: number): void {
    // The list of ids starts with the common tower, which has no tab, hence the minus one:
    // position 3 becomes tab 2. An unknown id gives -1 - 1 = -2, which is raised to 0, the first
    // tab.
    RaceTowerRank.rankTabIdx = Math.max(0, DBMgr.racePagodaIdsArr.indexOf(pagodaId) - 1)
    this.show()
  }

  override start(): void {
    this.load()
  }

  override hide(): void {
    RaceTowerRank.rankTabIdx = 0
    super.hide()
  }

  private get tower(): Tower | undefined {
    return raceTowers()[RaceTowerRank.rankTabIdx]
  }

  private chooseTab(index: number): void {
    if (index === RaceTowerRank.rankTabIdx) return
    RaceTowerRank.rankTabIdx = index
    // The window hears this event itself and answers with load, so the new index has to be set
    // before it is sent.
    MsgMgr.emit('RACETOWERTABCLICK')
  }

  /** The summary is replaced once the new one is here: the tower's screen below reads it. */
  private load(): void {
    const { tower } = this
    if (!tower) return
    this.showTabs()
    this.request(14203, { pagodaId: tower.pagodaId }, ({ rankList, userRank }) =>
      RaceTowerModel.rqstInfoData(
        this.whileOpen(() => {
          // Another tab may have been chosen during the two requests; the answer for the earlier
          // tower is then dropped instead of being drawn under the wrong tab.
          if (tower === this.tower) this.showRanking(tower, rankList, userRank)
        }),
      ),
    )
  }

  private showTabs(): void {
    this.tabs.fill(raceTowers(), (tab, tower) => {
      tab.need('lb', Label).text = tower.name
      showRankTab(tab, 'lb', tower === this.tower)
    })
  }

  private showRanking({ name, pagodaId }: Tower, rankList: Climber[] | null, userRank: number): void {
    // Read after the summary was renewed, so the player's own row has his latest floor. A highest
    // floor of 0 means none and shows the word for "none" in place of a tower and layer.
    const highest = RaceTowerModel.getMaxStorey(pagodaId)
    const storey = highest ? RaceTowerModel.getRaceTowerLayerText(highest) : DBMgr.getLang(1057 /* 无 */)
    this.need('heading', Label).text = name + DBMgr.getLang(1013 /* 排行榜 */)
    this.list.show(padRanks(rankList, PLACES), pagodaId)
    showStorey(this.list.showOwn(rankText(userRank), ownEntry()), storey)
  }
}

function showStorey(body: Node, storey: string): void {
  body.need('storey', Label).text = storey
}
