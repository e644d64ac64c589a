import { sendTouch } from '#engine'
import { UIEnums } from '#enums/UIEnums.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { buyPass, choosePassHero, openPass, passPlayer } from '#src/dev/heroPass.ts'
import type { Sample, Wait } from '#src/dev/sample.ts'

const chosen = async (wait: Wait) => {
  await choosePassHero(wait)
  await openPass(wait)
}

const bought = async (wait: Wait) => {
  await buyPass(wait)
  await chosen(wait)
}

export default [
  { name: 'nobody chosen', player: passPlayer(), open: openPass },
  {
    name: 'shown where to choose',
    player: passPlayer(),
    open: openPass,
    async after(root, wait) {
      UIMgr.hide(UIEnums.HEROWARORDERACTYCHOOSE)
      sendTouch(root.need('cebian/btn2'))
      await wait(2)
    },
  },
  { name: 'chosen', player: passPlayer(340), open: chosen },
  { name: 'bought', player: passPlayer(1260), open: bought },
  { name: 'full', player: passPlayer(4000), open: bought },
  {
    name: 'tasks',
    player: passPlayer(340),
    open: chosen,
    async after(root, wait) {
      sendTouch(root.need('cebian/btn2'))
      await wait(0.5)
      sendTouch(root.need('task/taskTabs/btn2'))
      await wait(0.5)
    },
  },
] satisfies Sample[]
