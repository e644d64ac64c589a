import { text as colors, sizes } from '#art/style.ts'
import type { NodeProps, Piece } from '#engine'
import { Btn, BtnWord, Knob, Num, PageTitle, Plate, PriceNum, Text, type Tone } from '#kit'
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

/** "第3天", with the number in "dayLbl". */
export const DayName = ({ size = sizes.large, ...rest }: NodeProps & { size?: number }): Piece => (
  <node name="day" h={40} layout={{ kind: 'row', gap: 3, across: 'center', resize: true }} {...rest}>
    <Num text="第" size={size} />
    <Num name="dayLbl" size={size + 8} color={colors.titleOnInk} />
    <Num text="天" size={size} />
  </node>
)

/** The time that a page has left, in its upper left corner. */
export function EventTime(props: NodeProps): Piece {
  return (
    <Plate name="time" w={340} h={38} x={-PAGE.w / 2 + 150} y={PAGE.h / 2 - 20} {...props}>
      <Num text="活动时间：" size={sizes.body} ax={1} x={-26} />
      <Num name="timeLbl" size={sizes.body} color={colors.titleOnInk} ax={0} x={-26} />
    </Plate>
  )
}

/** Currencies side by side, numbered from 0, for `showPurses`. Its right end lies at x. */
export function EventPurses({ count, ...rest }: NodeProps & { count: number }): Piece {
  return (
    <node
      name="huobi"
      ax={1}
      x={628}
      y={330}
      h={36}
      layout={{ kind: 'row', gap: 14, across: 'center', resize: true }}
      {...rest}
    >
      {Array.from({ length: count }, (_, index) => (
        <sprite name={`item${index}`} src="ui/public#dk_purse" mode="sliced" w={176} h={36}>
          <sprite name="icon" x={-70} />
          <Text name="label" on="ink" w={88} h={30} x={-4} fit="shrink" />
          <Knob name={`add${index}`} src="btn_common_huobijia" x={70} scale={0.8} />
        </sprite>
      ))}
    </node>
  )
}

/** A button with the price of a draw below its caption, for `showDrawPrices`. */
export function PricedButton({
  text: words,
  children,
  ...rest
}: NodeProps & { text: string; tone?: Tone; children?: Child }): Piece {
  return (
    <Btn w={226} h={80} {...rest}>
      <BtnWord text={words} tone={rest.tone} y={16} />
      <node name="cost" y={-16} h={30} layout={{ kind: 'row', gap: 4, across: 'center', resize: true }}>
        <Num text="消耗" />
        <sprite name="iconImg" w={30} h={30} />
        <PriceNum name="valueLbl" size={sizes.body} />
      </node>
      {children}
    </Btn>
  )
}
