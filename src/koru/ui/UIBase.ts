import { Component, Node, sendTouch, stage, stopTweens, type TouchInfo } from '#engine'
import type { Answer, Ask, EventName, Events, MessageId } from '#types'
import { MsgMgr } from '../manager/MsgMgr.ts'
import { UIMgr } from '../manager/UIMgr.ts'
import { Http } from '../net/Http.ts'
import { nextMoment } from '../net/moments.ts'
import type { Reply, ReplyData } from '../net/protocol.ts'
import { askFor, Reason } from '../net/reasons.ts'
import { TimeMgr } from '../ticker/TimeMgr.ts'
import { flog } from '../utils/flog.ts'
import { serverClock } from '../utils/serverClock.ts'
import { popIn, zoomIn } from './entrance.ts'
import { isLocked, lockDuringRequest } from './locks.ts'
import { Entrance, Layer, Suffix, type WindowId } from './window.ts'

declare module '#types' {
  interface Events {
    SHOW: [id: string]
    HIDE: [id: string, back: ReturnTarget | undefined]
    /** A window's entrance has ended. */
    INITED: [name: string]
    TASKGUIDETARGET: []
    FULL_SCREEN: [covered: boolean, force?: boolean]
    GUOCHANGEND: [id: string]
    /** The tab was hidden, so that no frame came for a while; or the line was away for long. */
    AWAKE: []
    /** Others have changed something that `followOthers` is about: the server has refused a deed, or said so. */
    OUTDATED: []
    /** A new game day has begun, and the client knows what it has changed. */
    GAMEDAYREADY: []
  }
}

/** Where a window leads when it closes: a button to tap, a window to open, or something to do. */
export type ReturnTarget = Node | WindowId | (() => void)

/**
 * Base of every window. Made and named by `UIMgr`, it attaches itself to its layer, plays its entrance, and ends itself
 * when it is hidden, unless `autoDestroy` is off.
 */
export class UIBase extends Component {
  static readonly SHOW = 'SHOW'
  static readonly INITED = 'INITED'
  static readonly HIDE = 'HIDE'
  static readonly SWAP = 'SWAP'
  static readonly JUMP = 'JUMP'
  static readonly FLUSH_DATA = 'FLUSH_DATA'
  static readonly FULL_SCREEN = 'FULL_SCREEN'

  /** Says "INITED" by itself when the entrance ends. */
  autoinited = true
  /** Says at its showing that the transition to it is over. */
  guochangeAuto = true
  parentCall: ReturnTarget | undefined
  /** Path of the layer that it opens in. Before there is a main screen, that is the whole screen. */
  protected layer: string = Layer.POP
  /** It tells a story, shows what a fight or draw brought, or opens by itself with an offer: see `isUndisturbed`. */
  protected undisturbed = false
  protected _popup: Entrance = Entrance.NONE
  protected _autoDestroy = true
  protected _fullScreen = false
  protected _regname = ''
  protected _container: Node | undefined
  protected _guochange = false
  #timesHidden = 0
  #flushMoment = 0
  /** Each opens the window for news that came while it was busy. */
  #waiting: (() => void)[] = []
  /** From when on this opening of the window has read what it shows. */
  #begun = nextMoment()

