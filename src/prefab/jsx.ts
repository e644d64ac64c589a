import type { NodeProps, Piece, Tag, TagProps } from '#engine'

/** What may stand between the tags of a prefab. */
export type Child = Piece | false | '' | null | undefined | readonly Child[]

type Props = NodeProps & Record<string, unknown> & { children?: Child }

function flat(child: Child): Piece[] {
  if (!child) return []
  return Array.isArray(child) ? child.flatMap(flat) : [child as Piece]
}

/** Turns the markup of the prefab files into plain data; a capital tag is a function that yields a piece. */
export function jsx<P>(tag: Tag | ((props: P) => Piece), props: Props & P): Piece {
  if (typeof tag === 'function') return tag(props)
  const { children, ...own } = props
  return { tag, props: own, children: flat(children) }
}

export const jsxs = jsx
export const jsxDEV = jsx

export declare namespace JSX {
  type Element = Piece
  type ElementType = Tag | ((props: never) => Piece)
  interface ElementChildrenAttribute {
    children: unknown
  }
  type IntrinsicElements = { [K in Tag]: TagProps[K] & { children?: Child } }
}
