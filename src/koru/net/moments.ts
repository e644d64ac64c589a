let last = 0

/** Numbers what happens, so that any two things can be told apart by which came first, even within a millisecond. */
export const nextMoment = (): number => ++last
