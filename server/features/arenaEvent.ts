/*
 * Serves the ranking page of the arena's event and pays the ladder for a run that is over. A page
 * request opens the activity, takes a slice of the ladder and fills in each entry's defence, from
 * the holder's own record or, if there is none, from the robot tables. Payment hangs on the
 * world's arenaEvent.run, which newRun compares with the begin of the current run. When the two
 * differ, the earlier run is settled by mail, using the ladder as it stands then.
 */
import { TeamEnums } from '#enums/TeamEnums.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { getRobotBaseID } from '#managers/db/robots.ts'
import { ARENA_EVENT, type ArenaEventRank } from '#modules/activity/arenaEvent.ts'
import type { ArenaRank } from '#modules/arena/messages.ts'
import { ladderRanking } from '#server/contests/ladder.ts'
import {
  activityRun,
  defineFeature,
  infoOf,
  mailRankReward,
  openActivity,
  type Player,
  teamHeroes,
  whole,
} from '#server/kit.ts'

declare module '#server/types.ts' {
  interface World {
    /** The run of the arena's event that has not been settled yet. */
    arenaEvent: { run: number }
  }
}

const ROBOT_FRAME = 1

/** Who holds a place, as the event's page shows him with his defence. */
function describe(player: Player, entry: ArenaRank): ArenaEventRank {
  const role = player.turn.role(entry.uId)
  if (!role) return { ...entry, ...robot(entry.uId) }
  const { heroMap, teamMap, activeGubaoMap, baseInfo } = infoOf(role)
  // Hero ids without a record in heroMap drop out here, because flatMap flattens the empty array
  // away.
  const heroes = teamHeroes(role, TeamEnums.PVP_DEF).flatMap(id => heroMap[id] ?? [])
  // The PVE team stands in only when there is no defence team at all. A defence team without a
  // treasure still yields 0.
  const gubaoId = (teamMap[TeamEnums.PVP_DEF] ?? teamMap[TeamEnums.PVE])?.gubaoId ?? 0
  return {
    ...entry,
    userLv: baseInfo.userLv,
    heroMap: Object.fromEntries(heroes.map(({ heroId, roleId, lv, starLv }) => [heroId, { roleId, lv, starLv }])),
    team: { gubaoId },
    gbStarLv: activeGubaoMap[gubaoId]?.star ?? 0,
  }
}

function robot(id: number): Partial<ArenaEventRank> {
  const row = DBMgr.data.RobotRanksDB[getRobotBaseID(id)]
  if (!row) return {}
  const heroes = row.ranks.flatMap(hero => DBMgr.data.RobotHeroDB[hero] ?? [])
  // The robot's row names a skill, not a treasure id, so the table is searched for the treasure
  // with that skill.
  const treasure = Object.values(DBMgr.data.ActiveGubaoDB).find(({ skill }) => skill === row.epicExploitId)
  return {
    ...{ userName: row.name, userPic: row.image, userLv: row.leaderGrade, userHeadsFrame: ROBOT_FRAME },
    heroMap: Object.fromEntries(
      heroes.map(({ roleId, roleGrade: lv, Stars: starLv }) => [roleId, { roleId, lv, starLv }]),
    ),
    team: { gubaoId: treasure?.id ?? 0 },
    gbStarLv: 1,
  }
}

/** The arena's event: when it ends, each rank of the ladder pays. */
export default defineFeature({
  world: { arenaEvent: { run: 0 } },
  messages: {
    13210(player, ask) {
      openActivity(player, ask.aId, ARENA_EVENT)
      const { rankList, userRank } = ladderRanking(player, whole(ask.minRank), whole(ask.maxRank))
      return { rankList: rankList.map(entry => describe(player, entry)), userRank }
    },
  },
  /** The first player who comes after its end settles the whole ladder. */
  newRun(player, activity) {
    if (activity.activityId !== ARENA_EVENT) return
    const { begin } = activityRun(player, activity)
    const ended = player.world.arenaEvent.run
    if (ended === begin) return
    // Stored before any mail goes out, so further calls in the same run stop at the check above.
    // The first run ever seen is only noted: the old value is 0, and nothing is paid.
    player.editWorld('arenaEvent').run = begin
    if (!ended) return
    const bands = Object.values(DBMgr.data.CompetitiveactivityDB).filter(row => row.activityId === activity.stage)
    // Ids of 0 or below get no mail but keep their place: in a ladder of [-3, 501], player 501 is
    // paid for rank 2.
    for (const [index, uId] of player.world.arena.ladder.entries()) {
      const role = uId > 0 ? player.turn.player(uId) : undefined
      if (role) mailRankReward(role, index + 1, { name: `${activity.name}`, bands })
    }
  },
})
