import { HuoBi } from '#common/HuoBi.ts'
import type { NodeProps, Piece } from '#engine'
import { Currency } from './items.tsx'

/** What the player holds, in the upper right corner. The window fills it: `need('huobi', HuoBi).updateView(items)`. */
export function Purse(props: NodeProps): Piece {
  return (
    <node
      name="huobi"
      x={628}
      y={330}
      ax={1}
      h={36}
      layout={{ kind: 'row', gap: 12, across: 'center', resize: true }}
      use={HuoBi}
      active={false}
      {...props}
    >
      <Currency />
    </node>
  )
}
