import type { ById, TeamRecord } from '#model/LoginSnapshot.ts'
import type { Num } from '#types'

declare module '#types' {
  interface Messages {
    /** Stores one team; what is left out stays as it is stored. */
    10105: {
      ask: TeamChoices & { teamHeroIdList: readonly Num[]; epicExploitId?: number }
      answer: { team: TeamRecord }
    }
    /** Stores several teams, by their types. */
    10107: {
      ask: { updateTeamMap: ById<TeamChoices & { heroIdList: readonly number[]; mercenaryIdList: null }> }
      answer: object
    }
  }

  interface Events {
    /** A hero cell has changed the heroes of a team. */
    NEWMBATTLEHEROSELECT: []
    /** A picker has changed the treasure, or the creature, of a team. */
    EMBATTLEZHIBAOREFRESH: []
    EMBATTLECREATUREREFRESH: []
    /** The player backs out of putting a team together. */
    EMBATTLEEXIT: []
  }
}

export interface TeamChoices {
  teamType: number
  leaderHeroId: number | null
  assistHeroIdList: null
  gubaoId?: number
  creaturId?: number
}