  constructor() {
    super()
    this.hear('REPLIED', (asked, arrived, isOutdated) => {
      if (isOutdated || (asked < this.#begun && this.#begun < arrived)) this.#refreshSoon()
    })
    this.hear('AWAKE', this.#refreshSoon)
    this.hear('GAMEDAYREADY', this.#refreshSoon)
  }

  /** Sets layer and entrance and listens to the window's data messages, before any of them arrives. */
  init(): void {}

  get uiname(): string {
    return this._regname
  }

  /** The window manager names the window, which from then on hears its own messages. */
  set uiname(name: string) {
    const id = name as WindowId
    this._regname = id
    this.hear(`${id}${Suffix.SHOW}`, this.show)
    this.hear(`${id}${Suffix.HIDE}`, this.hide)
    this.hear(`${id}${Suffix.SWAP}`, this.swap)
    this.hear(`${id}${Suffix.JUMP}`, this.jump)
    this.hear(`${id}${Suffix.FLUSH_DATA}`, this.flushData)
    const close = this.find('zd_btn_zanting') ?? this.find('pulic_btn_close')
    close?.on('touchend', () => this.hide(), this)
  }

  /** Hears an event until the window ends. With `once` that is the question that opens it: an open window is busy. */
  protected hear<K extends EventName>(event: K, run: (this: this, ...values: Events[K]) => void, once = false): void {
    const answer = (...values: Events[K]) => {
      if (!this.isShow) run.apply(this, values)
    }
    const hears = once ? answer : run
    MsgMgr.on(event, hears, this)
    this.atEnd(() => MsgMgr.off(event, hears, this))
  }

  /**
   * Opens the window on an event: `fill` draws it, then it shows. If `fill` answers false there is nothing to show, and
   * the window ends. While it is open, it ignores the event.
   */
  protected openOn<K extends EventName>(event: K, fill: (this: this, ...values: Events[K]) => unknown): void {
    this.openInTurn(event, fill, () => false)
  }

  /** The same for news that the player must not miss: what comes while the window is open shows once it has closed. */
  protected openInTurn<K extends EventName>(
    event: K,
    fill: (this: this, ...values: Events[K]) => unknown,
    waits: (...values: Events[K]) => boolean = () => true,
  ): void {
    this.hear(event, (...values) => {
      if (this.isShow) {
        if (waits(...values)) this.#waiting.push(() => UIMgr.dispatch(this._regname as WindowId, event, values[0]))
        return
      }
      const filled = fill.apply(this, values) !== false
      if (!this.valid) return
      if (filled) this.show()
      else if (this._autoDestroy) this.destorybase()
    })
  }

  /** Calls `run` when the node is tapped, unless a request has locked it. */
  protected tap(target: string | Node, run: (this: this, touch: TouchInfo) => void): void {
    const node = this.#nodeOf(target)
    node.on('touchend', touch => isLocked(node) || run.call(this, touch), this)
  }

  /**
   * The same for a button that asks the server: it is locked until the answer, the refusal or the loss. Buttons of which
   * only one may ask at a time share a `lock`.
   */
  protected tapRequest(
    target: string | Node,
    send: (this: this, touch: TouchInfo) => void,
    lock: object = this.#nodeOf(target),
  ): void {
    this.tap(target, touch => lockDuringRequest(lock, () => send.call(this, touch)))
  }

  /** Locks a button for requests that are sent later than its tap, such as after a confirmation. */
  protected lockDuring(target: string | Node, send: () => void): void {
    if (this.valid) lockDuringRequest(this.#nodeOf(target), send)
    else send()
  }

  /**
   * Runs what is expected to close this window by opening the next one or starting a fight. If the window is still there
   * when all its requests have ended and no window is loading, that has failed: `giveUp` closes it then.
   */
  leaveBy(handOver: () => void, giveUp: () => void = () => this.hide()): void {
    const giveUpOnceLoaded = this.whileOpen(() => {
      if (UIMgr.isLoading) this.scheduleOnce(giveUpOnceLoaded)
      else giveUp()
    })
    Http.track(
      handOver,
      this.whileOpen(() => this.scheduleOnce(giveUpOnceLoaded)),
    )
  }

  #nodeOf(target: string | Node): Node {
    return typeof target === 'string' ? this.need(target) : target
  }

  /** Wraps a callback so that it is skipped if the window has closed meanwhile: `Model.load(this.whileOpen(this.draw))`. */
  protected whileOpen<A extends unknown[]>(draw: (this: this, ...values: A) => void): (...values: A) => void {
    const timesHidden = this.#timesHidden
    return (...values) => {
      if (this.valid && timesHidden === this.#timesHidden) draw.apply(this, values)
    }
  }

  /** Asks for something that only this window needs. A reply that has to be kept or rewarded is a model's to ask for. */
  protected request<K extends MessageId>(
    id: K,
    params: Ask<K>,
    draw: (this: this, reply: Answer<K> & ReplyData) => void,
    refused?: (this: this, reply: Reply) => void,
  ): void {
    Http.send(id, params, this.whileOpen(draw), 0, refused && this.whileOpen(refused))
  }

  /** The node that the window attaches to, where it is not the layer of its path. */
  get container(): Node | undefined {
    return this._container
  }

  set container(layer: Node | undefined) {
    this._container = layer
  }

  get autoDestroy(): boolean {
    return this._autoDestroy
  }

  set autoDestroy(ends: boolean) {
    this._autoDestroy = ends
  }

  set popup(style: Entrance) {
    this._popup = style
  }

  get fullScreen(): boolean {
    return this._fullScreen
  }

  set fullScreen(covers: boolean) {
    this._fullScreen = covers
  }

  /**
   * Brings an open window up to date, and keeps what the player has chosen, typed and scrolled to; no entrance plays again.
   * Called on each new game day, when a hidden tab wakes, after an outage, and when a reply comes late: it was asked for
   * before the window opened, or before something that the client has heard since.
   */
  flushData(): void {}

  readonly #refresh = (): void => askFor(Reason.REFRESH, () => this.flushData())

  /** In the next frame: `start` comes first, and several reasons are one. */
  readonly #refreshSoon = (): void => {
    if (this.isShow) this.scheduleOnce(this.#refresh)
  }

  /** For a window that offers what others may take first: a refusal brings it up to date, too. */
  protected followOthers(): void {
    this.hear('OUTDATED', this.#refreshSoon)
  }

  /** Brings the window up to date at a moment of its own on the server's clock, such as the opening of an auction. */
  protected flushAt(moment: number): void {
    this.#flushMoment = moment
    this.schedule(this.#flushWhenDue, 1)
  }

  readonly #flushWhenDue = (): void => {
    if (serverClock.now < this.#flushMoment) return
    this.unschedule(this.#flushWhenDue)
    this.#refresh()
  }

  /** It works on out of the player's sight: what closes, hides or counts his windows passes it over. */
  get isUnseen(): boolean {
    return false
  }

  /** Lines that run over the screen wait meanwhile. */
  get isUndisturbed(): boolean {
    return this.undisturbed
  }

  get isShow(): boolean {
    return this.valid && this.node.parent !== undefined
  }

  get view(): Node {
    return this.node
  }

  show(): void {
    if (this.node.parent) return
    const container = this._container ?? this.#findLayer() ?? stage.canvas
    container.add(this.node)
    if (this._popup === Entrance.NONE) {
      if (this.autoinited) TimeMgr.setTimeout(() => this.inited(), 300)
    } else if (this._popup === Entrance.POP) this.exePopup()
    else this.exePopup2()
    MsgMgr.emit('SHOW', this._regname)
    if (this._fullScreen) MsgMgr.emit('FULL_SCREEN', true)
    if (this.guochangeAuto) this.guochang()
  }

  /** The top layer covers the main screen's own windows. While it holds a window, they join it, so as to be seen. */
  #findLayer(): Node | undefined {
    const top = stage.find(Layer.TOP)
    return this.layer === Layer.MAIN && top?.children.some(node => node.get(UIBase)) ? top : stage.find(this.layer)
  }

  guochang(): void {
    if (!this._guochange || !this._autoDestroy) MsgMgr.emit('GUOCHANGEND', this._regname)
    this._guochange = true
  }

  inited(name = ''): void {
    MsgMgr.emit('INITED', name || this._regname)
    MsgMgr.emit('TASKGUIDETARGET')
  }

  exePopup(): void {
    if (!this.valid) return
    this.popup1(this.node, () => {
      if (this.autoinited && this.valid) TimeMgr.setTimeout(() => this.inited(), 50)
    })
  }

  popup1(node: Node, done?: () => void): void {
    popIn(node, done)
  }

  popup2(node: Node, done?: () => void): void {
    zoomIn(node, done)
  }

  exePopup2(): void {
    if (!this.valid) return
    this.popup2(this.node, () => {
      if (this.autoinited && this.valid) this.inited()
    })
  }

  /** For whoever clears the screen. */
  hideForGood(): void {
    this.#waiting = []
    this.hide()
  }

  hide(): void {
    this.#timesHidden++
    this.#begun = nextMoment()
    Http.forgetQuestions()
    stopTweens(this.node)
    if (this.node.parent) {
      this.node.detach()
      if (this._autoDestroy) this.destorybase()
    }
    MsgMgr.emit('HIDE', this._regname, this.parentCall)
    if (this._fullScreen) MsgMgr.emit('FULL_SCREEN', false)
    this.#goBack()
    for (const open of this.#waiting.splice(0)) open()
  }

  #goBack(): void {
    const back = this.parentCall
    if (back instanceof Node) sendTouch(back)
    else if (typeof back === 'string') UIMgr.show(back)
    else back?.()
  }

  swap(): void {
    if (this.isShow) this.hide()
    else this.show()
  }

  /** Windows with pages store the page and show themselves. */
  jump(_page: number): void {}

  destorybase(): void {
    flog.log('destorybase', this._regname)
    if (this.isShow) this.hide()
    if (UIMgr.allModuleInstance[this._regname] === this) UIMgr.destory(this._regname)
    // a page inside another window was never filed
    else this.node.destroy()
  }
}
