/*
 * Advances a running fight by one step, with the game's rate applied to the time passed. Front
 * lines are measured first, because spacing, the boss's entrance and the fighters' own updates
 * work from shared values in `SceneModel`. Then heroes, enemies and skills move, and the hero
 * furthest ahead is handed on to the walk-in and the camera. The clocks run last, on what the
 * moves have left behind.
 */
import { type Node, stage } from '#engine'
import { FightGuideMgr } from '#managers/FightGuideMgr.ts'
import { GuideMgr } from '#managers/GuideMgr.ts'
import { LessonTrigger } from '#managers/lesson/kinds.ts'
import { SkillCDMgr } from '#managers/SkillCDMgr.ts'
import { SceneModel } from '#model/SceneModel.ts'
import type { Game } from '#src/Game.ts'
import { Global } from '#src/Global.ts'
import { sameId } from '#utils/num.ts'
import { isFighter, isStanding, NO_FRONT } from '../fighter/sides.ts'
import type { RoleBase } from '../RoleBase.ts'
import { SkillBase } from '../skills/SkillBase.ts'
import { steerCamera } from './camera.ts'
import { checkCollisions } from './collisions.ts'
import { resumeIfRisen } from './deaths.ts'
import { isEntranceReached } from './entrances.ts'
import { hasWalkedIn } from './opening.ts'
import { spaceFighters } from './spacing.ts'

// One frame of a fight. This is the hot path: it walks the containers as they are and makes no lists.

/** `objectType` of fighters that nobody has to stop for. */
const SCENERY = 6
const TICK = 0.1
/** Share of the screen after which the camera sets out for the world boss's second stage. */
const SECOND_STAGE_FROM = 0.3

export function update(game: Game, frameTime: number): void {
  // Scaled once here, so a rate of 0.2 slows movement, cooldowns and clocks alike: a frame of 0.05
  // s counts as 0.01 s.
  const dt = frameTime * Global.rate
  const scene = game._scene
  // Runs before the check below, so the scene itself goes on while the fight is paused.
  scene.update(dt)
  if (!SceneModel.running || Global.pause || GuideMgr.pause) return

  SkillCDMgr.update(dt)
  countDownToWave(game, dt)
  game._skillcell.update(dt)
  game._skillcell2?.update(dt)
  game._eskillcell?.update(dt)
  // Read before anything moves: a camera lock or a start that changes later in this frame affects
  // following from the next one.
  const mayFollow = !game._lockcamera && !SceneModel.starting
  game.hud.update(dt)
  resumeIfRisen(game)
  measureFronts(game)
  spaceFighters(scene, dt)
  // Needs the fresh `front2`, so it must come after the fronts are measured. The one answer then
  // serves both to hold the heroes and to start the boss's show.
  const entranceReached = isEntranceReached(game)

  game._allplayer.update(dt)
  const leader = advanceHeroes(game, dt, entranceReached)
  for (const node of scene.right.children) if (isFighter(node) && node.valid) node.update(dt)
  advanceSkills(game, scene.bottom, dt)
  advanceSkills(game, scene.hub, dt)
  if (game.bossProPass) game.updateBossPro()
  if (entranceReached) game.showBossShow()

  if (leader && SceneModel.starting) walkIn(game, leader)
  if (game._isMove) game._moveDis += scene.speed * dt
  steerCamera(game, mayFollow ? leader : undefined)
  runClocks(game, dt)
}

function countDownToWave(game: Game, dt: number): void {
  // Zero means that no countdown is running. The step that crosses it calls `checkNext` at most
  // once, as later frames return here; setting `timeModel` to 0 elsewhere cancels the wave.
  if (SceneModel.timeModel <= 0) return
  SceneModel.timeModel -= dt
  if (SceneModel.timeModel <= 0 && SceneModel.round < game._waves.length) game.checkNext()
}

const holdsLine = (node: Node): node is RoleBase => isStanding(node) && node.objectType !== SCENERY

