/*
 * Lays out two treasure cells around one shared tile. Each exported cell hands its component class
 * to `Tile` through `use` and adds its own marks as children, which stand between the fragment bar
 * and the red dot. The node names are a contract: the component finds its parts by them, so
 * renaming one here breaks the lookup there.
 */
import { sizes, text } from '#art/style.ts'
import type { NodeProps, Piece } from '#engine'
import { Num, RedDot, Stars } from '#kit'
import type { Child } from '#src/prefab/jsx.ts'
import { GubaoItem } from './GubaoItem.ts'
import { FragmentBar, QualityGlow, Stand, Tags } from './pieces.tsx'
import { ZhibaoItem } from './ZhibaoItem.ts'

/**
 * Only the width is a default that a cell may replace.
 */
export const TILE = { w: 160, h: 232 }

/** A treasure on its stand, for a `TreasureTile`. */
function Tile({ w = TILE.w, children, ...rest }: NodeProps & { children: Child }): Piece {
  // The height is fixed here, so the lights and the red dot stay in step with the sprite.
  const { h } = TILE
  return (
    <sprite name="item" src="ui/GuBao#dk_gubao_ge" mode="sliced" w={w} h={h} button={{ zoom: 0.97 }} {...rest}>
      <Stand y={-12} scale={0.74} />
      {/* light behind the treasure, whose picture is grey until it is owned */}
      <node name="btn_gubao_hechen">
        <sprite src="ui/GuBao#activation_light" w={w} h={h} />
        <sprite src="ui/GuBao#btn_gubao_hechen" y={-94} />
      </node>
      <QualityGlow y={46} scale={0.8} />
      <sprite name="icon" w={112} h={112} y={48} />
      <label name="name" size={sizes.body} bold color={text.onInk} outline="#1b1714" y={-48} />
      <FragmentBar w={w - 40} x={5} y={-97} />
      {children}
      <RedDot of={[w - 8, h - 8]} />
    </sprite>
  )
}

/** The days that are left of a treasure, in `row`/lab_day. */
export function DaysLeft({ row, ...rest }: NodeProps & { row: string }): Piece {
  // Hidden until code activates it.
  return (
    <sprite name="timer" src="ui/public#dk_purse" mode="sliced" w={92} h={24} active={false} {...rest}>
      <node name={row} h={24} layout={{ kind: 'row', gap: 2, across: 'center', resize: true }}>
        <sprite src="ui/public#dk_common_icontime" w={18} h={18} />
        <Num name="lab_day" />
        <Num text="天" />
      </node>
    </sprite>
  )
}

/**
 * The two `bq_` sprites share one place, so only one should be active at a time.
 */
export function TreasureCell(props: NodeProps): Piece {
  return (
    <Tile use={GubaoItem} {...props}>
      <Stars y={-73} scale={0.85} />
      <sprite name="bq_gubao_zhu" x={-56} y={92} />
      <sprite name="bq_gubao_te" src="ui/GuBao#bq_gubao_te" x={-56} y={92} />
      <DaysLeft row="layout" y={-73} />
      <sprite name="dk_gubao_yiguoqi" src="ui/GuBao#dk_gubao_yiguoqi" y={40} angle={12} />
    </Tile>
  )
}

/**
 * At width 220 the fragment bar becomes 180 wide and the red dot's box 212. A `w` in `props` wins,
 * as it is spread last.
 */
export function SupremeCell(props: NodeProps): Piece {
  return (
    <Tile use={ZhibaoItem} w={220} {...props}>
      <Stars count={1} y={-66} scale={0.75} />
      <Tags column x={-70} y={104} />
    </Tile>
  )
}
