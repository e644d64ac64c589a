import { stage } from '#engine'
import { TeamEnums } from '#enums/TeamEnums.ts'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import { SceneModel } from '#model/SceneModel.ts'
import type { ModeField } from '#model/scene/forget.ts'
import { UserModel } from '#model/UserModel.ts'
import { Game } from '#src/Game.ts'

/** A fight as the line-up window and a feature would order it. What isn't given is the main line's next one. */
export interface FightOrder {
  /** Heroes of the player, the captain first; his first three unless named. */
  heroes?: readonly number[]
  /** Of the player's active treasures, and of his creatures. */
  treasure?: number
  creature?: number
  /** Cards, treasure and creature play themselves, unlocked or not. */
  auto?: boolean
  /** Fields of `SceneModel`: one of the modes, and what goes with it. */
  scene?: Partial<Pick<typeof SceneModel, ModeField | 'isNewOperation' | 'multiindex' | 'sphero' | 'checkpoint'>>
}

const TEAM_SIZE = 3

export function battle(): Game {
  return stage.canvas.need('MainUI/game/Game', Game)
}

/** Starts a fight from the main screen, without any window. */
export function orderFight({ heroes, treasure = 0, creature = 0, auto = false, scene }: FightOrder = {}): void {
  const user = UserModel.instance
  const team = heroes ?? Object.keys(user.heroMap).slice(0, TEAM_SIZE).map(Number)
  user.battleList = team.map(String)
  user.captainid = team[0] ?? 0
  if (treasure || creature) {
    const teamHeroIdList = team.join(',')
    const teamType = TeamEnums.PVE
    user.setTeam(teamType, {
      teamType,
      teamHeroIdList,
      leaderHeroId: user.captainid,
      gubaoId: treasure,
      creaturId: creature,
    })
  }
  battle().setAuto(auto)
  Object.assign(SceneModel, { checkpoint: user.curCheckpointId, auto1: auto, auto2: auto }, scene)
  MsgMgr.emit('STARTGAME')
}
