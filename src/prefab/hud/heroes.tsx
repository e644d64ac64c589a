import type { NodeProps, Piece } from '#engine'
import { Art, Buffs, Face, Groove, Name, type Side } from './pieces.tsx'

/** Leaves room for the effects below the bars, with their counts. */
const ROW = 82
const ringOf = (side: Side) => (side > 0 ? 'dk_zhandou_touxiang' : 'dk_zhandou_ditouxiang')
const healthOf = (side: Side) => (side > 0 ? 'dk_zhandou_xuetiaolv' : 'dk_zhandou_xuetiaohong')

/** Health over energy, from x on towards the middle of the screen. */
function bars(side: Side, x: number, [health, energy]: readonly [number, number], [high, low] = [11, 5]): Piece[] {
  const ax = side > 0 ? 0 : 1
  const y = -(high + low) / 2 - 4
  // the large bars of a duel are cut, not narrowed
  const cut = { mode: 'horizontal', fillStart: ax } as const
  return [
    <Groove ax={ax} x={side * (x - 2.5)} w={health + 5} h={high + 5} />,
    <Art name="progress1" frame={healthOf(side)} ax={ax} x={side * x} w={health} h={high} {...cut} />,
    <Groove ax={ax} x={side * (x - 2.5)} y={y} w={energy + 5} h={low + 5} />,
    <Art name="progress2" frame="dk_zhandou_nengliang" ax={ax} x={side * x} y={y} w={energy} h={low} {...cut} />,
  ]
}

/** The bars of a team's three heroes, one under the other at an edge. */
export function TeamBars({ side, ...rest }: NodeProps & { side: Side }): Piece {
  return (
    <node y={600} {...rest}>
      {[0, 1, 2].map(row => (
        <node name={`hp${row + 1}`} x={side * -80} y={6 - ROW * row} w={204} h={60}>
          <Art frame="dk_zhandou_tiaodi" x={side * 22} y={3} w={180} h={46} scaleX={side} />
          {bars(side, -36, [130, 126])}
          <Face w={60} x={side * -68} ring={ringOf(side)} />
          <Name ax={side > 0 ? 0 : 1} x={side * -33} y={17} />
          <Buffs side={side} x={side * -36} y={-20} />
        </node>
      ))}
      <Art frame="zd_icon_duizhang" x={side * -169} y={29} />
    </node>
  )
}

/** The narrow bars of the two-team layout, side by side; the first one is bar number `first`. */
export function NarrowBars({ side, first, ...rest }: NodeProps & { side: Side; first: number }): Piece {
  return (
    <node {...rest}>
      {[0, 1, 2].map(place => (
        <node name={`hp${first + place}`} x={side * (100 - 100 * place)} w={96} h={60}>
          {bars(1, -43.5, [87, 87], [9, 4])}
          <Name y={19} />
          <Buffs side={1} x={-44} y={-17} />
        </node>
      ))}
    </node>
  )
}

/** The one hero of a duel. Under the player's are the two who wait. */
export function DuelBar({ side, ...rest }: NodeProps & { side: Side }): Piece {
  return (
    <node y={-16} w={500} h={90} active={false} {...rest}>
      {bars(side, -172, [400, 316], [20, 8])}
      <Face w={88} x={side * -212} y={-6} ring={ringOf(side)} />
      <Buffs side={side} x={side * -160} y={-30} />
      {side > 0 && [1, 2].map(place => <Face name={`head${place}`} w={46} x={-286 + 50 * place} y={-76} />)}
    </node>
  )
}
