/*
 * Tells a story page by page and leads on to a fight or, after the victory, to the window of the
 * opened feature. The opening event fills two queues with the texts and pictures of its stage, and
 * each tap has showPage take one from both. Once the texts run out, the stage decides: before the
 * fight the challenge button appears, after it the next tap hides the window, and hide dispatches
 * WORLDMAPFUNOPEN.
 */
import { Label, Sprite, tween } from '#engine'
import { TeamEnums } from '#enums/TeamEnums.ts'
import { UIEnums } from '#enums/UIEnums.ts'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import { ResMgr } from '#koru/manager/ResMgr.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { UIBase } from '#koru/ui/UIBase.ts'
import { Entrance } from '#koru/ui/window.ts'
import { SceneModel } from '#model/SceneModel.ts'
import type { Events } from '#types'
import { PlotStage } from './events.ts'

const ARROW = { way: 5, seconds: 0.3 }

/** Tells of a feature that is won on the map: before the fight, which it leads into, and after the victory. */
export class WorldUnlockFuncPlot extends UIBase {
  protected override undisturbed = true
  private plot!: Events['WORLDUNLOCKFUNCPLOT'][0]
  /** What is still to be told. */
  private pages: string[] = []
  private pictures: string[] = []
  private ended = false

  override init(): void {
    this.popup = Entrance.ZOOM
    this.openOn('WORLDUNLOCKFUNCPLOT', plot => {
      const { base, stage } = plot
      this.plot = plot
      // Copied because showPage shifts entries off, which would otherwise use up the table's own
      // arrays.
      this.pages = [...(stage === PlotStage.BEFORE ? base.description1 : base.description2)]
      this.pictures = [...(stage === PlotStage.BEFORE ? base.illustration1 : base.illustration2)]
    })
    this.tap('img_tansuo_shijian1', this.turnPage)
    this.tap('blackBg', this.hide)
    this.tap('pulic_btn_yellow', this.challenge)
  }

  override start(): void {
    const { way, seconds } = ARROW
    // The two steps cancel out, so the arrow returns to its place every 0.6 seconds and doesn't
    // drift.
    tween(this.need('an_jqdh_xjt'))
      .repeat(bob => bob.by(seconds, { y: -way }).by(seconds, { y: way }))
      .start()
    this.need('pulic_btn_yellow').active = false
    this.showPage()
  }

  private turnPage(): void {
    if (!this.ended) this.showPage()
    else if (this.plot.stage === PlotStage.AFTER) this.hide()
  }

  private showPage(): void {
    const page = this.pages.shift()
    // Taken together with the text, so the two lists stay in step. A page without a picture leaves
    // the last one standing.
    const picture = this.pictures.shift()
    if (picture) ResMgr.loadImage(`imgs/${picture}`, this.need('img_tansuo_shijian1', Sprite))
    if (page !== undefined) {
      this.need('layout/tip', Label).text = page
      return
    }
    // Reached by the tap after the last page: of two pages, start shows the first, one tap the
    // second, and another tap gets here. After a victory it takes one more tap to close.
    this.ended = true
    if (this.plot.stage === PlotStage.AFTER) return
    this.need('pulic_btn_yellow').active = true
    this.need('layout').active = this.need('an_jqdh_xjt').active = false
  }

  private challenge(): void {
    const { name, monsterinFormation, battlePower, sceneImage: bg } = this.plot.base
    UIMgr.dispatch(UIEnums.NEWEMBATTLE, 'NEWEMBATTLE', {
      type: TeamEnums.PVE,
      bg,
      enemyInfo: { name, heroMap: [...monsterinFormation], battlePower },
      cb: () => this.startFight(),
    })
  }

  private startFight(): void {
    // Both fields have to be set before STARTGAME goes out, since its listeners may read them at
    // once.
    SceneModel.WorldUnlockFunc = { base: this.plot.base }
    SceneModel.checkpoint = 0
    MsgMgr.emit('STARTGAME')
    UIMgr.hide(UIEnums.WORLDMAP)
    this.hide()
  }

  override hide(): void {
    // The plot may still be unset if hide comes before the opening event, hence the optional
    // access below.
    const { isShow, plot } = this
    super.hide()
    if (isShow && plot?.stage === PlotStage.AFTER) {
      UIMgr.dispatch(UIEnums.WORLDMAPFUNOPEN, 'WORLDMAPFUNOPEN', plot.base)
    }
  }
}
