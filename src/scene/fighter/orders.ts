import type { SkillRow } from '#db/SkillDB.ts'
import type { RoleBase } from '../RoleBase.ts'

/** The order to cast a skill. One that comes from cleared cards says which; any other has `skillid` alone. */
export interface ClearRecord {
  skillid: number
  /** Length of the run of cards, 1 to 3. */
  num?: number
  /** The hero whose cards were cleared. */
  id?: number
  /** Length and hero of the clear before this one. */
  pnum?: number
  pid?: number
}

/** A cast that waits until its caster is no longer stunned. */
export interface HeldCast {
  data: SkillRow
  source: RoleBase
  target: RoleBase | undefined
}
