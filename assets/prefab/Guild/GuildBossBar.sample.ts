/*
 * Shows the damage bar of a guild boss fight at its start and clears the shared state afterwards.
 */
import { UIEnums } from '#enums/UIEnums.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { SceneModel } from '#model/SceneModel.ts'
import type { Sample } from '#src/dev/sample.ts'
import { stages } from '#src/dev/stages.ts'

export default [
  {
    name: 'beginning',
    open() {
      // Must be set before the bar is shown. The id comes after the spread, so it wins over one
      // the stage may carry.
      SceneModel.guildBoss = { ...stages.guildBoss(), id: 55301 }
      UIMgr.show(UIEnums.GUILDBOSSBAR)
    },
    after() {
      // SceneModel outlives the sample, so the boss is removed to keep it from leaking into
      // whatever opens next.
      SceneModel.guildBoss = undefined
    },
    reads: { progress: '0/4000', drops: '0' },
  },
] satisfies Sample[]