/** Every fighter reads the front lines, so that none has to search the containers itself. */
function measureFronts({ _scene: scene }: Game): void {
  // Each front starts at its far extreme, which it keeps if nobody on that side holds the line.
  // Own team 1 pushes `front2` to the right; any other own team pulls `front3` to the left.
  SceneModel.front1 = NO_FRONT
  SceneModel.front2 = -NO_FRONT
  SceneModel.front3 = NO_FRONT
  SceneModel.fornt1High = undefined
  for (const node of scene.left.children) {
    if (!holdsLine(node)) continue
    const half = node.halfWidth
    if (node.teamTag === 1) SceneModel.front2 = Math.max(SceneModel.front2, node.x + half)
    else SceneModel.front3 = Math.min(SceneModel.front3, node.x - half)
  }
  for (const node of scene.right.children) {
    // Only a strictly nearer enemy replaces the front, so the height kept always belongs to the
    // one that set it.
    if (!holdsLine(node) || node.x - node.halfWidth >= SceneModel.front1) continue
    SceneModel.front1 = node.x - node.halfWidth
    SceneModel.fornt1High = node.high
  }
  // The flag lets this fire once until it is reset. With fronts at 840 and 340 the gap is 500,
  // near enough on a stage 1200 wide, where the limit is 600.
  if (!SceneModel.enemycome && SceneModel.front1 - SceneModel.front2 < stage.width / 2) {
    SceneModel.enemycome = true
    FightGuideMgr.trigger(LessonTrigger.ENEMIES_NEAR)
  }
}

/** Answers the hero in front. `hold` keeps all of them where they are. */
function advanceHeroes(game: Game, dt: number, hold: boolean): RoleBase | undefined {
  let leader: RoleBase | undefined
  for (const node of game._scene.left.children) {
    if (!isFighter(node) || !node.valid) continue
    node.update(dt)
    // Checked after the update, in which a hero may fall; one who no longer stands can neither
    // lead nor be held.
    if (!isStanding(node)) continue
    if (!leader || node.x > leader.x) leader = node
    if (!hold) continue
    node.idle()
    node.locked = true
  }
  return leader
}

function advanceSkills(game: Game, container: Node, dt: number): void {
  for (const node of container.children) {
    if (!(node instanceof SkillBase) || !node.valid) continue
    node.update(dt)
    const isGuided = GuideMgr.guideskill > 0 && sameId(node.data?.skillID, GuideMgr.guideskill)
    // `valid` is asked again because the update may have ended the skill, and the camera must not
    // turn to a node that is gone.
    if (isGuided && node.valid && node.x >= game._scene.cameraX) game.lookAt(node)
  }
}

function walkIn(game: Game, leader: RoleBase): void {
  if (game._worldbosssecond && leader.x >= SECOND_STAGE_FROM * stage.width) {
    game.showSecondWorldBoss()
    game._isMove = true
  }
  if (hasWalkedIn(leader.x)) game.showStart()
}

/** Each clock ticks at most once a frame; what is left over counts for the next. */
function runClocks(game: Game, dt: number): void {
  // Once the result is being prepared, the countdown must not run on and decide the fight again.
  if (!SceneModel.running || SceneModel.readyResult || SceneModel.ending || SceneModel.starting) return
  game._checktime += dt
  if (game._checktime > TICK) {
    // Subtracting keeps the remainder: 0.08 plus a step of 0.05 gives 0.13, one tick, and 0.03
    // carried over.
    game._checktime -= TICK
    game.hud.powers.tick()
    checkCollisions()
  }
  game._updatetime += dt
  if (game._updatetime < 1) return
  // The step from 1 to 0 still reaches `updateTime`, which declares the loss; a clock already at 0
  // is left alone.
  if (game._gametime > 0) {
    game._gametime--
    game.updateTime()
  }
  game.updateSecondHurt?.()
  // Overwritten only after `updateSecondHurt` has run, which can therefore still compare with the
  // second before.
  game._prevhurt = game._allhurt
  game._updatetime--
}
