import { UIEnums } from '#enums/UIEnums.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { keepSampleShip } from '#src/dev/escort.ts'
import type { Sample } from '#src/dev/sample.ts'

const withShip = (name: string, ship?: number): Sample => ({
  name,
  player: { grown: true },
  open() {
    keepSampleShip(ship)
    UIMgr.show(UIEnums.ESCORTSELECT)
  },
})

export default [withShip('empty'), withShip('drawn', 3), withShip('best', 5)] satisfies Sample[]
