import { platform } from '#engine'
import { UIEnums } from '#enums/UIEnums.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { Http } from '#koru/net/Http.ts'
import { GuideMgr } from '#managers/GuideMgr.ts'
import { SceneModel } from '#model/SceneModel.ts'
import { UserModel } from '#model/UserModel.ts'

/** Once in each game day the hall shows what the members have done the day before. */
export function showYesterday(): void {
  if (GuideMgr.guiding) return
  const key = `showGuildYesterdayContribution${UserModel.instance.uId}`
  const today = JSON.stringify(SceneModel.getOpenSeverDay())
  if (platform.storage.get(key) === today) return
  Http.send(14223, {}, reply => {
    if (!reply.userDevoteMap) return
    platform.storage.set(key, today)
    UIMgr.dispatch(UIEnums.GUILDYESTERDAYCONTRIBUTE, 'GUILDYESTERDAYCONTRIBUTE', reply)
  })
}
