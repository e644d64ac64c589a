// The numbers by which the tables name the world map's events.

export const EventType = { TALE: 1, MISSION: 2, GAME: 3, LEGEND: 4 } as const

/** What a mission asks for: heroes of three sorts, a creature, a treasure. */
export const Dispatch = { HERO: 1, CREATURE: 2, TREASURE: 3, TALENT: 4, FRIEND: 5 } as const

/** What a hero who is wanted has to have. */
export const Wanted = { RACE: 1, OCCUPATION: 2 } as const
