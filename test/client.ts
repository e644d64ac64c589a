import { type Component, EditBox, inRect, Label, type Node, RichText, stage, type Type } from '#engine'
import { ResMgr } from '#koru/manager/ResMgr.ts'
import { UIMgr } from '#koru/manager/UIMgr.ts'
import type { WindowId } from '#koru/ui/window.ts'
import { layers } from '#src/dev/layers.ts'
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

  node(path: string): Node {
    const [id = '', rest] = path.split(':')
    return rest === undefined ? stage.root.need(path) : client.window(id).need(rest)
  },

  get<T extends Component>(path: string, type: Type<T>): T {
    return client.node(path).need('', type)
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
    if (!from.activeInTree || from.opacity === 0) return []
    const own = textOf(from)
    return [...(own ? [own] : []), ...from.drawOrder.flatMap(child => client.texts(child))]
  },

  /** Whether a player can read this somewhere. */
  sees(text: string): boolean {
    return client.texts().some(shown => shown.includes(text))
  },
}

function textOf(node: Node): string | undefined {
  return node.get(Label)?.text ?? node.get(RichText)?.plain ?? node.get(EditBox)?.text
}

function middle(node: Node): { x: number; y: number } {
  const { x, y, width, height } = node.box
  return node.toWorld(x + width / 2, y + height / 2)
}

/** The node, if a finger on its middle gets through to it or to something in it. */
function reachable(at: string | Node): Node {
  const node = typeof at === 'string' ? client.node(at) : at
  if (!node.activeInTree) throw new Error(`${node} can't be seen`)
  const point = middle(node)
  if (!inRect({ x: 0, y: 0, width: stage.width, height: stage.height }, point.x, point.y)) {
    throw new Error(`${node} is outside the screen`)
  }
  const touched = stage.touches.at(point.x, point.y)
  for (let up = touched; up; up = up.parent) if (up === node) return node
  throw new Error(touched ? `${touched} lies over ${node}` : `${node} does not hear touches`)
}
