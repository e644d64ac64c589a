import { marks, type Node, stage } from '#engine'

declare module '#src/engine/marks.ts' {
  interface Marks {
    /** A button of the main screen that may be shown, as far as its view and the collapsed column let it. */
    opened?: boolean
    /** The feature whose entrance the node is. */
    funId?: number
  }
}

/** The node that a row of `FunctionUnlockDB` names; most rows name none. */
export const nodeOf = (path: string): Node | undefined => (path ? stage.canvas.find(path) : undefined)

export function setOpened(entrance: Node, opened: boolean): void {
  entrance.active = marks(entrance).opened = opened
}
