import { Component, stage } from '#engine'
import { GameSafeArea } from './GameSafeArea.ts'

/**
 * On tablets and very long screens bars stay free around the game, which the screen itself sees to; there the login
 * screen keeps clear of notches. Others leave room at their sides anyway.
 */
export class PadAdapter extends Component {
  override onLoad(): void {
    if (stage.barred) this.need('loading').use(GameSafeArea)
  }
}
