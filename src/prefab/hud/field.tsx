import { sizes, text } from '#art/style.ts'
import type { Piece, TagProps } from '#engine'

/** A line to write on for the test windows, whose classes find the box itself beside its ground. */
export function field({ x = 0, y = 0, w = 200, h = 44, ...rest }: TagProps['edit']): Piece[] {
  return [
    <sprite src="ui/public#dk_input" mode="sliced" x={x} y={y} w={w} h={h} />,
    <edit x={x} y={y} w={w - 20} h={h - 6} size={sizes.small + 1} color={text.onPaper} {...rest} />,
  ]
}
