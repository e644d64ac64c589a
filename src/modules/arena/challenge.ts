import { TeamEnums } from '#enums/TeamEnums.ts'
import { UIEnums } from '#enums/UIEnums.ts'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { Http } from '#koru/net/Http.ts'
import { Ret } from '#koru/net/Ret.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { SceneModel } from '#model/SceneModel.ts'
import type { ArenaFight } from '#model/scene/modes.ts'
import { UserModel } from '#model/UserModel.ts'
import type { Answer } from '#types'
import type { ArenaRival } from './messages.ts'
import { loadDefence, playerTeam, type RivalTeam, robotTeam } from './rivals.ts'
import { robotOf } from './rules.ts'

// These functions outlive the arena's window: another try after a defeat begins in the formation editor.

/** Lets the player line up against a rival. `started` follows once the fight is ordered. */
export function challengeRival(rival: ArenaRival, currRank: number, started: () => void): void {
  const robot = robotOf(rival)
  if (robot) {
    openEditor(robotTeam(robot), () => startFight({ ...rival, rivalName: robot.name }, robot.fightingCapacity))
    return
  }
  loadDefence(rival, reply => {
    const base = { ...rival, teamCreatur: reply.teamCreatur ?? undefined, creaturAttr: reply.creaturAttr ?? undefined }
    openEditor(playerTeam(reply), () => startFight(base, reply.fightingValue))
  })

  function startFight(base: ArenaFight['base'], enemyFight: number): void {
    Http.send(10906, { location: rival.location }, ({ itemNumMap, ...team }) => {
      const data = robot ? SceneModel.formatRobotData(rival.rivalId) : hasTeam(team) ? team : undefined
      if (!data) return
      UserModel.instance.updateItem(itemNumMap)
      SceneModel.pvp = { base, data, enemyFight, currRank }
      SceneModel.checkpoint = 0
      MsgMgr.emit('STARTGAME')
      started()
    })
  }
}

const hasTeam = (reply: Partial<ArenaFight['data']>): reply is ArenaFight['data'] => !!reply.team && !!reply.heroMap

function openEditor({ name, power, heroMap, heroids }: RivalTeam, cb: () => void): void {
  UIMgr.dispatch(UIEnums.NEWEMBATTLE, 'NEWEMBATTLE', {
    type: TeamEnums.PVP_ATK,
    bg: DBMgr.setting('ARENA_SCENE'),
    enemyInfo: { name, heroMap, battlePower: power, heroids },
    cb,
  })
}

/** Without a defence of his own the player is defended by the team of the main line. */
export function editDefence(saved: () => void): void {
  const user = UserModel.instance
  const mainTeam = user.getTeam(TeamEnums.PVE)
  if (!user.getTeam(TeamEnums.PVP_DEF) && mainTeam) user.setTeam(TeamEnums.PVP_DEF, mainTeam)
  UIMgr.dispatch(UIEnums.NEWEMBATTLE, 'NEWEMBATTLE', {
    type: TeamEnums.PVP_DEF,
    save: true,
    bg: DBMgr.setting('ARENA_SCENE'),
    cb: saved,
  })
}

/** Beats a rival without a fight. `closed` follows once the player has seen his reward. */
export function sweepRival({ location }: ArenaRival, swept: () => void, closed: () => void, mustFight: () => void) {
  const keep = (reply: Answer<10911>) => {
    SceneModel.pvpResult = reply
    swept()
    const rewards = SceneModel.modifyRewardData(reply.rewardMap, reply.shareResult)
    UIMgr.dispatch(UIEnums.EASYCRUSHING, 'EASYCRUSHING', { ...rewards, cb: closed })
  }
  Http.send(10911, { location }, keep, 1, ({ data }) => {
    if (data.ret === Ret.OUT_OF_REACH) mustFight()
  })
}
