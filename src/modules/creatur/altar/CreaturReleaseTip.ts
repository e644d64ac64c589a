import { UIBase } from '#koru/ui/UIBase.ts'
import { Entrance } from '#koru/ui/window.ts'
import { ReleaseWarning } from '../messages.ts'

/** Asks before a creature is released that stands in a team, or a mythic one. */
export class CreaturReleaseTip extends UIBase {
  private onConfirm: (() => void) | undefined

  override init(): void {
    this.popup = Entrance.ZOOM
    this.openOn('CREATURRELEASETIP', ({ state, cb }) => {
      this.onConfirm = cb
      this.need('teamState').active = state === ReleaseWarning.IN_TEAM
      this.need('qualityState').active = state === ReleaseWarning.MYTHIC
    })
    this.tap('btnConfirm', () => {
      this.onConfirm?.()
      this.hide()
    })
    for (const path of ['btnCancel', 'dk_common_menhei80']) this.tap(path, this.hide)
  }
}
