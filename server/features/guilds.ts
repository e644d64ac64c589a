/*
 * Runs the life of guilds: search, founding, applications, joining and leaving, offices, name,
 * banner and notice. The guilds are world data shared by the players, while a player's own notes
 * keep just the time he last left one. liveOn and syncMember run before a request and syncMember
 * again after it, so handlers can rely on that having happened. Fields of an existing guild are
 * changed on the object from editGuild, and ownGuildAs names the office an action requires.
 * Applying and joining directly pass the same checks in joinable.
 */
import { Feature } from '#enums/Feature.ts'
import { SECOND_MS } from '#koru/utils/time.ts'
import { ChatNews } from '#managers/chat/news.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { foundingCost, isFull, Office, renamingCost } from '#modules/guild/rules.ts'
import {
  contribute,
  editGuild,
  type Guild,
  guildOf,
  memberIds,
  memberOf,
  ownGuild,
  ownGuildAs,
  writeLog,
} from '#server/guilds/guilds.ts'
import { liveOn, newGuild } from '#server/guilds/madeUp.ts'
import { join, removeMember, syncMember, tellMember } from '#server/guilds/membership.ts'
import { guildInfoFor, memberMapOf, offerFor, recordOf } from '#server/guilds/records.ts'
import {
  defineFeature,
  ensure,
  ensureUnlocked,
  flag,
  infoOf,
  optional,
  type Player,
  pay,
  profileOf,
  row,
  serverDay,
  tellGuild,
  text,
  whole,
} from '#server/kit.ts'
import { int } from '#utils/num.ts'

const Log = { FOUNDED: 1, OFFICE: 4, RENAMED: 6, BANNER: 7, NOTICE: 8 } as const
const APPLICATIONS_BADGE = 18
/** What a grown player has done for his guild this week. */
const GROWN_POINTS = 150

