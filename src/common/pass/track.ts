/** `type` of a reward that is claimed from a pass. */
export const Track = { FREE: 0, PAID: 1 } as const
