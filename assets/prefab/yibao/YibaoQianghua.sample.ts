/*
 * Opens the strengthening window for an ordinary level, a breakthrough, the final level and a hero
 * who shares the main team's level. Each sample changes the weapon record first, then opens the
 * window.
 */
import { UIEnums } from '#enums/UIEnums.ts'
import type { WeaponRecord } from '#model/LoginSnapshot.ts'
import { openFor, pretend, smith } from '#src/dev/artifacts.ts'
import type { Sample } from '#src/dev/sample.ts'

/**
 * An empty record leaves smith's weapon as it is, at level 8. The hero is optional and is passed
 * on as undefined when left out.
 */
const at = (weapon: Partial<WeaponRecord>, hero?: number) => () => {
  pretend(weapon)
  openFor(UIEnums.YIBAOQIANGHUA, 'YIBAOQIANGHUA', hero)
}

/**
 * Level 10 stands at its cap, so the sample expects a breakthrough: the cap goes to 15 and attack
 * from 186 to 216.
 */
export default [
  {
    name: 'level',
    player: smith,
    open: at({}),
    reads: {
      'values/0/value': '8',
      'values/1/value': '154',
      'values/2/value': '1444',
      'up/num1': '50',
      'up/num2': '4500',
    },
  },
  {
    name: 'break',
    player: { ...smith, items: { 78: 3 } },
    open: at({ lv: 10 }),
    reads: {
      'values/0/next': '10/15',
      'values/1/value': '186',
      'values/1/next': '216',
      'values/2/value': '1730',
      'values/2/next': '2030',
      'up/num1': '40',
      'up/num2': '1万',
    },
  },
  {
    name: 'full',
    player: smith,
    open: at({ lv: 30, realmLv: 5 }),
    reads: { 'values/1/value': '648', 'values/2/value': '6090', up: '' },
  },
  { name: 'shared', player: smith, open: at({}, 1014) },
] satisfies Sample[]
