/*
 * Stages the duel screen for two stages of the Kunlun table by putting the chosen row into the
 * scene model before the panel opens.
 */
import { UIEnums } from '#enums/UIEnums.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { SceneModel } from '#model/SceneModel.ts'
import type { Sample } from '#src/dev/sample.ts'

const duel = (name: string, tollgate: number): Sample => ({
  name,
  // both are there, and the light between them
  moment: 1.1,
  open() {
    const gate = DBMgr.row('KunLunDengXianRewardDB', tollgate)
    // The row is spread into a new object, so the table keeps its own battleList. Without a row,
    // the scene keeps its former value and the panel opens all the same.
    if (gate) SceneModel.kunlun = { ...gate, battleList: ['1004'] }
    UIMgr.show(UIEnums.KUNLUNDUIJUE)
  },
})

/**
 * Rows 103 and 110 give an ordinary opponent and a boss.
 */
export default [duel('hero', 103), duel('boss', 110)] satisfies Sample[]
