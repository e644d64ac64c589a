// Pieces of the windows in which treasures grow. Those that yield a list put their nodes straight into the node around them.
import { sizes, text } from '#art/style.ts'
import type { NodeProps, Piece } from '#engine'
import { Btn, Currency, flatCurrency, ItemCell, RedDot, Stars, Text } from '#kit'
import { STEP_OFFSET } from './growthParts.ts'

const ROW = { kind: 'row', across: 'center', resize: true } as const
const ARROW = { src: 'ui/public#icon_common_jiantou', w: 30, h: 30 }

/** For `showEmblem`. */
export function Emblem(props: NodeProps): Piece {
  return (
    <node name="emblem" {...props}>
      <ItemCell name="quality" scale={1.3} />
      <Stars y={-72} />
      <label name="name" size={sizes.title} bold y={-106} />
    </node>
  )
}

/** Attributes before and after, for `showRises`. */
export function Rises({ w, ...rest }: NodeProps & { w: number }): Piece {
  return (
    <node name="attContent" w={w} layout={{ kind: 'column', gap: 6, resize: true }} {...rest}>
      {[1, 2].map(row => (
        <sprite name={`att${row}`} src="ui/GuBao#dk_gubao_shuxing" mode="sliced" w={w} h={40}>
          <Text name="name" ax={0} x={22 - w / 2} />
          <Text name="now" bold ax={1} x={w * 0.1} />
          <sprite name={`jiantou${row + 1}`} {...ARROW} w={24} h={24} x={w * 0.2} />
          <Text name="next" bold color={text.good} ax={0} x={w * 0.3} />
        </sprite>
      ))}
    </node>
  )
}

/** For `showStarStep`. */
export function StarStep({ y }: { y: number }): Piece[] {
  return [
    <Stars name="stars1" y={y} />,
    <sprite name="arrow" {...ARROW} y={y} />,
    <Stars name="stars2" x={STEP_OFFSET} y={y} />,
  ]
}

/** From one level to the next, for `showStep`. */
export function LevelStep({
  names: [before, arrow, after],
  x = 0,
  y,
}: {
  names: readonly [string, string, string]
  x?: number
  y: number
}): Piece[] {
  return [
    <Text name={before} size={sizes.title} bold y={y} />,
    <sprite name={arrow} {...ARROW} x={x} y={y} />,
    <Text name={after} size={sizes.title} bold color={text.good} x={x + STEP_OFFSET} y={y} />,
  ]
}

/** Slots named `slot` and a number, for `PriceSlots` and `StarUp`; with `numbered` their labels carry it too. */
export function PriceRow({
  count,
  slot = 'item',
  numbered = false,
  ...rest
}: NodeProps & { count: number; slot?: string; numbered?: boolean }): Piece {
  return (
    <node name="price" h={80} layout={{ ...ROW, gap: 36 }} {...rest}>
      {Array.from({ length: count }, (_, index) => (
        <sprite name={`${slot}${index + 1}`} w={80} h={80} button>
          <sprite name="icon" scale={0.92} />
          <label name={numbered ? `pro${index + 1}` : 'pro'} size={sizes.body} bold y={-55} />
        </sprite>
      ))}
    </node>
  )
}

/** For `showGrowthButton`. */
export function GrowthButton({ text: caption, ...rest }: NodeProps & { text: string }): Piece {
  return (
    <Btn text={caption} w={190} {...rest}>
      <sprite name="dk_common_lock2" src="ui/public#dk_common_suo2" x={-56} active={false} />
      <RedDot of={[190, 58]} />
    </Btn>
  )
}

/** At the right edge of a panel, for `showTabs`. */
export function GrowthTabs(props: NodeProps): Piece {
  return (
    <node name="btns" {...props}>
      {['注灵', '炼化'].map((caption, index) => (
        <sprite name={`btn${index + 1}`} mode="sliced" w={96} h={70} y={-78 * index} button={{ zoom: 0.97 }}>
          <label name="lb" text={caption} size={sizes.large} bold x={4} />
          <RedDot of={[96, 70]} />
        </sprite>
      ))}
    </node>
  )
}

/** For `Purses`; x is the middle of the last one. The parts of a `flat` bar lie numbered in the bar itself. */
export function PurseBar({ count = 2, flat = false, ...rest }: NodeProps & { count?: number; flat?: boolean }): Piece {
  const purse = (place: number, x: number) =>
    flat ? flatCurrency(place, x) : <Currency name={`huobi${place}`} x={x} />
  return (
    <node name="huobi" {...rest}>
      {Array.from({ length: count }, (_, index) => purse(index + 1, 190 * (index + 1 - count)))}
    </node>
  )
}

/** Swallows all touches while a `TimedLock` holds; the last child of its window. */
export function TouchMask(): Piece {
  return <node name="mask" w={2000} h={1000} blocks active={false} />
}
