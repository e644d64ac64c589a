import { Label, Sprite, Z_MAX } from '#engine'
import type { Num } from '#types'
import { quality as shades } from '../../art/style.ts'
import { AttMgr } from '../../managers/AttMgr.ts'
import { DBMgr } from '../../managers/DBMgr.ts'
import { SceneModel } from '../../model/SceneModel.ts'
import { Dialog } from './Dialog.ts'

/** What each of these events brings. */
const tables = {
  NEWHEROTIP: 'RoleDB',
  GETGUBAOTIP: 'GubaoDB',
  ACTIVEGUBAOGETIP: 'ActiveGubaoDB',
  NEWWEAPONTIP: 'itemsDB',
} as const

interface Gain {
  id?: Num
  itemId?: Num
  isShowFight?: boolean
  cb?: () => void
}

/** Somebody or something that the player has for the first time. A tap goes on to whatever waits for it. */
export class NewGain extends Dialog {
  event: keyof typeof tables = 'NEWHEROTIP'

  override init(): void {
    this.popup = 2
    this.node.z = Z_MAX
    this.hear(this.event, this.welcome, true)
  }

  private welcome({ id, itemId = id, isShowFight, cb }: Gain): void {
    const row = DBMgr.row(tables[this.event], itemId ?? 0)
    if (row) {
      this.need('icon', Sprite).src = `icon/${row.icon}`
      this.need('frame', Sprite).src = `ui/public#${SceneModel.itemIconQuality[row.quality]}`
      this.need('name', Label).text = 'alias' in row ? row.alias : row.name
      this.need('name').color = shades(row.quality).onInk
    }
    this.tap('dk_common_menhei80', () => {
      this.hide()
      if (isShowFight) AttMgr.updateFight()
      cb?.()
    })
    this.show()
  }
}
