/*
 * Samples of the boss reward window for a new and a grown player. Both fetch the data first and
 * open the window from the reply, then check row names with their progress and the reward counts
 * joined by spaces.
 */
import { UIEnums } from '#enums/UIEnums.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { Http } from '#koru/net/Http.ts'
import { GuixuModel } from '#modules/guixu/GuixuModel.ts'
import type { Sample } from '#src/dev/sample.ts'

const open = () =>
  Http.send(10701, {}, reply => {
    // The model must hold the reply before the window is shown, since the window is opened without
    // any data of its own.
    GuixuModel.instance.data = reply
    UIMgr.show(UIEnums.GUIXUBOSSREWARD)
  })

export default [
  {
    name: 'new',
    player: { checkpoint: 201 },
    open,
    reads: {
      'scrollView/view/content/0/name': '通关岱舆第5层(0/5)',
      'scrollView/view/content/1/rewards': '2 100',
      'scrollView/view/content/2/rewards': '20 100',
    },
  },
  {
    name: 'grown',
    player: { grown: true },
    open,
    reads: {
      'scrollView/view/content/0/name': '通关员峤第20层(20/20)',
      'scrollView/view/content/0/rewards': '7 200',
      'scrollView/view/content/2/name': '通关方壶第10层(7/10)',
      'scrollView/view/content/2/rewards': '4 300',
    },
  },
] satisfies Sample[]
