/*
 * Checks the popup that asks how often to refine, once with too little money and once after a tap
 * on btnMax.
 */
import { UIEnums } from '#enums/UIEnums.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { AlchemyModel } from '#modules/alchemy/AlchemyModel.ts'
import type { Sample } from '#src/dev/sample.ts'
import { tapping } from '#src/dev/tapping.ts'

const [ZHUGUO, JINXIANCAO] = [25001, 55601]

function open(): void {
  const recipe = DBMgr.row('CompoundDB', 1)
  // Maps a slot to a herb id and the amount one refining uses. It has to be set before the
  // dispatch, as the recipe alone does not say which herbs were chosen.
  AlchemyModel._materialMap = { 0: [ZHUGUO, 2], 1: [JINXIANCAO, 1] }
  if (recipe) UIMgr.dispatch(UIEnums.RefineCountSelectTip, 'REFINECOUNTSELECTTIP', recipe)
}

/**
 * With 9000 coins at 2000 a time the money allows 4, and 9 ZHUGUO at 2 a time also allow 4, so the
 * most is 4 for 8000. With 100 coins the count still starts at 1.
 */
export default [
  {
    name: 'too dear',
    player: { items: { 3: 100, [ZHUGUO]: 8, [JINXIANCAO]: 5 } },
    open,
    reads: { huobiLbl: '100', count: '1', 'consume/valueLbl': '2000' },
  },
  {
    name: 'most',
    player: { items: { 3: 9000, [ZHUGUO]: 9, [JINXIANCAO]: 5 } },
    open,
    after: tapping('btnMax'),
    reads: { huobiLbl: '9000', count: '4', 'consume/valueLbl': '8000' },
  },
] satisfies Sample[]
