/*
 * Shows one player's card to another by merging his profile, his stored info and the team of the
 * requested type. The handler reads and changes nothing, and the viewer himself plays no part in
 * the answer.
 */
import { arenaTeamTypes } from '#server/contests/teams.ts'
import { guildOf } from '#server/guilds/guilds.ts'
import { defineFeature, ensure, infoOf, profileOf, rivalTeam, whole } from '#server/kit.ts'
import { servers } from './servers.ts'

export default defineFeature({
  messages: {
    11401(_, ask, turn) {
      const role = turn.role(whole(ask.uId))
      ensure(role, '没有这位道友')
      const teamType = whole(ask.teamType)
      const { teamMap, activeGubaoMap } = infoOf(role)
      // The large maps are taken out by name, and rival keeps the remainder, from which the fight
      // value, the creature fields and the team are read below.
      const { heroMap, heroAttrMap, weaponMap, occupationSkillMap, ...rival } = rivalTeam(role, teamType)
      const { uId, userName, userPic, userLv, userHeadsFrame, userHeadsFrameExt, ...profile } = profileOf(role)
      // There may be no stored team of this type. The card then goes out with teamGubao undefined;
      // in the same spirit a player without a guild gets null and an unknown server an empty name.
      const team = teamMap[teamType]
      return {
        uId,
        userName,
        userPic,
        userLv,
        userHeadsFrame,
        userHeadsFrameExt,
        headtitle: profile.userTitle,
        tianDaoId: profile.tianDaoId,
        // The arena wants to know what awaits a challenger, everybody else how strong the player is.
        fightingValue: teamType === arenaTeamTypes().defence ? rival.fightValue : profile.fightingValue,
        ...{ heroMap, weaponMap, occupationSkillMap, heroBaseAttrMap: heroAttrMap },
        teamGubao: team && activeGubaoMap[team.gubaoId],
        teamCreatur: rival.teamCreatur,
        creaturAttr: rival.creaturAttr,
        team: { ...rival.team, uId },
        guildName: guildOf({ turn, sId: role.sId }, role.uId)?.name ?? null,
        sName: servers.find(({ id }) => id === role.sId)?.name ?? '',
      }
    },
  },
})
