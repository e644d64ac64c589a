/*
 * Puts the suites in order once per opening and then shows that one order at whichever quality is
 * picked. The event that opens the window brings a hero, whose suggestions decide the order, and
 * quality 1 is shown first. A tap on a tab stamps the stored suites with its quality and hands
 * them to the list, so a suite keeps its place from tab to tab.
 */
import { showEdgeTab } from '#common/showChosen.ts'
import { UIBase } from '#koru/ui/UIBase.ts'
import { UIScrollView } from '#koru/ui/UIScrollView.ts'
import { Entrance } from '#koru/ui/window.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { SOUL_QUALITIES } from './kinds.ts'
import type { SuiteEntry } from './SoulSuitePreviewItem.ts'

const CHOSEN_COLOR = '#FFFFFF'

/** All suites at a quality, those first that are recommended for a hero. */
export class SoulSuitePreview extends UIBase {
  private readonly list = this.need('scrollView', UIScrollView<SuiteEntry>)
  #suites: Omit<SuiteEntry, 'quality'>[] = []

  override init(): void {
    this.popup = Entrance.ZOOM
    this.openOn('SOULSUITEPREVIEW', this.listSuites)
    for (const quality of SOUL_QUALITIES) this.tap(`menu/btn${quality}`, () => this.showQuality(quality))
  }

  private listSuites(hero: number): void {
    // A hero without a row here gets two empty lists, so no suite is marked and the order of the
    // table stands.
    const { SoulType4 = [], SoulType2 = [] } = DBMgr.data.SoulSuggestDB[hero] ?? {}
    this.#suites = Object.values(DBMgr.data.SoulSuiteDB)
      .map(({ id }) => ({ id, isSuggest: SoulType4.includes(id) || SoulType2.includes(id) }))
      .sort((one, other) => Number(other.isSuggest) - Number(one.isSuggest))
    // Must follow the sort, since it draws from `#suites`.
    this.showQuality(1)
  }

  private showQuality(quality: number): void {
    for (const one of SOUL_QUALITIES) showEdgeTab(this.need(`menu/btn${one}`), 'lb', one === quality)
    this.need(`menu/btn${quality}/lb`).color = CHOSEN_COLOR
    this.list.setDataList(this.#suites.map(suite => ({ ...suite, quality })))
    this.list.moveTo(0)
  }
}
