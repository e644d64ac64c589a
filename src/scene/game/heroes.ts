import { stage } from '#engine'
import { DBMgr } from '#managers/DBMgr.ts'
import { TipMgr } from '#managers/TipMgr.ts'
import type { Row } from '#model/db.ts'
import { SceneModel } from '#model/SceneModel.ts'
import { SkillModel } from '#model/SkillModel.ts'
import { UserModel } from '#model/UserModel.ts'
import type { Game } from '#src/Game.ts'
import type { Num } from '#types'
import { int, WHOLE } from '#utils/num.ts'
import { Player } from '../Player.ts'
import type { RoleBase } from '../RoleBase.ts'
import { announceUse } from '../skills/announce.ts'
import { addPassives, heroNode, SLOT_GAP, scaleForBattle, setHealthShare } from './fighters.ts'
import { describeHero } from './heroRecords.ts'
import { aurasOf, byPosition, placeCreature, runOpeningPassives } from './lineUp.ts'
import { stepAside } from './spacing.ts'
import { giveUp } from './start.ts'
import { type CloneOrder, registerClone } from './summons.ts'
import { fieldHeroes } from './teams.ts'

// The player's heroes on the stage.

declare module '#types' {
  interface Events {
    /** A test fight takes up the line-up that was saved last. */
    TESTCREATEPLAYER: []
  }
}

const TEAM_SIZE = 3
const TEAM_FIGHTER_ROLE = 1001
const SECOND_TEAM_BEHIND = 50
/** Share of the screen's width by which the two teams start outside it, when they come from both sides. */
const PINCER_MARGIN = 0.3

/** A fighter that stands for a whole team. */
export function teamFighter(name: string, camp: number, teamTag = 1): Player {
  const fighter = new Player()
  fighter.name = name
  fighter.isAll = true
  fighter.init({ roleId: TEAM_FIGHTER_ROLE, lv: 1, star: 1, camp })
  fighter.teamTag = teamTag
  return fighter
}

/** Makes both teams; `record` lists them for the result. */
export function createPlayers(game: Game, record = false): void {
  game._playeralldie = false
  ;[game._xiaochuadd, game._zhongzuadd] = aurasOf(game._battleList)
  if (game.mode.duel || SceneModel.isNewOperation) game._scene.lock = true
  // After a slow load the introduction, which frees the camera, is over by now.
  if (game.mode.duel?.isHeld() === false) game.setMoveBg()
  game._battleList = createTeam(game, game._battleList, game._skillcell, record)
  game._battleList2 = createTeam(game, game._battleList2, game._skillcell2, record)
  game._list = [...game._battleList, ...game._battleList2]
  if (game._list.length === 0) {
    giveUp(game)
    return
  }

  placeCreatures(game)
  for (const id of game._list) {
    const hero = heroNode(game, id)
    if (!hero) continue
    openPassives(game, hero)
    if (id === game._list[0]) castSceneBuffs(game, hero)
  }
  game._allplayer.vo.checkPassive30()
  game.hud.heroesCreated()
}

/** For a hero who has come onto the stage, also when he is brought back. */
export function openPassives(game: Game, hero: RoleBase): void {
  // first the mode's, since most of them act as he is placed
  addPassives(hero, game.mode.heroPassives?.())
  runOpeningPassives(hero, SceneModel.captainid)
}

/** Answers the ids of those that could be made; the others get no cards either. */
function createTeam(game: Game, ids: string[], conveyor: Game['_skillcell2'], record: boolean): string[] {
  const made = new Set<string>()
  for (const [place, { id, role }] of byPosition(ids).entries()) {
    const health = game.mode.heroHealth?.(id) ?? WHOLE
    if (!game.createPlayer(role, place % TEAM_SIZE, health, record, undefined, id)) continue
    made.add(id)
    game._allrole.push(id)
  }
  if (conveyor && made.size < ids.length) {
    conveyor.battleList = conveyor.battleList.filter(id => made.has(id) || !ids.includes(id))
    conveyor.initPros()
  }
  return ids.filter(id => made.has(id))
}

