import { stage } from '#engine'
import { TeamEnums } from '#enums/TeamEnums.ts'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import type { CreaturRecord } from '#model/LoginSnapshot.ts'
import { SceneModel } from '#model/SceneModel.ts'
import type { ModeField } from '#model/scene/orderedMode.ts'
import { UserModel } from '#model/UserModel.ts'
import { Game } from '#src/Game.ts'

/** A fight as the line-up window and a feature would order it. What isn't given is the main line's next one. */
export interface FightOrder {
  /** Heroes of the player, the captain first; his first three unless named. */
  heroes?: readonly number[]
  /** An active treasure and a creature of the player's. Those that he lacks are lent, by their rows in the tables. */
  treasure?: number
  creature?: number
  /** Further saved teams by their types, with the same treasure and creature. */
  teams?: Readonly<Record<number, readonly number[]>>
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
export function orderFight({ heroes, treasure = 0, creature = 0, teams, auto = false, scene }: FightOrder = {}): void {
  const user = UserModel.instance
  const team = heroes ?? Object.keys(user.heroMap).slice(0, TEAM_SIZE).map(Number)
  user.battleList = team.map(String)
  user.captainid = team[0] ?? 0
  if (treasure) user.activeGubaoMap[treasure] ??= { id: treasure, star: 1 }
  if (creature) user.creaturMap[creature] ??= lentCreature(creature)
  for (const [type, ids] of Object.entries({ ...((treasure || creature) && { [TeamEnums.PVE]: team }), ...teams })) {
    const saved = { teamHeroIdList: ids.join(','), leaderHeroId: ids[0] ?? 0, gubaoId: treasure, creaturId: creature }
    user.setTeam(Number(type), { ...saved, teamType: Number(type) })
  }
  battle().setAuto(auto)
  Object.assign(SceneModel, { checkpoint: user.curCheckpointId, auto1: auto, auto2: auto }, scene)
  MsgMgr.emit('STARTGAME')
}

function lentCreature(creaturNo: number): CreaturRecord {
  const aptitudes = { qualityHp: 1, qualityAtk: 1, qualityPhysicsDef: 1, qualityMagicDef: 1 }
  const piercing = { qualityPhysicsDefPen: 1, qualityMagicDefPen: 1 }
  const creaturGroup = DBMgr.row('CreaturroleDB', creaturNo)?.group ?? 0
  const plain = { quality: 1, talentSkillList: [], specificId: 0, sex: 1, workState: 0 }
  return { id: creaturNo, creaturNo, creaturGroup, ...plain, ...aptitudes, ...piercing }
}
