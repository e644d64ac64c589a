/*
 * Opens on an event that carries a skill's name and description, and fits the frame to the length
 * of the text.
 */
import { Label, RichText } from '#engine'
import { UIBase } from '#koru/ui/UIBase.ts'
import { Entrance, Layer } from '#koru/ui/window.ts'
import type { Events } from '#types'

const FRAME_MARGIN = 80

/** Describes a skill that the waiting heroes lend. */
export class KunlunSkillTip extends UIBase {
  protected override layer: string = Layer.MAIN

  override init(): void {
    this.popup = Entrance.ZOOM
    this.openOn('KUNLUNSKILLTIP', this.showSkill)
    this.tap('dk_common_menhei80', this.hide)
  }

  private showSkill({ skillName, skillDes }: Events['KUNLUNSKILLTIP'][0]): void {
    const text = this.need('tips/txt', RichText)
    const frame = this.need('tips')
    this.need('tips/title', Label).text = skillName
    text.text = skillDes
    // Measured after the text is set, since the height depends on it: a text 120 high gives a
    // frame of 200.
    frame.height = text.node.height + FRAME_MARGIN
  }
}
