/*
 * Puts the pass page into four states, from an untouched pass to one filled past its last level,
 * and lists the texts expected in each. The number given to passPlayer decides the level and
 * progress read back, and the two paid states run buyPass before they show the page.
 */
import { UIEnums } from '#enums/UIEnums.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { Http } from '#koru/net/Http.ts'
import { buyPass, passPlayer, WAR_ORDER } from '#src/dev/passes.ts'
import type { Sample } from '#src/dev/sample.ts'

const show = () => UIMgr.show(UIEnums.WARORDERACTIVITY)

/**
 * At 80 a level, 1250 comes to 15 levels and 50 over, and 650 to 8 levels and 10 over.
 */
export default [
  {
    name: 'new',
    player: passPlayer(0),
    reads: {
      timeLbl: '剩余时间:27天16小时',
      'progress/progressBar/progressLbl': '0/80',
      'scrollView/view/content/3/reward1/wupin1/ItemView/num': '20',
      'scrollView/view/content/3/reward2/item/wupin/ItemView/num': '80',
    },
  },
  {
    name: 'locked',
    player: passPlayer(1250),
    reads: {
      'progress/progressBar/progressLbl': '50/80',
      'progress/lvLbl': '15',
      'scrollView/view/content/6/reward1/wupin1/ItemView/num': '1.5万',
      'scrollView/view/content/6/reward2/item/wupin/ItemView/num': '4.5万',
    },
  },
  {
    name: 'paid',
    player: passPlayer(650),
    open: wait => buyPass(wait).then(show),
    reads: { 'progress/progressBar/progressLbl': '10/80', 'progress/lvLbl': '8', btnUpgrade: '' },
  },
  {
    name: 'full',
    player: passPlayer(2650),
    // 2650 fills 30 levels of 80, which takes 2400; the 250 left read as 2 boxes and 50/100
    // towards the next.
    async open(wait) {
      await buyPass(wait)
      // Goes out after the purchase and gets a wait of its own, so the page opens on the state
      // that follows both.
      Http.send(13604, { activityId: WAR_ORDER })
      await wait()
      show()
    },
    reads: {
      'progress/lvLbl': '30',
      'right/state2/full/btnFullBox/num/lbl': '2',
      'right/state2/full/progressBar/progressLbl': '50/100',
    },
  },
] satisfies Sample[]
