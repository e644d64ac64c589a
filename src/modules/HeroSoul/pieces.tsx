import { sizes, text } from '#art/style.ts'
import type { NodeProps, Piece } from '#engine'
import { Btn, Cells, Cost, type Ground, Knob, Num, Small, Text } from '#kit'
import type { Child } from '#src/prefab/jsx.ts'
import { MAX_SUB_ATTRIBUTES } from './kinds.ts'

// Small pieces of the soul windows' prefabs. looks.ts draws into them.

/** Width and height of a soul's frame. */
const SOUL_SIZE = 132

export const times = (count: number, piece: () => Piece): Piece[] => Array.from({ length: count }, piece)

export function SoulIcon(props: NodeProps): Piece {
  return (
    <sprite name="icon" w={112} h={112} {...props}>
      <sprite name="kuang" w={SOUL_SIZE} h={SOUL_SIZE} />
    </sprite>
  )
}

/** A soul with its level, its lock and a dot for each sub attribute that it was born with. */
export function SoulCell({ slotName = false, ...rest }: NodeProps & { slotName?: boolean }): Piece {
  return (
    <node name="soul" w={SOUL_SIZE} h={SOUL_SIZE} {...rest}>
      <SoulIcon />
      <node name="attrContent">
        <sprite src="ui/HeroSoul#dk_shenhun_chushitiao2" w={78} h={20} y={-36} />
        <node name="attNum" y={-36} layout={{ kind: 'row', across: 'center', resize: true }}>
          {times(MAX_SUB_ATTRIBUTES, () => (
            <sprite src="ui/public2#dk_common_shenhunchushidian" />
          ))}
        </node>
      </node>
      <Num name="lb_lv" size={30} color="#fff6c8" outlineWidth={5} ax={1} x={66} y={48} />
      <sprite name="suo" src="ui/HeroSoul#dk_shenhun_buweiming" x={50} y={-44}>
        <sprite src="ui/public2#dk_common_suo1" />
      </sprite>
      {slotName && [
        <sprite src="ui/HeroSoul#dk_shenhun_buweiming" x={-46} y={44} />,
        <Text on="ink" name="part" bold x={-46} y={44} />,
      ]}
    </node>
  )
}

/** A suite's picture in a frame. */
export function SuiteBadge({ size, children, ...rest }: NodeProps & { size: number; children?: Child }): Piece {
  return (
    <sprite name="badge" w={size} h={size} {...rest}>
      <sprite name="icon" w={size * 0.86} h={size * 0.86} />
      {children}
    </sprite>
  )
}

interface RowProps extends NodeProps {
  w: number
  on?: Ground
}

/** An attribute's name, the badge of its enhancements, and its value. */
export function AttributeRow({ on, h = 32, children, ...rest }: RowProps & { children?: Child }): Piece {
  const edge = rest.w / 2
  return (
    <node h={h} {...rest}>
      <Text on={on} name="name" ax={0} x={-edge} />
      <sprite name="badge" x={112 - edge} />
      <Text on={on} name="value" ax={1} x={edge} />
      {children}
    </node>
  )
}

/** A column that grows downwards from its y. */
export function Column({ gap = 0, children, ...rest }: NodeProps & { gap?: number; children: Child }): Piece {
  return (
    <node ay={1} layout={{ kind: 'column', gap, resize: true }} {...rest}>
      {children}
    </node>
  )
}

/** An attribute before and after, on a dark ground. `mark` names what shows beside a new one. */
export function ChangeRow({ mark = 'xin', h = 32, ...rest }: NodeProps & { w: number; mark?: string }): Piece {
  const edge = rest.w / 2
  return (
    <node h={h} {...rest}>
      <sprite name={mark} src="ui/HeroSoul#dk_shenhun_xin" x={12 - edge} active={false} />
      <sprite name="dian" src="ui/HeroSoul#dk_shenhun_dian" x={12 - edge} />
      <Text on="ink" name="name" ax={0} x={32 - edge} />
      <sprite name="badge" x={136 - edge} />
      <Text on="ink" name="value" ax={1} x={edge - 112} />
      <sprite name="arrow" src="ui/public#icon_common_jiantou" w={22} h={22} x={edge - 92} />
      <Text name="after" bold color="#97da40" ax={0} x={edge - 72} />
    </node>
  )
}

/** The soul spar and the coins that were spent. */
export function SpentRow({ caption = true, ...rest }: NodeProps & { caption?: boolean }): Piece {
  return (
    <node name="spent" h={34} layout={{ kind: 'row', gap: 18, across: 'center', resize: true }} {...rest}>
      {caption && <Text on="ink" text="消耗：" />}
      <Cost on="ink" name="spar" icon="Item_163" />
      <Cost on="ink" name="coin" icon="Item_3" />
    </node>
  )
}

/** Opens a sort or filter popup. The one for sorting has an arrow. */
export function ListButton({ text: words, ...rest }: NodeProps & { w: number; text?: string }): Piece {
  return (
    <sprite src="ui/public#dk_paihangbang_xuanzhongyeqian" mode="sliced" h={44} button {...rest}>
      <label name="lb" text={words} size={sizes.body} bold color={text.onInk} x={words ? 0 : -10} />
      {!words && <sprite name="dk_shenhun_xiaojiantou" src="ui/HeroSoul#dk_shenhun_xiaojiantou" x={44} />}
    </sprite>
  )
}

export function SoulGrid({ children, ...rest }: NodeProps & { w: number; h: number; children: Piece }): Piece {
  return (
    <Cells grid gap={2} list={{ isHorizontalCenter: false }} {...rest}>
      {children}
    </Cells>
  )
}

/** Stands in the place of an empty list. */
export function NoSouls({ source, ...rest }: NodeProps & { source: string }): Piece {
  return (
    <node name="empty" active={false} {...rest}>
      <Text text="暂时还没有神魂哦" size={sizes.large} bold y={70} />
      <Text text={source} y={24} />
      <Small text="也可在坊市购买聚魂囊，或用残魂铸魂" y={-8} />
      <Btn name="btn_go" text="前往" tone="blue" w={140} h={50} y={-64} />
    </node>
  )
}

/** The least and the most, beside a `Counter` at the same place. */
export function CounterEnds({ y }: { y: number }): Piece[] {
  return [
    <Btn name="min" text="最小" tone="blue" size={sizes.body} w={80} h={44} x={-164} y={y} />,
    <Btn name="max" text="最大" tone="blue" size={sizes.body} w={80} h={44} x={164} y={y} />,
  ]
}

export function LockButton(props: NodeProps): Piece {
  return (
    <Knob name="suo" src="ui/public2#dk_common_xiaoanniu" {...props}>
      <sprite name="icon" />
    </Knob>
  )
}

/** A dark ground that lets taps through. */
export function Glass({ children, ...rest }: NodeProps & { w: number; h: number; children?: Child }): Piece {
  return (
    <sprite src="ui/HeroSoul#dk_shenhun_boli" mode="sliced" {...rest}>
      {children}
    </sprite>
  )
}
