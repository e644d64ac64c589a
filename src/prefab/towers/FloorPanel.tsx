import { sizes, text } from '#art/style.ts'
import type { NodeProps, Piece } from '#engine'
import { Heading, Paper, Rewards, Small, Text } from '#kit'
import type { Child } from '../jsx.ts'

const FLOOR_PANEL = { w: 384, h: 560 } as const

const inRow = { kind: 'row', gap: 8, across: 'center', resize: true } as const
const WIDTH = FLOOR_PANEL.w - 40

interface FloorPanelProps extends NodeProps {
  /** The first reward has a place of its own, in "special". */
  special?: boolean
  /** The tower's own nodes. */
  children?: Child
}

/** Who holds a tower's floor and what it pays. `showFloorPanel` fills it. */
export function FloorPanel({ special = false, children, ...rest }: FloorPanelProps): Piece {
  return (
    <Paper name="info" {...FLOOR_PANEL} blocks {...rest}>
      <node name="head" y={246} layout={inRow}>
        <sprite name="boss" src="ui/guixu#icon_pata_shouling" />
        <Text name="name" size={sizes.title} bold color={text.titleOnPaper} />
        <Text name="layer" size={sizes.large} />
      </node>
      <Heading text="守关者" w={WIDTH} y={204} />
      <node name="enemies" y={146} scale={0.84} layout={inRow} />
      <node name="power" y={86} layout={inRow}>
        <Small text="推荐战力" />
        <Text name="num" bold />
      </node>
      <Heading text="通关奖励" w={WIDTH} y={50} />
      {special && <node name="special" x={-124} y={-10} scale={0.84} />}
      <Rewards x={special ? 41 : 0} y={-10} scale={0.84} />
      {children}
    </Paper>
  )
}
