import { HuoBi } from '#common/HuoBi.ts'
import type { NodeProps, Piece } from '#engine'
import { Knob } from './buttons.tsx'
import { Currency } from './items.tsx'
import { Text } from './texts.tsx'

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

/** Looks like a `<Currency>`, but its parts lie in the bar itself, numbered by their place: "icon1", "lb_1", "add1". */
export function flatCurrency(place: number, x: number): Piece[] {
  return [
    <sprite name={`bg${place}`} src="ui/public#dk_purse" mode="sliced" w={170} h={36} x={x} />,
    <sprite name={`icon${place}`} x={x - 70} />,
    <Text on="ink" name={`lb_${place}`} w={86} h={30} x={x - 4} fit="shrink" />,
    <Knob name={`add${place}`} src="btn_common_huobijia" x={x + 68} scale={0.8} />,
  ]
}