function placeCreatures(game: Game): void {
  const { left } = game._scene
  const [last, last2] = [game._battleList, game._battleList2].map(team => heroNode(game, team.at(-1)))
  if (game._pet2?.valid && last2) {
    game._pet2.teamTag = 2
    if (SceneModel.isNewOperation) turnLeft(game._pet2)
    game._skill4cdtime = placeCreature(left, game._pet2, last2, -game._pet2.dir, game._skill4Id)
    game._pet2.y = game._pet2.minY
    game.updateSkill(4)
  }
  if (game._pet?.valid && last) {
    game._skill2cdtime = placeCreature(left, game._pet, last, -1, game._skill2Id)
    game.updateSkill(2)
  }
}

/** What holds for the whole side in this place is cast once, and then kept by the team's fighter. */
function castSceneBuffs(game: Game, firstHero: RoleBase): void {
  const { byTeam = [], byHero = [] } = game.mode.sceneSkills?.() ?? {}
  const cast = (id: Num, caster: RoleBase) => {
    const skill = DBMgr.row('SkillDB', id)
    if (!skill) return
    announceUse(DBMgr.data.SkillVFXDB[skill.action], caster)
    SkillModel.exeSkill(skill, caster)
    game._allplayer.vo.addPassive(skill)
  }
  for (const id of byTeam) cast(id, game._allplayer)
  for (const id of byHero) cast(id, firstHero)
}

/**
 * Makes one hero, or with `clone` a clone of one. `health` is in ten-thousandths, 0 for all of it. `id` is the hero's id
 * in the line-up, which only for hired heroes is not that of their role.
 */
export function createPlayer(
  game: Game,
  role: Row<'RoleDB'>,
  slot: number,
  health = 0,
  record = false,
  clone?: CloneOrder,
  id: Num = clone?.[0].penglaiid || role.id,
): Player | undefined {
  const described = describeHero(game, role, id, clone !== undefined)
  if (!described) {
    TipMgr.alert(`找不到数据：${id}`)
    return undefined
  }
  // A hero who is brought back takes the place of his body, which would else be found under his name.
  if (!clone) heroNode(game, id)?.destroy()
  const hero = game._scene.left.add(Player.create())
  if (clone) registerClone(hero, `imageplayer${role.id}`, clone)
  else hero.name = `player${id}`
  hero.pos = slot
  hero.teamTag = game._battleList2.includes(`${id}`) ? 2 : 1
  if (!DBMgr.data.RoleDB[id]) hero.penglaiid = int(id)
  Object.assign(hero.vo, described.growth)
  hero.init(described.data)
  scaleForBattle(hero, role)
  if (!clone) {
    hero.x = startX(slot, hero.teamTag)
    stepAside(hero, slot)
  }
  if (SceneModel.isNewOperation && hero.teamTag === 2) turnLeft(hero)
  setHealthShare(hero, health, true, 1)
  if (record) SceneModel.plist.push(described.data)
  return hero
}

function startX(slot: number, team: number): number {
  const { width } = stage
  const back = SLOT_GAP * (slot + 1)
  if (SceneModel.isNewOperation) return team === 2 ? (1 + PINCER_MARGIN) * width + back : -PINCER_MARGIN * width - back
  if (SceneModel.testModel || SceneModel.preface) return width / 2 - back
  return team === 2 ? -back - SECOND_TEAM_BEHIND : -back
}

function turnLeft(fighter: RoleBase): void {
  fighter.dir = -1
  fighter.scaleX = -Math.abs(fighter.scaleX)
}

export function testCreatePlayer(game: Game): void {
  const { battleList, captainid } = UserModel.instance
  const { stop } = game._skillcell
  game._skillcell.clear()
  for (const id of game._battleList) heroNode(game, id)?.destroy()
  fieldHeroes(game, battleList, captainid)
  game._skillcell.stop = stop
  game._skillcell.initPros()
  game._allrole = []
  game.createPlayers()
}
