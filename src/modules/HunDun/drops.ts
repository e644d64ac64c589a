/** When a victory has its second and its third star: so many heroes stand, and so many seconds have passed at most. */
export const STAR = { heroes: 3, seconds: 60 } as const

/** Rows of `dropDB`: what a keeper may give beyond the usual, and what falls out of the hoarder. */
export const [RARE_DROP, HOARD] = [53151, 53152]

/** Health bars of the hoarder, each of which drops something. */
export const HOARD_BARS = 8
