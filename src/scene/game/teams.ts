import { SkillCell } from '#common/SkillCell.ts'
import { Node } from '#engine'
import { CampEnums } from '#enums/CampEnums.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import type { ById, CreaturRecord, TeamRecord } from '#model/LoginSnapshot.ts'
import { SceneModel } from '#model/SceneModel.ts'
import { UserModel } from '#model/UserModel.ts'
import type { Game } from '#src/Game.ts'
import type { Num } from '#types'
import { sameId } from '#utils/num.ts'
import type { Rivals } from '../modes/BattleMode.ts'
import { Pet } from '../Pet.ts'

// What the teams bring into a fight: heroes and their cards, a treasure, a creature.

export const MAX_TREASURE_STARS = 12

export const heroIdsOf = (team: Pick<TeamRecord, 'teamHeroIdList'> | undefined): string[] =>
  team?.teamHeroIdList.split(',').filter(Boolean) ?? []

function captainFirst(ids: readonly Num[], captain: Num): string[] {
  const isCaptain = (id: Num) => sameId(id, captain)
  return [...ids.filter(isCaptain), ...ids.filter(id => !isCaptain(id))].map(String)
}

/** Gives a conveyor its heroes; it stands still until the HUD is there. */
function loadConveyor(conveyor: SkillCell, ids: readonly Num[], captain: Num, heroMap: SkillCell['heroMap']): void {
  conveyor.init()
  conveyor.locked = false
  conveyor.canclear = true
  conveyor._silent = {}
  conveyor.battleList = ids.map(String)
  conveyor.captainid = captain
  conveyor.heroMap = heroMap
  conveyor.stop = true
}

/** These heroes are the first team. */
export function fieldHeroes(game: Game, ids: readonly Num[], captain: Num): void {
  SceneModel.captainid = captain
  game._battleList = captainFirst(ids, captain)
  loadConveyor(game._skillcell, ids, captain, UserModel.instance.heroMap)
}

/** For a mode whose line-up is its saved team, not the one that the player confirmed last. Answers the team type. */
export function useSavedTeam(teamType: number): number {
  const user = UserModel.instance
  const team = user.getTeam(teamType)
  user.battleList = heroIdsOf(team)
  user.captainid = team?.leaderHeroId ?? 0
  return teamType
}

/** The first team: the line-up that the player confirmed, with the treasure and the creature of its saved team. */
export function setUpTeam(game: Game, teamType: number): void {
  const user = UserModel.instance
  game._teamType = teamType
  fieldHeroes(game, user.battleList, user.captainid)
  const team = user.getTeam(teamType)
  if (!team) return

  const treasure = ownTreasure(SceneModel.testModel ? SceneModel.testgubao : team.gubaoId, SceneModel.gubao1)
  game._gubaodata = treasure?.record
  game._skill1Id = treasure?.skill ?? 0
  const creature = ownCreature(SceneModel.testModel ? SceneModel.testCreatur : team.creaturId)
  game._pet = creature?.pet
  game._skill2Id = creature?.skill ?? 0
  game._skill2times = creature?.times ?? 0
}

/** The second team plays by itself. */
export function setUpSecondTeam(game: Game, team: TeamRecord | undefined): SkillCell {
  const ids = heroIdsOf(team)
  const captain = team?.leaderHeroId ?? 0
  const conveyor = new SkillCell(new Node('content2'), CampEnums.SELFCAMP)
  loadConveyor(conveyor, ids, captain, UserModel.instance.heroMap)
  conveyor.pauseauto = true
  conveyor.auto = true
  conveyor.iconScale = -1
  game._skillcell2 = conveyor
  game._battleList2 = captainFirst(ids, captain)
  SceneModel.captainid2 = captain

  const treasure = ownTreasure(team?.gubaoId ?? 0, SceneModel.gubao3)
  game._gubaodata2 = treasure?.record
  game._skill3Id = treasure?.skill ?? 0
  const creature = ownCreature(team?.creaturId ?? 0)
  game._pet2 = creature?.pet
  game._skill4Id = creature?.skill ?? 0
  game._skill4times = creature?.times ?? 0
  return conveyor
}

/** The opponent's cards run on a node that is never shown. */
export function setUpRivals(game: Game, rivals: Rivals): void {
  game.rivals = rivals
  game._eskillcell ??= new SkillCell(new Node('rivalCards'), CampEnums.ENEMYCAMP)
  loadConveyor(game._eskillcell, rivals.ids, rivals.captain, rivals.heroMap)
  game._eskillcell.auto = true
  SceneModel.ecaptainid = rivals.captain

  game._eskill1 = rivals.treasureSkill
  const treasure = treasureOfSkill(rivals.treasureSkill)
  if (treasure) SceneModel.gubao2[SceneModel.gameindex] = treasure.id
  const creature = rivals.creature && makeCreature(rivals.creature, CampEnums.ENEMYCAMP)
  game._pet1 = creature?.pet
  game._eskill2 = creature?.skill ?? 0
  game._eskill2times = creature?.times ?? 0
}

/** The ultimate of an active treasure at so many stars; 0 for none. */
export function treasureSkill(id: Num, star = 1): number {
  const row = DBMgr.data.ActiveGubaoDB[id]
  return row ? row.skill + star - 1 : 0
}

/** The treasure whose ultimate this is, at whatever star. The statistics show it by its row among the active ones. */
function treasureOfSkill(skill: number): { id: number } | undefined {
  if (skill <= 0) return undefined
  const active = Object.values(DBMgr.data.ActiveGubaoDB).filter(
    row => row.skill <= skill && skill < row.skill + MAX_TREASURE_STARS,
  )
  return active.toSorted((one, other) => other.skill - one.skill)[0] ?? DBMgr.skill2gubao(skill)
}

/** A treasure that the player doesn't hold is none. One that he holds is noted in `used` for the statistics. */
function ownTreasure(id: Num, used: ById<Num>) {
  const record = UserModel.instance.activeGubaoMap[id]
  const skill = record ? treasureSkill(id, record.star) : 0
  if (!record || !skill) return undefined
  used[SceneModel.gameindex] = id
  return { record: { ...record }, skill }
}

function ownCreature(id: Num) {
  const user = UserModel.instance
  const record = user.creaturMap[id]
  return record && makeCreature({ ...record, star: user.getCreaturStarLv(record.creaturNo) }, CampEnums.SELFCAMP)
}

function makeCreature(record: CreaturRecord, camp: number) {
  const row = DBMgr.row('CreaturroleDB', record.creaturNo)
  if (!row) return undefined
  const pet = new Pet()
  pet.record = record
  pet.init({ ...record, camp })
  return { pet, skill: SceneModel.getCreaturMainSkillId(record.creaturGroup, record.star) ?? 0, times: row.time }
}
