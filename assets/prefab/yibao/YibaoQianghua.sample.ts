import { UIEnums } from '#enums/UIEnums.ts'
import type { WeaponRecord } from '#model/LoginSnapshot.ts'
import { openFor, pretend, smith } from '#src/dev/artifacts.ts'
import type { Sample } from '#src/dev/sample.ts'

const at = (weapon: Partial<WeaponRecord>, hero?: number) => () => {
  pretend(weapon)
  openFor(UIEnums.YIBAOQIANGHUA, 'YIBAOQIANGHUA', hero)
}

export default [
  { name: 'level', player: smith, open: at({}) },
  { name: 'break', player: { ...smith, items: { 78: 3 } }, open: at({ lv: 10 }) },
  { name: 'full', player: smith, open: at({ lv: 30, realmLv: 5 }) },
  { name: 'shared', player: smith, open: at({}, 1014) },
] satisfies Sample[]
