import { defineFeature, ensure, infoOf, profileOf, teamHeroes, whole } from '#server/kit.ts'
import { servers } from './servers.ts'

export default defineFeature({
  messages: {
    11401(_, ask, turn) {
      const role = turn.role(whole(ask.uId))
      ensure(role, '没有这位道友')
      const teamType = whole(ask.teamType)
      const { heroMap, teamMap, activeGubaoMap, creaturMap } = infoOf(role)
      const { uId, userName, userPic, userLv, userHeadsFrame, userHeadsFrameExt, ...profile } = profileOf(role)
      const heroes = teamHeroes(role, teamType).flatMap(id => heroMap[id] ?? [])
      const team = teamMap[teamType]
      const creature = team && creaturMap?.[team.creaturId]
      return {
        uId,
        userName,
        userPic,
        userLv,
        userHeadsFrame,
        userHeadsFrameExt,
        headtitle: profile.userTitle,
        tianDaoId: profile.tianDaoId,
        fightingValue: profile.fightingValue,
        heroMap: Object.fromEntries(heroes.map(hero => [hero.heroId, hero])),
        teamGubao: team && activeGubaoMap[team.gubaoId],
        teamCreatur: creature && { creaturNo: creature.creaturNo, quality: creature.quality },
        team: { ...team, uId },
        sName: servers.find(({ id }) => id === role.sId)?.name ?? '',
      }
    },
  },
})
