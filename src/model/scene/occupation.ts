import { FunEnums } from '../../enums/FunEnums.ts'
import { Http } from '../../koru/net/Http.ts'
import { AttMgr } from '../../managers/AttMgr.ts'
import { DBMgr } from '../../managers/DBMgr.ts'
import { RedMgr } from '../../managers/RedMgr.ts'
import type { ById, HeroRecord } from '../LoginSnapshot.ts'
import { SceneModel } from '../SceneModel.ts'
import { UserModel } from '../UserModel.ts'

declare module '#types' {
  interface Messages {
    /** Gives heroes their occupation skill. */
    10221: { ask: { heroToSpMap: ById<number> }; answer: object }
  }
}

const PAUSE = 1000
let last = Number.NEGATIVE_INFINITY

/** Gives an occupation skill to heroes who lack one, at most once a second: it runs at every reading of the heroes. */
export function useOccupationSkill(heroes: ById<HeroRecord> | undefined): void {
  const passed = Date.now() - last
  if (!heroes || (passed >= 0 && passed < PAUSE)) return
  // First of all, since what follows reads the heroes again.
  last = Date.now()
  const heroToSpMap: ById<number> = {}
  for (const [id, hero] of Object.entries(heroes)) {
    const skill = hero.spSkillId ? undefined : skillFor(hero)
    if (skill) heroToSpMap[id] = skill
  }
  if (!Object.keys(heroToSpMap).length) return
  Http.send(10221, { heroToSpMap }, () => {
    AttMgr.updateFight(false)
    RedMgr.updateRed(RedMgr.HEROUP)
  })
}

/** The hero's own skill, or else the first of his occupation, if the player has it. */
function skillFor({ roleId, lv }: HeroRecord): number | undefined {
  const role = DBMgr.data.RoleDB[roleId]
  if (!role || !SceneModel.funOpen(FunEnums.FUN61, false, lv)) return undefined
  const [own] = role.spOccupation
  const choice = own ? [own] : (DBMgr.occupationSkills[role.occupation] ?? []).map(({ id }) => id)
  return choice.find(id => UserModel.instance.occupSkillMap[id])
}
