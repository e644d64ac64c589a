/*
 * Lists the star rows of a kind and marks those already reached. The current row arrives with the
 * opening event, and its `type` picks the list.
 */
import { UIBase } from '#koru/ui/UIBase.ts'
import { UIScrollView } from '#koru/ui/UIScrollView.ts'
import { Entrance } from '#koru/ui/window.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import type { Star } from './starUp.ts'

/** What each star of a kind brings. */
export class CreaturStarUpPreview extends UIBase {
  override init(): void {
    this.popup = Entrance.ZOOM
    this.openOn('CREATURSTARUPPREVIEW', this.listStars)
    this.tap('dk_common_menhei80', this.hide)
  }

  private listStars(current: Star): void {
    const stars = DBMgr.creaturStarUpMap[current.type] ?? []
    // At star 3, rows 1 to 3 are reached.
    this.need('scrollView', UIScrollView).setDataList(stars.map(row => ({ row, isReached: current.star >= row.star })))
  }
}
