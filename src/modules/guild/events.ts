import type { Node } from '#engine'
import type { GuildInfo, GuildMember, GuildRecord } from '#model/scene/records.ts'
import type { Answer } from '#types'

declare module '#types' {
  interface Events {
    GUILDd: [guild: GuildInfo]
    /** The guild has a new member. */
    GUILDAPPLYLISTHANDLE: [guild: GuildInfo]
    /** The menu button of a member's row was tapped. */
    GUILDSETMEMBERSETTING: [button: Node, member: GuildMember]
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
