import type { Row } from '#model/db.ts'

declare module '#types' {
  interface Events {
    /** With `isCanSetTeam` a line-up can be put into the team that is being edited. */
    RECOMMENDTEAM: [options?: { isCanSetTeam: boolean }]
    RECOMMENDTEAMSETONEKEY: [lineUp: OneKeyRecord]
  }
}

/** A recommended line-up, with those of its heroes and skills that the player has, in slot order. */
export interface OneKeyRecord {
  recommendTeamTb: Row<'RecommendTeamDB'>
  heroList: number[]
  skillList: number[]
}