export default defineFeature({
  world: { guilds: { lastId: 0, day: 0, all: {} } },
  notes: { leftGuild: 0 },
  replies: { 12541: { guildSkillMap: {} } },
  messages: {
    12501: guildInfoFor,
    12502: offerFor,

    12503(player, ask) {
      const wanted = text(ask.searchGuild).trim()
      const matches = ({ id, name }: Guild) => `${id}` === wanted || name.includes(wanted)
      // An empty search has to be caught here, because includes('') is true for every name and
      // would return all guilds. Searching 12 finds the guild with id 12 and names containing 12,
      // but not id 112.
      const found = wanted ? Object.values(player.world.guilds.all).filter(matches) : []
      return { guild: found.map(guild => recordOf(player.turn, guild)) }
    },

    12504(player, ask) {
      ensureFree(player)
      const name = nameFrom(player, ask.name)
      const notice = noticeFrom(ask.notice)
      const { id: banner, unlockingConditions } = row('GuildIconDB', ask.flag)
      // A founder has no guild level yet, so only banners without a condition will do. Name,
      // notice and banner are all checked before the cost is paid.
      ensure(!unlockingConditions, '盟旗尚未解锁')
      pay(player, [foundingCost()])
      const guild = newGuild(player, player.uId, { name, flag: banner, notice })
      // The founder's applications elsewhere are withdrawn, so that officers of other guilds no
      // longer find him among their applicants.
      for (const other of Object.values(player.editWorld('guilds').all)) delete other.applicants[player.uId]
      writeLog(player, guild, Log.FOUNDED, player.uId)
      tellMember(player, player.uId)
      return guildInfoFor(player)
    },

    12505: player => ({ guildLogList: [...ownGuild(player).logs] }),

    12506(player, ask) {
      const guild = joinable(player, ask.gId)
      ensure(guild.joinCheck, '该仙盟无需申请，可直接加入')
      const open = Object.values(player.world.guilds.all).filter(({ applicants }) => applicants[player.uId])
      // The setting ending in LIMIT_GUILD bounds how many guilds hold an application of this
      // player; the one ending in LIMIT_USER, below, bounds how many applicants one guild holds.
      ensure(open.length < int(DBMgr.setting('GUILD_APPLY_QUANTITY_LIMIT_GUILD')), '申请的仙盟过多')
      const { applicants } = editGuild(player, guild)
      ensure(Object.keys(applicants).length < int(DBMgr.setting('GUILD_APPLY_QUANTITY_LIMIT_USER')), '该仙盟的申请已满')
      // The stored value is the time of the application; elsewhere here only its presence counts.
      // joinable returns a read-only guild, hence the editGuild above.
      applicants[player.uId] = player.now
    },

    12519(player, ask) {
      // Deleting a key that is not there does nothing, so withdrawing twice does no harm.
      delete editGuild(player, { id: whole(ask.gId) }).applicants[player.uId]
    },

    12510(player, ask) {
      const guild = joinable(player, ask.gId)
      ensure(!guild.joinCheck, '加入该仙盟需要审批')
      join(player, guild, player.uId)
    },

    12511(player, ask) {
      const guild = player.world.guilds.all[whole(ask.gId)]
      ensure(guild, '仙盟已解散')
      return { guildMemberMap: memberMapOf(player.turn, guild) }
    },

    12507(player) {
      const { applicants } = ownGuildAs(player, Office.VICE_LEADER)
      // Keys of applicants are strings and are turned back into numbers for the lookup; an
      // applicant whose role is not found is left out of the list.
      const roles = Object.keys(applicants).flatMap(uId => player.turn.role(Number(uId)) ?? [])
      return { applyMap: Object.fromEntries(roles.map(role => [role.uId, profileOf(role)])) }
    },

    12508(player, ask) {
      const guild = ownGuildAs(player, Office.VICE_LEADER)
      const one = optional(ask.uId, whole)
      ensure(one === undefined || guild.applicants[one], '该申请已失效')
      // The ids are copied before the loop, so changes to the applicants during it do not disturb
      // the order or skip anyone.
      const wanted = one === undefined ? Object.keys(guild.applicants).map(Number) : [one]
      // The guild is read anew before each further join, so the count includes those just
      // admitted. With two free places and four applicants, two join and the third round returns.
      // For the first applicant the check is skipped, which leaves a full guild to join itself.
      for (const [index, uId] of wanted.entries()) {
        // of several applicants those wait for whom there is no place
        if (index && isFull(recordOf(player.turn, ownGuild(player)))) return
        join(player, guild, uId)
      }
    },

    12509(player, ask) {
      const guild = editGuild(player, ownGuildAs(player, Office.VICE_LEADER))
      const uId = optional(ask.uId, whole)
      // Without an id all applications are turned down at once.
      if (uId === undefined) guild.applicants = {}
      else delete guild.applicants[uId]
    },

    12512(player, ask) {
      const guild = editGuild(player, ownGuildAs(player, Office.LEADER))
      const memberId = whole(ask.memberId)
      const position = whole(ask.position, Office.LEADER, Office.MEMBER)
      const former = memberOf(guild, memberId).position
      // The leader cannot change his own office, so he gives up leadership only by naming a
      // successor. Setting the office a member already holds is refused too.
      ensure(memberId !== player.uId && former !== position, '请求有误')
      guild.members[memberId]!.position = position
      if (position === Office.LEADER) {
        // Handing over makes the old leader a plain member in the same step, which keeps the guild
        // at one leader.
        guild.members[player.uId]!.position = Office.MEMBER
        const successor = player.turn.role(memberId)
        if (successor) tellGuild(player, guild.id, ChatNews.GUILD_LEADER, { name1: infoOf(successor).baseInfo.name })
      }
      writeLog(player, guild, Log.OFFICE, memberId, { position1: former, position2: position })
      tellMember(player, memberId)
    },

    12513(player, ask) {
      const guild = ownGuildAs(player, Office.VICE_LEADER)
      const memberId = whole(ask.memberId)
      // A smaller number is a higher office. The strict comparison means nobody can remove
      // himself, an equal or a superior this way.
      ensure(memberOf(guild, memberId).position > memberOf(guild, player.uId).position, '你的职位没有此权限')
      removeMember(player, guild, memberId, player.uId)
    },

    12514(player) {
      const guild = ownGuild(player)
      const isLeader = memberOf(guild, player.uId).position === Office.LEADER
      // A leader may leave only as the last member; otherwise the others would be left without
      // one.
      ensure(!isLeader || memberIds(guild).length === 1, '请先将盟主之位转让他人')
      // Starts the waiting time that joinable checks before he can enter a guild again.
      player.notes.leftGuild = player.now
      removeMember(player, guild, player.uId)
    },

    12515(player, ask) {
      const guild = editGuild(player, ownGuildAs(player, Office.LEADER))
      // nameFrom compares with all guilds, his own included, so keeping the present name is
      // refused before anything is paid.
      guild.name = nameFrom(player, ask.name)
      pay(player, [renamingCost()])
      writeLog(player, guild, Log.RENAMED, player.uId, { gName1: guild.name })
      return { guild: recordOf(player.turn, guild), itemNumMap: player.itemNumMap }
    },

    /** Whoever founds a guild chooses its banner in the same window; for him it is only checked. */
    12516(player, ask) {
      const { id, unlockingConditions } = row('GuildIconDB', ask.flag)
      const own = guildOf(player, player.uId)
      // The condition is a guild level, and having no guild counts as level 0. A founder therefore
      // passes only with a banner whose condition is 0, the same rule as in 12504.
      ensure((own?.lv ?? 0) >= unlockingConditions, '盟旗尚未解锁')
      if (!own) return
      const guild = editGuild(player, ownGuildAs(player, Office.LEADER))
      if (guild.flag === id) return
      guild.flag = id
      writeLog(player, guild, Log.BANNER, player.uId)
    },

    12517(player, ask) {
      const guild = editGuild(player, ownGuildAs(player, Office.LEADER))
      const notice = noticeFrom(ask.notice)
      // An unchanged notice returns early, so the log gets no entry for it.
      if (guild.notice === notice) return
      guild.notice = notice
      writeLog(player, guild, Log.NOTICE, player.uId)
    },

    12518(player, ask) {
      const guild = editGuild(player, ownGuildAs(player, Office.LEADER))
      guild.joinCheck = flag(ask.joinCheck)
      // The upper bound is the number of rows in LeaderLvUpDB; 0 lets players of every level in.
      guild.joinLowestLv = whole(ask.joinLowestLv, 0, Object.keys(DBMgr.data.LeaderLvUpDB).length)
      return { guild: recordOf(player.turn, guild) }
    },

    12541: ({ replies }) => replies[12541],
  },

  beforeRequest(player) {
    liveOn(player)
    syncMember(player)
  },

  afterRequest: syncMember,

  /** Made-up guilds have room for some of them; the others may found their own. */
  grow(player) {
    // The search takes the first guild with room. A player who already has a guild is left as he
    // is, without added points.
    const guild = Object.values(player.world.guilds.all).find(one => !isFull(recordOf(player.turn, one)))
    if (!guild || guildOf(player, player.uId)) return
    join(player, guild, player.uId)
    contribute(player, guild, player.uId, GROWN_POINTS)
  },

  badges(player) {
    const guild = guildOf(player, player.uId)
    // Offices are numbered from the top, so this covers the leader and the vice leaders.
    const isOfficer = guild && memberOf(guild, player.uId).position <= Office.VICE_LEADER
    return { [APPLICATIONS_BADGE]: !!isOfficer && Object.keys(guild.applicants).length > 0 }
  },
})

