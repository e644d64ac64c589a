/** The items that count as points. */
export const DAILY_POINTS = 29
export const ACHIEVEMENT_POINTS = 27
export const GUILD_POINTS = 55001

const Offered = { FROM_LEVEL: 1, FROM_CHECKPOINT: 2 } as const

/**
 * Both limits are inclusive: parameter 30 is met at level 30. A task of any other unlocking type
 * is offered to everyone.
 */
export function isOffered(
  task: { typeUnlocking: number; parameterUnlocking: number },
  level: number,
  checkpoint: number,
): boolean {
  if (task.typeUnlocking === Offered.FROM_LEVEL) return level >= task.parameterUnlocking
  return task.typeUnlocking !== Offered.FROM_CHECKPOINT || checkpoint >= task.parameterUnlocking
}
