/*
 * Four samples of the dispatch screen: a task under way, a refresh that has to be paid for, a
 * single task and an empty list. The last three change the state once the screen is open, then
 * call updateView so that it redraws.
 */
import { Http } from '#koru/net/Http.ts'
import { Paiqian } from '#modules/Paiqian/Paiqian.ts'
import { PaiqianModel } from '#modules/Paiqian/PaiqianModel.ts'
import type { Sample } from '#src/dev/sample.ts'

export default [
  {
    name: 'under way',
    player: { grown: true },
    reads: { 'panel/scrollView/view/content/"替樵夫送信"/btn_jiasu/cost/num': '20' },
  },
  {
    name: 'paid refresh',
    player: { checkpoint: 210 },
    async after(root, wait) {
      // Three refreshes bring the screen to the paid button, which then reads a cost of 20. The
      // wait after each request spaces them out.
      for (let times = 0; times < 3; times++) {
        Http.send(10806, {})
        await wait(1.1)
      }
      root.get(Paiqian)?.updateView()
    },
    reads: { 'panel/tokens/lb': '0/1000', 'panel/btn_gold/cost/num': '20' },
  },
  {
    name: 'one left',
    player: { checkpoint: 210 },
    after(root) {
      // Replaces the whole map with one task that has no start time and no heroes, so its row
      // offers the dispatch button.
      PaiqianModel.data.taskDispatchMap = { 1: { id: 1, configId: 61, startTime: 0, heroIdList: [] } }
      root.get(Paiqian)?.updateView()
    },
    reads: {
      'panel/scrollView/view/content/"蓬莱访仙"/duration/lb': '30分钟',
      'panel/scrollView/view/content/"蓬莱访仙"/btn_go/cost/num': '40',
      'panel/scrollView/view/content/0/rewards/0/num': '3.5万',
    },
  },
  {
    name: 'empty',
    player: { checkpoint: 210 },
    after(root) {
      PaiqianModel.data.taskDispatchMap = {}
      root.get(Paiqian)?.updateView()
    },
  },
] satisfies Sample[]
