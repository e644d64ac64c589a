/*
 * Raises hero formations by one stage at a time, with the badge, the request and the grown player
 * all relying on the same test.
 */
import { Feature } from '#enums/Feature.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { type Formation, HeroFormationModel } from '#modules/heroFormation/HeroFormationModel.ts'
import { defineFeature, ensure, ensureUnlocked, type Player, row } from '#server/kit.ts'

const FORMATION_BADGE = 100

export default defineFeature({
  messages: {
    14052(player, ask) {
      ensureUnlocked(player, Feature.FORMATIONS)
      ensure(raise(player, row('FormationsDB', ask.formationId)), '阵位英雄尚未满足条件')
    },
  },
  badges: player => ({ [FORMATION_BADGE]: DBMgr.formationsArr.some(formation => nextStageId(player, formation)) }),
  grow(player) {
    const [first] = DBMgr.formationsArr
    if (first) raise(player, first)
  },
})

/** Nothing while the formation can't be raised. One without a record is at its first stage. */
function nextStageId({ info }: Player, formation: Formation): number | undefined {
  const stage = HeroFormationModel.stageOf(formation, info.heroFormationMap)
  // Stages follow each other by id, so stage 4 leads to 5. Undefined covers both a missing stage
  // and unmet conditions.
  return stage && HeroFormationModel.isCanUpStage(formation.id, stage, info.heroMap) ? stage.id + 1 : undefined
}

function raise(player: Player, formation: Formation): boolean {
  const stageId = nextStageId(player, formation)
  // Writes only when there is a next stage; the answer tells the caller whether anything changed,
  // and the request turns false into an error.
  if (stageId) player.info.heroFormationMap[formation.id] = { stageId }
  return !!stageId
}
