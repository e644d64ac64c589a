/*
 * Feeds the damage bar shown in a fight one made-up state in which the old record is beaten.
 */
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { SceneModel } from '#model/SceneModel.ts'
import type { Sample } from '#src/dev/sample.ts'

export default [
  {
    name: 'record',
    after() {
      const base = DBMgr.data.WorldBOSSDB[53611]
      if (!base) return
      // The text follows hp, not damage: 128400 is read back, and it exceeds the 50000 beside it.
      SceneModel.ActivityWorldBoss = { base, buffId: 0, damage: 50_000, isBossMultiType: false, hp: 128_400 }
      MsgMgr.emit('UPDATEACTIVITYWORLDBOSSBAR', 0)
      // Clears the shared scene state again, so the bar has to read it while the message is being
      // sent.
      SceneModel.ActivityWorldBoss = undefined
    },
    reads: { 'panel/damage': '总伤害：128400' },
  },
] satisfies Sample[]
