/*
 * Opens the buff list with rows taken from the skill effect table, dispatching the event itself
 * instead of naming a payload.
 */
import { UIEnums } from '#enums/UIEnums.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import type { Sample } from '#src/dev/sample.ts'

function carrying(harms: number, boons: number) {
  // Returning a function delays the table lookup until the sample opens, so DBMgr.data need not be
  // filled at import.
  return () => {
    const ofKind = (kind: number) =>
      Object.values(DBMgr.data.SkillEffectDB).filter(({ effectType0 }) => effectType0 === kind)
    const rows = [...ofKind(2).slice(0, harms), ...ofKind(1).slice(0, boons)]
    // Stack counts follow the position: with 2 harms and 5 boons they run from 1 to 7.
    const buffs = Object.fromEntries(rows.map((base, index) => [base.id, { base, superpositionNum: index + 1 }]))
    UIMgr.dispatch(UIEnums.BUFFINFOS, 'BUFFINFOS', { buffs, name: '后羿', x: 400, y: 600 })
  }
}

export default [
  { name: 'none', open: carrying(0, 0) },
  { name: 'many', open: carrying(2, 5) },
] satisfies Sample[]
