/*
 * Builds the shared parts of the item source windows: the head, the buy button and the currency
 * bar. They hold layout and node names but hardly any content, which window code such as ItemWay2
 * and showPrice fills in by looking those names up. Renaming a node here therefore breaks the
 * lookup there.
 */
import { sizes } from '#art/style.ts'
import type { NodeProps, Piece } from '#engine'
import { Btn, BtnWord, Line, List, ON_BUTTON, PriceNum, Small, Text } from '#kit'

// What the two windows of item sources share.

export const SOURCES_SIZE = [620, 580] as const
export const ROW_BUTTON = { x: 196, w: 150, h: 52, size: sizes.body } as const

/**
 * Both arguments are names for the label nodes, not texts to show; ItemWay2 looks for 'nameLbl'
 * and 'hasLbl'.
 */
export function ItemHead({ name, owned }: { name: string; owned: string }): Piece[] {
  return [
    <node name="wupin" x={-230} y={172} />,
    <Text name={name} size={sizes.large} bold ax={0} x={-166} y={202} />,
    <Small name={owned} ax={1} x={276} y={200} />,
    <List name="labView" w={446} h={62} x={57} y={150}>
      <Small name="lb_3" w={446} fit="wrap" align="left" />
    </List>,
    <Line w={560} y={104} />,
  ]
}

/**
 * The names itemIcon and itemCount are the ones that showPrice writes to.
 */
export function BuyButton({ name }: { name: string }): Piece {
  return (
    <Btn name={name} tone="red" {...ROW_BUTTON} layout={{ ...ON_BUTTON, gap: 4 }}>
      <sprite name="itemIcon" />
      <PriceNum name="itemCount" size={sizes.body} />
      <BtnWord text="购买" size={sizes.body} tone="red" />
    </Btn>
  )
}

/** Gold, and the item in question. */
export function SourcesCurrency(props: NodeProps): Piece {
  // Places stand 164 apart, so the backgrounds are centred at x = 394 and 558. The second icon
  // starts blank because it depends on the item.
  return (
    <node name="huobi" y={328} {...props}>
      {[1, 2].map(place => [
        // the main screen's purses lie behind it, and must not shine through
        <sprite src="ui/public#dk_common_tips" mode="sliced" w={154} h={40} x={230 + 164 * place} />,
        <sprite name={`icon${place}`} src={place === 1 ? 'icon/Item_4_xiao' : ''} x={176 + 164 * place} />,
        <Text name={`label${place}`} on="ink" x={246 + 164 * place} />,
      ])}
    </node>
  )
}
