/*
 * Asks before going on while a ranking is settled, running the callback only on confirmation. The
 * tick is stored in SceneModel under the key that the event names.
 */
import { Entrance, Layer } from '#koru/ui/window.ts'
import type { RankLock } from '#managers/tip/events.ts'
import { SceneModel } from '#model/SceneModel.ts'
import { Dialog } from './Dialog.ts'

/** Warns that a ranking is settled, unless the player has ticked that he knows. */
export class RankLockTip extends Dialog {
  protected override layer = Layer.POP

  override init(): void {
    this.popup = Entrance.ZOOM
    this.hear('RANKLOCKTIP', this.ask, true)
    this.tap('btnCancel', this.hide)
    this.tap('dk_common_menhei80', this.hide)
  }

  private ask({ from, cb }: { from: RankLock; cb?: () => void }): void {
    const mark = this.need('btnBox/imgGou')
    for (const part of ['btnBox', 'lab_1']) {
      this.tap(part, () => {
        mark.active = !mark.active
        // Stored with each tap on the box or its label, so the choice also holds after a cancel.
        SceneModel[from] = mark.active
      })
    }
    this.tap('btnConfirm', () => {
      cb?.()
      this.hide()
    })
    this.show()
  }
}
