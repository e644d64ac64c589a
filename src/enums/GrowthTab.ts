/** The windows in which a hero grows, by the number of their tab. */
export const GrowthTab = { LEVEL: 1, EQUIPMENT: 2, STARS: 3, ARTIFACT: 4, SOULS: 5, PILLS: 6 } as const
export type GrowthTab = (typeof GrowthTab)[keyof typeof GrowthTab]
