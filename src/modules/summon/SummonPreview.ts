/*
 * Shows the tiers of the hero summon with their chance and heroes, including trend heroes who have
 * yet to join. For each drop it merges the trend entries from SummonModel with the drop table's
 * own, sorts them and fills a grid. Grids keep their rows between refreshes, so cells are not
 * bound anew.
 */
import { Label, type Node, Sprite } from '#engine'
import { UIBase } from '#koru/ui/UIBase.ts'
import { Entrance } from '#koru/ui/window.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { TipMgr } from '#managers/TipMgr.ts'
import type { Num } from '#types'
import { BoundRows } from '#utils/BoundRows.ts'
import { int } from '#utils/num.ts'
import { fillSections, TIER_ICONS } from './looks.ts'
import { HERO_SUMMON } from './rules.ts'
import { SummonModel } from './SummonModel.ts'

/** A trend hero's entry has two more values than the others: whether he is masked, and his days left. */
type Entry = readonly Num[]

const cardOf = (entry: Entry) => DBMgr.row('itemsDB', entry[0] ?? 0)
/**
 * getCallTrendsRolePool appends the days at the end, so a trend entry needs exactly four values of
 * its own for them to land here.
 */
const daysLeft = (entry: Entry) => int(entry[4])
/** Those who are still to come lead, the soonest first. */
const rankOf = (entry: Entry) => (daysLeft(entry) > 0 ? daysLeft(entry) : 10_000)

/** The tiers of the hero summon, with their chances and their heroes. */
export class SummonPreview extends UIBase {
  private readonly heroes = new Map<Node, BoundRows<Entry>>()

  override init(): void {
    this.popup = Entrance.ZOOM
    this.tap('bg', this.hide)
    this.flushData()
  }

  override flushData(): void {
    const tiers = DBMgr.row('CallDB', HERO_SUMMON.row)?.role ?? []
    fillSections(this.need('scrollView/view/content'), tiers, (title, grid, [drop = 0]) => {
      const own = DBMgr.row('dropDB', drop)?.itemid ?? []
      // Sorts a new array, so the tables stay as they are. Days 7, 0 and 3 come out as 3, 7, 0,
      // because 0 ranks as 10,000. Equal ranks keep their order, which puts trend heroes who have
      // joined before the drop's own.
      const entries = [...SummonModel.getCallTrendsRolePool(drop), ...own].sort((a, b) => rankOf(a) - rankOf(b))
      // The first entry after sorting decides the tier picture, which therefore fits only if the
      // whole drop shares one quality.
      const quality = DBMgr.data.itemsDB[entries[0]?.[0] ?? 0]?.quality ?? 0
      title.need('line/chance', Label).text = `${DBMgr.row('CallDesDB', drop)?.probability1}%`
      title.need('line/tier', Sprite).src = TIER_ICONS[quality] ?? ''
      this.heroesIn(grid).fill(entries, showHero)
    })
  }

  private heroesIn(grid: Node): BoundRows<Entry> {
    const known = this.heroes.get(grid)
    if (known) return known
    // Asks for the entry at the tap, so a cell filled again later opens the tip of the hero it
    // shows then.
    const rows = new BoundRows<Entry>(grid, (cell, entry) =>
      this.tap(cell, () => TipMgr.heroTip(cardOf(entry())?.param[0] ?? 0)),
    )
    this.heroes.set(grid, rows)
    return rows
  }
}

function showHero(cell: Node, entry: Entry): void {
  const card = cardOf(entry)
  if (!card) return
  cell.need('', Sprite).src = `ui/public#quality0${card.quality}`
  cell.need('icon', Sprite).src = `icon/${card.icon}`
  cell.need('name', Label).text = card.name
  // Needs both the entry's own flag and days left, so the mask goes once the hero has joined.
  cell.need('mask').active = int(entry[3]) !== 0 && daysLeft(entry) > 0
  cell.need('mask/lb', Label).text = DBMgr.getLang(1747 /* …天后加入 */, daysLeft(entry))
}
