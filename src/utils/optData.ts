import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import { flog } from '#koru/utils/flog.ts'
import { RedMgr } from '#managers/RedMgr.ts'
import { SceneModel } from '#model/SceneModel.ts'
import { UserModel } from '#model/UserModel.ts'
import { ChaosLabyrinthModel } from '#modules/chaosLabyrinth/ChaosLabyrinthModel.ts'
import { limitGiftModel } from '#modules/limitGift/limitGiftModel.ts'
import { RaceTowerModel } from '#modules/raceTower/RaceTowerModel.ts'
import { ShopModel } from '#modules/shop/ShopModel.ts'
import { WorldMapScene } from '#modules/WorldMap/WorldMapScene.ts'
import { WeaponSummonModel } from '#modules/weaponSummon/WeaponSummonModel.ts'
import { emitToChangeItem } from './itemEvents.ts'
import { checkOpt, type Patch } from './patch.ts'
import { isRecord } from './record.ts'
import { tellAchievements, tellDailyTasks } from './taskTips.ts'

declare module '#types' {
  interface Events {
    GUILDLVCHANGE: []
    HEADCHANGE: []
    UPDATEMAINlAYER: []
    CHAOSLABYRINTHDUALNUMCHANGE: []
  }
}

/** Changes the replies that the client keeps. Whatever can't be changed is logged, and the rest is. */
export function optData(dataChange: Patch | undefined): void {
  if (!dataChange || !UserModel.instance.logindata) return
  for (const [id, patch] of Object.entries(dataChange)) {
    try {
      if (isRecord(patch)) replies.get(id)?.(patch)
    } catch (error) {
      flog.log(`Patch ${id} fails:`, error)
    }
  }
}

/** How the patch of each kept reply is applied, by message id. One that the client doesn't have yet stays away. */
const replies = new Map<string, (patch: Patch) => void>([
  ['10001', patchLogin],
  ['11701', patch => change(playerInfo(), patch)],
  [
    '11901',
    patch => {
      change(playerInfo(), patch)
      MsgMgr.emit('UPDATEMAINlAYER')
      tellAchievements()
    },
  ],
  [
    '10809',
    patch => {
      change(UserModel.instance.dailyDB, patch)
      tellDailyTasks(patch)
    },
  ],
  ['12541', patch => change(UserModel.instance.guildSkillMap, patch.guildSkillMap)],
  ['15001', patch => change(playerInfo()?.activeGubaoMap, patch.activeGubaoMap)],
  [
    '13201',
    patch => {
      change(UserModel.instance.comActivityInfoMap, patch)
      SceneModel.isQuestionAct = false
    },
  ],
  ['11301', patch => change(ShopModel.instance.rspdData, patch)],
  [
    '12307',
    patch => {
      change(ChaosLabyrinthModel.rspdData, patch)
      if (ChaosLabyrinthModel.rspdData && !patch.copyMap) MsgMgr.emit('CHAOSLABYRINTHDUALNUMCHANGE')
    },
  ],
  ['13501', patch => change(WorldMapScene.instance.mapData, patch)],
  ['14201', patch => change(RaceTowerModel.rspdData, patch)],
  ['14401', patch => change(WeaponSummonModel.rspdData, patch)],
])

function change(reply: object | undefined, patch: unknown): void {
  if (reply && isRecord(patch)) checkOpt(patch, reply)
}

function playerInfo() {
  return UserModel.instance.logindata?.loginAdditionInfo
}

function patchLogin(patch: Patch): void {
  const info = isRecord(patch.loginAdditionInfo) ? patch.loginAdditionInfo : {}
  if (info.heroMap) UserModel.instance.checkNewHero()
  change(UserModel.instance.logindata, patch)
  for (const [member, tell] of listeners) if (isRecord(info[member])) tell(info[member], info)
}

/** An offer that came with a purchase or a reward waits until the player has seen that. */
const AFTER_REWARD = 1000

/** Who has to know when these parts of the player change. */
const listeners: [member: string, tell: (patch: Patch, info: Patch) => void][] = [
  ['tlgMap', (patch, { itemNumMap }) => void limitGiftModel.isSHow(patch, false, itemNumMap ? AFTER_REWARD : 0)],
  ['itemNumMap', emitToChangeItem],
  ['gubaoMap', () => RedMgr.checkGubaoRed()],
  ['gLv', () => MsgMgr.emit('GUILDLVCHANGE')],
  [
    'baseInfo',
    patch => {
      if (patch.userPic || patch.userHeadsFrame) MsgMgr.emit('HEADCHANGE')
    },
  ],
]
