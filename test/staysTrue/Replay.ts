import { vi } from 'vitest'
import { type Component, EditBox, type Node, ScrollView, type Type } from '#engine'
import { UIEnums } from '#enums/UIEnums.ts'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import { isUIBase, type WindowId } from '#koru/ui/window.ts'
import { SECOND_MS } from '#koru/utils/time.ts'
import { playCase } from '#src/dev/cases.ts'
import type { Sample } from '#src/dev/sample.ts'
import { makePrefab } from '#src/dev/screens.ts'
import { lineage } from '#src/engine/lineage.ts'
import { client } from '../client.ts'
import { frame, game } from '../game.ts'
import { controlsIn, descendants } from '../playthrough/screen.ts'
import { CLOSED, differences, type Reading, readWindow } from './reading.ts'
import { unopened } from './unopened.ts'

type Message = Parameters<typeof UIMgr.dispatch>

/** Windows that ask back, and the button that says yes. */
const QUESTIONS = { [UIEnums.ALERT]: 'ok', [UIEnums.CONFIRMTIP]: 'pulic_btn_yellow' }
/** Seconds after which a window that was just opened has all its replies and stands still. */
const OPENING = 2
/** The same after a choice. */
const CHOOSING = 1
/** Seconds in which stories fade out. */
const FADING = 0.5
/** A count as only a player writes it, so that any other hand in the box shows. */
const TYPED_COUNT = '02'
/** Units by which a player scrolls. */
const SCROLLED = 200
/** Seconds by which a countdown may be ahead or behind. */
const TOLERANCE = 1

interface Setting {
  /** When the player logs in. */
  at?: Date
  /** He logs in once more, at a server that does or doesn't write null for empty lists and maps. */
  writesNull?: boolean
}

/**
 * Plays a case on the main screen, with the gate open that keeps windows of locked features shut. Answers nothing where
 * it has no window that can be opened a second time.
 */
export async function openCase(id: WindowId, sample: Sample, setting: Setting = {}): Promise<Replay | undefined> {
  const { at, writesNull } = setting
  // as where their pictures are taken, cases may send a game master's commands
  vi.stubEnv('GM_LOGIN', '1')
  await game.login(sample.player, { main: true, at })
  if (writesNull !== undefined) {
    game.server.writesNull = writesNull
    await game.reload()
  }
  UIMgr.checkFunction = undefined
  if (id in unopened || !(await isWindow(id))) return undefined
  const dispatch = vi.spyOn(UIMgr, 'dispatch')
  await playCase(id, sample, game.pass)
  const messages = dispatch.mock.calls.filter(([to, name]) => to === id && name !== `${id}HIDE`)
  dispatch.mockRestore()
  const replay = new Replay(id, messages)
  await replay.openFor(game.now)
  if (!replay.isOpen) throw new Error(`${id} does not open a second time; if it is meant so, say why in unopened.ts`)
  return replay
}

async function isWindow(id: WindowId): Promise<boolean> {
  const root = await makePrefab(id)
  const isOne = root.components.some(isUIBase)
  root.destroy()
  return isOne
}

/** A window that the same messages open again and again. */
export class Replay {
  readonly #id: WindowId
  readonly #messages: readonly Message[]
  /** What is open beside it. */
  readonly #others = UIMgr.openWindows
  /** The path of a tab or switch that the player taps after each opening, before he writes and scrolls; "" for none. */
  choice: string | undefined

  constructor(id: WindowId, messages: readonly Message[]) {
    this.#id = id
    this.#messages = messages
  }

