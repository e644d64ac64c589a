import { type Asset, type AssetRequest, Component, log, Node, platform, Skeleton, Sprite, tween } from '#engine'
import { playThenLoop } from '#utils/playOnce.ts'
import { isLongScreen } from '#utils/screenEdges.ts'
import { figureDrawings } from './art/paint/figureDrawings.ts'
import { AudioBtn } from './common/AudioBtn.ts'
import { UIEnums } from './enums/UIEnums.ts'
import { Global } from './Global.ts'
import { DebugMgr } from './koru/manager/DebugMgr.tsx'
import { JsonMgr } from './koru/manager/JsonMgr.ts'
import { MsgMgr } from './koru/manager/MsgMgr.ts'
import { ResMgr } from './koru/manager/ResMgr.ts'
import { UIMgr } from './koru/manager/UIMgr.ts'
import { Http } from './koru/net/Http.ts'
import { flog } from './koru/utils/flog.ts'
import { HotUpdateTool } from './koru/utils/HotUpdateTool.ts'
import { readLaunch } from './launch.ts'
import { DBMgr } from './managers/DBMgr.ts'
import { BundleError } from './managers/db/bundle.ts'
import { GlobalClick } from './modules/GlobalClick.ts'
import { createChannel } from './platform/channels.ts'
import { NimbraSDK } from './platform/NimbraSDK.ts'
import { StartPop } from './StartPop.ts'
import { settings } from './settings.ts'
import { int } from './utils/num.ts'

const SPLASH_TIME = 2000
/** From the start of the login animation until its controls come. */
const CONTROLS_TIME = 2000
const RETRY_TIME = 3000
/** How long the start screens cover the main screen at most, until the player's portrait is painted. */
const MAX_PORTRAIT_WAIT = 2000

const AUTHORITY = 'veyraauth'
const LOGIN_MUSIC = 'sound/DengLu'

const DAMAGED = '游戏数据损坏，正在重新下载。若一直停在这里，请重新启动游戏。'
const UNREACHABLE = '游戏资源加载失败，正在重试。请检查网络连接。'
const START_ANEW = '重新启动'

/** What the game needs before it can begin, in this order. */
export const preload: readonly AssetRequest[] = [
  { kind: 'prefab', path: 'prefab/MainUI' },
  { kind: 'prefab', path: 'prefab/Game' },
  { kind: 'prefab', path: 'prefab/plot/Plot' },
  { kind: 'bytes', path: 'data/db' },
]

const nameOf = (path: string) => path.slice(path.lastIndexOf('/') + 1)
const textOf = (error: unknown) => (error instanceof Error ? error.message : String(error))
const isPrefab = (asset: Asset): asset is Asset<'prefab'> => asset.kind === 'prefab'

/** The way from launch to the main screen, and back to the login. Sits on the start scene's "Canvas". */
export class GameLoader extends Component {
  private readonly _first = this.need('first')
  private readonly _bg = this.need('bg')
  private readonly _loading = this.need('loading')
  private readonly _pop = this.need('pop')
  private readonly _authority = this.need('authority')
  private readonly _bar = this.need('loading/loading/bar', Sprite)
  private readonly ui = this.need('loading/ui')
  private readonly progress = this.need('loading/loading')
  private _startpop!: StartPop

  private _anim: Skeleton | undefined
  private _denglu: string | undefined
  private _bgm = 0
  /** The login animation has begun. */
  private _animat = false
  /** The login controls have come. */
  private _animacheck = false
  private _updatecheck = false
  private _loaded = false
  private _ented = false
  /** A game-server login was heard since the last start or return. */
  private logged = false
  private failures = 0
  private controlsTimer: ReturnType<typeof setTimeout> | undefined
  private _mainpf: Asset<'prefab'> | undefined
  private _gamepf: Asset<'prefab'> | undefined
  private _mainnode: Node | undefined

  override start(): void {
    readLaunch()
    if (Global.isLocal) flog.log = (...values) => console.log(...values)
    platform.audio.stopAll()
    flog.reviewLog()
    DebugMgr.init()
    Global.isLong = isLongScreen()
    Global.bgm = platform.storage.get('VY_bgm') !== '0'
    Global.sound = platform.storage.get('VY_sound') !== '0'
    if (Global.isNative) {
      const name = NimbraSDK.call('getplatformName')
      Global.isTapTap = name === 'taptap'
      Global.isPellux = name === 'pellux'
      Global.isTarvo = name === 'tarvo'
    }
    if (Global.authority && platform.storage.get(AUTHORITY) !== '1') this.initAuthority()
    else this.initGameLoader()
    JsonMgr.init()
  }

