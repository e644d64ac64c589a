import { SktBase } from '#common/SktBase.ts'
import { type Skeleton, tween } from '#engine'
import { ActEnums } from '#enums/ActEnums.ts'
import { askOrFail } from '#koru/net/askOrFail.ts'
import { RedMgr } from '#managers/RedMgr.ts'
import type { ById } from '#model/LoginSnapshot.ts'
import type { Answer } from '#types'
import type { KunlunAsImmortal } from '../KunlunAsImmortal.ts'
import { KunlunModel } from '../KunlunModel.ts'
import { TOLLGATES_PER_STAGE, tollgateOf } from '../rules.ts'
import { endSprint, stopHere } from './automatic.ts'
import { REACH } from './geometry.ts'
import { FAR_LAYERS, farStep, TILES } from './ground.ts'
import { showHint, showReset, showStart } from './refresh.ts'
import { moveStrip, pairsOf } from './rewards.ts'

// The hero walks up to the next guard and strikes. A strong one sends him flying, and while the ascent goes on by itself
// runs past as many as he can. Otherwise the duel follows.

const WALK_SECONDS = { plain: 1.6, sprint: 0.8 }
const DUEL_DELAY_SECONDS = 0.5
/** The hit lands as on a figure of this size. */
const MEASURE = 1001
const FLIGHT = { degrees: 120, straightUp: 90, distance: 1000 }

const firstHero = (screen: KunlunAsImmortal) => screen._battlist[0] ?? ''

export function roleAnim(screen: KunlunAsImmortal, done: () => void): void {
  const hero = firstHero(screen)
  if (KunlunModel.isAuto && KunlunModel.isSeckill(hero)) pass(screen, undefined, () => walk(screen, done))
  else walk(screen, done)
}

/** Asks to pass without a fight. Refused or lost, the request ends the walk, and an ascent that goes on by itself. */
function pass(
  screen: KunlunAsImmortal,
  gate: number | undefined,
  passed: (rewards: ById<number> | null) => void,
): void {
  const stop = () => {
    if (!screen.valid) return
    screen.showNode()
    stopHere(screen)
    screen.initAutoBtn()
  }
  askOrFail<[Answer<14112>]>(
    answered => KunlunModel.sendKunlunSeckill(firstHero(screen), gate, answered),
    ({ rewardMap }) => {
      if (!screen.valid) return
      showHint(screen)
      passed(rewardMap)
    },
    stop,
  )
}

function walk(screen: KunlunAsImmortal, done: () => void): void {
  const { hero, isSprint } = { hero: screen.hero, isSprint: KunlunModel.isSprint }
  const guard = guardAhead(screen)
  screen._roleCallFun?.()
  screen._roleCallFun = undefined
  if (!guard) return
  const seconds = isSprint ? WALK_SECONDS.sprint : WALK_SECONDS.plain
  const way = { x: guard.node.x - REACH.x - hero.node.x, y: guard.node.y - REACH.y - hero.node.y }
  hero.need('chongchi').active = isSprint
  hero.setAnimation(0, ActEnums.MOVE, true)
  // The layers first: when the hero arrives, they have arrived too, and may be put elsewhere.
  for (const layer of [screen.path, ...TILES.map(name => screen.need(name))]) {
    tween(layer).by(seconds, { x: -way.x, y: -way.y }).start()
  }
  for (const name of FAR_LAYERS) tween(screen.need(name)).by(seconds, farStep).start()
  tween(hero.node)
    .by(seconds, way)
    .call(() => arrive(screen, done))
    .start()
  if (KunlunModel.getisBoss(KunlunModel.nextId)) screen.node.add(SktBase.create('effect/QiangDiLaiXi'))
  moveStrip(screen, seconds)
}

const guardAhead = (screen: KunlunAsImmortal): Skeleton | undefined => screen.guards[screen.robotIndex - 1]

function arrive(screen: KunlunAsImmortal, done: () => void): void {
  const { newKunlunInfo, kunlunInfo } = KunlunModel
  if (!kunlunInfo) return
  // At the foot of the path it was hidden.
  screen.need('strip/arrow').active = true
  if (newKunlunInfo && newKunlunInfo.tollgateId >= kunlunInfo.tollgateId) {
    runPast(screen, done)
    return
  }
  const { hero } = screen
  screen.awaitsStrike = true
  duelAfter.set(screen, done)
  hero.setCompleteListener(() => {
    hero.setCompleteListener()
    hero.setAnimation(0, ActEnums.IDLE, true)
  })
  hero.setAnimation(0, KunlunModel.atkAnimName(firstHero(screen)) || ActEnums.ATK)
}

/** What follows the blow if the guard stands it. */
const duelAfter = new WeakMap<KunlunAsImmortal, () => void>()

/** The first event of the attack is the blow. */
export function hearStrike(screen: KunlunAsImmortal): void {
  screen.hero.setEventListener(({ animation }) => {
    if (!screen.awaitsStrike || !animation.name.startsWith('atk')) return
    screen.awaitsStrike = false
    strike(screen)
  })
}

function strike(screen: KunlunAsImmortal): void {
  const [hero, guard] = [firstHero(screen), guardAhead(screen)]
  if (!guard) return
  KunlunModel.createHitEffect(hero, MEASURE, guard.node)
  screen.skill = KunlunModel.createAtk(hero, screen.hero.node)
  if (KunlunModel.isSeckill(hero)) pass(screen, KunlunModel.nextId, rewards => knockOut(screen, guard, rewards))
  else screen.scheduleOnce(() => duelAfter.get(screen)?.(), DUEL_DELAY_SECONDS)
}

function knockOut(screen: KunlunAsImmortal, guard: Skeleton, rewards: ById<number> | null): void {
  beat(guard, FLIGHT.degrees)
  screen._isClick = true
  redraw(screen)
  showStart(screen)
  if (rewards) screen.rewardEffect(rewards)
  screen.initAutoBtn()
}

function beat(guard: Skeleton, degrees: number): void {
  guard.setAnimation(0, ActEnums.STUN, true)
  KunlunModel.flyAction(guard.node, degrees, FLIGHT.distance)
}

function redraw(screen: KunlunAsImmortal): void {
  showReset(screen)
  RedMgr.updateRed(RedMgr.KUNLUNFIRSTREWARD)
  screen.initRolePos()
  screen.initBgPos()
  screen.initFirstReward()
}

/** One tollgate of those that the server has let the hero pass already. */
function runPast(screen: KunlunAsImmortal, done: () => void): void {
  const { kunlunInfo, newKunlunInfo, nextId } = KunlunModel
  const guard = guardAhead(screen)
  if (!kunlunInfo || !newKunlunInfo || !nextId || !guard) return
  kunlunInfo.tollgateId = nextId
  if (nextId % TOLLGATES_PER_STAGE === 1) kunlunInfo.stageId++
  beat(guard, FLIGHT.straightUp)
  redraw(screen)
  KunlunModel.autoSuccessCount++
  // The total counts the server's whole answer; the cells only fly.
  screen.rewardEffect(pairsOf(tollgateOf(nextId)?.normalReward ?? []))
  if (newKunlunInfo.tollgateId > nextId) {
    screen.scheduleOnce(() => walk(screen, done), 0.001)
    return
  }
  screen.hero.setAnimation(0, ActEnums.IDLE, true)
  screen.hero.need('chongchi').active = false
  KunlunModel.newKunlunInfo = undefined
  KunlunModel.isSprint = false
  endSprint(screen)
}
