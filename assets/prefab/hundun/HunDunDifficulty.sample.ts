/*
 * Opens the difficulty window for several races and checks its figures. `choose` fills the model
 * from the server's answer before it shows the window, and the later taps rely on that.
 */
import { sendTouch } from '#engine'
import { UIEnums } from '#enums/UIEnums.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { HunDunModel } from '#modules/HunDun/HunDunModel.ts'
import type { Sample, Wait } from '#src/dev/sample.ts'

/** As the choice of a race leads there. */
const choose = (type: number) => async (wait: Wait) => {
  HunDunModel.secretareaType = type
  HunDunModel.rqstInfoData(({ sTypeMap, first }) => {
    // The answer uses other names than the model: `sTypeMap` becomes `randomBossMap` and `first`
    // becomes `isFirst`.
    Object.assign(HunDunModel, { randomBossMap: sTypeMap, isFirst: first })
    UIMgr.show(UIEnums.HUNDUNDIFFICULTY)
  })
  // Not tied to the answer: this counts from the request, so it has to cover both the reply and
  // the opening.
  await wait(4)
}

const newcomer = { checkpoint: 409, level: 32, heroLevel: 30 }

export default [
  {
    name: 'newcomer',
    player: newcomer,
    open: choose(1),
    reads: {
      'main/right/power': '25750',
      'main/right/rewards/0': '4800',
      'main/right/rewards/1': '10',
      'main/right/cost/num': '免费次数：3',
      'main/right/conditions/row2': '3名英雄全部存活',
      'main/right/conditions/row3': '60秒内获胜',
      'main/btnReward/item/ItemView/num': '50',
      'main/btnReward/lb': '0/5',
    },
  },
  {
    name: 'some stars',
    player: { grown: true },
    open: choose(3),
    reads: { 'main/right/rewards/0': '6400', 'main/right/rewards/1': '140', 'main/btnReward/lb': '5/5' },
  },
  {
    name: 'bestiary',
    player: newcomer,
    open: choose(5),
    async after(root, wait) {
      sendTouch(root.need('main/btnBestiary'))
      await wait(1)
    },
  },
] satisfies Sample[]
