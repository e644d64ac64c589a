import type { NodeProps, Piece } from '#engine'

/** Width of one panel; the panels of a layer lie side by side and join. */
const PANEL = 1600

/** Layers from back to front: names of the panels and what they show. */
const behind = [
  ['yuanjing', 'far'],
  ['zhong', 'middle'],
  ['yunceng', 'clouds'],
  ['qianjing', 'floor'],
] as const

/** A fight's ground: layers that scroll at their own speeds, and "content" for the fighters. `place` picks the landscape. */
export function Scenery({ place, ...rest }: NodeProps & { place: string }): Piece {
  const panels = ([name, layer]: readonly [string, string]) =>
    [0, 1].map(i => (
      <node name={`${name}${i + 1}`} x={i * PANEL}>
        <sprite src={`bgs/${place}/${layer}`} />
      </node>
    ))
  return (
    <node {...rest}>
      <sprite name="tiankong" src={`bgs/${place}/sky`} w={2000} h={900} />
      {behind.map(panels)}
      <node name="content" y={-190} />
      {panels(['qian', 'front'])}
    </node>
  )
}
