/** Why "SUMMOMREFRESH" is raised: a chosen hero was claimed, or a pull was made. */
export const SummonRefreshType = { GETHERO: 5, CALL: 10 } as const
