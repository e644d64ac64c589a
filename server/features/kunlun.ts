/*
 * Lets a team of three climb a chain of tollgates, with each hero's wounds carried from one fight
 * to the next. All state lies in `notes.kunlun`; an open fight also has a ticket that 14106 writes
 * and 14107 ends. A gate is passed either by a won fight or, in 14112, by power alone, and both
 * ways go through `passGate`. When all heroes of a run are down the run ends but their wounds
 * stay, until a reset heals them and sets the climb back. Rankings count only gates that were
 * fought for.
 */
import type { ShownTeam } from '#common/ranking/shownTeam.ts'
import { Feature } from '#enums/Feature.ts'
import { ItemEnums } from '#enums/ItemEnums.ts'
import { TeamEnums } from '#enums/TeamEnums.ts'
import { AttMgr } from '#managers/AttMgr.ts'
import type { ById } from '#model/LoginSnapshot.ts'
import type { KunlunHero } from '#modules/xunxian/messages.ts'
import * as rules from '#modules/xunxian/rules.ts'
import { type Role, shownTeam } from '#server/bosses/standings.ts'
import {
  amount,
  asPlayer,
  beginFight,
  defineFeature,
  endFight,
  ensure,
  ensureUnlocked,
  entries,
  flag,
  Goal,
  grant,
  infoOf,
  isBot,
  optional,
  type Player,
  powerOf,
  progress,
  Ret,
  ranking,
  seeded,
  strengthOf,
  teamHeroes,
  whole,
} from '#server/kit.ts'

declare module '#server/types.ts' {
  interface Notes {
    kunlun: {
      /** The last tollgate passed, the highest ever, and the highest by the last game day. */
      tollgateId: number
      maxPoint: number
      yesterdayMaxPoint: number
      /**
       * Id of the last gate whose first reward was claimed. Claims go upwards, so a single id is
       * enough to tell what is still open.
       */
      receivedReward: number
      /** The three heroes of the run under way; none between two runs. */
      heroes: number[]
      /** Hero -> share of his health that he has left. Who isn't listed is unhurt. */
      health: ById<number>
      resetsLeft: number
      /**
       * Set when a gate without a successor is passed, and cleared when 14114 pays the reward.
       */
      hasSummitReward: boolean
      /** The highest tollgate that was fought for, and the team of that day. */
      best?: { tollgateId: number; team: ShownTeam }
    }
  }
  interface Fights {
    /**
     * The heroes who have tried this gate under the ticket. Only their reported health is accepted
     * when the fight ends.
     */
    kunlun: { tollgateId: number; heroes: number[] }
  }
}

const TEAM = TeamEnums.PVE_KUNLUN
const TEAM_SIZE = 3
const RESETS_A_DAY = 3
const SUMMIT_REWARD = { [ItemEnums.CHANGSHENGYU]: 3000, [ItemEnums.GOLD]: 1000 }
const Badge = { FIRST_REWARD: 122, RESET: 123, SUMMIT: 155 } as const
/** Tollgates that the strongest made-up player has passed, and how far ahead a traveller stands. */
const [BOTS_TOP, AHEAD] = [70, 6]
const GROWN = { tollgateId: 213, receivedReward: 110 }

const runOf = ({ notes }: Player) => notes.kunlun
const stageOf = (tollgateId: number) => rules.tollgateOf(tollgateId)?.copy ?? 0
/**
 * A hero who isn't listed gives undefined, which is not 0, so the unhurt count as standing.
 */
const isDown = ({ notes }: Player, hero: number) => notes.kunlun.health[hero] === 0
/**
 * During a run its own heroes count, so a change to the saved team has no effect until the run is
 * over.
 */
const teamOf = (player: Player) =>
  runOf(player).heroes.length ? runOf(player).heroes : teamHeroes(player.record, TEAM)
const maxHealthOf = (player: Player, hero: number) =>
  asPlayer(player.record, () => Math.round(AttMgr.myHerePanelAtt(hero, 'hp')))

function progressOf(player: Player) {
  const { tollgateId, receivedReward } = runOf(player)
  return { tollgateId, stageId: stageOf(tollgateId), receivedReward }
}

