/** Who holds a storey of the Guixu tower, or a floor of a race's tower. */
export const StoreyType = { PLAIN: 0, BOSS: 1, ROBOTS: 2 } as const
