/*
 * Shows the ranking for a grown player, a new one and one with a long name; the first also checks
 * text, finding rows by index or by a quoted name.
 */
import { UIEnums } from '#enums/UIEnums.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { UserModel } from '#model/UserModel.ts'
import type { Sample } from '#src/dev/sample.ts'

export default [
  {
    name: 'grown',
    player: { grown: true },
    reads: {
      'scrollView/view/content/0/content/0/num': '8',
      'scrollView/view/content/"幽都真君"/content/1/num': '400',
      'scrollView/view/content/"幽都真君"/content/2/num': '800',
      'scrollView/view/content/"蓬莱真君"/content/0/num': '7',
      'scrollView/view/content/"云梦真君"/content/1/num': '300',
      'scrollView/view/content/"东海真君"/rankLbl': '4',
      timeLbl: '剩余时间:06天16小时',
    },
  },
  { name: 'unranked', player: { checkpoint: 210, level: 12 } },
  {
    name: 'long name',
    player: { grown: true },
    open() {
      // Changed before the window is shown, so that all ten characters are there when it is first
      // drawn.
      UserModel.instance.info.baseInfo.name = '九天玄女座下第一剑仙'
      UIMgr.show(UIEnums.ARENAACTIVITY)
    },
  },
] satisfies Sample[]