function ensureFree(player: Player): void {
  ensureUnlocked(player, Feature.GUILD)
  ensure(!guildOf(player, player.uId), '你已加入仙盟')
}

/** A guild that the player may join now, or apply to. */
function joinable(player: Player, id: unknown): Readonly<Guild> {
  ensureFree(player)
  const guild = player.world.guilds.all[whole(id)]
  ensure(guild, '仙盟已解散')
  // The first day of the server has a waiting time of its own. Both settings are in seconds and
  // are scaled to match player.now, which is in milliseconds.
  const period = serverDay(player) <= 1 ? 'GUILD_APPLY_COOLING_FIRST_TIME' : 'GUILD_APPLY_COOLING_TIME'
  // 0 means he has never left a guild, and then no waiting time applies.
  const { leftGuild } = player.notes
  ensure(player.now >= leftGuild + int(DBMgr.setting(period)) * SECOND_MS || !leftGuild, '刚离开仙盟不久，暂时不能加入')
  ensure(player.info.baseInfo.userLv >= guild.joinLowestLv, '等级未达到该仙盟的要求')
  ensure(!isFull(recordOf(player.turn, guild)), '仙盟人数已满')
  return guild
}

function nameFrom({ world }: Player, value: unknown): string {
  // The setting holds both limits in one string: '2|6' gives shortest 2 and longest 6. The upper
  // limit is handed to text before trimming, while the lower one is measured after it, so spaces
  // cannot fill up a short name.
  const [shortest = 0, longest] = DBMgr.setting('GUILD_NAME_LENGTH_LIMIT').split('|').map(Number)
  const name = text(value, longest).trim()
  ensure(name.length >= shortest, '仙盟名字过短')
  ensure(!Object.values(world.guilds.all).some(guild => guild.name === name), '该仙盟名字已被使用')
  return name
}

const noticeFrom = (value: unknown) => text(value, int(DBMgr.setting('GUILD_NOTICE_LENGTH_LIMIT'))).trim()
