import { priceRims, sizes, text } from '#art/style.ts'
import type { NodeProps, Piece } from '#engine'
import type { Child } from '../jsx.ts'
import { Btn, type Tone } from './buttons.tsx'
import { Plate } from './grounds.tsx'
import { Num, PriceNum } from './texts.tsx'

// For the functions of `#common/prices.ts`.

type ButtonProps = NodeProps & { tone?: Tone; children?: Child }

/** For a button on which an icon, a price and perhaps a word stand side by side, whatever their lengths. */
export const ON_BUTTON = { kind: 'row', gap: 10, align: 'center', across: 'center', paddingBottom: 4 } as const

const ROW = { kind: 'row', gap: 6, across: 'center', resize: true } as const
const VOUCHER_ICON = 'icon/Item_212_xiao'

/** An icon and a price in one row, for `showPrice`. */
export function PriceTag({
  names = ['icon', 'lb'],
  ...rest
}: NodeProps & { names?: readonly [icon: string, label: string] }): Piece {
  return (
    <node name="price" y={2} layout={ROW} {...rest}>
      <sprite name={names[0]} />
      <PriceNum name={names[1]} />
    </node>
  )
}

/** A button that costs money or vouchers, for `showMoneyPrice`; `label` names the money's label. */
export function MoneyBtn({
  label = 'label',
  tone = 'red',
  children,
  ...rest
}: ButtonProps & { label?: string }): Piece {
  return (
    <Btn name="btnBuy" tone={tone} {...rest}>
      <node name="voucher" y={2} layout={ROW} active={false}>
        <sprite src={VOUCHER_ICON} />
        <PriceNum name="voucherLbl" />
      </node>
      <PriceNum name={label} y={2} />
      {children}
    </Btn>
  )
}

/** The line through a list price, for `showStruck`. */
export function Strike(props: NodeProps): Piece {
  return <sprite name="huaxian" src="ui/Pay#dk_huaxian" mode="sliced" h={2} {...props} />
}

/** The same with room for a coupon's discount, for `showDiscountPrice`. The coupon's note hangs below it. */
export function DiscountBtn({ tone = 'red', children, ...rest }: ButtonProps): Piece {
  const prices = (label: string) => [
    <label name={`${label}1`} size={sizes.small} bold color={text.onInk} outline={priceRims.enough}>
      <Strike />
    </label>,
    <PriceNum name={`${label}2`} />,
  ]
  return (
    <Btn name="btnBuy" tone={tone} {...rest}>
      <node name="voucher" y={2} layout={ROW} active={false}>
        <sprite src={VOUCHER_ICON} />
        {prices('voucherLbl')}
      </node>
      <node name="price" y={2} layout={ROW}>
        {prices('label')}
      </node>
      <Plate name="tip" w={184} h={22} y={-(rest.h ?? 58) / 2 - 13} active={false}>
        <Num name="lab" size={sizes.small} w={176} h={20} fit="shrink" />
      </Plate>
      {children}
    </Btn>
  )
}
