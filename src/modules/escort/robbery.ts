/*
 * Leads from a chosen ship to the fight against its guards. `planRobbery` opens the formation
 * editor with the enemy's line-up, and its callback runs `startRobbery`, which fetches the full
 * guard data, fills `SceneModel` and starts the game. Ships of players and of made-up captains
 * take the same path; `guardsOf` brings their differing replies into one shape.
 */
import { TeamEnums } from '#enums/TeamEnums.ts'
import { UIEnums } from '#enums/UIEnums.ts'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { Http } from '#koru/net/Http.ts'
import { Ret } from '#koru/net/Ret.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { SceneModel } from '#model/SceneModel.ts'
import type { RivalTeamData } from '#model/scene/RivalTeam.ts'
import type { Answer } from '#types'
import type { GuardTeam, ShipRecord } from './messages.ts'
import { captainOf, shipRowOf } from './rules.ts'

// These functions outlive the ship's popup: another try after a defeat begins in the formation editor.

/** By which the server knows a ship: its owner, or the negative id of a made-up captain's. */
export const targetOf = ({ id = 0, uId = 0 }: ShipRecord): number => (id < 0 ? id : uId)

/** Lets the player line up against the ship's guards. */
export function planRobbery(ship: ShipRecord, { heroList, fightValue }: Answer<14009>): void {
  // A ship without a table row has no scene or name to show, so the editor isn't opened.
  const row = shipRowOf(ship)
  if (!row) return
  UIMgr.dispatch(UIEnums.NEWEMBATTLE, 'NEWEMBATTLE', {
    type: TeamEnums.TYPE21,
    bg: row.sceneImage,
    enemyInfo: {
      name: captainOf(ship)?.name ?? row.name,
      heroMap: Object.fromEntries((heroList ?? []).map(hero => [hero.roleId, hero])),
      battlePower: fightValue,
    },
    fromData: { name: 'escort', endTime: ship.endTime ?? 0 },
    cb: () => startRobbery(ship),
  })
}

function startRobbery(ship: ShipRecord): void {
  const [uId, row] = [targetOf(ship), shipRowOf(ship)]
  const start = (reply: GuardTeam) => {
    const data = guardsOf(ship, reply)
    // Without usable guards or a ship row nothing starts, and the windows stay as they are.
    if (!data || !row) return
    SceneModel.checkpoint = 0
    // The scene data has to be in place before `STARTGAME` is emitted, since it describes the
    // fight about to begin.
    SceneModel.escort = { ...row, uId, data }
    MsgMgr.emit('STARTGAME')
    UIMgr.hide(UIEnums.ESCORT)
    UIMgr.hide(UIEnums.ESCORTSHIPINFOTIP)
  }
  Http.send(14010, { uId }, start, 1, ({ data }) => {
    // Only this refusal is handled here: the editor closes and the map is told to refresh. Other
    // codes leave both alone.
    if (data.ret !== Ret.OUT_OF_REACH) return
    UIMgr.hide(UIEnums.NEWEMBATTLE)
    MsgMgr.emit('ESCORTREFRESH')
  })
}

const isTeam = (reply: GuardTeam): reply is RivalTeamData => !!reply.team && !!reply.heroMap

/**
 * A player's reply is used as it is if it has both team and heroes, otherwise the result is
 * undefined. A captain's reply brings only heroes in `ermMap`, so the team is built around them
 * with an empty id list, the skill from the table or 0, and empty equipment maps.
 */
function guardsOf(ship: ShipRecord, reply: GuardTeam): RivalTeamData | undefined {
  const captain = captainOf(ship)
  if (!captain) return isTeam(reply) ? reply : undefined
  return {
    team: { teamHeroIdList: '', gubaoskill: DBMgr.row('ActiveGubaoDB', captain.epicExploitId)?.skill ?? 0 },
    heroMap: reply.ermMap ?? {},
    creaturAttr: reply.creaturAttr,
    ...{ weaponMap: {}, weaponRefitMap: {}, weaponRuneMap: {}, itemEquipMap: {} },
  }
}
