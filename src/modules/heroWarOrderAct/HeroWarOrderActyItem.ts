import { Track } from '#common/pass/track.ts'
import { Component } from '#engine'
import type { ListCell } from '#koru/ui/cells.ts'
import { fillTrack } from './HeroWarItemView.ts'
import type { Level } from './HeroWarOrderActModel.ts'

/** A level of the pass, with the rewards of both tracks. */
export class HeroWarOrderActyItem extends Component implements ListCell<Level> {
  showItem(level: Level): void {
    fillTrack(this.need('reward1'), level, Track.FREE)
    fillTrack(this.need('reward2'), level, Track.PAID)
  }
}
