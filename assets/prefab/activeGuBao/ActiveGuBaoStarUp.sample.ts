import { UIEnums } from '#enums/UIEnums.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { UserModel } from '#model/UserModel.ts'
import type { Sample } from '#src/dev/sample.ts'

function sample(name: string, idx: number, star?: number): Sample {
  return {
    name,
    player: { checkpoint: 610, items: { 33001: 30 } },
    open() {
      const activeGubaoTb = DBMgr.activeGuBaoArr[idx]!
      if (star) UserModel.instance.updateActiveGubaoMap({ id: activeGubaoTb.id, star })
      UIMgr.dispatch(UIEnums.ACTIVEGUBAOSTARIP, 'ACTIVEGUBAOSTARUP', { activeGubaoTb, idx })
    },
  }
}

export default [
  sample('lacking', 0),
  sample('first', 5, 1),
  sample('red', 4, 8),
  sample('full', 7, 12),
] satisfies Sample[]
