import { UIEnums } from '#enums/UIEnums.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { keepSampleShip } from '#src/dev/escort.ts'
import type { Sample, Wait } from '#src/dev/sample.ts'

/** The grown player's last ship has come in. */
async function settle(wait: Wait): Promise<void> {
  await wait(1)
  UIMgr.hide(UIEnums.ESCORTSUCESS)
  await wait(1)
}

export default [
  { name: 'harbour', player: { grown: true }, after: (_root, wait) => settle(wait) },
  {
    name: 'under way',
    player: { grown: true },
    async after(_root, wait) {
      await settle(wait)
      keepSampleShip(4, 12)
      await wait(1)
    },
  },
] satisfies Sample[]
