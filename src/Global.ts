import { maskSecrets } from './koru/utils/secrets.ts'
import type { PlatformBase } from './platform/PlatformBase.ts'
import { settings } from './settings.ts'

/** Settings and flags of the whole client. */
export class Global {
  /** Game time and fights stand still. */
  static pause = false
  /** Scale of the player's fighters. */
  static allscale = 1
  /** Speed factor of game time, fights and skeletons. */
  static rate = 1

  static version = '0.99.1.1'
  /** Version of the scripts, as players see it. */
  static hotVersion = '1.0.25'

  /** The one channel object, from the start of the boot sequence on. */
  static platform?: PlatformBase
  /** The client runs as an app on a phone. */
  static isNative = false
  static isIOS = false
  static isWeChat = false
  static isTapTap = false
  static isPellux = false
  static isTarvo = false
  /** The publisher's online gateway is in use. */
  static isOnline = false
  /** The formal gateway and server list are in use. */
  static isFormal = true
  /** Which entries of the server list the channel shows. */
  static servertype = ''
  /** The client runs from a development address. */
  static isLocal = false
  /** Test server; fights have their test hooks. */
  static testModel = false
  /** Store review: hides several entries and restricts the server list. */
  static audit = false

  /** The player's account at the channel. */
  static playerId = settings.playerId
  static playerName = ''
  static serverName = ''
  /** The code by which the game servers know the account. */
  static openId = ''
  static isLogin = false
  /** The phone SDK reported a login. */
  static sdkloged = false
  /** Launch parameters of browser builds: test account, server and login type in place of the usual ones. */
  static testid?: string
  static server?: string
  static loginType?: string
  /** Storage key of the account that accepted the agreements. */
  static xieyikey = 'xieyikey4'

  static bgm = true
  static sound = true
  /** In percent, as is `soundVolume`. */
  static bgmVolume = 60
  static soundVolume = 70
  static heightFrame = true
  static summonAnimation = true

  /** The screen is longer than 17 to 9: windows move what sits at its edges inwards by `longdis`. */
  static isLong = false
  static longdis = 70

  /** The first-recharge popup may come at login. */
  static firstrecharge = true
  static firstrechargeend = false
  static isQuestionActy = false
  static isAddGroup = false

  private static steps = ''

  /** The steps of the start so far, each after a "-". People read it and send it on, so it keeps no session key. */
  static get stepLog(): string {
    return this.steps
  }
  static set stepLog(text: string) {
    this.steps = maskSecrets(text)
  }

  /** The login goes through the channel's gateway. */
  static get gateway(): boolean {
    return true
  }
  /** The agreement panel comes at the first start. */
  static get authority(): boolean {
    return this.isTapTap
  }
  static get realAuth(): boolean {
    return this.isTapTap
  }
  /** The login screen offers another account. */
  static get accountChange(): boolean {
    return this.isTapTap || this.isTarvo
  }
}