  get isOpen(): boolean {
    return UIMgr.isShow(this.#id)
  }

  get #root(): Node {
    return client.window(this.#id)
  }

  /** Closes it, and whatever it has opened. */
  async close(): Promise<void> {
    UIMgr.hide(this.#id)
    for (const window of UIMgr.openWindows.reverse()) if (window.isShow && !this.#others.includes(window)) window.hide()
    if (this.isOpen) await game.pass(FADING)
  }

  /** Opens it, and delivers nothing. */
  async send(): Promise<void> {
    for (const message of this.#messages) UIMgr.dispatch(...message)
    await client.loaded()
    frame()
  }

  /** Opens it anew, with the clock set so that it stands still at this moment. */
  async openFor(moment: number): Promise<void> {
    await this.close()
    vi.setSystemTime(moment - (OPENING + CHOOSING) * SECOND_MS)
    await this.send()
    await game.pass(OPENING)
    if (this.isOpen && this.choice !== undefined) await this.#choose(this.choice)
    await game.pass(CHOOSING)
  }

  async #choose(path: string): Promise<void> {
    if (path) await this.#tap(path)
    for (const box of this.#all(EditBox)) box.type('12')
    this.#scroll()
  }

  /** Taps one control after the other, writes into every box, and scrolls. The last box is still being edited then. */
  async use(controls: readonly string[]): Promise<void> {
    for (const path of controls) {
      if (this.isOpen) await this.#tap(path)
      await game.pass(CHOOSING)
    }
    const boxes = this.#all(EditBox)
    for (const box of boxes) {
      if (box === boxes.at(-1)) box.focus()
      box.type(TYPED_COUNT)
    }
    this.#scroll()
  }

  endEdit(): void {
    for (const box of this.#all(EditBox)) box.blur()
  }

  #scroll(): void {
    for (const scroll of this.#all(ScrollView)) {
      if (Math.max(scroll.maxOffset.x, scroll.maxOffset.y) > 0) scroll.scrollTo({ x: SCROLLED, y: SCROLLED })
    }
  }

  #all<T extends Component>(type: Type<T>): T[] {
    return this.isOpen ? descendants(this.#root).flatMap(node => node.get(type) ?? []) : []
  }

  read(): Reading {
    return this.isOpen ? readWindow(this.#root) : CLOSED
  }

  /** What it reads when it is opened afresh, in each second around the moment. */
  async readFresh(moment: number): Promise<Reading[]> {
    await this.openFor(moment - TOLERANCE * SECOND_MS)
    const readings = [this.read()]
    while (game.now < moment + TOLERANCE * SECOND_MS) {
      await game.pass(1)
      readings.push(this.read())
    }
    return readings
  }

  /** Taps each control, and tells of those that ask the server and of those that change what it shows. */
  async *tryControls(): AsyncGenerator<{ path: string; asks: boolean; changes: boolean }> {
    const root = this.#root
    for (const path of new Set(controlsIn(root).map(node => pathIn(root, node)))) {
      const before = this.#words
      const windows = UIMgr.openWindows.length
      if (!this.isOpen || !(await this.#tap(path))) continue
      const asks = game.server.isBusy
      await game.pass(CHOOSING)
      const isAlone = this.isOpen && UIMgr.openWindows.length === windows
      const changes = isAlone && this.#words !== before
      if (asks || changes) yield { path, asks, changes }
      if (changes || !isAlone) await this.openFor(game.now)
    }
  }

  /** All that it reads but for numbers, such as those of countdowns. */
  get #words(): string {
    return this.read().join().replace(/\d+/g, '')
  }

  /** Taps a button, and opens the window anew before the reply; or after it, where that is held against it. */
  async reopenDuring(button: string, isControl: boolean): Promise<boolean> {
    if (!(await this.#tapToAsk(button))) return false
    const release = isControl ? undefined : game.server.holdAll()
    if (isControl) await game.pass(CHOOSING)
    await this.openFor(game.now)
    release?.()
    await game.pass(CHOOSING)
    return true
  }

  /** Has it brought up to date, as when the tab wakes. Answers whether it asked the server for that. */
  async refresh(): Promise<boolean> {
    MsgMgr.emit('AWAKE')
    frame()
    const asks = game.server.isBusy
    await game.pass()
    return asks
  }

  /** The replies to its refresh come after the reply to a button; or before its tap. */
  async refreshLate(button: string, isControl: boolean): Promise<boolean> {
    const replies = game.server.keepReplies()
    if (isControl) replies.goOn()
    await this.refresh()
    replies.goOn()
    if (!(await this.#tapToAsk(button))) return false
    await game.pass(CHOOSING)
    replies.arrive()
    await game.pass(OPENING)
    return true
  }

  /** Answers whether the button asked the server, and did not begin a fight. */
  async #tapToAsk(button: string): Promise<boolean> {
    const begins = vi.fn()
    MsgMgr.on('STARTGAME', begins)
    const isTapped = await this.#tap(button)
    MsgMgr.off('STARTGAME', begins)
    return isTapped && game.server.isBusy && !begins.mock.calls.length
  }

  /** How it differs from one that is opened afresh at the same moment. */
  async compare(): Promise<string[]> {
    const { now } = game
    const shown = this.read()
    return differences(shown, await this.readFresh(now))
  }

  /** Taps a control, and says yes where it asks back. Answers whether it was in reach. */
  async #tap(path: string): Promise<boolean> {
    const node = this.#root.find(path)
    if (!node || !controlsIn(this.#root).includes(node)) return false
    client.tap(node)
    await client.loaded()
    for (const [question, yes] of Object.entries(QUESTIONS))
      if (UIMgr.isShow(question)) client.tap(`${question}:${yes}`)
    return true
  }
}

function pathIn(root: Node, node: Node): string {
  const names = lineage(node).map(({ name }) => name)
  return names
    .slice(0, names.length - lineage(root).length)
    .reverse()
    .join('/')
}
