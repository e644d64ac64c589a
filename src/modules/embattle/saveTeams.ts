/*
 * Sends the edited teams to the server: `saveTeams` marks the model as busy through `fightState`
 * and leaves the asking to `askOrFail`, while `sendTeams` chooses between one request for a whole
 * set and one for a single team.
 */
import { askOrFail } from '#koru/net/askOrFail.ts'
import { Http } from '#koru/net/Http.ts'
import type { EmbattleModel, EmbattleTeam } from './EmbattleModel.ts'
import type { TeamChoices } from './messages.ts'

/** Stores all teams of the opening. The reply's patch brings the player's stored teams in step. */
export function saveTeams(model: EmbattleModel, stored: () => void): void {
  const unlock = () => {
    model.fightState = 0
  }
  // Set before asking, so that `unlock` has the last word however soon it runs.
  model.fightState = 1
  askOrFail(answered => sendTeams(model, answered), stored, unlock)
}

function sendTeams(model: EmbattleModel, stored: () => void): void {
  if (model.isMultiTeam) {
    // Keyed by team id. The heroes go under `heroIdList` here, but under `teamHeroIdList` for a
    // single team.
    const entries = model.teams.map(
      team => [team.teamId, { ...choicesOf(team), heroIdList: team.teamHeroIdList, mercenaryIdList: null }] as const,
    )
    Http.send(10107, { updateTeamMap: Object.fromEntries(entries) }, stored)
  } else {
    const team = model.getCurEmbattleTeam()
    Http.send(10105, { ...choicesOf(team), teamHeroIdList: team.teamHeroIdList }, stored)
  }
}

function choicesOf({ teamId, leaderHeroId, gubaoId, creaturId }: EmbattleTeam): TeamChoices {
  return { teamType: teamId, assistHeroIdList: null, leaderHeroId, gubaoId, creaturId }
}
