import { type Asset, log } from '#engine'
import type { EventName, Events } from '#types'
import { Http } from '../net/Http.ts'
import { askFor, Reason } from '../net/reasons.ts'
import type { UIBase } from '../ui/UIBase.ts'
import { isUIBase, Suffix, type WindowId } from '../ui/window.ts'
import { flog } from '../utils/flog.ts'
import { MsgMgr } from './MsgMgr.ts'
import { ResMgr } from './ResMgr.ts'

declare module '#types' {
  interface Events {
    /** A window that has to be loaded was asked for. */
    GUOCHANG: [id: string]
    LOAD_MODULE: [id: string]
    LOAD_MODULE_COMPLETED: [id: string]
    /** A window's file could not be fetched; what was sent to it is dropped. */
    LOAD_MODULE_FAILED: [id: string]
  }
}

/** Calls one message of a window; its values are known where it was sent. */
type Message = () => void

let failureCallbacks: Record<string, (() => void)[] | undefined> = {}

/**
 * Opens, feeds and closes the windows by their ids. A message to a window that is not there yet loads it, and reaches
 * it in its turn.
 */
export class UIMgr {
  static readonly LOAD = 'LOAD_MODULE'
  static readonly LOAD_COMPLETED = 'LOAD_MODULE_COMPLETED'

  static allModuleInstance: Record<string, UIBase | undefined> = {}
  /** Windows whose prefab is on its way; the tutorial and the story wait for it. */
  static loadingModule: Record<string, boolean | undefined> = {}
  static uncollectedMsgs: Record<string, Message[] | undefined> = {}
  static callbacklist: Record<string, (() => void)[] | undefined> = {}
  /** When the loads that are under way began. */
  static loadtime: Record<string, number | undefined> = {}
  /** Whether a window may be opened; the main screen puts the feature check in. */
  static checkFunction: ((id: string) => boolean) | undefined
  static destoryFunction: ((id: string) => void) | undefined

  /** Sends a message to a window; `callback` runs once the window's prefab is there, before the message arrives. */
  static dispatch<K extends EventName>(id: WindowId, name: K, data?: Events[K][0], callback?: () => void): void {
    if (UIMgr.checkFunction && !UIMgr.checkFunction(id)) return
    const message = () => MsgMgr.emit(name, ...((data === undefined ? [] : [data]) as Events[K]))
    if (UIMgr.allModuleInstance[id]) {
      if (callback) guard([callback])
      message()
      return
    }
    UIMgr.loadingModule[id] = true
    if (name !== `${id}${Suffix.HIDE}`) MsgMgr.emit('GUOCHANG', id)
    append(UIMgr.uncollectedMsgs, id, message)
    if (callback) append(UIMgr.callbacklist, id, callback)
    MsgMgr.emit('LOAD_MODULE', id)
    if (UIMgr.loadtime[id] === undefined) load(id)
  }

  /** Whether any window is on its way. */
  static get isLoading(): boolean {
    return Object.keys(UIMgr.loadtime).length > 0
  }

  /** For whoever has just asked for a window and can't go on without it. */
  static ifLoadFails(id: WindowId, callback: () => void): void {
    if (UIMgr.loadtime[id] !== undefined) append(failureCallbacks, id, callback)
  }

  static show(id: WindowId, callback?: () => void): void {
    UIMgr.dispatch(id, `${id}${Suffix.SHOW}`, undefined, callback)
  }

  /** Opens a window at one of its pages. */
  static jumpPage(id: WindowId, page = 0, callback?: () => void): void {
    UIMgr.dispatch(id, `${id}${Suffix.JUMP}`, page, callback)
  }

  static hide(id: WindowId): void {
    if (UIMgr.isShow(id)) UIMgr.dispatch(id, `${id}${Suffix.HIDE}`)
  }

  static isShow(id: string): boolean {
    return UIMgr.allModuleInstance[id]?.isShow ?? false
  }

  static swap(id: WindowId): void {
    UIMgr.dispatch(id, `${id}${Suffix.SWAP}`)
  }

