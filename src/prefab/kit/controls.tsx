import { sizes, text } from '#art/style.ts'
import type { NodeProps, Piece, TagProps } from '#engine'
import type { Child } from '../jsx.ts'
import { Num } from './texts.tsx'

interface ListProps extends NodeProps {
  w: number
  h: number
  /** It scrolls sideways. */
  sideways?: boolean
  gap?: number
  /** Before the first row and behind the last, for frames and badges that stick out. */
  margin?: number
  /** How its children stand; `false` leaves them to a class that places its cells itself. */
  flow?: NodeProps['layout'] | false
  /** Name of the node that holds the rows. */
  content?: string
  /** The rows, or the one cell that the window copies. */
  children?: Child
}

/** A list that scrolls: "view/content" holds the rows. */
export function List({
  w,
  h,
  sideways = false,
  gap = 8,
  margin = 0,
  flow,
  content = 'content',
  children,
  ...rest
}: ListProps): Piece {
  const margins = sideways
    ? { paddingLeft: margin, paddingRight: margin }
    : { paddingTop: margin, paddingBottom: margin }
  const layout = flow ?? { kind: sideways ? 'row' : 'column', gap, across: 'center', resize: true, ...margins }
  return (
    <node name="scrollView" w={w} h={h} scroll={{ horizontal: sideways, vertical: !sideways }} {...rest}>
      <node name="view" w={w} h={h} mask>
        <node
          name={content}
          w={w}
          h={h}
          ax={sideways ? 0 : 0.5}
          ay={sideways ? 0.5 : 1}
          x={sideways ? -w / 2 : 0}
          y={sideways ? 0 : h / 2}
          {...(layout && { layout })}
        >
          {children}
        </node>
      </node>
    </node>
  )
}

interface ProgressProps extends NodeProps {
  w: number
  /** From 0 to 1. */
  share?: number
  tone?: 'jade' | 'red' | 'gold'
  /** Name of the moving part. */
  bar?: string
  /** A text in the middle, in the node "lb". */
  text?: string
}

const fillings = { jade: 'btn_common_jdtx2', red: 'dk_zhandou_jsxthong', gold: 'dk_common_jsxthuang' } as const

export function Progress({
  w,
  h = 18,
  share = 0,
  tone = 'jade',
  bar = 'bar',
  text: words,
  ...rest
}: ProgressProps): Piece {
  return (
    <sprite
      name="progressBar"
      src="ui/public#btn_common_jdtx1"
      mode="sliced"
      {...rest}
      w={w}
      h={h}
      progress={{ bar, length: w - 6, progress: share }}
    >
      <sprite name={bar} src={`ui/public#${fillings[tone]}`} mode="sliced" ax={0} x={3 - w / 2} w={w - 6} h={h - 6} />
      {words !== undefined && <Num name="lb" text={words} />}
    </sprite>
  )
}

/** A groove and in it, as its sibling, a bar that the window makes as long as it should be. `x` is where it begins. */
export function lengthBar({ name = 'bar', w, x = 0, y = 0 }: NodeProps & { w: number }): Piece[] {
  return [
    <sprite src="ui/public#btn_common_jdtx1" mode="sliced" ax={0} x={x - 3} y={y} w={w + 6} h={18} />,
    <sprite name={name} src="ui/public#btn_common_jdtx2" mode="sliced" ax={0} x={x} y={y} w={w} h={12} />,
  ]
}

/** A line to write on; the box itself is the child of this name. */
export function Edit({
  box = 'EditBox',
  w,
  h = 46,
  placeholder = '',
  ...rest
}: NodeProps & { w: number; box?: string; placeholder?: string } & Pick<TagProps['edit'], 'maxLength'>): Piece {
  const { maxLength = 0, ...ground } = rest
  return (
    <sprite name="edit" src="ui/public#dk_input" mode="sliced" {...ground} w={w} h={h}>
      <edit
        name={box}
        w={w - 24}
        h={h - 8}
        size={sizes.body}
        color={text.onPaper}
        placeholder={placeholder}
        maxLength={maxLength}
      />
    </sprite>
  )
}

/** The same as two nodes side by side, ground and box, for windows that look it up beside their other nodes. */
export function field({ w, h = 46, x = 0, y = 0, ...box }: TagProps['edit'] & { w: number }): Piece[] {
  return [
    <sprite src="ui/public#dk_input" mode="sliced" w={w} h={h} x={x} y={y} />,
    <edit name="editbox" size={sizes.body} color={text.onPaper} {...box} w={w - 24} h={h - 12} x={x} y={y} />,
  ]
}

/** A share that the player sets with a handle. */
export function Slide({ w, share = 0.5, ...rest }: NodeProps & { w: number; share?: number }): Piece {
  return (
    <sprite
      name="Slider"
      src="ui/public#btn_common_jdtx1"
      mode="sliced"
      {...rest}
      w={w}
      h={16}
      slider={{ progress: share }}
    >
      <sprite name="bar" src="ui/public#btn_common_jdtx2" mode="sliced" ax={0} x={-w / 2} w={w * share} h={10} />
      <sprite name="handle" src="ui/public#btn_handle" w={36} h={36} />
    </sprite>
  )
}
