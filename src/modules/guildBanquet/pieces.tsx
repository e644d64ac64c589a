/*
 * Lays out the picture, the name and three reward lines, at y 4, -26 and -56, under the node names
 * that `showDish` looks up; children come last, inside the same node.
 */
import { sizes } from '#art/style.ts'
import type { NodeProps, Piece } from '#engine'
import { Small, Text } from '#kit'

/** A dish with what a guest gets, for `showDish`; 300 wide. */
export function DishView(props: NodeProps & { children?: Piece | Piece[] }): Piece {
  const { children, ...rest } = props
  return (
    <node {...rest}>
      <sprite name="img_ghyh_caiping" y={116} />
      <Text name="name" size={sizes.large} bold y={38} />
      {[1, 2, 3].map(line => [
        <Small name={`shouyi${line}`} ax={1} x={6} y={34 - 30 * line} />,
        <Text name={`shouyi${line}_value`} size={sizes.small} bold color="#409a43" ax={0} x={18} y={34 - 30 * line} />,
      ])}
      {children}
    </node>
  )
}
