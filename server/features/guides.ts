import { DBMgr } from '#managers/DBMgr.ts'
import { claimOnce, defineFeature, ensure, grant, row, whole } from '#server/kit.ts'
import { int } from '#utils/num.ts'

/** Tutorial and story go on behind the last group that was saved. */
export default defineFeature({
  messages: {
    10401({ info }, { num }) {
      info.baseInfo.guideNum = whole(num)
    },
    10106(player, { id }) {
      const { ID, feederRewards, parameters } = row('BranchLineDB', id)
      ensure(feederRewards && player.info.mainLineInfoResult.maxCheckpointId >= int(parameters), '支线尚未开启')
      claimOnce(player.info.blList, ID)
      return grant(player, feederRewards)
    },
    10402({ info }, { num }) {
      // the story never goes back: before its first scene is saved, a name costs nothing
      info.baseInfo.guidePlotNum = Math.max(info.baseInfo.guidePlotNum, whole(num))
    },
  },
  grow({ info }) {
    info.baseInfo.guideNum = Math.max(0, ...Object.values(DBMgr.data.GuideDB).map(({ group }) => group))
    info.baseInfo.guidePlotNum = Math.max(0, ...Object.values(DBMgr.data.DramaplotDB).map(({ Plot }) => Plot))
  },
})
