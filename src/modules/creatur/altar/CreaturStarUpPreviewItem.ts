/*
 * Draws one star of the preview list, with its skill text.
 */
import { Component, Label } from '#engine'
import type { ListCell } from '#koru/ui/cells.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import type { Star } from './starUp.ts'

interface PreviewedStar {
  row: Star
  isReached: boolean
}

export class CreaturStarUpPreviewItem extends Component implements ListCell<PreviewedStar> {
  showItem({ row, isReached }: PreviewedStar): void {
    this.need('tag').active = isReached
    this.need('desc1', Label).text = DBMgr.getLang(1262 /* …星 */, row.star)
    // Both labels get the same text, but only one is shown: `desc2` for a reached star,
    // `copyDesc2` for one still ahead.
    for (const [label, isShown] of Object.entries({ desc2: isReached, copyDesc2: !isReached })) {
      this.need(label).active = isShown
      this.need(label, Label).text = row.skillExplan
    }
  }
}
