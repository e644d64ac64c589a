/*
 * Runs ship voyages and the robberies made on them. A player's own ship is kept in
 * notes.escort.ship: null when there is none, with startTime 0 while it waits, and with real times
 * once it has set out. It is drawn or bought, sent out, and cleared when its owner collects what
 * is left. Other ships go by one signed number, a player's id when positive and a captain's key
 * when negative. A robbery takes two requests: the first marks the ship and opens a fight, the
 * second closes the fight and shares out the loot.
 */
import { Feature } from '#enums/Feature.ts'
import { ItemEnums } from '#enums/ItemEnums.ts'
import { TeamEnums } from '#enums/TeamEnums.ts'
import { HOUR_MS, MINUTE_MS, SECOND_MS } from '#koru/utils/time.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import type { Row } from '#model/db.ts'
import { EscortModel } from '#modules/escort/EscortModel.ts'
import {
  bestShipPrice,
  escortsPerDay,
  isBestShip,
  refreshPrice,
  robberiesPerDay,
  shipRows,
} from '#modules/escort/rules.ts'
import { hasTeams, teamPower } from '#server/contests/teams.ts'
import { type Attack, captainHeroes, captainPower, sendCaptains, shownCaptains } from '#server/escort/captains.ts'
import { addSupplies, settleSupplies, suppliesRanking } from '#server/escort/supplies.ts'
import {
  cargoOf,
  endAttack,
  isUnderWay,
  leftOf,
  letRaidersCome,
  lootShare,
  otherShips,
  ownShip,
  robberiesOf,
  setSail,
  shareOf,
} from '#server/escort/voyage.ts'
import {
  beginFight,
  botIds,
  Counter,
  defineFeature,
  endFight,
  ensure,
  ensureUnlocked,
  flag,
  Goal,
  grant,
  heroSheets,
  isUnlocked,
  type Player,
  pay,
  pickSome,
  progress,
  Ret,
  rivalTeam,
  robotSheet,
  row,
  teamHeroes,
  whole,
} from '#server/kit.ts'

declare module '#server/types.ts' {
  interface Fights {
    /** The target as the client names it, and when its ship set out. */
    escort: { target: number; startTime: number }
  }
}

const Badge = { ESCORTS: 81, ARRIVED: 82 } as const
/** The client's clock may be ahead by so much when it sees its ship come in. */
const ARRIVAL_TOLERANCE_MS = 3 * SECOND_MS
/** Beyond the fight's own time: loading, the opening, the result on its way. */
const ATTACK_MARGIN_SECONDS = 60
/** How likely each kind of ship is, the best one last. */
const CHANCES = [36, 28, 20, 12, 4]

const escorts = new Counter('escort.voyages', 'day')
const robberies = new Counter('escort.robberies', 'day')

/** A ship that can be robbed, whoever owns it. */
interface Target {
  /**
   * The kind of ship, which decides its cargo, its quality and how many robberies it can suffer.
   */
  row: Row<'EscortDB'>
  startTime: number
  endTime: number
  robberies: number
  /**
   * Holds other robbers off until its time is over. A mark that has run out may still be here, so
   * compare its time before relying on it.
   */
  attack: Attack | undefined
  /**
   * Undefined for a captain's ship, and the handlers below branch on that.
   */
  owner: Player | undefined
}

/**
 * Answers with a fresh object, so changes to it don't reach the stored ship. The arrival time is
 * not looked at here; sailingShip does that.
 */
