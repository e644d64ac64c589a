/*
 * Lays out the nodes that showPiece later fills. It finds them by the names given here, such as
 * pinzhi, att3 or item2, so a name changed on one side must change on the other.
 */
import { sizes, text } from '#art/style.ts'
import type { Piece } from '#engine'
import { Text } from '#kit'
import type { AffixNodes } from './pieceLooks.ts'
import { AFFIX_POSITIONS } from './vesselRules.ts'

/** A piece's picture, name and main attribute, from the picture's middle on to the right. */
export function PieceHead({ x, y }: { x: number; y: number }): Piece[] {
  // The picture is 86 wide and reaches to x + 43; the name starts 13 further on.
  return [
    <sprite name="pinzhi" w={86} h={86} x={x} y={y}>
      <sprite src="icon/Item_hunyu" />
    </sprite>,
    <Text name="name" size={sizes.large} bold color={text.titleOnPaper} ax={0} x={x + 56} y={y + 22} />,
    <sprite name="att2" w={26} h={26} x={x + 69} y={y - 20} />,
    <Text name="att1" w={96} h={28} align="left" fit="shrink" ax={0} x={x + 88} y={y - 20} />,
    <Text name="att3" bold color={text.good} ax={0} x={x + 186} y={y - 20} />,
  ]
}

/** Its three affixes, downwards from the first one's place. */
export function AffixLines({ names, x, y, step }: { names: AffixNodes; x: number; y: number; step: number }): Piece[] {
  const [kind, attribute, grade, value] = names
  // Position 1 stands at y itself; with a step of 30 the third line stands at y - 60.
  return AFFIX_POSITIONS.map(position => (
    <node name={`item${position}`} x={x} y={y - step * (position - 1)}>
      <sprite name={kind} w={26} h={26} x={-110} />
      <Text name={attribute} ax={0} x={-90} />
      <sprite name={grade} w={26} h={26} x={24} />
      <Text name={value} color={text.good} ax={0} x={46} />
    </node>
  ))
}
