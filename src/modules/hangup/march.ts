import { figureDrawings } from '#art/paint/figureDrawings.ts'
import type { RoleRow } from '#db/RoleDB.ts'
import { Node, Skeleton, stage } from '#engine'
import { ActEnums } from '#enums/ActEnums.ts'
import { CampEnums } from '#enums/CampEnums.ts'
import { TeamEnums } from '#enums/TeamEnums.ts'
import { ResMgr } from '#koru/manager/ResMgr.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import type { Pair } from '#model/db.ts'
import { SceneModel } from '#model/SceneModel.ts'
import { UserModel } from '#model/UserModel.ts'
import { Enemy } from '#scene/Enemy.ts'
import { fightersIn } from '#scene/fighter/sides.ts'
import { Player } from '#scene/Player.ts'
import type { RoleBase } from '#scene/RoleBase.ts'
import type { SkillBase } from '#scene/skills/SkillBase.ts'
import { strikeOnIdleStrip } from '#scene/states/AtkState.ts'
import type { FighterData } from '#scene/vos/FighterData.ts'
import type { HangUp } from '#src/HangUp.ts'
import { num, WHOLE } from '#utils/num.ts'
import { pickOne } from '#utils/pickOne.ts'
import { chapterOf } from './checkpoints.ts'
import { Pace } from './StripState.ts'

const HERO_GAP = 100
const MONSTER_GAP = 50
const HERO_HITS = 9999
const MAX_MONSTER_HITS = 3
/** Monsters are in contact at the first x, and never pass the second. */
const CONTACT_X = 60
const NEAREST_X = 50
/** A walking monster comes this much faster than the ground. */
const WALK_FACTOR = 1.5
/** The share of the screen's width at which groups appear during the fast run. */
const FAST_RUN_SPAWN = 0.6
const ATTACK_GAP_MS = 1500
const GROUP_GAP_MS = 2000

export const CloudSpeed = { CALM: 1, BRISK: 1.5, FAST: 3 } as const

export const heroesOf = ({ content }: HangUp) => fightersIn(content).filter(one => one.isOwn)
export const livingMonsters = ({ content }: HangUp) => fightersIn(content).filter(one => !one.isOwn && !one.isDie)
const canAct = (strip: HangUp) => strip.isLive && strip.field.active

export function setPace(strip: HangUp, pace: number, cloudSpeed: number): void {
  strip._moveSpeed = pace
  strip.clouds.timeScale = cloudSpeed
}

export function walkOn(hero: RoleBase): void {
  hero.idle()
  hero.doAction(ActEnums.MOVE)
}

export function clearall({ content }: HangUp): void {
  if (content.children.length) content.clear()
}

/** The player's main-line team, the one in front first. */
function teamRoles(): RoleRow[] {
  const ids = UserModel.instance.getTeam(TeamEnums.PVE)?.teamHeroIdList.split(',') ?? []
  return ids.flatMap(id => DBMgr.data.RoleDB[id] ?? []).sort(SceneModel.teamSortOn)
}

const scaleOf = ({ roleScale }: RoleRow) => (roleScale[0] ?? WHOLE) / WHOLE

/** While the strip is still empty, its team is painted, so that all of it appears at once. */
export function paintTeam(strip: HangUp): void {
  strip.isTeamPainted = false
  // what shows already comes first
  figureDrawings.whenPainted(strip._node, () => {
    if (strip.content.valid && strip._starttime !== undefined) hangTeamUnseen(strip)
    figureDrawings.whenPainted(strip.content, () => {
      strip.isTeamPainted = true
      for (const hero of heroesOf(strip)) hero.opacity = 255
    })
  })
}

/** The start of the march takes it down again; its pictures are kept beyond that. */
function hangTeamUnseen(strip: HangUp): void {
  const holder = strip.content.add(new Node())
  holder.opacity = 0
  for (const role of teamRoles()) {
    const figure = holder.add(new Node())
    figure.scale = scaleOf(role)
    ResMgr.loadSpine(`role/${role.actorID}`, figure.use(Skeleton))
  }
}

export function startFight(strip: HangUp): void {
  strip.clearall()
  if (!strip._node.valid || !UserModel.instance.logindata) return
  strip.cancelTimers('_starttime', '_atktime', '_createtime')
  strip._enemyalldie = false
  const marches = strip._fast || !(SceneModel.newChapter || strip._nextplot)
  for (const [place, { id }] of teamRoles().entries()) {
    const hero = Player.create()
    hero.name = `player${id}`
    if (!strip.isTeamPainted) hero.opacity = 0
    const data = { roleId: id, lv: 1, star: 1, camp: CampEnums.SELFCAMP }
    if (enter(strip, hero, data, HERO_HITS, -HERO_GAP * place) && marches) hero.doAction(ActEnums.MOVE)
  }
  if (!strip._fast) setPace(strip, marches ? Pace.MARCH : Pace.STAND, CloudSpeed.CALM)
  if (marches) strip.createEnemy()
}

