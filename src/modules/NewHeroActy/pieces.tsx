import type { NodeProps, Piece } from '#engine'
import { PageTitle } from '#kit'
import { Stage } from '#modules/summon/pieces.tsx'
import type { Child } from '#src/prefab/jsx.ts'
import { PAGE, PAGE_Y } from './layout.ts'

/** The root of an `EventPage`. Its children lie around the middle of the page, within `PAGE`. */
export function EventSheet({ text, children, ...rest }: NodeProps & { text: string; children: Child }): Piece {
  return (
    <node w={PAGE.w} h={PAGE.h} {...rest}>
      <node name="frame" y={-PAGE_Y} active={false}>
        <Stage src="newhero_pages" />
        <PageTitle text={text} />
      </node>
      {children}
    </node>
  )
}
