import { UIEnums } from '#enums/UIEnums.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { UserModel } from '#model/UserModel.ts'
import type { Sample } from '#src/dev/sample.ts'

export default [
  { name: 'grown', player: { grown: true } },
  { name: 'unranked', player: { checkpoint: 210, level: 12 } },
  {
    name: 'long name',
    player: { grown: true },
    open() {
      UserModel.instance.info.baseInfo.name = '九天玄女座下第一剑仙'
      UIMgr.show(UIEnums.ARENAACTIVITY)
    },
  },
] satisfies Sample[]
