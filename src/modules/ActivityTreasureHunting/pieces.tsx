/*
 * Builds the hunt's purse row: three slots, `item1` to `item3`, centred at x -184, 0 and 184,
 * under a root node that carries `HuntPurse`.
 */
import type { NodeProps, Piece } from '#engine'
import { Knob, Text } from '#kit'
import { HuntPurse } from './HuntPurse.ts'

export const art = (frame: string) => `ui/ActivityTreasureHunting#${frame}`

/** What the player has of the hunt's currencies, and gold. */
export function HuntCurrencies(props: NodeProps): Piece {
  // `props` is spread last, so a caller's value wins over the name set here.
  return (
    <node name="huobi" use={HuntPurse} {...props}>
      {[1, 2, 3].map(place => (
        <sprite name={`item${place}`} src="ui/public#dk_purse" mode="sliced" w={170} h={36} x={184 * (place - 2)}>
          <sprite name="icon" x={-70} />
          <Text on="ink" name="num" w={86} h={30} x={-4} fit="shrink" />
          <Knob src="btn_common_huobijia" x={68} scale={0.8} />
        </sprite>
      ))}
    </node>
  )
}
