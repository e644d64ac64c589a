/*
 * Polls KunlunModel in every frame and mirrors a running background ascent in figures, a caption
 * and a panel. Once isAuto is off it draws the ending one time and then rests until it is enabled
 * again. A tap and the CLOSETRUSTEESHIP event share one handler, which toggles the node and, on
 * hiding it, calls the handler kept in KunlunModel.
 */
import { Component, Label, RichText, Skeleton } from '#engine'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { KunlunModel } from './KunlunModel.ts'

/** On the main screen: how far the ascent in the background is. A tap brings it back. */
export class trusteeship extends Component {
  private readonly ground = this.need('di', Skeleton)
  private readonly mount = this.need('xihe', Skeleton)
  private readonly step = this.need('num', Skeleton)
  private readonly caption = this.need('lab1', Label)
  private readonly panel = this.need('dk_kldx_tuoguan3')
  /** The tollgate that it showed last. */
  private _tollgateId = 0
  /** It shows how the ascent has ended, until it is tapped. */
  private _isOver = false

  override onLoad(): void {
    this.node.on('touchend', this.trusteeshipHandler)
    MsgMgr.on('CLOSETRUSTEESHIP', this.trusteeshipHandler)
    this.atEnd(() => MsgMgr.off('CLOSETRUSTEESHIP', this.trusteeshipHandler))
  }

  override onEnable(): void {
    this._isOver = false
    // Starting from the current tollgate keeps the step animation from playing merely because the
    // node was shown.
    this._tollgateId = KunlunModel.kunlunInfo?.tollgateId ?? 0
  }

  /**
   * As an arrow field it keeps its this and one identity, so off removes exactly what on has
   * added.
   */
  readonly trusteeshipHandler = (): void => {
    this.node.active = !this.node.active
    if (this.node.active || !KunlunModel.istrusteeship) return
    KunlunModel.trusteeshipHandler?.(true)
  }

  override update(): void {
    this.refreshTrusteeShip()
  }

  refreshTrusteeShip(): void {
    if (this._isOver || !KunlunModel.istrusteeship) return
    const isOver = !KunlunModel.isAuto
    // Set in the same pass that draws the ending, so the next frames return at the top.
    this._isOver = isOver
    play(this.mount, isOver ? 'wait' : 'move')
    play(this.ground, isOver ? '2' : '1')
    this.caption.text = isOver
      ? DBMgr.getLang(2329 /* 登仙已止 */)
      : DBMgr.getLang(2330 /* 第{0}层 */, KunlunModel.getCurIndex())
    this.panel.active = isOver
    if (isOver) this.showReason()
    else this.noteStep()
  }

  private showReason(): void {
    this.panel.need('lab2', RichText).text = KunlunModel.isAllDie
      ? DBMgr.getLang(2207 /* 三名英雄均已力竭，点… */)
      : DBMgr.getLang(2206 /* 已到自动登仙的尽头，… */)
  }

  private noteStep(): void {
    const tollgate = KunlunModel.kunlunInfo?.tollgateId ?? 0
    if (tollgate === this._tollgateId) return
    this._tollgateId = tollgate
    this.step.setAnimation(0, 'animation')
  }
}

/**
 * Called in every frame while the ascent runs; without the check the loop would start over each
 * time.
 */
function play(figure: Skeleton, animation: string): void {
  if (figure.animation !== animation) figure.setAnimation(0, animation, true)
}
