/*
 * Shows the wish sheet for a player with locked slots and for a grown one.
 */
import { UIEnums } from '#enums/UIEnums.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import type { Sample, Wait } from '#src/dev/sample.ts'

async function open(wait: Wait): Promise<void> {
  UIMgr.show(UIEnums.WEAPONSUMMON)
  // The summon page comes first and gets time to open, so that the sheet lies on top of it.
  await wait(0.5)
  UIMgr.show(UIEnums.WEAPONSUMMONWISH)
}

export default [
  { name: 'locked', open },
  { name: 'grown', player: { grown: true }, open },
] satisfies Sample[]
