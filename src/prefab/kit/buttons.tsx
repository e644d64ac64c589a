import { sizes, text } from '#art/style.ts'
import { AtScreenEdge } from '#common/AtScreenEdge.ts'
import { give, type NodeProps, type Piece, type TagProps } from '#engine'
import type { Child } from '../jsx.ts'
import { HEAD } from './grounds.tsx'

/**
 * Colours of buttons: what to do, what else can be done, what costs, what agrees, what turns back. A purchase costs, and
 * whatever is given up for good; work that uses up materials is still what to do.
 */
const tones = {
  yellow: ['pulic_btn_yellow', '#fff7dd', '#8a4f1c'],
  blue: ['btn_common_blue', '#e3faff', '#264a66'],
  red: ['pulic_btn_red', '#fff0e6', '#6e2018'],
  green: ['pulic_btn_green', '#effff2', '#1f5548'],
  zi: ['btn_common_zi', '#f2f0ff', '#3d3f5c'],
  grey: ['btn_common_hui', '#f4f0e8', '#5b554c'],
} as const

export type Tone = keyof typeof tones

interface BtnProps extends NodeProps {
  text?: string
  tone?: Tone
  /** Name of the text's node. */
  label?: string
  size?: number
  children?: Child
}

/** A button with a text. It is grey while it can't be used. */
export function Btn({
  text: words,
  tone = 'yellow',
  label = 'lb',
  size = sizes.large,
  children,
  ...rest
}: BtnProps): Piece {
  const [name, color, outline] = tones[tone]
  const { w = 168, h = 58 } = rest
  return (
    <sprite name={name} src={`ui/public#${name}`} mode="sliced" button={{ greys: true }} {...rest} w={w} h={h}>
      {words !== undefined && (
        <label
          name={label}
          text={words}
          size={size}
          bold
          color={color}
          outline={outline}
          y={2}
          w={w - 20}
          h={h - 8}
          fit="shrink"
        />
      )}
      {children}
    </sprite>
  )
}

/** A word beside a price, written as `Btn` writes its own text. */
export function BtnWord({ tone = 'yellow', ...rest }: TagProps['label'] & { tone?: Tone }): Piece {
  const [, color, outline] = tones[tone]
  return <label size={sizes.large} bold color={color} outline={outline} {...rest} />
}

/** A round or pictured button that shows a frame of an atlas: back, rules, plus, minus... */
export function Knob({ src, children, ...rest }: NodeProps & { src: string; children?: Child }): Piece {
  const name = src.slice(src.indexOf('#') + 1)
  return (
    <sprite name={name} src={src.includes('#') ? src : `ui/public#${src}`} button={{ greys: true }} {...rest}>
      {children}
    </sprite>
  )
}

/**
 * Closes its window, whose root it has to hang on directly. It sits in the head of a panel with the size `of` at x and y.
 */
export function Close({ of, x = 0, y = 0, ...rest }: NodeProps & { of: readonly [w: number, h: number] }): Piece {
  const [w, h] = of
  return <Knob src="pulic_btn_close" x={x + w / 2 - HEAD / 2 - 4} y={y + h / 2 - HEAD / 2} scale={0.86} {...rest} />
}

/** From the screen's left edge to the middle of a window's head, and to that of the way back in it. */
const TITLE_INSET = 150
const BACK_INSET = 44

interface TitleProps extends NodeProps {
  text: string
  /** Name of the way back, or false where that is a node of its own. */
  back?: string | false
  /** It has a button for the window's rules. */
  rule?: boolean
  children?: Child
}

/** The head of a window that fills the screen: the way back, its name and, where `rule` says so, its rules. */
export const TitleBar = (props: TitleProps): Piece => (
  <PageTitle use={give(AtScreenEdge, { distance: TITLE_INSET })} {...props} />
)

/** From the screen's left edge to the rules, right behind a window's name. */
const ruleInset = (title: string) => TITLE_INSET - 38 + title.length * sizes.title

/** The window's rules beside its `title`, where the window looks for them outside of its head. */
export function RuleKnob({ title, plainOnly, ...rest }: NodeProps & { title: string; plainOnly?: boolean }): Piece {
  const distance = ruleInset(title)
  return (
    <Knob
      name="btnRule"
      src="btn_common_xq"
      x={distance - 640}
      y={331}
      use={give(AtScreenEdge, { distance, plainOnly })}
      {...rest}
    />
  )
}

/** The way back in a window without such a head. */
export const BackKnob = (props: NodeProps): Piece => (
  <Knob
    src="btn_common_back"
    x={BACK_INSET - 640}
    y={330}
    use={give(AtScreenEdge, { distance: BACK_INSET })}
    {...props}
  />
)

/**
 * The same head for windows that place it themselves on long screens. Its node stands `inset` from the screen's left edge,
 * or at a given `x`.
 */
