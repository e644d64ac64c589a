/** What a guide wants to point at. The first three are the lengths of their runs. */
export const CardQuery = { LONE: 1, PAIR: 2, TRIPLE: 3, TALENT: 4, SEPARATOR: 5 } as const
