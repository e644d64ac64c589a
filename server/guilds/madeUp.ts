import { Feature } from '#enums/Feature.ts'
import { ItemEnums } from '#enums/ItemEnums.ts'
import { DAY_MS, MINUTE_MS, SECOND_MS } from '#koru/utils/time.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { isFull, Office } from '#modules/guild/rules.ts'
import {
  botIds,
  dayStart,
  daysBetween,
  isBot,
  isUnlocked,
  type Player,
  sendMail,
  strengthOf,
  weekStart,
} from '#server/kit.ts'
import { int, WHOLE } from '#utils/num.ts'
import { contribute, editGuild, type Guild, leaderOf, type Member, memberIds } from './guilds.ts'
import { join, newMember } from './membership.ts'
import { recordOf } from './records.ts'
import { nextSkill, study } from './skills.ts'

// The guilds of made-up players, and what these do in any guild. It happens when somebody looks.

interface FirstGuild {
  name: string
  notice: string
  flag: number
  lv: number
  size: number
  joinCheck?: boolean
  joinLowestLv?: number
}

/** The first accepts everybody at once. They leave some players free, who apply to guilds that a player founds. */
const FIRST_GUILDS: readonly FirstGuild[] = [
  { name: '蓬莱小筑', notice: '来者是客，进门喝茶，出门打怪。', flag: 2, lv: 2, size: 6 },
  { name: '昆仑阁', notice: '每日同战首领，三日不见人影者请出。', flag: 3, lv: 4, size: 7, joinCheck: true },
  { name: '不周盟', notice: '天塌下来，有我们顶着。', flag: 5, lv: 3, size: 6, joinCheck: true, joinLowestLv: 15 },
  { name: '归墟渡', notice: '强者为尊，四十级以下勿扰。', flag: 6, lv: 5, size: 5, joinLowestLv: 40 },
]
const ANSWER_MS = 20 * SECOND_MS
const FIRST_APPLICATION_MS = 10 * SECOND_MS
const APPLICATION_MS = MINUTE_MS
/** The strongest made-up player does so much for his guild in a day; the weakest still does the least. */
const DAILY_WORK = { least: 20, most: 80 }
const MAX_DAYS_AT_ONCE = 7
const BOT_STUDY_PROGRESS = 2

/** What has happened in the guilds since the last request. */
export function liveOn(player: Player): void {
  if (!player.world.guilds.day) foundFirstGuilds(player)
  passDays(player)
  answerApplications(player)
  applyToPlayers(player)
}

/** A new guild with its leader. */
export function newGuild(player: Player, leader: number, looks: Pick<Guild, 'name' | 'flag' | 'notice'>): Guild {
  const guilds = player.editWorld('guilds')
  const id = ++guilds.lastId
  const guild: Guild = {
    id,
    ...looks,
    ...{ lv: 1, exp: 0, contribute: 0, joinCheck: true, joinLowestLv: 0 },
    members: { [leader]: newMember(Office.LEADER, player.now) },
    ...{ applicants: {}, skills: {}, logs: [] },
    nextApplicant: player.now + FIRST_APPLICATION_MS,
  }
  guilds.all[id] = guild
  return guild
}

function foundFirstGuilds(player: Player): void {
  // dealt in turn, so that every guild has strong and weak members
  const bots = botIds(player.sId)
  const sizes = FIRST_GUILDS.map(({ size }) => size)
  const groups = FIRST_GUILDS.map((): number[] => [])
  while (groups.some((group, index) => group.length < (sizes[index] ?? 0))) {
    for (const [index, group] of groups.entries()) if (group.length < (sizes[index] ?? 0)) group.push(bots.shift() ?? 0)
  }
  for (const [index, { size: _, name, flag, notice, ...rules }] of FIRST_GUILDS.entries()) {
    const [leader = 0, vice = 0, ...others] = groups[index] ?? []
    const guild = newGuild(player, leader, { name, flag, notice })
    Object.assign(guild, { joinCheck: false, ...rules })
    guild.members[vice] = newMember(Office.VICE_LEADER, player.now)
    for (const uId of others) guild.members[uId] = newMember(Office.MEMBER, player.now)
  }
  player.editWorld('guilds').day = dayStart(player.now) - DAY_MS
}

