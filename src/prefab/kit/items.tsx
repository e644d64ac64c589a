import { sizes, text } from '#art/style.ts'
import type { NodeProps, Piece } from '#engine'
import type { Child } from '../jsx.ts'
import { Knob } from './buttons.tsx'
import { type Ground, Num, PriceNum } from './texts.tsx'

/** The place of an item: empty until the window puts a cell or an icon there. */
export function ItemSlot({ children, ...rest }: NodeProps & { children?: Child }): Piece {
  return (
    <sprite name="item" src="ui/public#dk_slot" w={86} h={86} {...rest}>
      {children}
    </sprite>
  )
}

/** An item with its quality, picture and count, drawn by the prefab itself. */
export function ItemCell({
  grade = 1,
  icon,
  count,
  ...rest
}: NodeProps & { grade?: number; icon?: string; count?: string }): Piece {
  return (
    <sprite name="item" src={`ui/public#quality0${grade}`} w={86} h={86} {...rest}>
      <sprite name="icon" {...(icon && { src: `icon/${icon}` })} />
      {count !== undefined && <Num name="num" text={count} ax={1} x={38} y={-30} />}
    </sprite>
  )
}

interface CostProps extends NodeProps {
  icon?: string
  count?: string
  on?: Ground | 'button'
  /** Of the letters. */
  size?: number
  /** Names of the two nodes. */
  names?: readonly [icon: string, count: string]
}

/** What something costs: the small icon and the count. */
export function Cost({
  icon = 'yuanbao',
  count = '0',
  on = 'paper',
  size = sizes.body,
  names = ['icon', 'num'],
  ...rest
}: CostProps): Piece {
  return (
    <node name="cost" h={34} layout={{ kind: 'row', gap: 4, across: 'center', resize: true }} {...rest}>
      <sprite name={names[0]} src={`icon/${icon}_xiao`} />
      {on === 'button' ? (
        <PriceNum name={names[1]} text={count} size={size} />
      ) : (
        <label name={names[1]} text={count} size={size} color={on === 'paper' ? text.onPaper : text.onInk} />
      )}
    </node>
  )
}

/** A whole price in one row, for `showCosts`. */
export function Costs({ on, size, names = ['icon_danyao', 'num1'], ...rest }: CostProps): Piece {
  return (
    <node name="layoutNd" h={34} layout={{ kind: 'row', gap: 22, across: 'center', resize: true }} {...rest}>
      <Cost on={on} size={size} names={names} />
    </node>
  )
}

/** An item that something takes, with "held/needed" below it, for `showCostSlot`. */
export function CostSlot(props: NodeProps): Piece {
  return (
    <node name="slot" w={120} h={116} {...props}>
      <node name="view" y={15} />
      <sprite src="ui/public#dk_purse" mode="sliced" w={120} h={26} y={-45} />
      <node name="progress" y={-45} h={26} layout={{ kind: 'row', across: 'center', resize: true }}>
        <label name="lab_num" size={sizes.small} />
        <label text="/" size={sizes.small} color={text.onInk} />
        <label name="lab_need" size={sizes.small} color={text.onInk} />
      </node>
    </node>
  )
}

/** How much of something the player has, with a button that leads to more of it. */
export function Currency({
  icon = 'yuanbao',
  count = '0',
  ...rest
}: NodeProps & { icon?: string; count?: string }): Piece {
  return (
    <sprite name="huobiItem" src="ui/public#dk_purse" mode="sliced" w={170} h={36} {...rest}>
      <sprite name="icon" src={`icon/${icon}_xiao`} x={-70} />
      <label name="lb" text={count} size={sizes.body} color={text.onInk} w={86} h={30} x={-4} fit="shrink" />
      <Knob name="add" src="btn_common_huobijia" x={68} scale={0.8} />
    </sprite>
  )
}

/** A row of stars named "star1", "star2"...; `shown` of them are there. */
export function Stars({
  count = 6,
  shown = count,
  frame = 'img_common_starxiao',
  gap = -3,
  ...rest
}: NodeProps & { count?: number; shown?: number; frame?: string; gap?: number }): Piece {
  return (
    <node name="stars" h={26} layout={{ kind: 'row', gap, across: 'center', resize: true }} {...rest}>
      {Array.from({ length: count }, (_, i) => (
        <sprite name={`star${i + 1}`} src={`ui/public#${frame}`} active={i < shown} />
      ))}
    </node>
  )
}
