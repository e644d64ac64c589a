/*
 * Builds sample steps for the PLOT view from partial plot rows. A step is laid over a complete
 * default row and sent as the payload; after opening, a sample may tap one node and then waits.
 * The tap paths, such as chouka/start/btn, name nodes of the Plot tree, so renaming those nodes
 * breaks the samples.
 */
import type { DramaplotRow } from '#db/DramaplotDB.ts'
import { sendTouch } from '#engine'
import { PlotType } from '#managers/plot/kinds.ts'
import type { Sample } from '#src/dev/sample.ts'

const plain = {
  ID: 9001,
  Plot: 0,
  time: 0,
  parameters: [],
  Name: '',
  Name2: '',
  nextID: [],
  Content: [],
  skipOverID: 9002,
  End: 0,
}
const speakers = {
  Background: 'nanshan',
  verticalDrawing1: 'Hero_jingwei',
  Position1: [-360, 60],
  verticalDrawing2: 'Hero_kuafu',
  Position2: [360, 60],
  dustLaying2: 1,
}

/**
 * Types is required because plain has none. To set seconds without a tap, pass undefined for tap,
 * as 'eyes open' does with 0.6.
 */
function shows(
  name: string,
  step: Pick<DramaplotRow, 'Types'> & Partial<DramaplotRow>,
  tap?: string,
  seconds = 0.5,
): Sample {
  // step is spread last so that its fields win over plain; ID, for example, stays 9001 unless a
  // step gives its own.
  return {
    name,
    event: 'PLOT',
    payload: { ...plain, ...step },
    async after(root, wait) {
      if (tap) sendTouch(root.need(tap))
      await wait(seconds)
    },
  }
}

export default [
  shows(
    'dialogue',
    {
      Types: PlotType.DIALOGUE,
      ...speakers,
      Name: '精卫',
      Content: ['{name}，东海的浪一夜高过一夜，山里的异兽也都醒了。再这样下去，连招摇山都要没进水里了。'],
    },
    'bg',
  ),
  shows('choice', { Types: PlotType.CHOICE, ...speakers, Content: ['我随你去看看。', '先说说出了什么事。'] }),
  shows(
    'narrator',
    { Types: PlotType.NARRATOR, Background: 'bg_loading_beijing', Content: ['天柱折，地维绝，四海之水倒灌人间。'] },
    'bg',
  ),
  shows('card', { Types: PlotType.BLACK_CARD_WITH_WORDS, Content: ['三百年后……'] }),
  shows('eyes open', { Types: PlotType.EYES_OPEN, ...speakers }, undefined, 0.6),
  shows('summon', { Types: PlotType.STAGED_SUMMON }, 'chouka/start/btn', 2.7),
  shows('bubble', {
    Types: PlotType.BUBBLE_WITH_CHOICE,
    Background: 'nanshan',
    Content: ['要唤醒石中之人吗？', '唤醒他', '再等等'],
  }),
]
