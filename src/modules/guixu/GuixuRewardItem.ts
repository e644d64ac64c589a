/*
 * Draws one pagoda's row in the daily reward list and passes a tap on as an event. `showItem`
 * keeps the entry it draws and the tap handler reads it back, so both judge by the data last
 * shown. Nothing is claimed here; that is left to whoever listens for `guixutaRaward`.
 */
import { Component, Label, Sprite } from '#engine'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import type { ListCell } from '#koru/ui/cells.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { UserModel } from '#model/UserModel.ts'
import { storeyOf } from './rules.ts'

export interface PagodaEntry {
  id: number
  /** The pagoda of yesterday's best storey. */
  curPagodaId: number
  /** That storey; 0 for none. */
  max: number
  isGet: boolean
}

/** A pagoda in the list of daily rewards. */
export class GuixuRewardItem extends Component implements ListCell<PagodaEntry> {
  private entry: PagodaEntry | undefined

  override onLoad(): void {
    this.node.on('touchend', this.taHandler, this)
  }

  showItem(entry: PagodaEntry): void {
    const { id, curPagodaId, max, isGet } = entry
    const isCurrent = id === curPagodaId
    // A `postpositionId` of 0 marks the tower's last storey: once `max` is that one, the current
    // pagoda counts as passed too. Otherwise, with `curPagodaId` 3, pagodas 1 and 2 are passed and
    // 3 is not.
    const isPassed = id < curPagodaId || storeyOf(max)?.postpositionId === 0
    this.entry = entry
    this.need('', Sprite).src = `ui/guixu#dk_pata_ta${id > curPagodaId ? 'hui' : ''}`
    this.need('name', Label).text = DBMgr.data.GuixuPagodaDB[id]?.name ?? ''
    this.need('lock').active = !isPassed && id > curPagodaId
    this.need('head').active = isCurrent
    this.need('head/icon', Sprite).src = `icon/${UserModel.instance.userHead(UserModel.instance.userPicId)}`
    this.need('reward').active = !isGet && max > 0 && (isPassed || isCurrent)
    this.need('claimed').active = isGet
  }

  private taHandler(): void {
    const { id = 0, curPagodaId = 0, isGet } = this.entry ?? {}
    if (id <= curPagodaId && !isGet) MsgMgr.emit('guixutaRaward', { id })
  }
}
