/*
 * Pauses the game after a match, stores the outcome, shows the results so far and plays a title
 * animation. The end of that animation or the button closes the window, which resumes the game and
 * lets the series go on.
 */
import { Skeleton } from '#engine'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import { ResMgr } from '#koru/manager/ResMgr.ts'
import { UIBase } from '#koru/ui/UIBase.ts'
import { SceneModel } from '#model/SceneModel.ts'
import type { Events } from '#types'
import { playOnce } from '#utils/playOnce.ts'
import { goOn, recordMatch } from './series.ts'

const WON = 1
const TITLES = { won: 'effect/ZDJS_SL', lost: 'effect/ZDJS_SB' } as const

/** After each match of a series: who has won which. It closes by itself, and the series goes on. */
export class CompetitionResult extends UIBase {
  protected override undisturbed = true

  override init(): void {
    this.openOn('COMPETITIONRESULT', this.showMatches)
    this.tap('btnNext', this.close)
  }

  override show(): void {
    super.show()
    MsgMgr.emit('GAMEPAUSE')
  }

  /** The window of the rewards shares the event. */
  private showMatches(outcome: Events['COMPETITIONRESULT'][0]): boolean {
    if (typeof outcome !== 'number') return false
    // Comes before the rows are drawn, since they read their results back from
    // SceneModel.multiresult.
    recordMatch(outcome)
    for (const [match, row] of this.need('matches').children.entries()) {
      const result = SceneModel.multiresult[match]?.result
      row.need('win').active = result === WON
      // A match without a result yet shows neither mark.
      row.need('lose').active = result !== undefined && result !== WON
    }
    const title = this.need('title', Skeleton)
    ResMgr.loadSpine(outcome === WON ? TITLES.won : TITLES.lost, title, () =>
      playOnce(
        title,
        '1',
        this.whileOpen(() => this.close()),
      ),
    )
    return true
  }

  private close(): void {
    // The button and the end of the animation can both get here; the second call stops, so goOn
    // runs once per showing.
    if (!this.isShow) return
    this.hide()
    MsgMgr.emit('GAMERESUME')
    goOn()
  }
}
