import { give, type NodeProps, type Piece, type PropsOf } from '#engine'
import { rankUIScrollView } from '#koru/ui/rankUIScrollView.ts'
import { UIScrollView } from '#koru/ui/UIScrollView.ts'
import { List } from './controls.tsx'

interface CellsProps extends NodeProps {
  w: number
  h: number
  /** Several cells side by side; else a single column or row. */
  grid?: boolean
  /** It scrolls sideways. */
  sideways?: boolean
  gap?: number
  /** What else the list can be told, such as paddings. */
  list?: PropsOf<UIScrollView>
  /** The one cell that all are copies of, hidden until there are records. A component of it draws one in `showItem`. */
  children: Piece
}

/** What only serves to be copied is not seen. */
const pattern = (cell: Piece): Piece => ({ ...cell, props: { ...cell.props, active: false } })

/** A list of records, as many as there may be. The window gets it by `need('scrollView', UIScrollView)`. */
export function Cells({ grid = false, sideways = false, gap = 8, list, children, ...rest }: CellsProps): Piece {
  const type = grid ? 'GRID' : sideways ? 'HORIZONTAL' : 'VERTICAL'
  const startAxis = sideways ? 'VERTICAL' : 'HORIZONTAL'
  // a list that does not fill its view begins at the edge, as players expect it
  const along = sideways ? { isHorizontalCenter: false } : { isVerticalCenter: false }
  const settings = { type, startAxis, spacingX: gap, spacingY: gap, ...along, ...list } as const
  return (
    <List sideways={sideways} flow={false} use={give(UIScrollView, settings)} {...rest}>
      {pattern(children)}
    </List>
  )
}

/**
 * A ranking whose rows unfold. The child is one row of the height `row`, anchored at its upper edge; its second child is
 * what unfolds, `more` high. The window gets it by `need('scrollView', rankUIScrollView)`.
 */
export function Ranking({
  row = 65,
  more = 72,
  gap = 2,
  children,
  ...rest
}: NodeProps & { w: number; h: number; row?: number; more?: number; gap?: number; children: Piece }): Piece {
  const settings = { startY: rest.h / 2, itemHeight: row, item2Height: more, spaceY: gap }
  return (
    <List flow={false} use={give(rankUIScrollView, settings)} {...rest}>
      {pattern(children)}
    </List>
  )
}