  /** Nothing goes on until the player agrees. */
  private initAuthority(): void {
    const on = (name: string, run: () => void) => this._authority.need(name).on('touchend', run, this)
    this._authority.active = true
    on('btn_denglu_tybjr', () => {
      this._authority.active = false
      this.initGameLoader()
      platform.storage.set(AUTHORITY, '1')
    })
    on('btn_denglu_tcyx', () => NimbraSDK.call('exit'))
    on('label1', () => NimbraSDK.call('openUrl', settings.userAgreement))
    on('label2', () => NimbraSDK.call('openUrl', settings.privacyPolicy))
  }

  /** An app's shell may start the game itself, and tell how far the download of its update is; nothing shows that. */
  nativePlatformInit(): void {
    this.initGameLoader()
  }

  apkDownloadPro(): void {}

  private initGameLoader(): void {
    this._startpop = new StartPop(this.node)
    AudioBtn()
    Global.stepLog += 'initPlatform'
    Global.platform ??= createChannel()
    this.startLoad()
    this._first.opacity = 255
    this._first.active = true
    this._loading.active = false
    this._bg.active = false
    this.loadAnimation()
    MsgMgr.on('FORCEUPDATE', this.checkHotUpdate, this)
    this.listen()
    new GlobalClick(this.node)
    setTimeout(() => {
      this._bg.active = true
      tween(this._first)
        .to(0.3, { opacity: 0 })
        .call(splash => {
          splash.active = false
        })
        .start()
      this.playAnimation()
    }, SPLASH_TIME)
  }

  /** Again after each return to the login. Updates are looked for only until the first one. */
  private listen(): void {
    MsgMgr.on('loginCmp', this.loginCb, this)
    MsgMgr.on('CHANGESERVERS', this.changeServer, this)
    MsgMgr.on('CHANGESTARTSOUND', this.changeSound, this)
  }

  // The login animation

  private loadAnimation(): void {
    this._anim?.node.destroy()
    // over the landscape and behind the game's name
    const node = this._bg.add(new Node('denglu'), 1)
    node.active = false
    const anim = node.use(Skeleton)
    this._anim = anim
    ResMgr.loadSpine('effect/Denglu', anim, () => {
      node.active = true
      this._denglu = LOGIN_MUSIC
      this.playAnimation()
    })
  }

  /** Begins once the background shows and everything is here. */
  private playAnimation(): void {
    const { _anim: anim, _denglu: music } = this
    if (!anim || !music || !this._bg.active || this._ented || this._animat) return
    this._animat = true
    if (Global.bgm) {
      this._bgm = Global.platform?.playClip(music, true) ?? 0
      Global.platform?.setVolume(int(platform.storage.get('VY_soundvolume'), Global.soundVolume) / 100)
    }
    playThenLoop(anim, 'animation', 'animation1')
    this.controlsTimer = setTimeout(() => this.animUI(), CONTROLS_TIME)
  }

  /** The login controls fade in. */
  private animUI(): void {
    if (this._ented || !this.valid) return
    // back from the game they are there already
    if (!this._loading.active) this._loading.opacity = 0
    this._loading.active = true
    tween(this._loading)
      .to(1, { opacity: 255 })
      .call(() => {
        this._animacheck = true
        this.tryLogin()
      })
      .start()
  }

  private tryLogin(): void {
    if (this._updatecheck && this._animacheck) Global.platform?.showLogin()
  }

  private changeSound(): void {
    if (!this._denglu || this._bgm <= 0) return
    if (Global.bgm) Global.platform?.resume(this._bgm)
    else Global.platform?.pause(this._bgm)
  }

  // The update of the scripts

  private checkHotUpdate(ask = true): void {
    if (!Global.isNative || Global.isLocal) return
    const check = () => HotUpdateTool.checkUpdate((found, size) => this.checkCb(found, size))
    if (ask) {
      Http.sendGateway(10301, {}, ({ clientVersionMap }) => {
        HotUpdateTool.getVersion(clientVersionMap, Global.platform?.channel ?? '')
        check()
      })
    } else check()
  }

  private checkCb(found: boolean, size: number): void {
    if (found) {
      UIMgr.dispatch(UIEnums.HOTUPDATEVIEW, 'HOTUPDATE', size)
      return
    }
    this._updatecheck = true
    this.tryLogin()
  }

