/*
 * Two samples of the idle income popup: nothing gathered, and a grown player. The time pattern
 * stops after the minutes because the seconds keep running.
 */
import type { Sample } from '#src/dev/sample.ts'

export default [
  { name: 'empty' },
  {
    name: 'gathered',
    player: { grown: true },
    reads: {
      time: /^02:30:/,
      add1: '+388/分钟',
      add2: '+126/分钟',
      add3: '+59/分钟',
      add4: '+140/天',
      'scrollview/view/content/1': '1.8万',
      'scrollview/view/content/2': '8850',
      'scrollview/view/content/3': '300',
      'scrollview/view/content/4': '14',
    },
  },
] satisfies Sample[]
