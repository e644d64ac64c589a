import { marks, type Node, Sprite } from '#engine'
import { Feature } from '#enums/Feature.ts'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import { SceneModel } from '#model/SceneModel.ts'
import { STRIP_OFFERS } from '#modules/mainui/column.ts'

const CITY_MUSIC = 1001
const STRIP_MUSIC = 1002

/** The idle strip: the one of the main screen's two views that is not the city. */
export class HangUp {
  /** Writing false lets the next `show` run in full. */
  isShow = false
  private readonly _node: Node

  constructor(root: Node) {
    this._node = root
  }

  show(): void {
    if (!this.isShow) this.switchView(true)
  }

  hide(): void {
    if (!this.isShow) return
    this.switchView(false)
    MsgMgr.emit('GUIXUGINITONHOOKREWARD')
  }

  forceShow(): void {
    this.isShow = false
    this.show()
  }

  update(dt: number): void {
    if (this.isShow && SceneModel.fightcd > 0) SceneModel.fightcd -= dt
  }

  /** After every fight, before `endGame` or `hide`. */
  checkNext(): void {}

  /** The player is back from a fight of the main line. */
  endGame(): void {
    this.show()
    SceneModel.winCheckpoint = SceneModel.fcNotChapter = false
  }

  /** Shows the buttons of the activity column that belong to the view. */
  updateAtys(): void {
    const column = this._node.need('activitys')
    for (const icon of column.children) {
      icon.active = (marks(icon).opened ?? false) && (!this.isShow || STRIP_OFFERS.includes(icon.name))
    }
    column.active = column.need('btn_shensuo').active = column.children.some(icon => icon.active)
    MsgMgr.emit('REFRESHSHENSUO')
  }

  private switchView(toStrip: boolean): void {
    const root = this._node
    this.isShow = root.need('hangup').active = toStrip
    root.need('bg').active = root.need('chat').active = !toStrip
    root.need('bottom/right/btnpq').active = toStrip && SceneModel.funOpen(Feature.DISPATCH)
    root.need('bottom/right/btnfast').active = toStrip && SceneModel.funOpen(Feature.QUICK_BATTLE)
    root.need('bottom/right/change/img', Sprite).src = `ui/main#an_zhucheng_${toStrip ? 'guihua' : 'rushi'}`
    this.updateAtys()
    if (!SceneModel.inGame) MsgMgr.emit('SOUND', toStrip ? STRIP_MUSIC : CITY_MUSIC)
    MsgMgr.emit('UPDATEMAINRED')
  }
}
