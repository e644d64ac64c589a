/*
 * Plays a short rush of the heroes before the rewards of a quick battle are shown. fastFight keeps
 * the reply on the strip and either shows it at once or has startFast begin the run; stopFast,
 * called by a timer, undoes the run and shows the reply. `_fast` is true in between and guards
 * both ends against a second call.
 */
import { SktBase } from '#common/SktBase.ts'
import { Blocker, Node, stage, tween, Z_MAX } from '#engine'
import { UIEnums } from '#enums/UIEnums.ts'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import type { QuickBattleReply } from '#modules/mainpanel/idleIncome.ts'
import type { RoleBase } from '#scene/RoleBase.ts'
import type { HangUp } from '#src/HangUp.ts'
import { CloudSpeed, heroesOf, livingMonsters, setPace, walkOn } from './march.ts'
import { Pace } from './StripState.ts'
import { Sound } from './sounds.ts'

const RUN_MS = 3000
const Z = { behind: -1, inFront: 999 }
/** How high above its feet a monster is hit, and how high and for how long it flies. */
const KNOCK = { hitY: 60, y: 500, seconds: 0.2 }

export function fastFight(strip: HangUp, skipsRun: boolean, reply: QuickBattleReply): void {
  // Stored before the choice, because both ways end in showRewards, which reads it from the strip.
  strip._fastreward = reply
  // Over the city there would be nothing to see of the run.
  if (skipsRun || !strip.isLive) showRewards(strip)
  else strip.startFast()
}

function showRewards({ _fastreward: reply }: HangUp): void {
  if (reply) UIMgr.dispatch(UIEnums.FASTREWARDS, 'FASTREWARD', reply)
}

export function startFast(strip: HangUp): void {
  if (strip._fast) return
  MsgMgr.emit('SOUND', Sound.FAST_RUN)
  // The ordinary rhythm of attacks and new monsters must not go on beneath the run.
  strip.cancelTimers('_atktime', '_createtime')
  strip._fast = true
  setPace(strip, Pace.FAST, CloudSpeed.FAST)
  for (const hero of heroesOf(strip)) {
    walkOn(hero)
    hero.skt.timeScale = Pace.FAST
  }
  // Kept in a list so that stopFast can remove them together. The blocker is among them, and left
  // behind it would keep covering the whole stage.
  strip.fastRunNodes = [
    addLoop(strip.field, 'kuaisuzhandou-beijing', Z.behind),
    addLoop(strip.content, 'kuaisuzhandou-chongci', Z.inFront),
    blockInput(),
  ]
  strip.startTimer('_fasttime', RUN_MS, strip.stopFast)
  strip._enemyalldie = false
  // Monsters that are still alive serve for the run; new ones are made only when there are none.
  if (!livingMonsters(strip).length) strip.createEnemy()
}

function addLoop(parent: Node, name: string, z: number): Node {
  const effect = parent.add(SktBase.create(`effect/${name}`, true, '', false))
  effect.z = z
  return effect
}

function blockInput(): Node {
  const blocker = stage.canvas.add(new Node('fastRunBlocker'))
  blocker.use(Blocker)
  blocker.resize(stage.width, stage.height)
  blocker.z = Z_MAX
  return blocker
}

/**
 * The life is set to zero and the death reported at once, while the node itself flies on for 0.2
 * seconds before it is destroyed.
 */
export function hitFly(strip: HangUp, monster: RoleBase): void {
  MsgMgr.emit('SOUND', Sound.KNOCK_AWAY)
  monster.vo.hanguplife = 0
  strip.content.add(SktBase.create('effect/kuaisuzhandou-shouji')).place(monster.x, monster.y + KNOCK.hitY)
  tween<Node>(monster)
    .to(KNOCK.seconds, { x: -stage.width, y: KNOCK.y })
    .call(() => monster.destroy())
    .start()
  strip.enemyDieHandler()
}

/**
 * Returns the pace and the heroes' animation speed to normal. The timer is cancelled in case the
 * run is ended before its time.
 */
export function stopFast(strip: HangUp): void {
  if (!strip._fast) return
  strip._fast = false
  strip.cancelTimers('_fasttime')
  MsgMgr.emit('SOUND', Sound.STRIP_MUSIC)
  setPace(strip, Pace.MARCH, CloudSpeed.BRISK)
  for (const hero of heroesOf(strip)) hero.skt.timeScale = 1
  // splice(0) empties the strip's list while handing over its nodes, so none is destroyed twice.
  for (const node of strip.fastRunNodes.splice(0)) node.destroy()
  showRewards(strip)
}
