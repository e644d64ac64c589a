import { Http } from '#koru/net/Http.ts'
import { Paiqian } from '#modules/Paiqian/Paiqian.ts'
import { PaiqianModel } from '#modules/Paiqian/PaiqianModel.ts'
import type { Sample } from '#src/dev/sample.ts'

export default [
  { name: 'under way', player: { grown: true }, reads: { 'panel/scrollView/view/content/5/btn_jiasu/cost/num': '20' } },
  {
    name: 'paid refresh',
    player: { checkpoint: 210 },
    async after(root, wait) {
      for (let times = 0; times < 3; times++) {
        Http.send(10806, {})
        await wait(1.1)
      }
      root.get(Paiqian)?.updateView()
    },
    reads: { 'panel/tokens/lb': '0/1000', 'panel/btn_gold/cost/num': '20' },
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
