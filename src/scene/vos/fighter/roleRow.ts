/*
 * Finds the table row that describes a fighter's role, in one shape for heroes, monsters and pets.
 * A pet's row lacks many columns, so it is laid over `NO_ROLE`, and readers need no checks for
 * missing lists. The copy is shallow: lists taken from `NO_ROLE` are shared by all such rows and
 * must not be changed.
 */
import { CampEnums } from '#enums/CampEnums.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import type { Row } from '#model/db.ts'
import type { FighterData } from '../FighterData.ts'

/** A role without a body, skills or ties: what a record has before `init`, and what fills the gaps of a pet's row. */
export const NO_ROLE: Row<'RoleDB'> = {
  id: 0,
  name: '',
  alias: '',
  objectType: CampEnums.NEUTRAL,
  quality: 0,
  racialType: 0,
  occupation: 0,
  InitialStar: 0,
  maxStar: 0,
  battleSymbol: [],
  heroSymbol: [],
  actorID: '',
  actorIDBig: '',
  icon: '',
  card: '',
  drawing: '',
  voice: '',
  attritubeID: 0,
  baseSkillLvGroupId: [],
  activeSkillLvGroupId: [],
  passiveSkillLvGroupId: [],
  professionbuff: [],
  spOccupation: [],
  weaponID: [],
  weaponLvUpID: 0,
  weaponOrderUpID: 0,
  roleOrderUpID: 0,
  debrisItemsID: 0,
  debrisReturnNum: 0,
  synthesisNum: 0,
  range: 0,
  distance: 0,
  high: [0, 0],
  hitPosOffset: [0, 0],
  roleScale: [],
  AtkDormantDuration: 0,
  AIWaiTime: [0, 0],
  knockbackRevise: 0,
  Electricshock: 0,
  deviation: [],
  proportion: 0,
}

export function roleRowOf(data: FighterData, isPet: boolean): Row<'RoleDB'> | undefined {
  if (!isPet) return DBMgr.row('RoleDB', data.roleId ?? 0)
  const creature = DBMgr.row('CreaturroleDB', data.creaturNo ?? 0)
  // An unknown creature stays undefined instead of turning into an empty role; `setUp` gives up on
  // that.
  return creature && { ...NO_ROLE, ...creature }
}
