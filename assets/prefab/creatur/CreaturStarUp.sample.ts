import { UIEnums } from '#enums/UIEnums.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { UserModel } from '#model/UserModel.ts'
import type { Sample } from '#src/dev/sample.ts'

const player = { grown: true }

export default [
  { name: 'grown', player },
  {
    name: 'level too low',
    player,
    open() {
      UserModel.instance.creaturStarMap[101] = { star: 4 }
      UIMgr.show(UIEnums.CREATURSTARUP)
    },
  },
  {
    name: 'full',
    player,
    open() {
      UserModel.instance.creaturStarMap[101] = { star: 5 }
      UIMgr.show(UIEnums.CREATURSTARUP)
    },
  },
  { name: 'locked' },
] satisfies Sample[]
