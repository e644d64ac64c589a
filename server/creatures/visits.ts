import { MINUTE_MS } from '#koru/utils/time.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { campBonus, POINTS } from '#modules/creatur/gathering/rules.ts'
import { aptitudeSum } from '#modules/creatur/rules.ts'
import { ensure, isBot, type Player, pick } from '#server/kit.ts'
import { int } from '#utils/num.ts'
import { beginGathering, type Deposit, finishGatherings, type Home, stationedOf } from './homes.ts'
import { botsAround, creaturesOf, type Role } from './owners.ts'

// Nothing runs between requests: what time has done to a home happens when somebody looks at it.

/** How often made-up players send a creature, and how many of theirs work in a home at once. */
const BOTS = {
  atHome: { intervalMs: MINUTE_MS, most: 2 },
  visiting: { intervalMs: 3 * MINUTE_MS, most: 1 },
}
/** They take their time, so that there is time to rob them. */
const BOT_SLOWNESS = 3
/** They would rather rob than take a free ore. */
const ROBBERY_WEIGHT = 3

export function ownerOf({ turn, sId }: Player, uId: number): Role {
  const owner = turn.role(uId)
  ensure(owner?.sId === sId, '找不到这位玩家的仙圃')
  return owner
}

/** A home as it is now, to be changed. A new one has an ore on every point. */
export function openHome(player: Player, owner: Role): Home {
  const { uId } = owner
  const { now } = player
  const homes = player.editWorld('homes')
  const growthMs = int(DBMgr.setting('PARADISE_TIME'))
  homes[uId] ??= { owner: uId, ores: {}, grownTime: 0, nextBotTime: isBot(uId) ? now : now + BOTS.visiting.intervalMs }
  const home = homes[uId]
  finishGatherings(player, home)
  const due = Math.floor((now - home.grownTime) / growthMs)
  if (due > 0) home.grownTime = now
  for (const point of POINTS.filter(one => !home.ores[one]).slice(0, due)) home.ores[point] = newDeposit(owner)
  return home
}

/** The same for a home that is shown, which is when made-up players act: an absent player is not robbed by them. */
export function visitHome(player: Player, owner: Role): Home {
  const home = openHome(player, owner)
  const isWatched = isBot(owner.uId) || owner.uId === player.uId
  if (isWatched && player.now >= home.nextBotTime) sendBot(player, home, owner)
  return home
}

export function newDeposit(owner: Role): Deposit {
  const stationed = stationedOf(owner)
  const ores = Object.values(DBMgr.data.CreaturCollectingDB)
  const { id } = pick(ores, ({ weight, group }) => weight * (100 + campBonus('PROBABILITY', stationed, group)))
  return { oreId: id, x: 0 }
}

function sendBot(player: Player, home: Home, owner: Role): void {
  const { intervalMs, most } = isBot(owner.uId) ? BOTS.atHome : BOTS.visiting
  home.nextBotTime = player.now + intervalMs
  const deposits = Object.values(home.ores)
  const working = deposits.flatMap(({ gathering }) => (gathering && isBot(gathering.uId) ? gathering.creature.id : []))
  if (working.length >= most) return

  const role = isBot(owner.uId) ? owner : pick(botsAround(player))
  const creature = pick(creaturesOf(role).filter(({ id }) => !working.includes(id)))
  const mayTake = ({ gathering }: Deposit) => {
    if (!gathering) return true
    const isRival = !isBot(gathering.uId) && (role === owner || gathering.uId === owner.uId)
    return isRival && aptitudeSum(creature) >= aptitudeSum(gathering.creature)
  }
  const targets = deposits.filter(mayTake)
  if (!targets.length) return
  const target = pick(targets, ({ gathering }) => (gathering ? ROBBERY_WEIGHT : 1))
  beginGathering(player, home, target, { role, creature, slowness: target.gathering ? 1 : BOT_SLOWNESS })
}
