/*
 * Shows a repeatable event at its first page, with three and with four answers, with another kind
 * of event, and after its game has been played.
 */
import { type Node, sendTouch } from '#engine'
import type { Sample } from '#src/dev/sample.ts'
import { worldEvent } from '#src/dev/worldEvents.ts'

/**
 * Each tap on the picture stands for one page. The answers come after the last page, so two taps
 * are needed to reach them in the events used here.
 */
const turnPages = (pages: number) => (root: Node) => {
  for (let page = 0; page < pages; page++) sendTouch(root.need('img_tansuo_shijian1'))
}

export default [
  { name: 'beginning', event: 'WORLDREPEATEVENT', payload: worldEvent(51531) },
  { name: 'three answers', event: 'WORLDREPEATEVENT', payload: worldEvent(51531), after: turnPages(2) },
  { name: 'four answers', event: 'WORLDREPEATEVENT', payload: worldEvent(51536), after: turnPages(2) },
  { name: 'furnace', event: 'WORLDREPEATEVENT', payload: worldEvent(30001) },
  { name: 'after the game', event: 'WORLDREPEATEVENT', payload: worldEvent(51551, { stage: 3, boxNum: 2 }) },
] satisfies Sample[]
