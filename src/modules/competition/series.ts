import { TeamEnumMulti } from '#enums/TeamEnums.ts'
import { UIEnums } from '#enums/UIEnums.ts'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { Tool } from '#koru/utils/Tool.ts'
import { SceneModel } from '#model/SceneModel.ts'
import type { MatchResult } from '#model/scene/modes.ts'
import { Attempt } from '#scene/game/Attempt.ts'
import { sendInsistently } from '#scene/modes/requests.ts'
import { TEAMS, WINS_NEEDED } from './rules.ts'

// The course of a series from match to match.

const LEFT = 2

/** Keeps the outcome of a match. Whoever leaves one loses it, and those that would have followed. */
export function recordMatch(outcome: number): void {
  const { multiresult: results, hurtlist, injuredlist, treatmentlist } = SceneModel
  if (outcome === LEFT) {
    const nothing = (): MatchResult => ({ result: 0, count: { hurtlist: {}, injuredlist: {}, treatmentlist: {} } })
    while (results.length < TEAMS) results.push(nothing())
    return
  }
  const count = {
    hurtlist: Tool.cloneObj(hurtlist),
    injuredlist: Tool.cloneObj(injuredlist),
    treatmentlist: Tool.cloneObj(treatmentlist),
  }
  results.push({ result: outcome, count })
}

const winsSoFar = (): number => SceneModel.multiresult.filter(({ result }) => result === 1).length

function isDecided(): boolean {
  const losses = SceneModel.multiresult.length - winsSoFar()
  return winsSoFar() >= WINS_NEEDED || losses >= WINS_NEEDED || SceneModel.multiindex >= TEAMS
}

/** The next match, or the end of the series. */
export function goOn(): void {
  if (isDecided()) {
    reportSeries()
    return
  }
  SceneModel.multiindex++
  MsgMgr.emit('ENDGAME')
  MsgMgr.emit('STARTGAME')
}

/** The finished battle stays on screen until the server has the result, or the player has given it up. */
function reportSeries(): void {
  const scores = SceneModel.multiresult.map(({ result }, match) => [TeamEnumMulti.pvpMultiAtk[match], result])
  const ask = { isWin: winsSoFar() >= WINS_NEEDED, scoreMap: Object.fromEntries(scores) }
  sendInsistently(
    new Attempt(),
    13675,
    ask,
    reply => {
      SceneModel.multirspd = reply
      dropSeries()
    },
    dropSeries,
  )
}

/** Back to the competition's window, which shows the report if there is one. */
export function dropSeries(): void {
  SceneModel.multipvp = undefined
  UIMgr.show(UIEnums.COMPETITION)
  MsgMgr.emit('ENDGAME')
}