/** Each day begins with the work of the made-up members; a real one's counts when he does it. */
function passDays(player: Player): void {
  const { day } = player.world.guilds
  const today = dayStart(player.now)
  // the clock may have been set back
  if (day === today) return
  const guilds = player.editWorld('guilds')
  guilds.day = today
  const days = Math.min(Math.max(1, daysBetween(day, today)), MAX_DAYS_AT_ONCE)
  for (const guild of Object.values(guilds.all)) {
    for (const [uId, member] of Object.entries(guild.members)) {
      member.yesterday = days === 1 ? member.today : 0
      member.today = 0
      if (weekStart(day) !== weekStart(today)) {
        payWages(player, Number(uId), member)
        member.week = 0
      }
      if (!isBot(Number(uId))) continue
      const { least, most } = DAILY_WORK
      const work = Math.round(least + (most - least) * strengthOf(Number(uId)))
      if (!member.yesterday) member.yesterday = work
      for (let passed = 0; passed < days; passed++) contribute(player, guild, Number(uId), work)
      member.today = work
      const skill = nextSkill(guild)
      if (skill) study(player, guild, skill, Number(uId), BOT_STUDY_PROGRESS)
    }
  }
}

/** Each week pays a member for what he did in the last one, by his office. */
function payWages({ turn }: Player, uId: number, { position, week }: Member): void {
  const member = isBot(uId) ? undefined : turn.player(uId)
  const wages = Math.ceil((week * (DBMgr.row('GuildPostDB', position)?.wagesBonus ?? 0)) / WHOLE)
  if (!member || !wages) return
  const text = `上周你为仙盟贡献了${week}点活跃，这是你的俸禄，请查收。`
  sendMail(member, { title: '仙盟俸禄', text, reward: [[ItemEnums.GONGHUIBI, wages]] })
}

/** A made-up officer approves of whoever may join, after a while. */
function answerApplications(player: Player): void {
  for (const guild of Object.values(player.world.guilds.all)) {
    if (!isBot(leaderOf(guild)) || isFull(recordOf(player.turn, guild))) continue
    const due = Object.entries(guild.applicants).find(([, time]) => player.now >= time + ANSWER_MS)
    if (due) join(player, guild, Number(due[0]))
  }
}

/** Made-up players without a guild, and then members of made-up guilds, ask to join those that players lead. */
function applyToPlayers(player: Player): void {
  if (!isUnlocked(player, Feature.GUILD)) return
  const { all } = player.world.guilds
  const guilds = Object.values(all)
  for (const { id, nextApplicant } of guilds.filter(guild => !isBot(leaderOf(guild)))) {
    if (player.now < nextApplicant) continue
    const guild = editGuild(player, { id })
    guild.nextApplicant = player.now + APPLICATION_MS
    const uId = findApplicant(player, guild)
    const hasRoom = Object.keys(guild.applicants).length < int(DBMgr.setting('GUILD_APPLY_QUANTITY_LIMIT_USER'))
    if (!uId || !hasRoom || isFull(recordOf(player.turn, guild))) continue
    if (guild.joinCheck) guild.applicants[uId] = player.now
    else join(player, guild, uId)
  }
}

function findApplicant(player: Player, { applicants, joinLowestLv }: Readonly<Guild>): number | undefined {
  const guilds = Object.values(player.world.guilds.all)
  const placeOf = (uId: number) => guilds.find(({ members }) => members[uId])
  const mayLeave = (uId: number) => {
    const former = placeOf(uId)
    return !former || (memberIds(former).every(isBot) && former.members[uId]?.position === Office.MEMBER)
  }
  const levelOf = (uId: number) => player.turn.role(uId)?.replies[10001].loginAdditionInfo.baseInfo.userLv ?? 0
  const willing = botIds(player.sId).filter(uId => !applicants[uId] && mayLeave(uId) && levelOf(uId) >= joinLowestLv)
  return willing.find(uId => !placeOf(uId)) ?? willing[0]
}