function heroesOf(player: Player): ById<KunlunHero> {
  const { health } = runOf(player)
  // Heroes outside the team are listed too if they have a health entry. The keys must become
  // numbers, or a hero in both sources would appear twice.
  const listed = new Set([...teamOf(player), ...Object.keys(health).map(Number)])
  return Object.fromEntries(
    [...listed].map(hero => {
      const totalHp = maxHealthOf(player, hero)
      // Rounded up, so that a living hero never shows 0: a share of 0.0001 of 5000 is 0.5 and is
      // shown as 1.
      const extraHp = Math.ceil(totalHp * (health[hero] ?? 1))
      return [hero, { extraHp, totalHp, fightValue: powerOf(player.record, [hero]) }]
    }),
  )
}

/** Somebody who is a little further up, and another one from time to time. */
function traveller(player: Player) {
  const place = rules.placeOf(runOf(player).tollgateId)
  const others = player.turn.roles(player.sId).filter(role => role.uId !== player.uId)
  // Only the first six of those ahead are candidates, in the order in which the turn lists them.
  const ahead = others.filter(role => placeOf(role) > place).slice(0, AHEAD)
  // The seed is made of player and place, so the choice stays the same while he stands still and
  // the candidates don't change. With nobody ahead the index finds nothing, and the reply has an
  // empty name and model 0.
  const met = ahead[Math.floor(seeded(player.uId + place)() * ahead.length)]
  return { userName: met ? infoOf(met).baseInfo.name : '', userModel: (met && teamHeroes(met, TEAM)[0]) ?? 0 }
}

const runState = (player: Player) => ({
  kunlunInfo: progressOf(player),
  kunLunHeroMap: heroesOf(player),
  fightState: runOf(player).heroes.length ? 1 : 0,
  refreshNum: runOf(player).resetsLeft,
})

/** The tollgate to pass next. */
function nextGate(player: Player): rules.Tollgate {
  ensureUnlocked(player, Feature.KUNLUN)
  // Follows the link of the last gate passed. If that leads to no row, the request is refused.
  const next = rules.tollgateOf(rules.tollgateOf(runOf(player).tollgateId)?.postpositionId ?? 0)
  ensure(next, '已登临昆仑之巅')
  return next
}

/** The run begins with its first fight, or with a tollgate that lets a hero pass. From then on its heroes stay. */
function joinRun(player: Player, hero: number): void {
  const team = teamOf(player)
  ensure(team.length === TEAM_SIZE && team.includes(hero), '该英雄不在登仙队伍中')
  ensure(!isDown(player, hero), '该英雄已力竭')
  // A copy, so that the run doesn't share its array with the team it was taken from.
  runOf(player).heroes = [...team]
}

/**
 * Books a gate as passed and returns what it paid. Callers must have settled that the gate is the
 * next one and is won, as nothing is checked here.
 */
function passGate(player: Player, gate: rules.Tollgate) {
  const run = runOf(player)
  run.tollgateId = gate.id
  run.maxPoint = Math.max(run.maxPoint, gate.id)
  // The last gate has no successor. `||=` keeps a reward that still waits to be claimed.
  run.hasSummitReward ||= !gate.postpositionId
  progress(player, Goal.KUNLUN_FIGHT)
  return grant(player, gate.normalReward).rewardMap
}

function noteBest(player: Player, tollgateId: number): void {
  const run = runOf(player)
  // An equal gate doesn't replace the entry, so the team that got there first stays on show.
  if (tollgateId <= (run.best?.tollgateId ?? rules.FOOT)) return
  run.best = { tollgateId, team: shownTeam(player.record, TEAM, run.heroes) }
}

/** By tollgates that were fought for; made-up players have got as far as they are strong. */
function placeOf(role: Role): number {
  // A strength of 0.5 gives place 35, half of `BOTS_TOP`.
  if (isBot(role.uId)) return Math.ceil(strengthOf(role.uId) * BOTS_TOP)
  return rules.placeOf(role.notes.kunlun.best?.tollgateId ?? rules.FOOT)
}

/**
 * The way back from a place to a gate id, needed for made-up players, for whom only a place is
 * worked out. A place without a gate gives the foot.
 */
const tollgateAt = (place: number) => rules.tollgates().find(({ id }) => rules.placeOf(id) === place)?.id ?? rules.FOOT

const nextFirstReward = (player: Player) => {
  const { receivedReward, maxPoint } = runOf(player)
  // One gate per claim: with 110 received and 213 as the highest, it is the first listed gate
  // above 110 and not above 213.
  return rules.firstRewardGates().find(({ id }) => id > receivedReward && id <= maxPoint)
}

