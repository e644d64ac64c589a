/*
 * Draws the figures of a fight that arrive with the `STATISTICS` event, one report per team.
 * `showHandler` keeps the reports and picks a tab strip by their number; a tab leads through
 * `tabHandler` to `updateView`, which chooses the layout and describes each side for `showSide`.
 * That method gathers and sums the figures and fills the rows through `updateUser` and
 * `updateGubao`. Hero figures come from the report, but treasures are read from `SceneModel` when
 * a tab is drawn, so the model must still hold the same fight.
 */
import { TeamTab } from '#common/TeamTab.ts'
import { Label, type Node, Sprite } from '#engine'
import { UIBase } from '#koru/ui/UIBase.ts'
import { Entrance } from '#koru/ui/window.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { SceneModel } from '#model/SceneModel.ts'
import type { FighterInfo } from '#model/scene/records.ts'
import type { Events, Num } from '#types'
import { GameTool } from '#utils/GameTool.ts'
import { int } from '#utils/num.ts'
import type { TeamReport } from './teams.ts'

/** Damage dealt, damage taken, healing. */
type Figures = readonly [number, number, number]
/**
 * Serves both as the name of the node that holds the rows and as the key into `BAR_LENGTH`.
 */
type Layout = 'pve' | 'pvp'

/** One side as it is listed. `treasure` 1 is the first team's, 2 the opponent's, 3 the second team's. */
interface Side {
  heroes: readonly FighterInfo[]
  /**
   * Gives the key under which the hero's figures are stored in the counts, not a name to display.
   */
  nameOf(hero: FighterInfo): string
  treasure: 1 | 2 | 3
  treasureId: Num | undefined
  /**
   * Number of the side's first `user` node: 1 leads to `user1` to `user3`, 4 to `user4` to
   * `user6`.
   */
  firstRow: number
  treasureRow: string
}

/**
 * Width of a bar at a share of 1; half a share gives 85 in `pve` and 60.5 in `pvp`.
 */
const BAR_LENGTH = { pve: 170, pvp: 121 }
const ROWS = [0, 1, 2]
const LARGE_STARS = 2

/** What each hero and each treasure did in a fight, as figures and as shares of their side. */
export class Statistics extends UIBase {
  private datas: readonly TeamReport[] = []
  private layout: Layout = 'pve'

  override init(): void {
    this.popup = Entrance.ZOOM
    this.openOn('STATISTICS', this.showHandler)
    this.tap('blackBg', this.hide)
  }

  showHandler({ datas }: Events['STATISTICS'][0]): void {
    const [three, two] = [this.need('tabs'), this.need('tabs1')]
    // Has to be set before a tab is drawn, because `tabHandler` picks its report from here.
    this.datas = datas
    three.active = datas.length >= 3
    two.active = datas.length === 2
    // A single report needs no strip and is drawn at once. With none, `tabHandler` finds nothing
    // and leaves the view as it was.
    if (datas.length < 2) this.tabHandler(1)
    else new TeamTab(two.active ? two : three, tab => this.tabHandler(tab), 1, two.active ? 2 : 3)
  }

  tabHandler(tab: number): void {
    // Tabs count from 1, reports from 0.
    const report = this.datas[tab - 1]
    if (report) this.updateView(report, tab - 1)
  }

  updateView({ win, list, list1, counts }: TeamReport, index: number): void {
    const versus = list.length > 0 && list1.length > 0
    // The second team's treasure is kept apart in `gubao3` under 1, and this holds just while
    // `daoyun` is set. Otherwise report index 1 reads `gubao1[2]`.
    const second = !versus && SceneModel.daoyun !== undefined && index === 1
    this.layout = versus ? 'pvp' : 'pve'
    this.need('pvp').active = versus
    this.need('pve').active = !versus
    this.showSide(counts, {
      heroes: list,
      // Against other players the attribute id goes first: an id of 7012 gives `player7012`. A
      // missing id, or one of 0, falls back to the role id, as in fights against monsters.
      nameOf: ({ roleId, heroAttmap }) => `player${(versus && Number(heroAttmap?.id)) || roleId}`,
      treasure: second ? 3 : 1,
      treasureId: second ? SceneModel.gubao3[1] : SceneModel.gubao1[index + 1],
      firstRow: 1,
      treasureRow: versus ? 'gubao/gubao1' : 'gubao',
    })
    if (!versus) return
    // Lists and sums no more opponents than the player's side has heroes.
    this.showSide(counts, {
      heroes: list1.slice(0, list.length),
      nameOf: ({ roleId }) => `eplayer${roleId}`,
      treasure: 2,
      treasureId: SceneModel.gubao2[index + 1],
      firstRow: 4,
      treasureRow: 'gubao/gubao2',
    })
    this.need('pvp/win').active = win
    this.need('pvp/lose').active = !win
    // Must follow both `showSide` calls, which decide whether the two treasure rows are active.
    this.need('pvp/gubao').active = ['gubao1', 'gubao2'].some(name => this.need(`pvp/gubao/${name}`).active)
  }

