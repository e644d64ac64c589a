/*
 * Offers two ways past a storey: skipping it by request, or lining up a team and fighting. A skip
 * ends in `cleared` on success, or in `mustFight` when the server insists on a fight. What follows
 * on screen is left to the callers' callbacks.
 */
import { TeamEnums } from '#enums/TeamEnums.ts'
import { UIEnums } from '#enums/UIEnums.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { Http } from '#koru/net/Http.ts'
import { Ret } from '#koru/net/Ret.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { SceneModel } from '#model/SceneModel.ts'
import type { RewardTipData } from '#model/scene/rewards.ts'
import { UserModel } from '#model/UserModel.ts'
import { DungeonType } from '#scene/modes/reports.ts'
import { keepLevel } from '#scene/modes/requests.ts'
import { GuixuModel } from './GuixuModel.ts'
import { previewHolders } from './holders.ts'
import type { Storey } from './rules.ts'

/** Clears a storey without a fight; `cleared` gets what it brought. */
export function skipStorey({ id }: Storey, cleared: (reward: RewardTipData) => void, mustFight: () => void): void {
  const before = { lv: UserModel.instance.userLv, exp: UserModel.instance.userExp }
  // The request names no storey, yet the reply handler records `id` as the highest, so the storey
  // passed in has to be the next one.
  Http.send(
    10710,
    {},
    reply => {
      keepLevel(reply, before)
      // Both copies of the highest storey are raised before `cleared` runs, so that callback
      // already reads the new value.
      GuixuModel.instance.maxStorey = id
      UserModel.instance.info.maxStorey = id
      const name = DBMgr.getLang(1111 /* 归墟 */)
      SceneModel.postFight(DungeonType.guixuTower, [TeamEnums.PVE], '0', id, name, true, 0, 0, 0, true)
      cleared(SceneModel.modifyRewardData(reply.dropItem, reply.shareResult))
    },
    1,
    ({ data }) => {
      // Other refusals call neither callback.
      if (data.ret === Ret.MUST_FIGHT) mustFight()
    },
  )
}

/** Lets the player line up for a storey. */
export function challengeStorey(storey: Storey, makeWay: () => void): void {
  UIMgr.dispatch(UIEnums.NEWEMBATTLE, 'NEWEMBATTLE', {
    type: TeamEnums.PVE,
    bg: storey.sceneImage,
    enemyInfo: previewHolders(storey, GuixuModel.storeyNameFromat(storey.id)),
    maxworld: UserModel.instance.getWorldMax(storey.id)?.text2 ?? '',
    guixuChapter: storey.id,
    cb: () => {
      makeWay()
      GuixuModel.instance.fight()
    },
  })
}