function findShip(player: Player, target: number): Target | undefined {
  if (target < 0) {
    // The sign is dropped to get the key: a target of -3 reads captain 3 and row 3 of
    // EscortrobotDB, whose shipid gives the kind of ship.
    const ship = player.world.captains[-target]
    const kind = DBMgr.data.EscortDB[DBMgr.data.EscortrobotDB[-target]?.shipid ?? 0]
    return ship && kind && { ...ship, row: kind, attack: ship.attack, owner: undefined }
  }
  const owner = player.turn.player(target)
  // Only ships of the player's own game server can be found.
  const ship = owner?.sId === player.sId ? owner.notes.escort.ship : undefined
  const kind = DBMgr.data.EscortDB[ship?.id ?? 0]
  // A ship that still waits for its voyage has startTime 0 and is no target.
  if (!ship?.startTime || !kind) return undefined
  const { startTime, endTime, attack } = ship
  return { row: kind, startTime, endTime, robberies: robberiesOf(ship), attack, owner }
}

/** The ship that a request names, as long as it is under way. */
function sailingShip(player: Player, uId: unknown): Target & { id: number } {
  ensureUnlocked(player, Feature.ESCORT)
  // The low bound lets negative ids through, without which no captain could be named.
  const id = whole(uId, Number.MIN_SAFE_INTEGER)
  const ship = findShip(player, id)
  ensure(ship && ship.endTime > player.now, DBMgr.getLang(1895 /* 该仙船已经抵达，无法… */), Ret.OUT_OF_REACH)
  return { ...ship, id }
}

/**
 * Writes to the stored ship, since the target passed in is only a copy of its fields.
 */
function markAttack(player: Player, { id, owner }: Target & { id: number }, attack: Attack): void {
  const ship = owner ? owner.notes.escort.ship : player.editWorld('captains')[-id]
  if (ship) ship.attack = attack
}

/** The ship that waits for its next voyage, if one can begin now. */
function harbour(player: Player) {
  // May answer with no ship at all, which is the state before a first draw. The daily count is
  // only looked at here and is spent when the ship sets out.
  ensureUnlocked(player, Feature.ESCORT)
  const { ship } = player.notes.escort
  ensure(EscortModel.isOpenActivityTime(player.now), DBMgr.getLang(1890 /* 现在不是护送时间 */))
  ensure(!ship?.startTime, '云舟正在途中')
  ensure(escorts.left(player, escortsPerDay()) > 0, '今日护送次数已用完')
  return ship
}

/**
 * Replaces the whole record, so that no times, attacks or raids of an earlier ship are carried
 * into the next voyage.
 */
function chooseShip(player: Player, id: number, refreshNum: number) {
  const idle = { startTime: 0, endTime: 0, fairway: 0, attacks: [], raids: [] }
  player.notes.escort.ship = { id, refreshNum, ...idle }
  return { escort: ownShip(player) ?? {} }
}

