import { DBMgr } from '#managers/DBMgr.ts'
import type { Row } from '#model/db.ts'
import type { CreaturRecord } from '#model/LoginSnapshot.ts'
import { defineFeature, type Player, row } from '#server/kit.ts'

const GROWN_QUALITIES = [5, 4, 3]

export default defineFeature({
  /** One creature of every kind. */
  grow(player) {
    for (const [index, kind] of Object.values(DBMgr.data.CreaturroleDB).entries()) {
      giveCreature(player, kind, GROWN_QUALITIES[index % GROWN_QUALITIES.length] ?? 1)
    }
  },
})

/** It has the least aptitudes of its quality, and the talents of that quality. */
function giveCreature(player: Player, kind: Row<'CreaturroleDB'>, quality: number): void {
  const { info } = player
  const least = row('CreaturaptitudeDB', quality)
  const id = player.nextId()
  const creature: CreaturRecord = {
    id,
    creaturNo: kind.id,
    creaturGroup: kind.group,
    quality,
    qualityHp: least.hp,
    qualityAtk: least.atk,
    qualityPhysicsDef: least.physicsDef,
    qualityMagicDef: least.magicDef,
    qualityPhysicsDefPen: least.physicsDefPen,
    qualityMagicDefPen: least.magicDefPen,
    talentSkillList: (DBMgr.creaturTalentMap[quality] ?? []).map(talent => talent.id),
    specificId: kind.group,
    sex: id % 2,
    workState: 0,
  }
  info.creaturMap = { ...info.creaturMap, [id]: creature }
  info.creaturStarMap[kind.id] ??= { star: 1 }
}
