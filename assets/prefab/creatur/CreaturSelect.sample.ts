/*
 * Previews the breeding picker in its two modes, the player's own creatures and a friend's. The
 * mode is not passed as event data but set on BreedingHouse before the picker opens.
 */
import { UIEnums } from '#enums/UIEnums.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { BreedingHouse } from '#modules/creatur/breeding/BreedingHouse.ts'
import { creatureAt } from '#src/dev/creatures.ts'
import type { Sample } from '#src/dev/sample.ts'

const player = { grown: true }

export default [
  {
    name: 'own',
    player,
    open() {
      // Set on the class itself, so the value outlives this sample; that is why both samples set
      // it.
      BreedingHouse.selectState = 'self'
      UIMgr.show(UIEnums.CREATURSELECT)
    },
  },
  {
    name: 'partners',
    player,
    open() {
      // The partner mode also needs the creature already chosen on the player's side.
      Object.assign(BreedingHouse, { selectState: 'other', HasSelectedArr: [creatureAt(3)] })
      UIMgr.show(UIEnums.CREATURSELECT)
    },
  },
] satisfies Sample[]
