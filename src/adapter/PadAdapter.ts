import { Component, type Mask, type Node, platform, stage } from '#engine'
import type { GameSafeArea } from './GameSafeArea.ts'

/**
 * On tablets and very long screens bars stay free around the game, which the screen itself sees to; there the login
 * screen keeps clear of notches. Others leave room at their sides anyway.
 */
export class PadAdapter extends Component {
  mCanvas: Node = stage.canvas
  /** Switched off by the scene, and on where bars are needed. */
  mGameSafeArea: GameSafeArea | undefined
  /** The same, for a scene that draws beyond the canvas. */
  mMask: Mask | undefined

  override onLoad(): void {
    if (!platform.isPad && !stage.barred) return
    for (const part of [this.mMask, this.mGameSafeArea]) if (part) part.enabled = true
  }
}
