import { TreasureKind } from '#enums/TreasureKind.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import type { Player } from './Player.ts'

/** The skills of one type that the player's special treasures have, as far as these haven't run out. */
export function heldPerks({ info, now }: Player, skillType: number) {
  return Object.values(info.gubaoMap).flatMap(({ id, expireTime }) => {
    const treasure = DBMgr.data.GubaoDB[id]
    if (treasure?.type !== TreasureKind.SPECIAL || (expireTime && expireTime <= now)) return []
    const skill = DBMgr.data.GubaoSkillDB[treasure.skill]
    return skill?.skillType === skillType ? { treasure, skill } : []
  })
}