export default defineFeature({
  notes: { escort: { ship: null, total: 0, records: [] }, escortWeeks: [] },
  world: { captains: {}, escortWeek: { begin: 0 } },
  messages: {
    14001(player) {
      ensureUnlocked(player, Feature.ESCORT)
      sendCaptains(player)
      return {
        robNum: robberies.used(player),
        escortNum: escorts.used(player),
        totalEscortNum: player.notes.escort.total,
        escort: ownShip(player),
        shipBaseInfoMap: otherShips(player),
        shipRobotMap: shownCaptains(player),
      }
    },

    // The first draw is free, and each further one has its price.
    14003(player) {
      const ship = harbour(player)
      ensure(!isBestShip(ship?.id), DBMgr.getLang(1950 /* 已经是最好的云舟了 */))
      // The price follows the draws already made: the first draw is free and stores 0, the second
      // costs refreshPrice(0) and stores 1, the third costs refreshPrice(1).
      if (ship) pay(player, [[ItemEnums.GOLD, refreshPrice(ship.refreshNum)]])
      // The weights go by position in shipRows and add up to 100, so the fifth row has 4 chances
      // in 100. A row beyond the list gets weight 0.
      const [drawn] = pickSome(shipRows(), 1, kind => CHANCES[shipRows().indexOf(kind)] ?? 0)
      return chooseShip(player, drawn?.id ?? 1, ship ? ship.refreshNum + 1 : 0)
    },

    14004(player) {
      const ship = harbour(player)
      ensure(!isBestShip(ship?.id), DBMgr.getLang(1950 /* 已经是最好的云舟了 */))
      pay(player, [[ItemEnums.GOLD, bestShipPrice()]])
      // The last row is the best ship, the same order that the chances rely on. Buying it leaves
      // the number of refreshes as it was.
      return chooseShip(player, shipRows().at(-1)?.id ?? 1, ship?.refreshNum ?? 0)
    },

    14005(player) {
      const ship = harbour(player)
      ensure(ship, DBMgr.getLang(1872 /* 请先选择一艘云舟 */))
      // Whoever has a total above 0 passes without having the team looked up.
      const hasGuards = player.notes.escort.total > 0 || hasTeams(player.record, [TeamEnums.TYPE21])
      ensure(hasGuards, DBMgr.getLang(1886 /* 请先布置好三名英雄的护… */))
      // Spent only after the other checks, so a refused request costs no voyage.
      const escortNum = escorts.use(player, escortsPerDay())
      setSail(player, ship)
      progress(player, Goal.ESCORT)
      return { escort: ownShip(player) ?? {}, escortNum }
    },

    14006: ({ notes }) => ({ recordList: notes.escort.records }),

    14007(player) {
      const { ship } = player.notes.escort
      // With the tolerance of 3000 ms, a ship due at 13000 can be collected from 10000 on.
      ensure(ship?.startTime && ship.endTime <= player.now + ARRIVAL_TOLERANCE_MS, '云舟尚未抵达')
      // Worked out before the ship is cleared. The share that is left also scales the supplies, so
      // robberies cost the owner both.
      const { share, items } = leftOf(ship)
      player.notes.escort.ship = null
      addSupplies(player, row('EscortDB', ship.id).quality, share)
      const recordList = ship.attacks.map(({ name, robRes, robPro }) => ({ name, robRes, robPro }))
      return { recordList, residueRewardMap: grant(player, items).rewardMap }
    },

    14008(player, ask) {
      const ship = sailingShip(player, ask.uId)
      return { robtime: ship.robberies, robRewardMap: cargoOf(ship.row, ship.startTime) }
    },

    14009(player, ask) {
      const { id, owner } = sailingShip(player, ask.uId)
      if (owner) {
        const heroes = teamHeroes(owner.record, TeamEnums.TYPE21)
        return { heroList: heroSheets(owner.record, heroes), fightValue: teamPower(owner.record, TeamEnums.TYPE21) }
      }
      // The id is negative here, as there is no owner, and the minus turns it back into the
      // captain's key.
      const captain = row('EscortrobotDB', -id)
      return { heroList: captainHeroes(captain).map(robotSheet), fightValue: captainPower(captain) }
    },

    14010(player, ask) {
      const ship = sailingShip(player, ask.uId)
      const { id, owner, attack, startTime } = ship
      ensure(id !== player.uId, '不能掠夺自己的云舟')
      ensure(ship.robberies < ship.row.robtime, '这艘云舟已经不能再掠夺了', Ret.OUT_OF_REACH)
      // A player's own mark doesn't stop him, so he can start again after a fight that he never
      // finished.
      const isTaken = attack && attack.by !== player.uId && attack.until > player.now
      ensure(!isTaken, '有人正在拦截这艘云舟，请稍后再来', Ret.OUT_OF_REACH)
      // The attempt is spent at the start, whether the fight is won, lost or abandoned.
      robberies.use(player, robberiesPerDay())
      // With a loc of 120 the ship stays marked for 180 seconds.
      const seconds = (ship.row.loc ?? 0) + ATTACK_MARGIN_SECONDS
      markAttack(player, ship, { by: player.uId, until: player.now + seconds * SECOND_MS })
      // The start time goes along to tell this voyage from a later one of the same owner when the
      // fight ends.
      beginFight(player, 'escort', { target: id, startTime })
      if (owner) return rivalTeam(owner.record, TeamEnums.TYPE21)
      const heroes = captainHeroes(row('EscortrobotDB', -id)).map(robotSheet)
      return { ermMap: Object.fromEntries(heroes.map(hero => [hero.heroId, hero])), creaturAttr: {} }
    },

    14011(player, ask) {
      const { target, startTime } = endFight(player, 'escort')
      const win = flag(ask.isWin)
      // Looked up without regard to arrival: a ship past its end time that is still stored with
      // the same start time counts as the one attacked.
      const ship = findShip(player, target)
      // It has come in during the fight, and its goods are its owner's.
      if (ship?.startTime !== startTime) {
        // Gives the attempt back. The count may already be 0 if a new day began during the fight,
        // and must not fall below that.
        if (robberies.used(player)) robberies.use(player, robberiesPerDay(), -1)
        return { win, robRewardMap: null }
      }
      // Called for a lost fight too, because the attack has to be closed either way.
      const loot = ship.owner ? endAttack(ship.owner, player.record, win) : robCaptain(player, -target, ship, win)
      if (!win) return { win, robRewardMap: null }
      progress(player, Goal.ESCORT_ROBBERY)
      const cargo = cargoOf(ship.row, startTime)
      const [item = 0] = Object.keys(cargo)
      // The first item stands for the whole cargo: 40 looted out of 200 gives a share of 0.2. The
      // fallbacks avoid a division by undefined when there is no cargo.
      addSupplies(player, ship.row.quality, (loot[item] ?? 0) / (cargo[item] ?? 1))
      return { win, robRewardMap: grant(player, loot).rewardMap }
    },

    // Both bounds move up by one, so a request for 0 to 9 asks for ranks 1 to 10.
    14012: (player, ask) => suppliesRanking(player, whole(ask.minRank) + 1, whole(ask.maxRank) + 1),
    14013: (player, ask) => suppliesRanking(player, whole(ask.minRank) + 1, whole(ask.maxRank) + 1, 1),
  },

  beforeRequest(player) {
    settleSupplies(player)
    letRaidersCome(player)
  },

  badges(player) {
    const { ship } = player.notes.escort
    const isOpen = isUnlocked(player, Feature.ESCORT)
    return {
      [Badge.ESCORTS]: isOpen && !ship?.startTime && escorts.left(player, escortsPerDay()) > 0,
      [Badge.ARRIVED]: isOpen && !!ship?.startTime && !isUnderWay(ship, player.now),
    }
  },

  grow(player) {
    // A total above 0 also lets a grown player set sail without the check for a guard team.
    player.notes.escort.total = 12
    addSupplies(player, 30, 1)
    welcomeSample(player)
  },
})

/** His last ship has come in after three attacks, and waits for him. */
function welcomeSample(player: Player): void {
  chooseShip(player, 4, 2)
  const { ship } = player.notes.escort
  if (!ship) return
  // The voyage began two hours ago and took one, so the ship has been in for an hour.
  const startTime = player.now - 2 * HOUR_MS
  Object.assign(ship, { startTime, endTime: startTime + HOUR_MS })
  // The attacks fall 10, 20 and 30 minutes after the start, and the robber loses the second. With
  // fewer made-up players there are fewer attacks.
  for (const [index, uId] of botIds(player.sId).slice(0, 3).entries()) {
    const robber = player.turn.role(uId)
    if (robber) endAttack(player, robber, index !== 1, startTime + (index + 1) * 10 * MINUTE_MS)
  }
}

function robCaptain(player: Player, captain: number, ship: Target, win: boolean) {
  const saved = player.editWorld('captains')[captain]
  // The mark goes whatever the outcome, or the captain would stay closed to other robbers until it
  // ran out. Only a win counts as a robbery and yields loot.
  if (saved) delete saved.attack
  if (!win) return {}
  if (saved) saved.robberies++
  return shareOf(cargoOf(ship.row, ship.startTime), lootShare())
}