  /** Only a window that is there hears it. */
  static flushdata(id: WindowId): void {
    MsgMgr.emit(`${id}${Suffix.FLUSH_DATA}`)
  }

  /** A window's prefab is here: makes the window and hands it what waited. */
  static onLoad(id: WindowId, prefab: Asset<'prefab'>): void {
    delete UIMgr.loadingModule[id]
    const callbacks = UIMgr.callbacklist[id]
    delete UIMgr.callbacklist[id]
    if (callbacks) guard(callbacks)
    const messages = UIMgr.uncollectedMsgs[id]
    // the return to the login screen came first, and nobody wants the window any more
    if (!messages) return
    askFor(Reason.LOAD, () => {
      if (!UIMgr.allModuleInstance[id] && !create(id, prefab)) return
      delete UIMgr.uncollectedMsgs[id]
      for (const message of messages) message()
    })
  }

  static destory(id: string): void {
    const window = UIMgr.allModuleInstance[id]
    if (!window) return
    flog.log('destory', id, Date.now())
    UIMgr.destoryFunction?.(id)
    delete UIMgr.allModuleInstance[id]
    window.node.destroy()
  }

  /** For the return to the login screen. */
  static clearAll(): void {
    for (const id of Object.keys(UIMgr.allModuleInstance)) UIMgr.destory(id)
    UIMgr.allModuleInstance = {}
    UIMgr.callbacklist = {}
    failureCallbacks = {}
    UIMgr.uncollectedMsgs = {}
    UIMgr.checkFunction = undefined
    UIMgr.destoryFunction = undefined
  }

  /** The windows that the player has before him. */
  static get openWindows(): UIBase[] {
    return Object.values(UIMgr.allModuleInstance).flatMap(window => (window?.isShow && !window.isUnseen ? window : []))
  }

  /** The last one first: some lead back to the window that they came from, and must still find it open. */
  static closeAllOpen(leftOpen: readonly string[] = []): void {
    for (const window of UIMgr.openWindows.reverse()) {
      if (window.isShow && !leftOpen.includes(window.uiname)) window.hideForGood()
    }
  }
}

function append<T>(lists: Record<string, T[] | undefined>, id: string, entry: T): void {
  lists[id] = [...(lists[id] ?? []), entry]
}

/** The first callback that fails ends the run: those after it may rely on it. */
function guard(callbacks: readonly (() => void)[]): void {
  try {
    for (const callback of callbacks) callback()
  } catch (cause) {
    log.warn('加载模块回调错误：', cause)
  }
}

function load(id: WindowId): void {
  const began = Date.now()
  UIMgr.loadtime[id] = began
  flog.log('加载模块:', id)
  ResMgr.loadPrefab(
    id,
    prefab => {
      delete UIMgr.loadtime[id]
      delete failureCallbacks[id]
      flog.log('模块加载完成:', id, Date.now() - began, Date.now())
      MsgMgr.emit('LOAD_MODULE_COMPLETED', id)
      UIMgr.onLoad(id, prefab)
    },
    () => dropLoad(id),
  )
}

/** The next message tries anew. Those that waited would be out of date by then. */
function dropLoad(id: WindowId): void {
  const callbacks = failureCallbacks[id] ?? []
  for (const waiting of [
    UIMgr.loadtime,
    UIMgr.loadingModule,
    UIMgr.uncollectedMsgs,
    UIMgr.callbacklist,
    failureCallbacks,
  ]) {
    delete waiting[id]
  }
  MsgMgr.emit('LOAD_MODULE_FAILED', id)
  guard(callbacks)
}

function create(id: WindowId, prefab: Asset<'prefab'>): boolean {
  const node = ResMgr.instantiatePrefab(prefab)
  const window = node.components.find(isUIBase)
  if (!window) {
    log.error('找不到对应的脚本', id)
    node.destroy()
    return false
  }
  Http.forgetQuestions()
  window.init()
  window.uiname = id
  UIMgr.allModuleInstance[id] = window
  return true
}
