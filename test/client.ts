import { type Component, EditBox, type Node, stage, type Type } from '#engine'
import { ResMgr } from '#koru/manager/ResMgr.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import type { WindowId } from '#koru/ui/window.ts'
import { DBMgr } from '#managers/DBMgr.ts'
import { layers } from '#src/dev/layers.ts'
import { childShowing, middle, nodeAt, reachable, textOf, textsIn } from '#src/dev/nodes.ts'
import { useSources } from '#src/sources.ts'
import type { EventName, Events } from '#types'

/**
 * The client without a screen: a test opens windows, taps, types, drags, lets time pass and reads what a player would
 * read. Paths start at the scene's root, or at a window that is open: "prefab/tips/Alert:panel/btn_ok".
 */
export const client = {
  /** Makes the layers and tells where assets lie. Call it once at the head of a test file. */
  begin(): void {
    ResMgr.init()
    useSources()
    layers()
  },

  /** Opens a window, by a message with data where one is given, and answers its root once its entrance is over. */
  async open<K extends EventName>(id: WindowId, event?: K, data?: Events[K][0]): Promise<Node> {
    if (event) UIMgr.dispatch(id, event, data)
    else UIMgr.show(id)
    await client.loaded()
    if (!UIMgr.isShow(id)) throw new Error(`${id} did not open`)
    client.step(0.5)
    return client.window(id)
  },

  /** Waits for the prefabs and pictures that are on their way. */
  async loaded(): Promise<void> {
    do await new Promise(resolve => setImmediate(resolve))
    while (Object.keys(UIMgr.loadtime).length)
  },

  window(id: string): Node {
    const window = UIMgr.allModuleInstance[id]
    if (!window) throw new Error(`${id} is not open`)
    return window.node
  },

  node: nodeAt,

  get<T extends Component>(path: string, type: Type<T>): T {
    return client.node(path).need('', type)
  },

  /** The cells that a list shows, in the order in which they were made. */
  cells(list: string | Node): Node[] {
    const node = typeof list === 'string' ? client.node(list) : list
    return node.need('view/content').children.filter(cell => cell.active)
  },

  /** The cell that shows this text: its place changes when the list gets new rows. */
  cell(list: string | Node, text: string): Node {
    const node = typeof list === 'string' ? client.node(list) : list
    const cell = childShowing(node.need('view/content'), text)
    if (!cell) throw new Error(`${node} has no cell that shows "${text}"`)
    return cell
  },

  /** Lets frame time pass. */
  step(seconds = 1 / stage.rate): void {
    const frames = Math.max(1, Math.round(seconds * stage.rate))
    for (let i = 0; i < frames; i++) stage.step()
  },

  /** Puts a finger on the middle of a node and lifts it. Fails where something else would get the touch. */
  tap(at: string | Node): void {
    const node = reachable(at)
    const { x, y } = middle(node)
    stage.touches.press(1, x, y)
    stage.touches.lift(1, x, y)
    client.step()
  },

  /** Holds a node for some seconds of frame time. */
  hold(at: string | Node, seconds: number): void {
    const { x, y } = middle(reachable(at))
    stage.touches.press(1, x, y)
    client.step(seconds)
    stage.touches.lift(1, x, y)
    client.step()
  },

  /** Drags from the middle of a node, in ten moves of a frame each. */
  drag(at: string | Node, dx: number, dy: number): void {
    const { x, y } = middle(reachable(at))
    stage.touches.press(1, x, y)
    for (let i = 1; i <= 10; i++) {
      stage.touches.move(1, x + (dx * i) / 10, y + (dy * i) / 10)
      client.step()
    }
    stage.touches.lift(1, x + dx, y + dy)
    client.step()
  },

  type(at: string | Node, text: string): void {
    reachable(at).need('', EditBox).type(text)
    client.step()
  },

  /** The text of one node. */
  read(at: string | Node): string {
    const node = typeof at === 'string' ? client.node(at) : at
    return textOf(node) ?? client.texts(node).join('')
  },

  /** All texts that can be seen, in drawing order. */
  texts(from: Node = stage.root): string[] {
    return textsIn(from)
  },

  /** Whether a player can read the text of a language row somewhere. */
  seesLang(id: number, ...values: (string | number)[]): boolean {
    return client.sees(DBMgr.getLang(id, ...values))
  },

  /** Whether a player can read this somewhere. */
  sees(text: string): boolean {
    return client.texts().some(shown => shown.includes(text))
  },
}
