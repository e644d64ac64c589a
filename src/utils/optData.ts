import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import { flog } from '#koru/utils/flog.ts'
import { AttMgr } from '#managers/AttMgr.ts'
import { RedMgr } from '#managers/RedMgr.ts'
import { keptReplies } from '#model/featureState.ts'
import { SceneModel } from '#model/SceneModel.ts'
import { UserModel } from '#model/UserModel.ts'
import { mendCollections } from '#model/user/collections.ts'
import { watchMembership } from '#modules/guild/membership.ts'
import { limitGiftModel } from '#modules/limitGift/limitGiftModel.ts'
import { emitToChangeItem } from './itemEvents.ts'
import { checkOpt, type Patch } from './patch.ts'
import { isRecord } from './record.ts'
import { tellAchievements, tellDailyTasks } from './taskTips.ts'

declare module '#types' {
  interface Events {
    GUILDLVCHANGE: []
    HEADCHANGE: []
    UPDATEMAINlAYER: []
  }
}

/** Changes the replies that the client keeps. Whatever can't be changed is logged, and the rest is. */
export function optData(dataChange: Patch | undefined): void {
  if (!dataChange || !UserModel.instance.logindata) return
  for (const [id, patch] of Object.entries(dataChange)) {
    try {
      if (!isRecord(patch)) continue
      const patchPlayer = playerPatches.get(id)
      if (patchPlayer) patchPlayer(patch)
      else patchFeature(Number(id), patch)
    } catch (error) {
      flog.log(`Patch ${id} fails:`, error)
    }
  }
}

/** A reply that no loaded model offers, or that wasn't asked for yet, is skipped. */
function patchFeature(id: number, patch: Patch): void {
  const kept = keptReplies.get(id)
  const reply = kept?.get()
  if (!reply) return
  checkOpt(patch, reply)
  kept?.afterPatch?.(patch)
}

/** How the replies that the player's model keeps are patched, by message id. Features use `offerForPatches`. */
export const playerPatches = new Map<string, (patch: Patch) => void>([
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
  const { heroMap } = UserModel.instance.info
  const tellMembership = watchMembership()
  change(UserModel.instance.logindata, patch)
  mendCollections(UserModel.instance.info, heroMap)
  for (const [member, tell] of listeners) if (isRecord(info[member])) tell(info[member], info)
  tellMembership()
}

/** An offer that came with a purchase or a reward waits until the player has seen that. */
const AFTER_REWARD = 1000

/** Who has to know when these parts of the player change. */
const listeners: [member: string, tell: (patch: Patch, info: Patch) => void][] = [
  ['tlgMap', (patch, { itemNumMap }) => void limitGiftModel.isSHow(patch, false, itemNumMap ? AFTER_REWARD : 0)],
  ['itemNumMap', emitToChangeItem],
  [
    'gubaoMap',
    () => {
      AttMgr.gubaoAttrDirty = true
      RedMgr.checkGubaoRed()
    },
  ],
  [
    'gubaoSkillMap',
    (_patch, { gubaoMap }) => {
      AttMgr.gubaoSkillAttrMap = undefined
      // Any deed can make a skill count once more. Only a new or grown treasure has a window that announces the power.
      if (!gubaoMap) AttMgr.updateFight(false)
    },
  ],
  ['gLv', () => MsgMgr.emit('GUILDLVCHANGE')],
  [
    'baseInfo',
    patch => {
      if (patch.userPic || patch.userHeadsFrame) MsgMgr.emit('HEADCHANGE')
    },
  ],
]
