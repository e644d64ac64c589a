import { stage } from '#engine'
import { Layer } from '#koru/ui/window.ts'
import { GuideMgr } from '#managers/GuideMgr.ts'
import { PlotMgr } from '#managers/PlotMgr.ts'
import { type Answer, YesNo } from './YesNo.ts'

export class Alert extends YesNo {
  override init(): void {
    this.listen('dk_common_menhei80')
    this.hear('TIPALERT', this.alert)
  }

  /** The main screen sends nothing, so that the window is there when the first question comes. */
  private alert(question?: { str: string; cb?: Answer }): void {
    if (!question) return
    // A story or the tutorial covers the top layer, and would leave no way to answer that the session has ended.
    this.container = PlotMgr.ploting || GuideMgr.guiding ? stage.find(Layer.MAIN) : undefined
    this.ask(question.str, question.cb)
  }
}
