/** `type` of a row of `GubaoDB`. */
export const TreasureKind = {
  /** Its skill is an active one, of `SkillDB`. */
  SUPREME: 1,
  /** Its skill adds attributes, most often by a condition. */
  ANCIENT: 2,
  /** Has neither levels nor stars. */
  SPECIAL: 3,
} as const