/**
 * `pass` follows from where the player stands, `hasReward` from the flag, so after the claim they
 * are 1 and 0.
 */
const summitState = ({ notes: { kunlun } }: Player) => ({
  pass: rules.tollgateOf(kunlun.tollgateId)?.postpositionId ? 0 : 1,
  hasReward: kunlun.hasSummitReward ? 1 : 0,
})

export default defineFeature({
  notes: {
    kunlun: {
      tollgateId: rules.FOOT,
      maxPoint: rules.FOOT,
      yesterdayMaxPoint: rules.FOOT,
      receivedReward: rules.FOOT,
      heroes: [],
      health: {},
      resetsLeft: 0,
      hasSummitReward: false,
    },
  },

  messages: {
    14105(player) {
      const { maxPoint, yesterdayMaxPoint } = runOf(player)
      return { ...runState(player), ...traveller(player), maxPoint, yesterdayMaxPoint }
    },

    /** One of these for each hero who tries; a fight that is left without a result costs nothing. */
    14106(player, ask) {
      const [gate, hero] = [nextGate(player), whole(ask.heroId)]
      // The client has to name the gate that the server holds to be next, otherwise its view is
      // out of date.
      ensure(gate.id === whole(ask.tollgateId), '该关卡已变化', Ret.BAD_FIGHT)
      joinRun(player, hero)
      const earlier = player.notes.fights?.kunlun?.ticket
      // A ticket for the same gate passes its heroes on: if hero 1 has tried and hero 2 follows,
      // the new ticket lists both, and 14107 takes the health of both. A ticket for another gate
      // adds nobody.
      const heroes = earlier?.tollgateId === gate.id ? earlier.heroes : []
      beginFight(player, 'kunlun', { tollgateId: gate.id, heroes: [...new Set([...heroes, hero])] })
      return { itemNumMap: player.itemNumMap }
    },

    14107(player, ask) {
      const { tollgateId, heroes } = endFight(player, 'kunlun')
      const [run, gate] = [runOf(player), nextGate(player)]
      ensure(gate.id === tollgateId && whole(ask.tollgateId) === tollgateId, '该关卡已变化', Ret.BAD_FIGHT)
      for (const [hero, left] of entries(ask.heroHpMap, amount, TEAM_SIZE)) {
        // Reported hit points become a share of the maximum: 2500 of 10000 is stored as 0.25. The
        // share is capped at 1, and the inner `Math.max` prevents a division by zero. Heroes who
        // aren't on the ticket are ignored.
        if (heroes.includes(hero)) run.health[hero] = Math.min(1, left / Math.max(1, maxHealthOf(player, hero)))
      }
      // A hero may fall in his victory.
      const hasWon = flag(ask.isWin)
      // Must come before the run is emptied below, because the team to show is built from
      // `run.heroes`.
      if (hasWon) noteBest(player, gate.id)
      // With the last hero down the next fight may start with another team, but the wounds stay,
      // so the fallen can't join it.
      if (run.heroes.every(hero => isDown(player, hero))) run.heroes = []
      return { rewardMap: hasWon ? passGate(player, gate) : null }
    },

    14108(player) {
      const run = runOf(player)
      // A reset is refused at the foot, where there is nothing to go back from, and at the last
      // gate.
      ensure(run.tollgateId !== rules.FOOT && rules.tollgateOf(run.tollgateId)?.postpositionId, '当前无法重置')
      ensure(run.resetsLeft > 0, '今日重置次数已用完')
      // Taken before anything changes, because the reset reward depends on the stage reached until
      // now.
      const info = progressOf(player)
      const kept = rules.stagesKept(info)
      run.resetsLeft--
      // With 2 stages kept the id is 200 plus `TOLLGATES_PER_STAGE`; with none kept the climb
      // starts at the foot.
      run.tollgateId = kept ? 100 * kept + rules.TOLLGATES_PER_STAGE : rules.FOOT
      run.heroes = []
      run.health = {}
      // An open ticket belongs to the run that ends here, so it goes too.
      delete player.notes.fights?.kunlun
      const { rewardMap, shareResult } = grant(player, rules.resetRewardOf(info.stageId))
      return { ...runState(player), rewardMap, shareResult }
    },

    14109: player => ({ kunlunInfo: progressOf(player), ...traveller(player) }),

    14110(player) {
      const gate = nextFirstReward(player)
      ensure(gate, '没有可领取的奖励')
      runOf(player).receivedReward = gate.id
      const { rewardMap, shareResult } = grant(player, gate.firstReward)
      return { kunlunInfo: progressOf(player), rewardMap, shareResult }
    },

    14111(player, ask) {
      const { best } = runOf(player)
      const { rankList, userRank } = ranking(player, placeOf, whole(ask.minRank), whole(ask.maxRank))
      const entries = rankList.flatMap(entry => {
        const role = player.turn.role(entry.uId)
        if (!role) return []
        // Whoever has no fought gate on record is shown with his present team.
        const fightInfo = role.notes.kunlun.best?.team ?? shownTeam(role, TEAM)
        return { ...entry, tollgateId: tollgateAt(placeOf(role)), fightInfo }
      })
      return { rankList: entries, userRank, tollgateId: best?.tollgateId ?? rules.FOOT, fightInfo: best?.team ?? null }
    },

    14112(player, ask) {
      // With a gate named, just that one is passed, even a boss gate. Without one the loop climbs
      // as far as the power reaches and stops before the next boss gate.
      const [hero, named] = [whole(ask.heroId), optional(ask.tollgateId, whole)]
      const power = powerOf(player.record, [hero])
      const rewards: ById<number> = {}
      joinRun(player, hero)
      for (
        let gate: rules.Tollgate | undefined = nextGate(player);
        gate;
        gate = rules.tollgateOf(gate.postpositionId)
      ) {
        if (!rules.outmatches(power, gate) || (!named && rules.isBossGate(gate))) break
        ensure(!named || named === gate.id, '该关卡已变化', Ret.BAD_FIGHT)
        // Rewards of all gates passed are added up per item, as the reply holds one map for the
        // whole climb.
        for (const [item, count] of Object.entries(passGate(player, gate))) rewards[item] = (rewards[item] ?? 0) + count
        if (named) break
      }
      ensure(Object.keys(rewards).length, '战力不足，请亲自挑战', Ret.MUST_FIGHT)
      // `fightState` can be the constant 1, because `joinRun` has filled the run's heroes above.
      return { kunlunInfo: progressOf(player), rewardMap: rewards, fightState: 1, ...traveller(player) }
    },

    14113: summitState,
    14114(player) {
      const run = runOf(player)
      ensure(run.hasSummitReward, '没有可领取的奖励')
      run.hasSummitReward = false
      const { rewardMap, shareResult } = grant(player, SUMMIT_REWARD)
      return { ...summitState(player), rewardMap, shareResult }
    },
  },

  newDay(player) {
    const run = runOf(player)
    run.yesterdayMaxPoint = run.maxPoint
    run.resetsLeft = RESETS_A_DAY
    // At the foot there is no stage that a reset could begin anew.
    if (!run.heroes.length && run.tollgateId === rules.FOOT) run.health = {}
  },

  badges(player) {
    const { tollgateId, resetsLeft, heroes, health } = runOf(player)
    // Wounds without a run mean that the last team has fallen, which is when a reset is worth a
    // hint.
    const hasLost = !heroes.length && Object.keys(health).length > 0
    return {
      [Badge.FIRST_REWARD]: nextFirstReward(player) !== undefined,
      [Badge.RESET]: hasLost && resetsLeft > 0 && tollgateId !== rules.FOOT,
      [Badge.SUMMIT]: runOf(player).hasSummitReward,
    }
  },

  exhausted: { [Goal.KUNLUN_FIGHT]: player => !rules.tollgateOf(runOf(player).tollgateId)?.postpositionId },
  conditions: { 16: player => runOf(player).tollgateId },

  grow(player) {
    const { teamMap, mainHeroList = [], activeGubaoMap } = player.info
    const [gubaoId = 0] = Object.keys(activeGubaoMap).map(Number)
    const heroes = { teamHeroIdList: mainHeroList.join(','), leaderHeroId: mainHeroList[0] ?? 0 }
    teamMap[TEAM] = { teamType: TEAM, ...heroes, gubaoId, creaturId: 0 }
    // The grown player stands at 213, was at 211 the day before, and has first rewards up to 110,
    // so those of later gates are left to claim.
    Object.assign(runOf(player), {
      ...{ tollgateId: GROWN.tollgateId, maxPoint: GROWN.tollgateId, yesterdayMaxPoint: GROWN.tollgateId - 2 },
      receivedReward: GROWN.receivedReward,
    })
  },
})
