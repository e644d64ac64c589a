/*
 * Presents a newly gained treasure with its name, description, icon and frame, and keeps what has
 * to follow until the player taps. The tap closes the window, then updates the fight value if
 * asked, and runs the callback last.
 */
import { quality as shades } from '#art/style.ts'
import { Label, Sprite, Z_MAX } from '#engine'
import { Entrance } from '#koru/ui/window.ts'
import { AttMgr } from '#managers/AttMgr.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import type { Row } from '#model/db.ts'
import { SceneModel } from '#model/SceneModel.ts'
import type { Num } from '#types'
import { Dialog } from './Dialog.ts'

type Thing = Pick<Row<'itemsDB'>, 'id' | 'name' | 'icon' | 'quality'>

interface Gain {
  id?: Num
  isShowFight?: boolean
  cb?: () => void
}

/** An active treasure that the player has for the first time. A tap goes on to whatever waits for it. */
export class NewGain extends Dialog {
  override init(): void {
    this.popup = Entrance.ZOOM
    this.node.z = Z_MAX
    this.hear('ACTIVEGUBAOGETIP', this.welcome, true)
  }

  private welcome({ id, isShowFight, cb }: Gain): void {
    const row = DBMgr.row('ActiveGubaoDB', id ?? 0)
    // A missing row skips only the drawing: the window still opens, so that the callback gets its
    // turn.
    if (row) this.present(row)
    this.tap('dk_common_menhei80', () => {
      this.hide()
      if (isShowFight) AttMgr.updateFight()
      cb?.()
    })
    this.show()
  }

  private present({ id, name, icon, quality }: Thing): void {
    this.need('name', Label).text = name
    this.need('name').color = shades(quality).onInk
    // The description stands in the item table, which has ids of its own, so the treasure's id is
    // translated first.
    const item = DBMgr.idToItemId(id)
    this.need('about', Label).text = DBMgr.data.itemsDB[item ?? 0]?.desc ?? ''
    this.need('icon', Sprite).src = `icon/${icon}`
    this.need('frame', Sprite).src = `ui/public#${SceneModel.itemIconQuality[quality]}`
  }
}
