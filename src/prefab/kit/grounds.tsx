import { sizes, text } from '#art/style.ts'
import type { NodeProps, Piece } from '#engine'
import type { Child } from '../jsx.ts'
import type { Ground } from './texts.tsx'

type Box = NodeProps & { w: number; h: number; children?: Child }

const frame = (name: string) => `ui/public#${name}`

/** For `widget`: as large as the parent, which makes a window's root follow the screen. */
export const FILL = { left: 0, right: 0, top: 0, bottom: 0 } as const

/** Height of a panel's head. */
export const HEAD = 50

/** Dims what lies behind a window and keeps touches from it. It has to be the window's first child. */
export function Backdrop(props: NodeProps): Piece {
  return (
    <sprite
      name="dk_common_menhei80"
      src={frame('dk_common_menhei80')}
      mode="sliced"
      w={2000}
      h={1000}
      blocks
      {...props}
    />
  )
}

/** The sheet of a window, with its name in the head. */
export function Panel({ title, children, ...rest }: Box & { title: string }): Piece {
  return (
    <sprite name="panel" src={frame('dk_window')} mode="sliced" blocks {...rest}>
      <label name="title" text={title} size={sizes.title} bold color={text.titleOnInk} y={rest.h / 2 - HEAD / 2} />
      {children}
    </sprite>
  )
}

/** A sheet without a head, inside a panel or alone. */
export function Paper({ children, ...rest }: Box): Piece {
  return (
    <sprite name="paper" src={frame('paper')} mode="sliced" {...rest}>
      {children}
    </sprite>
  )
}

/** A dark sheet for tips. */
export function Slate({ children, ...rest }: Box): Piece {
  return (
    <sprite name="tips" src={frame('dk_common_tips')} mode="sliced" blocks {...rest}>
      {children}
    </sprite>
  )
}

/** The ground of one row in a list; `chosen` draws the eye to it. */
export function Row({ chosen = false, children, ...rest }: Box & { chosen?: boolean }): Piece {
  return (
    <sprite name="item" src={frame(chosen ? 'dk_common_tiaomuxuanzhong' : 'dk_common_tiaomu')} mode="sliced" {...rest}>
      {children}
    </sprite>
  )
}

/** Dark ground that fades at its ends, for light text over pictures. */
export function Plate({ children, ...rest }: Box): Piece {
  return (
    <sprite name="plate" src={frame('dk_common_xiaoheidi')} mode="sliced" {...rest}>
      {children}
    </sprite>
  )
}

/** The ground of a popup that has no sheet. It hides the texts of the window behind. */
export function Band({ children, ...rest }: Box): Piece {
  return (
    <sprite name="band" src={frame('dk_common_tishi')} mode="sliced" {...rest}>
      {children}
    </sprite>
  )
}

/** Parts what stands above from what stands below. */
export function Line({ w, ...rest }: NodeProps & { w: number }): Piece {
  return <sprite name="line" src={frame('dk_common_fgx')} mode="sliced" w={w} h={12} {...rest} />
}

/** The name of a section between two lines. */
export function Heading({
  text: words,
  w,
  label = 'lb',
  on = 'paper',
  ...rest
}: NodeProps & { text: string; w: number; label?: string; on?: Ground }): Piece {
  const color = on === 'paper' ? text.titleOnPaper : text.titleOnInk
  const side = (w - words.length * sizes.body - 32) / 2
  return (
    <node name="heading" w={w} h={30} {...rest}>
      <sprite src={frame('line')} mode="sliced" x={(side - w) / 2} w={side} h={12} />
      <label name={label} text={words} size={sizes.body} bold color={color} />
      <sprite src={frame('line')} mode="sliced" x={(w - side) / 2} w={side} h={12} />
    </node>
  )
}

/** Stands in a list that has nothing to show; hidden until the window says so. */
export function Empty({ text: words, ...rest }: NodeProps & { text: string }): Piece {
  return (
    <node name="dk_common_juese" active={false} {...rest}>
      <sprite src="ui/Bag#img_beibao_kong" y={30} />
      <label text={words} size={sizes.large} color={text.softOnPaper} y={-70} />
    </node>
  )
}
