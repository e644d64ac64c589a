import { vi } from 'vitest'
import { Node, stage } from '#engine'
import { CampEnums } from '#enums/CampEnums.ts'
import { TeamEnums } from '#enums/TeamEnums.ts'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import { AttMgr } from '#managers/AttMgr.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { SceneModel } from '#model/SceneModel.ts'
import type { ArenaFight } from '#model/scene/modes.ts'
import { UserModel } from '#model/UserModel.ts'
import { drawFrom } from '#scene/chance.ts'
import type { ClearRecord } from '#scene/fighter/orders.ts'
import { isStanding } from '#scene/fighter/sides.ts'
import type { RoleBase } from '#scene/RoleBase.ts'
import { seeded } from '#server/chance.ts'
import { makePrefab } from '#src/dev/screens.ts'
import { stages } from '#src/dev/stages.ts'
import { Global } from '#src/Global.ts'
import { game } from '#test/game.ts'
import { fight } from '../fight.ts'
import { oneOf, sometimes, times, upTo } from './dice.ts'
import { drawTables, dropDrawnRows, restoreHeroes } from './lineUps.ts'
import { checkStage, chronicle, describeStage, watchFights } from './watch.ts'

/** Seconds on the fight's clock, and of real time in which that must have run out. */
const TIME_LIMIT = 40
const MAX_FIGHT_SECONDS = 120
/** What happens after the decision is played too, up to the moment at which the result would be sent. */
const AFTERMATH = 1.5
const MISSING_ROW = /^找不到(配置|技能)/

const heroIds = () =>
  Object.values(DBMgr.data.RoleDB).flatMap(row => (row.objectType === CampEnums.PLAYER ? row.id : []))

/** Without the main screen, whose own life would draw from the same dice. */
export async function enterBattlefield(): Promise<void> {
  await game.login({ grown: true, heroes: heroIds() })
  stage.canvas
    .need('MainUI')
    .add(new Node('game'))
    .add(await makePrefab('prefab/Game'))
  await game.settle()
  watchFights()
}

/**
 * Plays the fight of this seed against waves, a line-up or a boss, and answers all its hits and heals. A share of its
 * rows may be missing: each of those may be named once.
 */
export async function playFight(seed: number, missingRows = 0): Promise<string[]> {
  Math.random = seeded(seed)
  chronicle.length = 0
  try {
    await begin(missingRows)
    await playOut()
    const warnings = game.takeWarnings()
    const faults = warnings.filter(
      (text, at) => !(missingRows && MISSING_ROW.test(text) && warnings.indexOf(text) === at),
    )
    if (faults.length) throw new Error(faults.join('\n'))
  } catch (cause) {
    throw new Error(`The fight of seed ${seed} failed; FIRST_FIGHT=${seed} FIGHTS=1 plays it again`, { cause })
  } finally {
    MsgMgr.emit('ENDGAME')
    await game.pass(1)
  }
  return [...chronicle]
}

