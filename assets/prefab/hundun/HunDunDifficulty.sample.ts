import { sendTouch } from '#engine'
import { UIEnums } from '#enums/UIEnums.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { HunDunModel } from '#modules/HunDun/HunDunModel.ts'
import type { Sample, Wait } from '#src/dev/sample.ts'

/** As the choice of a race leads there. */
const choose = (type: number) => async (wait: Wait) => {
  HunDunModel.secretareaType = type
  HunDunModel.rqstInfoData(({ sTypeMap, first }) => {
    Object.assign(HunDunModel, { randomBossMap: sTypeMap, isFirst: first })
    UIMgr.show(UIEnums.HUNDUNDIFFICULTY)
  })
  await wait(4)
}

const newcomer = { checkpoint: 409, level: 32, heroLevel: 30 }

export default [
  { name: 'newcomer', player: newcomer, open: choose(1) },
  { name: 'some stars', player: { grown: true }, open: choose(3) },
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
