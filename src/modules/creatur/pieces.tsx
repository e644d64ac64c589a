import { ink, sizes, text } from '#art/style.ts'
import type { NodeProps, Piece } from '#engine'
import { Num, PageTitle, Plate, RedDot, Row, Small, Text } from '#kit'
import type { PointAttribute } from '#managers/att/weights.ts'
import type { Child } from '#src/prefab/jsx.ts'
import { art } from './cards.ts'
import { TalentRow } from './cellPieces.tsx'
import { ATTRIBUTES } from './rules.ts'

export type Parent = NodeProps & { children?: Child }

export const ATTRIBUTE_NAMES = ['生命', '攻击', '物理防御', '法术防御', '物防穿透', '法防穿透']
export const CARD = { w: 104, h: 138 }
export const CREATURE_ROW = { w: 520, h: 154 }
/** The place of a row's button. */
export const ROW_ACTION = { x: 180, y: -34, w: 128, h: 52 }

/** A window that fills the screen with a scene. */
export function Screen({ scene, title, children, ...rest }: Parent & { scene: string; title: string }): Piece {
  return (
    <node {...rest}>
      <sprite name="bg" src={`imgs/${scene}`} blocks />
      {children}
      <PageTitle text={title} />
    </node>
  )
}

export function Empty({ text: words, children, ...rest }: Parent & { text: string }): Piece {
  return (
    <node name="empty" active={false} {...rest}>
      <sprite src={art('img_lingshou_kong')} y={36} />
      <Small text={words} size={sizes.body} y={-44} />
      {children}
    </node>
  )
}

/** A pictured button with its name below it. */
export function Entry({ frame, text: words, children, ...rest }: Parent & { frame: string; text: string }): Piece {
  return (
    <sprite src={art(frame)} button {...rest}>
      <Num name="lb" text={words} size={sizes.body} y={-44} />
      <RedDot x={30} y={30} />
      {children}
    </sprite>
  )
}

/** A creature's card, with one number at its foot; see `showCard`. */
export function Card({ caption = '资质', children, ...rest }: Parent & { caption?: string }): Piece {
  return (
    <node name="card" {...CARD} {...rest}>
      <sprite name="qualityImg" {...CARD} />
      <sprite name="creaturImg" w={94} h={125} />
      <sprite name="elementImg" w={28} h={28} x={-35} y={52} />
      <sprite name="sexImg" x={35} y={52} />
      <sprite src="ui/public#dk_purse" mode="sliced" w={98} h={24} y={-54} />
      <Small on="ink" text={caption} size={sizes.tiny} x={-28} y={-54} />
      <Num name="valueLbl" size={16} x={17} y={-54} w={58} h={22} fit="shrink" />
      {children}
    </node>
  )
}

/** Dims what is chosen, and ticks it. */
export function ChosenMask(props: NodeProps): Piece {
  return (
    <sprite name="mask" src="ui/public#dk_common_iconmh" mode="sliced" {...CARD} active={false} {...props}>
      <sprite src="ui/public#img_common_gou" w={56} h={56} />
    </sprite>
  )
}

export function NameLabel(props: NodeProps): Piece {
  const box = { w: 240, h: 34, ax: 0, align: 'left', fit: 'shrink' } as const
  return <label name="nameLbl" size={sizes.large} bold color={text.titleOnPaper} {...box} {...props} />
}

/** Card, name, power and talents; see `showCreatureRow`. */
export function CreatureRow({ children, ...rest }: Parent): Piece {
  return (
    <Row {...CREATURE_ROW} {...rest}>
      <Card x={-198} />
      <NameLabel x={-132} y={48} />
      <Small text="战力" ax={0} x={-132} y={8} />
      <Text name="fightLbl" bold color={ink.deep} ax={0} x={-86} y={8} />
      <Small text="天赋" ax={0} x={-132} y={-38} />
      <TalentRow x={-88} y={-38} />
      <Small name="noTalentLbl" text="无" ax={0} x={-86} y={-38} />
      {children}
    </Row>
  )
}

/** A bar that is `w` wide when it is full; see `fillBar`. */
export function Gauge({
  w,
  h = 12,
  frame = 'dk_lingshou_tiao',
  children,
  ...rest
}: Parent & { w: number; frame?: string }): Piece {
  return (
    <node name="gauge" w={w} h={h} {...rest}>
      <sprite src={art('dk_lingshou_cao')} mode="sliced" w={w + 4} h={h + 4} />
      <sprite name="bar" src={art(frame)} mode="sliced" ax={0} x={-w / 2} w={w} h={h} />
      {children}
    </node>
  )
}

interface RowsProps extends NodeProps {
  /** From one row to the next, downwards; with `column` every second row stands so far to the right. */
  step: number
  column?: number
  names?: readonly string[]
  on?: 'paper' | 'ink'
}

/** A row for each attribute, which begins with its name at x and y. */
export function AttributeRows({
  step,
  column = 0,
  names = ATTRIBUTE_NAMES,
  on,
  content,
  ...rest
}: RowsProps & { content(attribute: PointAttribute): Child }): Piece {
  const perLine = column ? 2 : 1
  return (
    <node name="attributes" {...rest}>
      {ATTRIBUTES.map((attribute, index) => (
        <node name={attribute} x={(index % perLine) * column} y={-Math.floor(index / perLine) * step}>
          <Small name="nameLbl" on={on} text={names[index]} size={18} ax={0} />
          {content(attribute)}
        </node>
      ))}
    </node>
  )
}

/** See `showAptitudes`. */
export function AptitudeBars({ length, ...rest }: RowsProps & { length: number }): Piece {
  const content = () => [
    <Gauge w={length} x={84 + length / 2} />,
    <Text name="value" on={rest.on} size={18} bold ax={0} x={94 + length} />,
  ]
  return <AttributeRows name="aptitudes" content={content} {...rest} />
}

/** A dark plate with a hint, over a scene. */
export function Hint({ text: words = '', w, ...rest }: NodeProps & { text?: string; w: number }): Piece {
  return (
    <Plate w={w} h={38} {...rest}>
      <Text on="ink" name="lb" text={words} />
    </Plate>
  )
}

/** Around the card that is selected. */
export function SelectionRim(): Piece {
  const size = { w: CARD.w + 12, h: CARD.h + 12 }
  return <sprite name="selected" src="ui/public#dk_common_xuanzhong" mode="sliced" {...size} active={false} />
}

export function Tag({
  text: words,
  frame = 'bq_xianpu_caiji',
  ...rest
}: NodeProps & { text: string; frame?: string }): Piece {
  return (
    <sprite name="tag" src={art(frame)} active={false} {...rest}>
      <Num text={words} size={16} outlineWidth={2} />
    </sprite>
  )
}
