import { Node, stage } from '#engine'
import { Layer } from '#koru/ui/window.ts'
import type { GuideStep } from '#managers/guide/steps.ts'
import { num } from '#utils/num.ts'
import { nodeOf, spotOf } from './guide/Aim.ts'
import { speech } from './guide/speech.ts'

/** To the left of the skill and above it. */
const OFFSET_X = 120

/** Says something about a skill that is being cast. */
export class SPSkillGuide extends Node {
  constructor({ node, data }: GuideStep) {
    super('SPSkillGuide')
    this.add(
      speech({
        text: data.lb,
        color: '#000000',
        bubble: { x: 7, y: -13, width: 500, height: 160 },
        speaker: { x: -190, y: 6 },
        words: { x: 78, y: -19, width: 280, lineHeight: 22 },
      }),
    )
    const { x, y } = spotOf(nodeOf(node), stage.root.need(Layer.MAIN))
    this.place(x - OFFSET_X, y + OFFSET_X)
    // it has to go even when the fight ends before
    setTimeout(() => this.destroy(), num(data.funparams[1]))
  }
}
