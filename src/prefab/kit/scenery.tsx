import type { NodeProps, Piece } from '#engine'

/** Width of one panel; the panels of a layer lie side by side and join. */
const PANEL = 1600
/** A layer's two panels fill only 1600 pixels for sure. Copies two panels to either side fill long screens and wide shots. */
const COPIES = [0, -2 * PANEL, 2 * PANEL]
/** The landscape is lifted, so that the fight takes place well above the cards. */
const LIFT = 36
const GROUND_LINE = -166

interface SceneryProps extends NodeProps {
  /** Picks the landscape: the folder under "bgs/" that `battleground` describes. */
  place: string
  /** What stands in the second panel of the middle layer: a boss's lair. */
  landmark?: Piece
}

/** A fight's ground: layers that scroll at their own speeds, and "content" for the fighters. */
export function Scenery({ place, landmark, ...rest }: SceneryProps): Piece {
  const picture = (layer: string, y: number) => COPIES.map(x => <sprite src={`bgs/${place}/${layer}`} x={x} y={y} />)
  /** The floor once more, upside down, for what a shake or a wide shot shows below it. */
  const below = COPIES.map(x => <sprite src={`bgs/${place}/floor`} x={x} y={LIFT - 1079} scaleY={-2} />)
  const panels = (name: string, pieces: Piece[], more?: Piece) => [
    <node name={`${name}1`}>{pieces}</node>,
    <node name={`${name}2`} x={PANEL}>
      {pieces}
      {more}
    </node>,
  ]
  return (
    <node {...rest}>
      <sprite name="tiankong" src={`bgs/${place}/sky`} w={1720} h={780} />
      {panels('yuanjing', picture('far', LIFT))}
      {panels('zhong', picture('middle', LIFT), landmark)}
      {panels('yunceng', picture('clouds', LIFT))}
      {panels('qianjing', [...below, ...picture('floor', LIFT)])}
      <node name="content" y={GROUND_LINE} />
      {panels('qian', picture('front', -10))}
    </node>
  )
}
