import { Http } from '#koru/net/Http.ts'
import { AttMgr } from '#managers/AttMgr.ts'
import { RedMgr } from '#managers/RedMgr.ts'
import { UserModel } from '#model/UserModel.ts'
import type { SecretSkill } from './secretSkills.ts'

declare module '#types' {
  interface Events {
    /** A skill's cell was tapped. */
    HEROSKILLITEM: [skill: SecretSkill]
    HEROSKILLTIP: [skill: SecretSkill]
    HEROSKILLGETTIP: [skill: SecretSkill]
    HEROSKILLUPTIP: [skill: SecretSkill]
    /** A secret skill has gained a level. */
    HEROSKILLBTNHANDLE: []
  }
}

/** The player's level of a secret skill; 0 while it is locked. */
export const learntLevel = ({ id }: SecretSkill) => UserModel.instance.occupSkillMap[id]?.lv ?? 0

/** Unlocks a secret skill, or raises it by a level. */
export function requestNextLevel({ id }: SecretSkill, done: () => void): void {
  Http.send(11201, { id }, ({ occupationSkills }) => {
    UserModel.instance.occupSkillMap[occupationSkills.id] = occupationSkills
    RedMgr.updateRed(RedMgr.MIJICARD)
    AttMgr.updateFight()
    done()
  })
}
