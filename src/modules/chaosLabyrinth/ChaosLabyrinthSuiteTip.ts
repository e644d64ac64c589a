/*
 * Lists the suites whose ids come with the event, in a panel placed at the given x but kept within
 * the stage.
 */
import { Label, RichText, Sprite, stage } from '#engine'
import { UIBase } from '#koru/ui/UIBase.ts'
import { Entrance } from '#koru/ui/window.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import type { Events } from '#types'
import { fillRows } from '#utils/fillRows.ts'

/** Tells what the suites do that fall in a part of the labyrinth. */
export class ChaosLabyrinthSuiteTip extends UIBase {
  override init(): void {
    this.popup = Entrance.ZOOM
    this.openOn('CHAOSLABYRINTHSUITETIP', this.showSuites)
    this.tap('dk_common_menhei80', this.hide)
  }

  private showSuites({ targetPosX, ids }: Events['CHAOSLABYRINTHSUITETIP'][0]): void {
    const panel = this.need('tips')
    const reach = (stage.width - panel.width) / 2
    // The x counts from the middle of the stage. With a stage of 750 and a panel of 550 the reach
    // is 100, so a target of 300 becomes 100.
    panel.x = Math.max(-reach, Math.min(targetPosX, reach))
    // An id without a table row is dropped and takes up no row.
    const suites = ids.flatMap(id => DBMgr.row('SoulSuiteDB', id) ?? [])
    fillRows(panel, suites, (row, { icon, suitename, number, suiteDesc }) => {
      row.need('iconImg', Sprite).src = `icon/${icon}`
      row.need('nameLbl', Label).text = `${suitename}【${number.length}】`
      row.need('descLbl', RichText).text = suiteDesc
    })
  }
}
