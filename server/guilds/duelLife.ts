/*
 * Carries the guild duel forward whenever liveDuel is called, working out what has happened since
 * the last call. It opens the day's duel, enters the made-up members' attacks up to the present
 * and, once the result is due, settles the duel and mails the rewards. The steps share
 * world.guildDuel: matchTime tells which duel is stored, livedUntil how far attacks are entered,
 * and isSettled that the outcome is dealt with. Stars are compared only after finishDuel has
 * entered the remaining attacks.
 */
import { Tool } from '#koru/utils/Tool.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { MAX_STARS } from '#modules/guild/guiildDuel/rules.ts'
import { isBot, LATE_RESULT_MS, type Player, powerOf, seeded, sendMail } from '#server/kit.ts'
import { type Duel, pairGuilds, recordAttack, type Side, starsOf } from './duel.ts'
import { type DuelDay, duelDay } from './duelDay.ts'
import { guildOf, memberIds } from './guilds.ts'

// What happens in a duel without any request: pairing, the attacks of made-up members, and the end.

interface Plan {
  time: number
  uId: number
  guild: number
  random: () => number
}

/** Brings the duel up to the present. Whoever has no guild needs none. */
export function liveDuel(player: Player): void {
  const { now } = player
  if (!guildOf(player, player.uId)) return
  const today = duelDay(now)
  if (player.world.guildDuel.matchTime !== today.matchTime) {
    const last = player.world.guildDuel
    // The old duel must be settled before the assignment below replaces its sides and attacks, or
    // its rewards would be lost. A matchTime of 0 means that there is none to settle.
    if (last.matchTime && last.matchTime < now) finishDuel(player, duelDay(last.matchTime))
    Object.assign(player.editWorld('guildDuel'), {
      matchTime: today.matchTime,
      livedUntil: today.battleTime,
      isSettled: false,
      sides: pairGuilds(player),
      attacks: [],
    })
  }
  if (now > today.endTime + LATE_RESULT_MS) finishDuel(player, today)
  else attackUntil(player, today, Math.min(now, today.endTime))
}

function finishDuel(player: Player, day: DuelDay): void {
  if (player.world.guildDuel.isSettled) return
  attackUntil(player, day, day.endTime)
  player.editWorld('guildDuel').isSettled = true
  for (const [id, side] of Object.entries(player.world.guildDuel.sides)) mailOutcome(player, Number(id), side)
}

/** Each made-up member spreads his attacks over the time of the fights. */
function attackUntil(player: Player, { matchTime, battleTime, endTime }: DuelDay, until: number): void {
  const { guildDuel, guilds } = player.world
  if (until <= guildDuel.livedUntil) return
  const plans = Object.values(guilds.all).flatMap(guild =>
    memberIds(guild)
      .filter(isBot)
      .flatMap(uId =>
        Array.from({ length: DBMgr.guildBattleChallengeTime }, (_, attempt): Plan => {
          // The same seed gives the same plan at each call, so plans needn't be stored. The first
          // draw sets the time: 0.5 falls 7.5 hours into the 15 hours of fighting. attackByItself
          // draws on from the same generator, so the order of draws matters.
          const random = seeded(matchTime / 1000 + 100 * uId + attempt)
          return { time: battleTime + random() * (endTime - battleTime), uId, guild: guild.id, random }
        }),
      ),
  )
  // The start is excluded and the end included, so that successive calls neither repeat an attack
  // nor skip one.
  const due = plans.filter(({ time }) => time > guildDuel.livedUntil && time <= until)
  const duel = player.editWorld('guildDuel')
  duel.livedUntil = until
  for (const plan of due.sort((one, other) => one.time - other.time)) attackByItself(player, duel, plan)
}

/** A made-up member picks the strongest whom he can hope to beat, and is the bolder the weaker that one is. */
function attackByItself(player: Player, duel: Duel, { time, uId, guild, random }: Plan): void {
  const role = player.turn.role(uId)
  const line = duel.sides[duel.sides[guild]?.rival ?? 0]?.strongholds ?? []
  const standing = line.filter(({ stars }) => stars > 0)
  const power = role ? powerOf(role) : 0
  // The first weaker stronghold in the order of the line, or the last one standing if none is
  // weaker.
  const target = standing.find(one => one.power < power) ?? standing.at(-1)
  if (!target) return
  const wanted = Math.min(target.stars, 1 + Math.floor(random() * MAX_STARS))
  // Against equal power the chance is two in three, 100 / (100 + 50); against twice the power it
  // is one in two.
  const isWon = random() < power / (power + target.power / 2)
  recordAttack(duel, { time: Math.floor(time), uId, guild, shId: target.uId, isWon, heroes: [] }, wanted)
}

function mailOutcome(player: Player, id: number, side: Side): void {
  const guild = player.world.guilds.all[id]
  const rival = player.world.guildDuel.sides[side.rival]
  // A bye counts as a win, while equal stars are a loss for both sides.
  const isWon = !rival || starsOf(side) > starsOf(rival)
  const reward = duelReward(isWon)
  const text = rival
    ? `本盟守住${starsOf(side)}星，对手守住${starsOf(rival)}星，${isWon ? '大获全胜' : '惜败'}。附件是对决奖励，请查收。`
    : '本盟在对决中轮空。附件是对决奖励，请查收。'
  for (const uId of guild ? memberIds(guild).filter(one => !isBot(one)) : []) {
    const member = player.turn.player(uId)
    if (member) sendMail(member, { title: '仙盟对决奖励', text, reward })
  }
}

function duelReward(isWon: boolean): [number, number][] {
  const setting = DBMgr.setting(isWon ? 'GUILDBATTLECHALLENGEWINREWARD' : 'GUILDBATTLECHALLENGELOSEREWARD')
  return Tool.splitArrs(setting).map(([item, count]) => [Number(item), Number(count)])
}
