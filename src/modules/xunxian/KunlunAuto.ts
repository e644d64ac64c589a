import { Component, stage } from '#engine'
import { UIEnums } from '#enums/UIEnums.ts'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { SceneModel } from '#model/SceneModel.ts'
import { AscentWindow, ascentY } from './AscentWindow.ts'
import { KunlunModel } from './KunlunModel.ts'

const CITY_MUSIC = '1001'
const BUTTON_FROM_EDGE = 117
const MOVED = ['MainUI/pop/KunlunAsImmortal', 'MainUI/pop/kunlunDuijue', 'MainUI/game'] as const

/** Lies over everything while the ascent goes on by itself, with the button that sends it to the background. */
export class KunlunAuto extends Component {
  private readonly button = this.need('trusteeshipBtn')

  override onLoad(): void {
    KunlunModel.trusteeshipHandler = this.trusteeshipHandler
    this.button.on('touchend', this.trusteeshipHandler)
  }

  override onEnable(): void {
    this.node.resize(stage.width, stage.height)
    this.button.x = stage.width / 2 - BUTTON_FROM_EDGE
  }

  /** Sends the ascent to the background, or brings it back. */
  readonly trusteeshipHandler = (tap?: unknown): void => {
    if (KunlunModel.istrusteeship) this.comeBack()
    else this.leave()
    if (!tap) return
    const isDuelSeen = !KunlunModel.istrusteeship && stage.canvas.find('MainUI/game/Game')?.active
    MsgMgr.emit('SOUND', isDuelSeen ? SceneModel.bgm : CITY_MUSIC)
  }

  private leave(): void {
    // The main screen shows its bars although a duel may be running.
    MsgMgr.emit('FULL_SCREEN', false, true)
    MsgMgr.emit('TRUSTEESHIP', true)
    UIMgr.hide(UIEnums.XUNXIANENTRANCE)
    KunlunModel.istrusteeship = true
    this.moveAll()
  }

  private comeBack(): void {
    KunlunModel.istrusteeship = false
    this.moveAll()
    this.hideAllUI()
    if (!KunlunModel.isAuto) this.node.active = false
    const hasScreen = UIMgr.isShow(UIEnums.KUNLUNASIMMORTAL)
    if (!SceneModel.running && !hasScreen) {
      UIMgr.dispatch(UIEnums.KUNLUNASIMMORTAL, 'KUNLUNASIMMORTAL')
      return
    }
    MsgMgr.emit('FULL_SCREEN', true, true)
    if (SceneModel.running) return
    MsgMgr.emit('KUNLUNFOREGROUND')
    if (KunlunModel.isAuto) return
    if (KunlunModel.tempReward) UIMgr.show(UIEnums.KUNLUNAUTOREWARD)
    else if (KunlunModel.isAllDie) UIMgr.show(UIEnums.KUNLUNCHALLENGERESULT)
  }

  private moveAll(): void {
    for (const node of [...MOVED.map(path => stage.canvas.find(path)), this.node]) if (node) node.y = ascentY()
  }

  /** The windows that the player has opened meanwhile close. */
  hideAllUI(): void {
    for (const window of UIMgr.openWindows) if (!(window instanceof AscentWindow)) window.hide()
  }
}
