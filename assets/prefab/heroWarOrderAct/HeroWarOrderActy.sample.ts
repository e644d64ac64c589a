/*
 * Shows the hero pass page at several stages by preparing the player, running an opener and then,
 * where needed, touching tabs. The openers build on one another: bought buys the pass and then
 * runs chosen, which picks the hero before opening the page. The reads compare labels by path once
 * those steps have finished.
 */
import { sendTouch } from '#engine'
import { UIEnums } from '#enums/UIEnums.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { buyPass, choosePassHero, openPass, passPlayer } from '#src/dev/heroPass.ts'
import type { Sample, Wait } from '#src/dev/sample.ts'

/**
 * The hero is picked before the page opens, so the page comes up with the choice already made.
 */
const chosen = async (wait: Wait) => {
  await choosePassHero(wait)
  await openPass(wait)
}

const bought = async (wait: Wait) => {
  await buyPass(wait)
  await chosen(wait)
}

/**
 * The number given to passPlayer is total experience at 100 a level: 340 reads as level 3 with
 * 40/100, 1260 as level 12 with 60/100, and 4000 as level 40.
 */
export default [
  { name: 'nobody chosen', player: passPlayer(), open: openPass },
  {
    name: 'shown where to choose',
    player: passPlayer(),
    open: openPass,
    async after(root, wait) {
      // The choosing window is hidden before the touch, leaving the page itself in view with no
      // hero chosen.
      UIMgr.hide(UIEnums.HEROWARORDERACTYCHOOSE)
      sendTouch(root.need('cebian/btn2'))
      await wait(2)
    },
  },
  {
    name: 'chosen',
    player: passPlayer(340),
    open: chosen,
    reads: {
      timeLbl: '活动剩余时间：27天16小时',
      'progress/progressBar/progressLbl': '40/100',
      'progress/lvLbl': '3',
      'hero/scrollView/view/content/0/reward1/reward/normal/wupin/ItemView/num': '8',
      'hero/scrollView/view/content/0/reward2/0/normal/wupin/ItemView/num': '2',
      'hero/scrollView/view/content/0/reward2/1/normal/wupin/ItemView/num': '60',
      'hero/scrollView/view/content/4/reward1/reward/normal/wupin/ItemView/num': '5',
    },
  },
  {
    name: 'bought',
    player: passPlayer(1260),
    open: bought,
    reads: { 'progress/progressBar/progressLbl': '60/100', 'progress/lvLbl': '12', btnUpgrade: '' },
  },
  { name: 'full', player: passPlayer(4000), open: bought, reads: { 'progress/lvLbl': '40' } },
  {
    name: 'tasks',
    player: passPlayer(340),
    open: chosen,
    async after(root, wait) {
      sendTouch(root.need('cebian/btn2'))
      await wait(0.5)
      // These tabs count from 0, so btn2 is the third one, while btn2 under cebian is the second
      // page. The task page has to be opened first.
      sendTouch(root.need('task/taskTabs/btn2'))
      await wait(0.5)
    },
    reads: {
      'task/scrollView/view/content/1/nameLbl': '后羿达到40级',
      'task/scrollView/view/content/1/rewards/0/num': '80',
      'task/scrollView/view/content/1/rewards/1/num': '20',
      'task/scrollView/view/content/4/nameLbl': '后羿达到6星',
      'task/scrollView/view/content/1/progressLbl': '25/40',
      'task/scrollView/view/content/3/progressLbl': '3/4',
    },
  },
] satisfies Sample[]
