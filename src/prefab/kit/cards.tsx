import { sizes, text } from '#art/style.ts'
import type { NodeProps, Piece, Point, TagProps } from '#engine'
import type { Child } from '../jsx.ts'
import { Line, Slate } from './grounds.tsx'
import { Small, Text } from './texts.tsx'

interface CardProps extends NodeProps {
  /** The lines below the name: fixed words, and the name of the node with what stands behind them. */
  facts: readonly (readonly [words: string, name?: string])[]
  /** What else is in the head, whose middle is that of the card. */
  head?: Child
  /** Between the parts, and below the last one. */
  gap?: number
  foot?: number
  /** The parts below the head, one under the other. */
  children?: Child
}

const ITEM = 340
const SKILL = 480
/** Between a card's edge and its texts. */
const RIM = 20
const STEP = 24
/** Around the head of an item's card. */
const EDGE = 6

const lines = (facts: CardProps['facts'], x: number, top: number) =>
  facts.map(([words, name], k) => {
    const y = top - STEP * k
    return [
      words && <Small on="ink" text={words} ax={0} x={x} y={y} />,
      name && <Small on="ink" name={name} ax={0} x={x + words.length * sizes.small} y={y} />,
    ]
  })

/** Tells about an item: its cell in "item" and its name, on the colour of its quality. `cell` counts from the card's top. */
export function ItemCard({
  facts,
  head,
  gap = 10,
  foot = RIM,
  cell = { x: -110, y: -66 },
  children,
  ...rest
}: CardProps & { cell?: Point }): Piece {
  return (
    <Slate
      name="info"
      w={ITEM}
      h={240}
      ay={1}
      layout={{ kind: 'column', gap, paddingTop: EDGE, paddingBottom: foot, resize: true }}
      {...rest}
    >
      <sprite name="quality" mode="sliced" w={ITEM - 2 * EDGE} h={2 * (-cell.y - EDGE)}>
        <node name="item" x={cell.x} />
        <label name="name" size={sizes.large} bold ax={0} x={-56} y={28} w={206} h={62} align="left" fit="shrink" />
        {lines(facts, -56, -14)}
        {head}
      </sprite>
      {children}
    </Slate>
  )
}

/**
 * Tells about a skill: its picture in "img", with the frame of its grade where it has one, and its name, beside which
 * there may be a tag.
 */
export function SkillCard({
  w = SKILL,
  facts,
  tag,
  head,
  gap = 10,
  foot = RIM + 6,
  children,
  ...rest
}: CardProps & { tag?: Piece }): Piece {
  const top = facts.length > 1 ? 28 : 16
  const left = 120 - w / 2
  return (
    <Slate
      name="info"
      w={w}
      h={240}
      ay={1}
      color="#857e77"
      layout={{ kind: 'column', gap, paddingTop: RIM, paddingBottom: foot, resize: true }}
      {...rest}
    >
      <node name="head" w={w} h={84}>
        <node name="img" x={left - 54}>
          <sprite name="frame" w={84} h={84} />
          <sprite name="icon" w={74} h={74} />
        </node>
        <label
          name="name"
          size={sizes.large}
          bold
          color={text.titleOnInk}
          ax={0}
          x={left}
          y={top}
          w={w - (tag ? 240 : 140)}
          h={34}
          align="left"
          fit="shrink"
        />
        {lines(facts, left, top - 30)}
        {tag}
        {head}
      </node>
      <Line w={w - 2 * RIM} />
      {children}
    </Slate>
  )
}

/** A plain text on an item's card, of any length. */
export function CardText(props: TagProps['label']): Piece {
  return <Text on="ink" fit="wrap" align="left" w={ITEM - 2 * RIM} {...props} />
}

/** A line between two parts of a card. It takes no room but `above` and `below` it. */
export function Separator({
  w,
  above = 0,
  below = 0,
  ...rest
}: NodeProps & { w: number; above?: number; below?: number }): Piece {
  return (
    <node name="line" w={w} h={above + below} layout={{ kind: 'row', align: 'center' }} {...rest}>
      <Line w={w} y={(below - above) / 2} />
    </node>
  )
}
