import type { Node, Point } from '#engine'
import { UIEnums } from '#enums/UIEnums.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import type { ById } from '#model/LoginSnapshot.ts'
import type { GuildMemberRecord } from '#model/scene/records.ts'
import type { Num } from '#types'
import type { RankReward, RivalInfo } from './events.ts'

/** A rival of the arena. */
export function playerInfo(rival: RivalInfo): void {
  UIMgr.dispatch(UIEnums.PLAYERINFO, 'PLAYERINFO', rival)
}

/** Any player, by his id. */
export function friendTip(player: Num): void {
  UIMgr.dispatch(UIEnums.FRIENDINFO, 'FRIENDINFO', player)
}

/** A rival of the team competition. */
export function multiInfo(rival: Num): void {
  UIMgr.dispatch(UIEnums.COMPETITIONINFOS, 'COMPETITIONINFOS', rival)
}

export function showGuildMember(members: ById<GuildMemberRecord>): void {
  UIMgr.dispatch(UIEnums.GUILDMENBER, 'GUILDMENBER', members)
}

export function guildDetails(guild: Num): void {
  UIMgr.dispatch(UIEnums.GUILDDETAILSDIALOG, 'GUILDDETAILS', guild)
}

/** The rewards of a ranking. The message `protocolId`, asked with `sendParam`, tells the player's own rank. */
export function comRankReward(
  protocolId: RankReward['protocolId'],
  rewardTb: RankReward['rewardTb'],
  sendParam: object = { start: 0, end: 1 },
  endTime?: number,
): void {
  UIMgr.dispatch(UIEnums.COMMONRANKREWARD, 'COMMONRANKREWARD', { protocolId, rewardTb, sendParam, endTime })
}

/** Explains a feature beside the button that was tapped. */
export function commonRuleTip(desc: string, target: Node): void {
  UIMgr.dispatch(UIEnums.COMMONRULETIP, 'COMMONRULETIP', { desc, target })
}

/** Explains something beside a place in the world. */
export function describeTip(text: string, wpos: Point): void {
  UIMgr.dispatch(UIEnums.DESCRIBETIP, 'DESCRIBETIP', { text, wpos })
}

export function playVideo(path: string): void {
  UIMgr.dispatch(UIEnums.PLAYVIDEO, 'PLAYVIDEO', { path })
}
