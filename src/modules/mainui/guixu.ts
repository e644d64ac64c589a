import { Label, platform } from '#engine'
import { ItemEnums } from '#enums/ItemEnums.ts'
import { UIEnums } from '#enums/UIEnums.ts'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import { ResMgr } from '#koru/manager/ResMgr.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { Http } from '#koru/net/Http.ts'
import { onRequestTap } from '#koru/ui/locks.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { RedMgr } from '#managers/RedMgr.ts'
import { TipMgr } from '#managers/TipMgr.ts'
import { SceneModel } from '#model/SceneModel.ts'
import type { GainResult } from '#model/scene/rewards.ts'
import { UserModel } from '#model/UserModel.ts'
import { RaceTowerModel } from '#modules/raceTower/RaceTowerModel.ts'
import type { MainUI } from '#src/MainUI.ts'
import { int } from '#utils/num.ts'

/** What has gathered between the two times, which are seconds of the server's clock. */
type IdleReward = NonNullable<typeof SceneModel.guixuOnhookReward>

declare module '#types' {
  interface Messages {
    /** The Guixu tower's idle reward so far, and its claim. */
    10707: { ask: object; answer: IdleReward }
    10708: { ask: object; answer: IdleReward & { shareResult?: GainResult } }
  }
  interface Events {
    /** The Guixu tower's idle reward has changed; is to be claimed; can be seen, since the city shows. */
    GUIXUONHOOKREWARD: []
    GUIXUGETONHOOKREWARD: []
    GUIXUGINITONHOOKREWARD: []
  }
}

const BUBBLE = { prefab: 'prefab/MainGuixuOnHook/uiEft_paopao', x: -20, y: 150 } as const

const gatheredCoins = () => SceneModel.guixuOnhookReward?.earningeItemMap?.[ItemEnums.GUIXUBI] ?? 0

/** Asks only while the player's floor yields something, and the reward still grows. */
export function rqsGuxueOnhookReward(screen: MainUI): void {
  const known = SceneModel.guixuOnhookReward
  if (!DBMgr.data.GuixuChapterDB[UserModel.instance.maxGuiXuStorey]?.timeReward?.[0]?.length) return
  if (known && known.lastCalculateTime - known.startTime > screen._onhookLimitTime) return
  Http.send(10707, {}, reply => {
    SceneModel.guixuOnhookReward = reply
    MsgMgr.emit('GUIXUONHOOKREWARD')
  })
}

export function initGuxueOnhook(screen: MainUI): void {
  const isWanted = () => screen.valid && screen._bg.active && !screen._guixuRewardBtn?.valid
  // the reward may have grown while the strip showed
  if (!isWanted()) {
    screen.updateViewGuixu()
    return
  }
  ResMgr.loadPrefab(BUBBLE.prefab, prefab => {
    if (!isWanted()) return
    const bubble = screen._yuan.add(ResMgr.instantiatePrefab(prefab))
    bubble.place(BUBBLE.x, BUBBLE.y)
    onRequestTap(bubble, screen.getGuixuOnHookReward)
    screen._guixuRewardBtn = bubble
    screen.updateViewGuixu()
  })
}

export function updateViewGuixu({ _guixuRewardBtn: bubble, _bg: city }: MainUI): void {
  if (!bubble?.valid || !city.active) return
  bubble.active = gatheredCoins() > 0
  bubble.need('numLab', Label).text = gatheredCoins()
}

export function getGuixuOnHookReward(): void {
  if (!gatheredCoins()) {
    TipMgr.langTip(1583 /* 当前没有可领取的冥石 */)
    return
  }
  Http.send(10708, {}, ({ startTime, lastCalculateTime, earningeItemMap, shareResult }) => {
    SceneModel.guixuOnhookReward = { startTime, lastCalculateTime, earningeItemMap: {} }
    TipMgr.modifyRewardDataTip(earningeItemMap, shareResult, 1, SceneModel.gubaoMarkupType.GUIXU_ON_HOOK)
    MsgMgr.emit('GUIXUONHOOKREWARD')
  })
}

/** Beginners in the tower are invited into it. */
export function refreshguxuRewardTip(screen: MainUI): void {
  const isBeginner = UserModel.instance.maxGuiXuStorey < int(DBMgr.setting('GUIXU_QIPAO_CLOSE'))
  screen._guixuTip.active = isBeginner && SceneModel.checkFunction(UIEnums.GUIXU, false)
}

export function showGuixu(screen: MainUI): void {
  screen._guixuTip.active = false
  UIMgr.show(UIEnums.GUIXU)
}

/** At midnight the towers of the races are new again; the first tower is that of all races. */
export function reSetRaceTowerRed(): void {
  for (const tower of DBMgr.racePagodaIdsArr.slice(1))
    platform.storage.set(`raceTower${tower}${UserModel.instance.uId}`, '')
  for (const badge of RaceTowerModel.bindRedId.keys()) RedMgr.updateRed(badge)
  RedMgr.updateRed(RedMgr.GUIXU)
}
