/*
 * Looks up the bonus row that SceneModel.multibuff names and writes its name and indented
 * description into a window, once, as the window is initialised.
 */
import { Label, RichText } from '#engine'
import { UIBase } from '#koru/ui/UIBase.ts'
import { Entrance, Layer } from '#koru/ui/window.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { SceneModel } from '#model/SceneModel.ts'

const INDENT = ' '.repeat(7)

/** What this week's bonus does; the formation editor opens it. */
export class CompetitionAdd extends UIBase {
  protected override layer = Layer.TOP

  override init(): void {
    this.popup = Entrance.ZOOM
    this.tap('dk_common_menhei80', this.hide)
    const bonus = DBMgr.row('ArenaMultiBuffDB', SceneModel.multibuff)
    // Without a matching row the name is blank and the description is just the indent.
    this.need('name', Label).text = bonus?.name ?? ''
    this.need('describe', RichText).text = INDENT + (bonus?.describe ?? '')
  }
}
