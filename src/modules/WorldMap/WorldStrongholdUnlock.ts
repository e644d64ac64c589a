/*
 * Shows a region's picture, a heading that depends on the stage, and a row for each thing the
 * stronghold restores. The opening event hands id and stage to showRegion, which keeps the stage
 * because hide needs it to decide whether the map has to be refreshed.
 */
import { RichText, Sprite } from '#engine'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import { UIBase } from '#koru/ui/UIBase.ts'
import { Entrance } from '#koru/ui/window.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import type { Events } from '#types'
import { fillRows } from '#utils/fillRows.ts'
import { RegionStage } from './events.ts'
import { WorldMapRefreshEnum } from './WorldMapScene.ts'

/** What taking a stronghold restores, before and after. */
export class WorldStrongholdUnlock extends UIBase {
  private stage = 0

  override init(): void {
    this.popup = Entrance.ZOOM
    this.openOn('WORLDSTRONGHOLDUNLOCK', this.showRegion)
    for (const name of ['pulic_btn_close2', 'dk_common_menhei80']) this.tap(name, this.hide)
  }

  private showRegion({ id, stage }: Events['WORLDSTRONGHOLDUNLOCK'][0]): boolean {
    const stronghold = DBMgr.row('strongholdDB', id)
    // Leaves before anything is changed, and tells openOn that there was nothing to show.
    if (!stronghold) return false
    this.stage = stage
    const heading = stage === RegionStage.RESTORED ? 'wz_dashijie_liexiyixiufu' : 'wz_dashijie_liexixiufu'
    this.need('title/wz_dashijie_diming1', Sprite).src = `ui/WorldMap#${stronghold.picture}`
    this.need('title/wz_dashijie_liexixiufu', Sprite).src = `ui/WorldMap#${heading}`
    fillRows(this.need('scrollView/view/content'), stronghold.illustrate, (row, [icon, text]) => {
      row.need('icon', Sprite).src = `ui/WorldMap#${icon}`
      row.need('rt1', RichText).text = text
    })
    return true
  }

  override hide(): void {
    // Read before super.hide(), which may change isShow. That way the refresh goes out for a
    // window that was really showing, not for a repeated hide.
    const { isShow, stage } = this
    super.hide()
    if (isShow && stage === RegionStage.RESTORED) MsgMgr.emit('WORLDMAPREFRESH', WorldMapRefreshEnum.UNLOCK_YUN_EFFECT)
  }
}
