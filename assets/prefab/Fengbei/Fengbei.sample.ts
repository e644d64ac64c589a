/*
 * Opens the monuments window in four states: a first visit, a standing monument, one just
 * unlocked, and the blessing page. The last two need several steps, which the two helpers carry
 * out.
 */
import { type Node, sendTouch } from '#engine'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { Http } from '#koru/net/Http.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { GmCommand } from '#model/gm.ts'
import type { Sample, Wait } from '#src/dev/sample.ts'
import { tapping } from '#src/dev/tapping.ts'

const player = { grown: true }

async function claimAndUnlock(root: Node, wait: Wait) {
  for (const row of root.need('main/leftkuang/items').children) {
    sendTouch(row.need('btn_lingqu_fengbei'))
    await wait(1.5)
    // The reward tip is closed before the next row is touched, so that tips do not stay over the
    // window.
    UIMgr.hide('prefab/public/GetItemTip')
  }
  sendTouch(root.need('main/bg/area'))
}

async function openAllUnlocked(wait: Wait) {
  // The parameter travels as text, hence `String`. The wait lets the unlocking arrive before the
  // window is shown.
  Http.send(10004, { gmId: GmCommand.MONUMENTS, param1: String(DBMgr.epicexploitMax) })
  await wait()
  UIMgr.show('prefab/Fengbei/Fengbei')
}

export default [
  {
    name: 'first',
    player: { checkpoint: 105 },
    reads: {
      'main/leftkuang/att1': '+200',
      'main/leftkuang/att2': '+20',
      'main/leftkuang/items/task1/lb_2': '3/3',
      'main/leftkuang/items/task3/lb_2': '3/4',
    },
  },
  {
    name: 'standing',
    player,
    after: tapping('main/btn/fb2'),
    reads: { 'main/jinengxiangqing/att1': '+400', 'main/jinengxiangqing/lb_2': '冷却时间:30秒' },
  },
  { name: 'unlocked', player, after: claimAndUnlock },
  {
    name: 'blessing',
    player,
    open: openAllUnlocked,
    reads: {
      'tujian/props/0/lb': '500万/5000',
      'tujian/props/1/lb': '200/5',
      'tujian/lb_2': '0级',
      'tujian/lb_3': '1级',
    },
  },
] satisfies Sample[]
