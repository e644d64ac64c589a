import type { Node } from '#engine'
import type { GuildInfoRecord, GuildMemberRecord, GuildRecord } from '#model/scene/records.ts'
import type { Answer } from '#types'

declare module '#types' {
  interface Events {
    GUILDd: [guild: GuildInfoRecord]
    /** The guild has a new member. */
    GUILDAPPLYLISTHANDLE: [guild: GuildInfoRecord]
    /** The menu button of a member's row was tapped. */
    GUILDSETMEMBERSETTING: [button: Node, member: GuildMemberRecord]
    /** An applicant's id. */
    guildRefuseApply: [uId: number]
    guildIgoneApply: [uId: number]
    GUILDSETTING: [guild: GuildRecord]
    GUILDSETTINGHANDLE: [guild: GuildRecord]
    GUILDRENAMEHANDLE: [reply: Answer<12515>]
    /** A banner was chosen: a row of `GuildIconDB`. */
    GUILDFLAGCHANGEHANDLE: [flag: number]
    GUILDYESTERDAYCONTRIBUTE: [reply: Answer<14223>]
    GUILDLVREWARDREFRESH: []
  }
}
