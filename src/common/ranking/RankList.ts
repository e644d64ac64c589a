import type { Node } from '#engine'
import { rankUIScrollView } from '#koru/ui/rankUIScrollView.ts'
import type { Num } from '#types'
import { type RankedPlayer, showOwnRank, showPodium, showRankRow } from './places.ts'

const ARROW = 'dk_paihangbang_xiala2'
const FOLDED_ANGLE = 90
const REPLACE_ROWS_SECONDS = 0.1

interface Columns<T> {
  /** Who an entry is. */
  player(entry: T): RankedPlayer
  /** Draws the window's own columns of a taken place. */
  row(body: Node, entry: T, index: number): void
  /** Draws the "teamGroup" of a row that is unfolded. */
  teams?(group: Node, entry: T): void
}

/** Runs the kit's `RankSheet`: the podium, the rows with their unfolding, and the player's own place. */
export class RankList<T> {
  private readonly sheet: Node
  private readonly list: rankUIScrollView
  private readonly columns: Columns<T>
  private readonly boundRows = new WeakSet<Node>()
  private entries: readonly (T | undefined)[] = []
  private ranking: Num | undefined

  constructor(sheet: Node, columns: Columns<T>) {
    this.sheet = sheet
    this.columns = columns
    this.list = sheet.need('scrollView', rankUIScrollView)
    this.list.updateRankListItem = (row, index) => this.showRow(row, index)
  }

  /**
   * Shows a ranking, as `padRanks` answers it, from its head on and all folded. Where a window has several, `ranking` says
   * which one it is: of the one that shows already, the player keeps his place and what he has unfolded. Answers the
   * podium's places.
   */
  show(entries: readonly (T | undefined)[], ranking: Num = 0): Node[] {
    const isNewer = ranking === this.ranking && entries.length === this.entries.length
    this.entries = entries
    this.ranking = ranking
    if (isNewer) this.list.redraw()
    else {
      this.list.openList = {}
      this.list.listData = entries
    }
    const best = entries.slice(0, 3).map(entry => entry && this.columns.player(entry))
    return showPodium(this.sheet.need('topThree'), best)
  }

  /** A text always shows; a number only above 0. Answers the node that holds the window's own columns. */
  showOwn(rank: Num | undefined, player?: RankedPlayer): Node {
    return showOwnRank(this.sheet.need('myRank'), rank, player)
  }

  private showRow(row: Node, index: number): void {
    const entry = this.entries[index]
    const body = showRankRow(row, index, entry && this.columns.player(entry))
    if (entry) this.columns.row(body, entry, index)
    const arrow = body.find(ARROW)
    if (!arrow) return
    this.showTeams(row, arrow)
    if (this.boundRows.has(row)) return
    this.boundRows.add(row)
    arrow.on('touchend', () => this.toggleTeams(row, arrow))
  }

  /** A row wears its index as its z. */
  private showTeams(row: Node, arrow: Node): void {
    const entry = this.entries[row.z]
    const group = row.need('teamGroup')
    group.active = entry !== undefined && this.list.openList[row.z] === true
    arrow.angle = group.active ? 0 : FOLDED_ANGLE
    if (entry && group.active) this.columns.teams?.(group, entry)
  }

  private toggleTeams(row: Node, arrow: Node): void {
    const opens = !this.list.openList[row.z]
    this.list.openList[row.z] = opens
    this.showTeams(row, arrow)
    this.list.initPosList(row.z, opens)
    this.list.scheduleOnce(() => {
      this.list.setItmePos()
      this.list.updateItmePos()
    }, REPLACE_ROWS_SECONDS)
  }
}
