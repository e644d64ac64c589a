import type { NodeProps, Piece } from '#engine'
import { Num } from '#kit'

/** What an ore yields, and its level; see `showOre`. */
export function OreCell(props: NodeProps): Piece {
  return (
    <node name="ore" w={80} h={80} {...props}>
      <node name="item" scale={0.9} />
      <Num name="lvLbl" ax={1} x={38} y={28} />
    </node>
  )
}
