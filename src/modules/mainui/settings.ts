import { platform, stage } from '#engine'
import { TeamEnums } from '#enums/TeamEnums.ts'
import { ResMgr } from '#koru/manager/ResMgr.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { CryptoUtil } from '#koru/net/CryptoUtil.ts'
import { Http } from '#koru/net/Http.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { TipMgr } from '#managers/TipMgr.ts'
import { SceneModel } from '#model/SceneModel.ts'
import { UserModel } from '#model/UserModel.ts'
import { Global } from '#src/Global.ts'
import { settings } from '#src/settings.ts'
import { hasPrefab } from '#src/sources.ts'
import { int } from '#utils/num.ts'

/** Frames in a second for players; developers keep the display's. */
const RATE = 50
const DEVELOPER_RATE = 60
/** For who has switched the high frame rate off. */
const LOW_RATE = 30
/** How often a lost request is sent again. */
const ATTEMPTS = 10

/** Atlases that stay for the whole run; the first two are held so that their frames show at once. */
const atlases = ['ui/main', 'ui/game', 'ui/public', 'ui/public2']
const held = atlases.slice(0, 2)

/** What holds from the entrance into the game on. */
export function applyGameSettings(): void {
  Http.requestNum = ATTEMPTS
  if (!Global.isLocal) stage.rate = RATE
  for (const path of held) if (!ResMgr.getCache(path)) ResMgr.cacheRes(path, 'atlas')
  for (const path of atlases) ResMgr.resident[path] = true
  if (settings.payloadKey) CryptoUtil.key = settings.payloadKey
  SceneModel.init()
  UIMgr.checkFunction = mayOpen
  SceneModel.PERFORMANCE = int(DBMgr.setting('PERFORMANCE'))
  const [pve = 0, attack = 0, defence = 0] = DBMgr.setting('LINEUP_ID')
    .split('|')
    .map(type => int(type))
  Object.assign(TeamEnums, { PVE: pve, PVP_ATK: attack, PVP_DEF: defence })
}

/** A window that is locked, or that this release doesn't have, says so. */
function mayOpen(window: string): boolean {
  if (!SceneModel.checkFunction(window)) return false
  if (!hasPrefab(window)) TipMgr.langTip(2147 /* 敬请期待 */)
  return hasPrefab(window)
}

const isOn = (key: string) => platform.storage.get(key) !== '0'

function percent(key: string, usual: number): number {
  const kept = Number.parseInt(platform.storage.get(key) ?? '', 10)
  return Number.isNaN(kept) ? usual : kept
}

/** Takes over what this player chose on this device. */
export function readSettings(): void {
  Global.bgmVolume = percent('VY_bgmvolume', 60)
  Global.soundVolume = percent('VY_soundvolume', 70)
  Global.heightFrame = isOn('VY_heightframe')
  Global.summonAnimation = isOn('VY_summonanimation')
  if (!Global.heightFrame) applyFrameRate()
  const [day, declined] = (platform.storage.get('FirstRecharge') ?? '').split('-')
  if (int(day ?? '') === new Date().getDate() && declined === '1') Global.firstrecharge = false
  const { uId } = UserModel.instance
  SceneModel.auto = platform.storage.get(`VY_auto${uId}`) === '1'
  SceneModel.auto1 = platform.storage.get(`VY_auto1${uId}`) === '1'
  SceneModel.auto2 = platform.storage.get(`VY_auto2${uId}`) === '1'
}

export function storeSettings(): void {
  const { bgm, sound, bgmVolume, soundVolume, heightFrame, summonAnimation } = Global
  const chosen = {
    VY_bgm: bgm,
    VY_sound: sound,
    VY_bgmvolume: bgmVolume,
    VY_soundvolume: soundVolume,
    VY_heightframe: heightFrame,
    VY_summonanimation: summonAnimation,
  }
  for (const [key, value] of Object.entries(chosen)) platform.storage.set(key, String(Number(value)))
}

export function applyFrameRate(): void {
  const highRate = Global.isLocal ? DEVELOPER_RATE : RATE
  stage.rate = Global.heightFrame ? highRate : LOW_RATE
}
