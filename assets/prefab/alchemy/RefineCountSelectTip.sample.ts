import { UIEnums } from '#enums/UIEnums.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import type { Sample } from '#src/dev/sample.ts'

export default [
  {
    name: 'too dear',
    player: { items: { 3: 100 } },
    open() {
      const recipe = DBMgr.row('CompoundDB', 1)
      if (recipe) UIMgr.dispatch(UIEnums.RefineCountSelectTip, 'REFINECOUNTSELECTTIP', recipe)
    },
  },
] satisfies Sample[]