/** Puts a fighter on the strip; answers false where the tables don't know him. */
function enter({ content }: HangUp, fighter: RoleBase, data: FighterData, hits: number, x: number): boolean {
  fighter.isHangUp = true
  fighter.vo.hanguplife = hits
  if (!fighter.init(data)) {
    fighter.destroy()
    return false
  }
  const scale = scaleOf(fighter.vo.baseData)
  fighter.scaleX = fighter.isOwn ? scale : -scale
  fighter.scaleY = scale
  fighter.x = x
  content.add(fighter)
  return true
}

export function createEnemy(strip: HangUp): void {
  const chapter = DBMgr.data.ThreadChapterDB[chapterOf(UserModel.instance.curCheckpointId)]
  if (!canAct(strip) || !chapter) return
  const startX = stage.width * (strip._fast ? FAST_RUN_SPAWN : 1)
  const size = drawGroupSize(chapter.quantity)
  for (let place = 0; place < size; place++) {
    const monster = Enemy.create()
    const roleId = pickOne(chapter.roleId)
    const hits = 1 + Math.floor(Math.random() * MAX_MONSTER_HITS)
    const data = { roleId, lv: 1, camp: CampEnums.ENEMYCAMP }
    if (enter(strip, monster, data, hits, startX + MONSTER_GAP * place)) monster.doAction(ActEnums.MOVE)
  }
}

function drawGroupSize(weighted: readonly Pair[]): number {
  let left = Math.random() * weighted.reduce((total, [, weight]) => total + num(weight), 0)
  for (const [size, weight] of weighted) {
    left -= num(weight)
    if (left < 0) return num(size)
  }
  return 0
}

/** One frame of the march: the heroes keep their places, and all else moves towards them. */
export function advance(strip: HangUp, dt: number): void {
  const way = strip._speed * dt * strip._moveSpeed
  strip.moveBg(way)
  let inContact = false
  for (const monster of fightersIn(strip.content)) {
    const isKnockedAway = monster.isDie && monster.state !== monster.dieState
    if (monster.isOwn || isKnockedAway) continue
    monster.x -= monster.animationName === ActEnums.MOVE ? way * WALK_FACTOR : way
    if (monster.isDie) continue
    monster.x = Math.max(monster.x, NEAREST_X)
    if (monster.x > CONTACT_X + strip._vx) continue
    if (strip._fast) strip.hitFly(monster)
    else inContact = true
  }
  if (inContact) strip.startAtk()
  // In a hidden tab only timers run: a group dies of age on its way there, and nothing has asked for the next one.
  else if (strip._enemyalldie && !strip._createtime && !livingMonsters(strip).length) strip.startNext()
}

export function moveBg({ _floor: tiles, _width, _half }: HangUp, way: number): void {
  for (const tile of tiles) {
    tile.x -= way
    if (tile.x + _half < -_half) tile.x += _width * tiles.length
    else if (tile.x - _half > _half) tile.x -= _width * tiles.length
  }
}

export function startAtk(strip: HangUp): void {
  strip._enemyalldie = false
  setPace(strip, Pace.STAND, CloudSpeed.CALM)
  strip.allAtk()
}

export function allAtk(strip: HangUp): void {
  if (!canAct(strip) || strip._enemyalldie || !livingMonsters(strip).length) return
  for (const fighter of fightersIn(strip.content)) {
    // One who still rests from his last attack would answer the order by walking on the spot.
    if (!fighter.isDie && !fighter.AtkDormantDuration) fighter.atk(fighter.canUseSkillid())
  }
  strip.startTimer('_atktime', ATTACK_GAP_MS, strip.allAtk)
}

/** Who attacks from afar strikes by what he has shot, not by his own animation. */
export function objectStrikes(_skillId: number | undefined, caster: RoleBase, object?: SkillBase): void {
  if (!caster.isHangUp || !object?.valid) return
  strikeOnIdleStrip(caster, object.data)
  object.hurtEnd()
}

export function enemyDieHandler(strip: HangUp): void {
  if (!strip.isFree || strip._enemyalldie || livingMonsters(strip).length) return
  strip._enemyalldie = true
  strip.startNext()
}

export function startNext(strip: HangUp): void {
  if (!canAct(strip)) return
  strip.cancelTimers('_atktime', '_createtime')
  if (strip._fast) {
    strip._enemyalldie = false
    strip.createEnemy()
    return
  }
  setPace(strip, Pace.MARCH, CloudSpeed.BRISK)
  strip.startTimer('_createtime', GROUP_GAP_MS, strip.createEnemy)
  heroesOf(strip).forEach(walkOn)
}
