import { quality as shades } from '#art/style.ts'
import { Label, Sprite, Z_MAX } from '#engine'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import { Entrance } from '#koru/ui/window.ts'
import { AttMgr } from '#managers/AttMgr.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import type { Row } from '#model/db.ts'
import { SceneModel } from '#model/SceneModel.ts'
import type { Num } from '#types'
import { Dialog } from './Dialog.ts'

declare module '#types' {
  interface Events {
    /** The player has seen what is new: the next card of a summon turns. */
    SUMMONRESULTCONTINUES: []
  }
}

/** What each of these events brings, and who goes on afterwards if nobody waits for an answer. */
const gains = {
  ACTIVEGUBAOGETIP: { table: 'ActiveGubaoDB', next: undefined },
  NEWWEAPONTIP: { table: 'itemsDB', next: 'SUMMONRESULTCONTINUES' },
} as const

type Thing = Pick<Row<'itemsDB'>, 'id' | 'name' | 'icon' | 'quality'>

interface Gain {
  id?: Num
  itemId?: Num
  isShowFight?: boolean
  cb?: () => void
}

/** Something that the player has for the first time. A tap goes on to whatever waits for it. */
export class NewGain extends Dialog {
  event: keyof typeof gains = 'NEWWEAPONTIP'

  override init(): void {
    this.popup = Entrance.ZOOM
    this.node.z = Z_MAX
    this.hear(this.event, this.welcome, true)
  }

  private welcome({ id, itemId = id, isShowFight, cb }: Gain): void {
    const { table, next } = gains[this.event]
    const row = DBMgr.row(table, itemId ?? 0)
    if (row) this.present(row)
    this.tap('dk_common_menhei80', () => {
      this.hide()
      if (isShowFight) AttMgr.updateFight()
      if (cb) cb()
      else if (next) MsgMgr.emit(next)
    })
    this.show()
  }

  private present({ id, name, icon, quality }: Thing): void {
    this.need('name', Label).text = name
    this.need('name').color = shades(quality).onInk
    const item = this.event === 'NEWWEAPONTIP' ? id : DBMgr.idToItemId(id)
    this.need('about', Label).text = DBMgr.data.itemsDB[item ?? 0]?.desc ?? ''
    this.need('icon', Sprite).src = `icon/${icon}`
    this.need('frame', Sprite).src = `ui/public#${SceneModel.itemIconQuality[quality]}`
  }
}
