import { type Node, stage } from '#engine'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import { Layer } from '#koru/ui/window.ts'

declare module '#types' {
  interface Events {
    /** The city scrolls until this node can be seen. */
    MAINBGMOVETARGET: [node: Node]
  }
}

/** Where a path may begin; the first one that has it counts. */
const ROOTS = [Layer.POP, Layer.TOP, `${Layer.MAIN}/map`, Layer.CANVAS, Layer.MAIN, `${Layer.MAIN}/game`]
/** The chests on the idle strip are named by their checkpoint, which follows as the path's second element. */
const STRIP_BOX = 'MainUI/hangup/scroll/mask/bg/box'

export function isInCity(path: string | undefined): boolean {
  return path?.includes('MainUI/bg') ?? false
}

export function findInLayers(path: string): Node | undefined {
  return ROOTS.map(root => stage.find(`${root}/${path}`)).find(Boolean)
}

/** The node that a table names: a path, then further paths or child indexes below it. */
export function getNode(path: readonly string[]): Node | undefined {
  const [first, ...further] = path
  if (!first) return undefined
  const start = findInLayers(first)
  if (start && isInCity(first)) MsgMgr.emit('MAINBGMOVETARGET', start)
  if (further.length && path.includes(STRIP_BOX)) return stage.find(`${Layer.CANVAS}/${STRIP_BOX}${further[0]}`)
  return further.reduce((node, step) => (/^\d+$/.test(step) ? node?.children[Number(step)] : node?.find(step)), start)
}
