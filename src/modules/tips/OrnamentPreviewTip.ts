import { Label } from '#engine'
import { Entrance } from '#koru/ui/window.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import type { Row } from '#model/db.ts'
import { layoutCard } from './cards.ts'
import { Dialog } from './Dialog.ts'
import { showKind } from './ornaments.ts'

/** What an ornament's skills may be, by its quality; that of the best holds for all above. */
const hints: Readonly<Record<number, number>> = { 3: 1365, 4: 1366, 5: 1367 }
const BEST_QUALITY = 5

/** Tells about a kind of ornaments: what each of them has, and what differs from one to the next. */
export class OrnamentPreviewTip extends Dialog {
  private readonly card = this.need('info')

  override init(): void {
    this.popup = Entrance.ZOOM
    this.hear('ORNAMENTPREVIEWTIP', this.showOrnament)
    this.tap('bg', this.hide)
  }

  private showOrnament(id: number): void {
    const kind = DBMgr.row('ornamentsDB', id)
    if (!kind) return
    showKind(this.card, kind)
    this.card.need('quality/score', Label).text = `${kind.score} `
    this.hint(kind)
    layoutCard(this.card)
    this.show()
  }

  private hint({ quality, skillQuantity }: Row<'ornamentsDB'>): void {
    const block = this.card.need('skills')
    block.active = skillQuantity > 0
    const text = hints[Math.min(quality, BEST_QUALITY)]
    for (const k of [1, 2]) {
      const line = block.need(`hint${k}`, Label)
      line.node.active = skillQuantity >= k
      if (text) line.text = `${DBMgr.getLang(1363 /* 附带技能 */)}：${DBMgr.getLang(text)}`
    }
  }
}