  // What the game needs

  private startLoad(): void {
    this._bar.fill = 0
    Global.stepLog += '-startLoad'
    ResMgr.loadResArrayTypes(
      preload,
      (finished, total) => this.progressHandler(finished, total),
      (error, assets) => this.completedHandler(error, assets),
    )
  }

  private progressHandler(finished: number, total: number): void {
    this._bar.fill = finished / total - 0.02
  }

  private completedHandler(error: Error | undefined, assets: readonly (Asset | undefined)[]): void {
    try {
      if (error) throw error
      for (const asset of assets) if (asset) this.take(asset)
      Global.stepLog += '-DBMgr.parse'
      DBMgr.parse()
    } catch (cause) {
      Global.stepLog += `-completedHandler error${textOf(cause)}`
      this.loadAgain(cause)
      return
    }
    if (this.failures) this._startpop.hideAlert()
    this._loaded = true
    this.enterGame()
  }

  private take(asset: Asset): void {
    const name = nameOf(asset.path)
    if (name === 'MainUI' && isPrefab(asset)) this._mainpf = asset
    if (name === 'Game' && isPrefab(asset)) this._gamepf = asset
    Global.stepLog += `-completedHandler:${name}`
  }

  /** At once the first time. Whoever has to wait longer is told why, and may start anew. */
  private loadAgain(cause: unknown): void {
    const damaged = cause instanceof BundleError && ResMgr.getRes('data/db', 'bytes')
    if (damaged) ResMgr.releaseAsset(damaged)
    if (this.failures++ === 0) {
      this.startLoad()
      return
    }
    log.error('the game can not begin', cause)
    this._startpop.showAlert(damaged ? DAMAGED : UNREACHABLE, ok => ok && platform.restart(), { ok: START_ANEW })
    setTimeout(() => this.startLoad(), RETRY_TIME)
  }

  // Into the game and back

  private loginCb(): void {
    this.logged = true
    platform.storage.set(Global.xieyikey, Global.playerId)
    this.ui.need('xieyi').active = false
    if (this._ented) return
    Global.stepLog += '-loginCb'
    this.ui.active = false
    this.progress.active = true
    this.enterGame()
  }

  /** Once both the login and the loading are done, in whichever order. */
  private enterGame(): void {
    const { _loaded, _ented } = this
    Global.stepLog += `-enterGame:loaded${_loaded},isLogin:${Global.isLogin},ented:${_ented}`
    if (!_loaded || !Global.isLogin || !this.logged || _ented || !this._mainpf || !this._gamepf) return
    this._ented = true
    Global.stepLog += '-enterGame2'
    flog.restoreLog()
    const main = ResMgr.instantiatePrefab(this._mainpf)
    main.z = this._bg.z - 1
    this._mainnode = main
    main.need('game').add(ResMgr.instantiatePrefab(this._gamepf)).name = 'Game'
    this.node.add(main)
    this.need('loading/lb').active = false
    this.stopMusic()
    // It starts in the next frame, which is a long one.
    this.scheduleOnce(() => figureDrawings.whenPainted(main, () => this.showGame(main), MAX_PORTRAIT_WAIT))
  }

  /** The player may have gone back to the login meanwhile. */
  private showGame(main: Node): void {
    if (this._mainnode !== main) return
    Global.stepLog += '-showGame'
    this._first.active = false
    this._bg.active = false
    this._loading.active = false
    this.stopLogin()
  }

  private stopMusic(): void {
    if (this._bgm > 0) Global.platform?.stopClip(this._bgm)
    this._bgm = 0
  }

  /** Ends the login's music and animation. */
  private stopLogin(): void {
    clearTimeout(this.controlsTimer)
    this.stopMusic()
    this._anim?.node.destroy()
    this._anim = undefined
    this._denglu = undefined
  }

  private changeServer(full: boolean): void {
    Global.platform?.stopBGM()
    this.stopLogin()
    this._mainnode?.destroy()
    this._mainnode = undefined
    MsgMgr.clearAll()
    this._animacheck = false
    this._animat = false
    this._ented = false
    this.logged = false
    Global.isLogin = false
    Global.stepLog += `-changeServer${Global.isLogin}`
    this.listen()
    this._startpop.changeServer(full)
    for (const node of [this._bg, this._pop, this.ui, this.need('loading/lb'), this._loading]) node.active = true
    this.progress.active = false
    this.loadAnimation()
  }
}
