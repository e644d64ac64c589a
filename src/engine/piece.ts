import { Blocker } from './blocker.ts'
import { Button } from './button.ts'
import type { Component } from './component.ts'
import { EditBox } from './editbox.ts'
import { Graphics } from './graphics.ts'
import { Label } from './label.ts'
import { Layout } from './layout.ts'
import { Mask } from './mask.ts'
import { Node } from './node.ts'
import { own, type PropsOf, type Type } from './own.ts'
import { Particles } from './particles.ts'
import { ProgressBar } from './progressbar.ts'
import { RichText } from './richtext.ts'
import { ScrollView } from './scrollview.ts'
import { Skeleton } from './skeleton.ts'
import { Slider } from './slider.ts'
import { Sprite } from './sprite.ts'
import { Toggle } from './toggle.ts'
import { Widget } from './widget.ts'

/** A component of the game's own with its settings; `give` makes one. */
export interface Given {
  readonly type: Type
  readonly props: object
}

/** For `use`: a class with settings, `use={give(RankList, { rows: 5 })}`. */
export function give<T extends Component>(type: Type<T>, props: PropsOf<T>): Given {
  return { type, props }
}

/** What every tag takes. */
export interface NodeProps {
  name?: string
  x?: number
  y?: number
  /** Width and height; a picture or a text without them brings its own. */
  w?: number
  h?: number
  /** Anchor, 0 to 1. */
  ax?: number
  ay?: number
  scale?: number
  scaleX?: number
  scaleY?: number
  angle?: number
  opacity?: number
  color?: string
  active?: boolean
  z?: number
  button?: boolean | PropsOf<Button>
  layout?: PropsOf<Layout>
  widget?: PropsOf<Widget>
  mask?: boolean | PropsOf<Mask>
  scroll?: boolean | PropsOf<ScrollView>
  toggle?: boolean | PropsOf<Toggle>
  slider?: boolean | PropsOf<Slider>
  progress?: PropsOf<ProgressBar>
  /** Lets no touch through to what lies behind. */
  blocks?: boolean
  /** Classes of the game. */
  use?: Type | Given | readonly (Type | Given)[]
}

/** The tags, each with the component that draws. */
const drawings = {
  node: undefined,
  sprite: Sprite,
  label: Label,
  rich: RichText,
  draw: Graphics,
  spine: Skeleton,
  particles: Particles,
  edit: EditBox,
} as const

/** Components that any node may carry beside, by the prop that asks for them. */
const extras = {
  widget: Widget,
  mask: Mask,
  layout: Layout,
  button: Button,
  progress: ProgressBar,
  scroll: ScrollView,
  toggle: Toggle,
  slider: Slider,
  blocks: Blocker,
} as const

export type Tag = keyof typeof drawings
export type TagProps = {
  [K in Tag]: NodeProps & ((typeof drawings)[K] extends Type<infer T> ? PropsOf<T> : object)
}

/** A node of a prefab as plain data, with all that is in it. */
export interface Piece {
  readonly tag: Tag
  readonly props: NodeProps & Record<string, unknown>
  readonly children: readonly Piece[]
}

const nodeProps = ['x', 'y', 'scale', 'scaleX', 'scaleY', 'angle', 'opacity', 'color', 'active', 'z'] as const
const known = new Set<string>([...nodeProps, ...Object.keys(extras), 'name', 'w', 'h', 'ax', 'ay', 'use'])

/** Makes the nodes of a prefab, then their components from the inside out, so that each finds what lies below it. */
export function make(piece: Piece, path = ''): Node {
  const built: (readonly [Node, Piece])[] = []
  const root = plant(piece, built)
  if (path) {
    root.name = path.slice(path.lastIndexOf('/') + 1)
    root[own].origin = path
  }
  for (const [node, of] of built) furnish(node, of)
  return root
}

/** Children come before their parents in `built`. */
function plant(piece: Piece, built: (readonly [Node, Piece])[]): Node {
  const { props } = piece
  const node = new Node(props.name ?? piece.tag)
  for (const key of nodeProps) if (props[key] !== undefined) Object.assign(node, { [key]: props[key] })
  node.anchor(props.ax ?? 0.5, props.ay ?? 0.5)
  node.resize(props.w ?? 0, props.h ?? 0)
  for (const child of piece.children) node.add(plant(child, built))
  built.push([node, piece])
  return node
}

function furnish(node: Node, piece: Piece): void {
  const { tag, props } = piece
  const drawing: Type | undefined = drawings[tag]
  if (drawing) {
    const settings = Object.fromEntries(Object.entries(props).filter(([key]) => !known.has(key)))
    // before its picture comes, which else would bring its own size
    const sized = tag === 'sprite' && (props.w !== undefined || props.h !== undefined)
    node.use(drawing, sized ? { natural: false, ...settings } : settings)
  }
  for (const [key, type] of Object.entries<Type>(extras)) {
    const asked = props[key]
    if (asked) node.use(type, typeof asked === 'object' ? asked : {})
  }
  for (const use of [props.use ?? []].flat()) {
    if (typeof use === 'function') node.use(use)
    else node.use(use.type, use.props)
  }
}