export function PageTitle({
  text: words,
  back = 'btn_common_back',
  rule = false,
  inset = TITLE_INSET,
  children,
  ...rest
}: TitleProps & { inset?: number }): Piece {
  const left = TITLE_INSET - inset
  const place = rest.x === undefined ? give(AtScreenEdge, { distance: inset, plainOnly: true }) : undefined
  return (
    <node name="title" x={inset - 640} y={332} w={300} h={56} use={place} {...rest}>
      <sprite src="ui/public#dk_head" mode="sliced" w={590} h={56} ax={0} x={left - 320} />
      {back && <Knob name={back} src="btn_common_back" x={left + BACK_INSET - TITLE_INSET} y={-2} />}
      <label name="lb" text={words} size={sizes.title} bold color={text.titleOnInk} ax={0} x={left - 66} y={-1} />
      {rule && <Knob src="btn_common_xq" x={ruleInset(words) - inset} y={-1} />}
      {children}
    </node>
  )
}

/** One of several pages to choose from. The window changes the frames when another one is chosen. */
export function Tab({
  text: words,
  chosen = false,
  label = 'lb',
  children,
  ...rest
}: NodeProps & { text: string; chosen?: boolean; label?: string; children?: Child }): Piece {
  const { w = 132, h = 48 } = rest
  return (
    <sprite
      name="tab"
      src={`ui/public#btn_common_neiqiehuan${chosen ? 2 : 1}`}
      mode="sliced"
      button={{ zoom: 0.97 }}
      {...rest}
      w={w}
      h={h}
    >
      <label
        name={label}
        text={words}
        size={sizes.body}
        bold
        color={chosen ? '#ffffff' : '#524c39'}
        w={w - 16}
        h={h}
        fit="shrink"
      />
      {children}
    </sprite>
  )
}

/** What a thumb hits. */
const THUMB = 54
/** From the middle of a box to the words beside it. */
const WORDS_X = 27

interface CheckProps extends NodeProps {
  text?: string
  /** Width of the words beside the box, which tick it too; needed where they are a node of the window's own. */
  reach?: number
  ticked?: boolean
  mark?: string
  label?: string
}

/** A box to tick, with its text on the right. The window shows and hides the mark. */
export function Check({
  text: words,
  reach = words ? words.length * sizes.small : 0,
  ticked = false,
  mark = 'img_common_gou',
  label = 'lab_1',
  ...rest
}: CheckProps): Piece {
  return (
    <sprite name="dk_common_gouxuan" src="ui/public#dk_common_gouxuan" mode="sliced" w={34} h={34} {...rest}>
      <node ax={0} x={-THUMB / 2} w={THUMB / 2 + Math.max(THUMB / 2, reach && WORDS_X + reach)} h={THUMB} blocks />
      <sprite name={mark} src="ui/public#img_common_gou" active={ticked} />
      {words !== undefined && (
        <label name={label} text={words} size={sizes.small} color={text.softOnPaper} ax={0} x={WORDS_X} />
      )}
    </sprite>
  )
}

/** The dot that tells of news; on a button it sits in the upper right corner. */
export function RedDot({ of, ...rest }: NodeProps & { of?: readonly [w: number, h: number] }): Piece {
  const [w = 0, h = 0] = of ?? []
  return <sprite name="red" src="ui/public2#dk_common_hongdian4" x={w / 2 - 8} y={h / 2 - 8} active={false} {...rest} />
}

/** An entry of a list of pages. It carries the look of the chosen one itself; `showChosen` switches it. */
export function SideTab({ label = 'lb', ...rest }: NodeProps & { w: number; h: number; label?: string }): Piece {
  const { w, h } = rest
  return (
    <sprite src="ui/public#btn_common_neiqiehuan1" mode="sliced" button={{ zoom: 0.97 }} {...rest}>
      <sprite name="selected" src="ui/public#btn_common_neiqiehuan2" mode="sliced" w={w} h={h} />
      <label name={label} size={sizes.body} bold w={w - 18} h={40} fit="shrink" />
    </sprite>
  )
}

interface EdgeTabProps extends NodeProps {
  w: number
  h: number
  text?: string
  /** Name of a node with the look of the chosen tab, for windows that show and hide one. */
  chosen?: string
  children?: Child
}

/** One of the few pages of a window, mostly at its edge. `showEdgeTab` switches its look. */
export function EdgeTab({ text: words, chosen, children, ...rest }: EdgeTabProps): Piece {
  const { w, h } = rest
  return (
    <sprite src="ui/public#dk_common_cebian" mode="sliced" button={{ zoom: 0.97 }} {...rest}>
      {chosen && <sprite name={chosen} src="ui/public#dk_common_cebian1" mode="sliced" w={w} h={h} active={false} />}
      {words && <label name="lb" text={words} size={sizes.large} bold />}
      {children}
    </sprite>
  )
}
