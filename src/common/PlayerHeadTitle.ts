/*
 * Hands its background and name nodes to `showRank` and optionally scales itself.
 */
import { Component } from '#engine'
import type { Num } from '#types'
import { showRank } from './rankTitle.ts'

/** A rank title alone. */
export class PlayerHeadTitle extends Component {
  updateView(title: Num, scale = 1, grey = false): void {
    showRank(this.need('bg'), this.need('nameLbl'), title, grey)
    // 1 leaves the present scale untouched.
    if (scale !== 1) this.node.scale = scale
  }
}
