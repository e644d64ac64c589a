import { UIEnums } from '#enums/UIEnums.ts'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { Http } from '#koru/net/Http.ts'
import { TipMgr } from '#managers/TipMgr.ts'
import { UserModel } from '#model/UserModel.ts'
import { CreaturModel } from '../CreaturModel.ts'
import { ReleaseWarning } from '../messages.ts'

/** Calls `release` if the chosen creatures may go: at once, or after the first warning that one of them raises. */
export function checkRelease(release: () => void): void {
  const chosen = CreaturModel.creaturReleaseListIds
  const owned = UserModel.instance.creaturMap
  const warn = (state: number) => UIMgr.dispatch(UIEnums.CREATURRELEASETIP, 'CREATURRELEASETIP', { state, cb: release })
  if (!chosen.length) return void TipMgr.langTip(2360 /* 请选择要放生的灵兽 */)
  if (chosen.length >= Object.keys(owned).length) return void TipMgr.langTip(2047 /* 至少要留下一只灵兽 */)
  for (const id of chosen) {
    if (owned[id]?.workState) return void TipMgr.langTip(2382 /* 驻扎在仙圃的灵兽不能… */)
    if (CreaturModel.isCreaturOnTeam(id)) return void warn(ReleaseWarning.IN_TEAM)
    if (CreaturModel.isHaveOrangeCreaturByRelease()) return void warn(ReleaseWarning.MYTHIC)
  }
  release()
}

export function releaseChosen(done?: () => void): void {
  // The choice may change before the reply comes.
  const creaturIdList = [...CreaturModel.creaturReleaseListIds]
  Http.send(13461, { creaturIdList }, ({ rewardItemMap, shareResult }) => {
    for (const id of creaturIdList) delete UserModel.instance.creaturMap[id]
    MsgMgr.emit('CREATURRELEASESUCESS')
    TipMgr.modifyRewardDataTip(rewardItemMap ?? {}, shareResult)
    done?.()
  })
}