async function begin(missingRows: number): Promise<void> {
  const user = UserModel.instance
  const idle = Object.keys(user.heroMap).map(Number)
  const drawTeam = () => times(oneOf([1, 2, 3, 3, 3]), () => drawFrom(idle) ?? 0)
  const [own, others] = [drawTeam(), drawTeam()]
  const [captain = 0] = own
  restoreHeroes()
  const [hp = 1, atk = 1] = (['hp', 'atk'] as const).map(key => AttMgr.myHerePanelAtt(captain, key))
  const mode = oneOf(['mainLine', 'mainLine', 'arena', 'arena', 'twoTeams'])
  const monsterWaveID = drawTables([...own, ...others], hp, atk, mode === 'twoTeams')
  dropDrawnRows(missingRows)

  user.battleList = own.map(String)
  user.captainid = captain
  for (const type of [TeamEnums.PVE, TeamEnums.PVP_ATK, TeamEnums.DAOYUN1]) saveTeam(type, own)
  saveTeam(TeamEnums.DAOYUN1_2, others)
  SceneModel.checkpoint = user.curCheckpointId
  Object.assign(SceneModel.checkpointdata ?? {}, { monsterWaveID, time: TIME_LIMIT })
  Object.assign(DBMgr.data.CommonParamDB.ARENA_TIME ?? {}, { value: `${TIME_LIMIT}` })
  SceneModel.pvp = mode === 'arena' ? arenaFight(others) : undefined
  SceneModel.daoyun = mode === 'twoTeams' ? { ...stages.daoyun(), monsterWaveID, time: TIME_LIMIT } : undefined
  SceneModel.isNewOperation = mode === 'twoTeams' && sometimes(0.5)

  // Each fight starts on a full second, so that timers round alike.
  vi.setSystemTime(Math.ceil(game.now / 1000) * 1000)
  fight.game.setAuto(true)
  MsgMgr.emit('STARTGAME')
  await game.pass(0.5)
  if (!SceneModel.running) throw new Error(`It did not start: ${[...game.takeWarnings(), ...game.server.refusals]}`)
  SceneModel.auto1 = SceneModel.auto2 = true
}

function saveTeam(teamType: number, heroes: number[]): void {
  const user = UserModel.instance
  const anyOf = (owned: object) => Number(oneOf([0, ...Object.keys(owned)]))
  const powers = { gubaoId: anyOf(user.activeGubaoMap), creaturId: anyOf(user.creaturMap) }
  user.setTeam(teamType, { teamType, teamHeroIdList: heroes.join(), leaderHeroId: heroes[0] ?? 0, ...powers })
}

/** Now and then the player clears a triple and another run by hand, fires his treasure, changes the speed or pauses. */
function meddle(): void {
  fight.game.setAuto(sometimes(0.8))
  const [first, second] = fight.heroes.filter(one => one.isPlayer && isStanding(one) && !one.isVertigo)
  if (first && second && !SceneModel.starting && !Global.pause && sometimes(0.5)) {
    first.atk(...clearOf(first, 3, 0, 0))
    second.atk(...clearOf(second, upTo(3), 3, first.vo.roleId))
    MsgMgr.emit('ADDGUBAOENERGY', fight.game._skillconsume)
  }
  if (Global.pause) MsgMgr.emit('GAMERESUME')
  else if (fight.game.hud.isShown && sometimes(0.05)) MsgMgr.emit('GAMEPAUSE')
  else if (Global.rate >= 1) fight.game.changeRate(oneOf([1, 1.5, 3]))
}

function clearOf({ vo }: RoleBase, num: number, pnum: number, pid: number): [number, ClearRecord] {
  const skillid = vo.baseData.activeSkillLvGroupId[num - 1] ?? 0
  return [skillid, { skillid, num, id: vo.roleId, pnum, pid }]
}

/** Against copies of the player's own heroes. */
function arenaFight(ids: number[]): ArenaFight {
  const { heroMap, weaponMap } = UserModel.instance
  const team = { teamHeroIdList: ids.join(), leaderHeroId: ids[0] }
  const heroes = Object.fromEntries(ids.map(id => [id, { ...heroMap[id]!, spSkillId: 0 }]))
  return { base: { rivalId: -1 }, data: { team, heroMap: heroes, weaponMap, weaponRefitMap: {} }, enemyFight: 1 }
}

async function playOut(): Promise<void> {
  let aftermath = AFTERMATH * stage.rate
  let frames = MAX_FIGHT_SECONDS * stage.rate
  await fight.until(() => {
    checkStage()
    if (frames % (2 * stage.rate) === 0) meddle()
    if (frames-- < 0)
      throw new Error(`It does not end, with ${fight.game._gametime} s on the clock: ${describeStage()}`)
    return SceneModel.readyResult && aftermath-- <= 0
  })
}