  private showSide(counts: TeamReport['counts'], side: Side): void {
    // A report without counts is drawn with zeros.
    const { hurtlist = {}, injuredlist = {}, treatmentlist = {} } = counts ?? {}
    const figures = side.heroes
      .map(side.nameOf)
      .map((name): Figures => [hurtlist[name] ?? 0, injuredlist[name] ?? 0, treatmentlist[name] ?? 0])
    // 0 stands for no treasure: its row is hidden and it adds nothing to the totals.
    const id = int(side.treasureId)
    const damage = (id && SceneModel[`gubao${side.treasure}hurts`][id]) || 0
    const healing = (id && SceneModel[`gubao${side.treasure}treatment`][id]) || 0
    // Starts from the treasure's own figures, so that heroes and treasure share one total. Heroes
    // with 300 and 500 damage and a treasure with 200 make 1000, which gives 30, 50 and 20
    // percent.
    const totals = figures.reduce<Figures>(
      (sum, one) => [sum[0] + one[0], sum[1] + one[1], sum[2] + one[2]],
      [damage, 0, healing],
    )

    for (const place of ROWS) {
      const row = this.need(`${this.layout}/user${side.firstRow + place}`)
      const [hero, own] = [side.heroes[place], figures[place]]
      row.active = hero !== undefined
      // Passes six numbers in a fixed order, the hero's three and then the side's three, which
      // `updateUser` takes apart again.
      if (hero && own) this.updateUser(hero, row, ...own, ...totals)
    }
    const row = this.need(`${this.layout}/${side.treasureRow}`)
    row.active = id > 0
    if (id > 0) this.updateGubao(row, id, damage, healing, totals[0], totals[2])
  }

  updateUser(hero: FighterInfo, row: Node, ...[damage, taken, healing, ...totals]: [...Figures, ...Figures]): void {
    const base = DBMgr.row('RoleDB', hero.roleId ?? 0)
    this.showFigures(row, [damage, taken, healing], totals)
    row.need('head/lv', Label).text = `Lv.${hero.lv}`
    GameTool.heroStar(row.need('head/stars'), hero.star ?? 1, LARGE_STARS)
    // What follows comes from the table; a hero without a row there gets figures, level and stars.
    if (!base) return
    showName(row, base.alias)
    row.need('head/head', Sprite).src = `icon/${base.icon}`
    row.need('head/quality03', Sprite).src = `ui/public#quality0${base.quality}`
    row.need('head/job', Sprite).src = `ui/public#${SceneModel.jobs[base.occupation] ?? ''}`
  }

  updateGubao(row: Node, id: Num, damage: number, healing: number, allDamage: number, allHealing: number): void {
    const treasure = DBMgr.row('ActiveGubaoDB', id)
    this.showFigures(row, [damage, 0, healing], [allDamage, 0, allHealing])
    // Replaces the `0.0%` that `showFigures` has just written, so it has to come after that call.
    row.need('pro2', Label).text = '0%'
    row.need('head/head', Sprite).src = treasure ? `icon/${treasure.icon}` : ''
    if (!treasure) return
    showName(row, treasure.name)
    row.need('head/quality03', Sprite).src = `ui/public#quality0${treasure.quality}`
  }

  private showFigures(row: Node, figures: Figures, totals: Figures): void {
    for (const [k, value] of figures.entries()) {
      // The lower bound of 1 avoids dividing by zero when nobody on the side did anything; the
      // share is then 0. With 250 of 1000 it is 0.25, shown as `25.0%`.
      const share = value / Math.max(1, totals[k] ?? 0)
      row.need(`num${k + 1}`, Label).text = DBMgr.formatNum(Math.floor(value))
      row.need(`pro${k + 1}`, Label).text = `${(share * 100).toFixed(1)}%`
      row.need(`bar${k + 1}`).width = this._getProSpecailLen(this.layout, share)
    }
  }

  _getProSpecailLen(layout: Layout, share: number): number {
    return BAR_LENGTH[layout] * share
  }
}

/** Only the wide rows have room for a name. */
function showName(row: Node, name: string): void {
  const label = row.find('name', Label)
  if (label) label.text = name
}
