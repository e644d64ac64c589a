/*
 * Plays three cloud animations in a row, then a sign with the stage number. The callback that came
 * with KUNLUNTRANSITION runs when the sign's animation completes, just before the window hides.
 */
import { Label, Skeleton } from '#engine'
import { AscentWindow } from './AscentWindow.ts'
import { KunlunModel } from './KunlunModel.ts'

const CLOUDS = ['dazhuanchang1', 'dazhuanchang2', 'dazhuanchang3']

/** Clouds close and part again on the next stage. */
export class KunlunTransition extends AscentWindow {
  override init(): void {
    this.hear('KUNLUNTRANSITION', this.showStage, true)
  }

  private showStage(done: () => void): void {
    const clouds = this.need('dazhuanchang', Skeleton)
    // A copy, because shift empties it and the constant must serve the next transition.
    const names = [...CLOUDS]
    const playNext = () => {
      const name = names.shift()
      if (name) clouds.setAnimation(0, name)
      else this.announceStage(done)
    }
    clouds.setCompleteListener(playNext)
    playNext()
    this.show()
  }

  private announceStage(done: () => void): void {
    const sign = this.need('uiEft_kldx_sj', Skeleton)
    sign.node.active = true
    sign.need('lab', Label).text = `${KunlunModel.kunlunInfo?.stageId ?? 0}阶`
    sign.setCompleteListener(() => {
      done()
      this.hide()
    })
    sign.setAnimation(0, 'animation')
  }
}
