/*
 * Builds the node trees of the fund pages and their purchase popups, without any fund's data or
 * logic. The caller passes in the component classes for tabs and rows, and code reaches the nodes
 * by name, as the Guixu row does with "paid", so a renamed node breaks its lookup. What differs
 * between the funds comes in as props and children.
 */
import { sizes, text } from '#art/style.ts'
import type { NodeProps, Piece } from '#engine'
import { Btn, Cells, Heading, MoneyBtn, Num, PayFrame, Popup, RedDot, RewardStrip, Rewards, Small, Text } from '#kit'
import type { Child } from '#src/prefab/jsx.ts'

const SHEET = { w: 780, x: 140 }
const ROW = { w: 770, h: 108 }
/**
 * 8 lower than the row, which leaves a gap between cards although the rows themselves touch.
 */
const CARD = { w: 766, h: 100 }
const BADGE_X = -326
/**
 * The claim button stands 98 to the right, at -108, and the column's caption between the two, at
 * -166.
 */
const FREE_X = -206
/**
 * 54, the way from a row's middle to its edge.
 */
const HALF_BAR = ROW.h / 2

/** Half of the progress bar, from a row's badge to its neighbour's. */
function HalfBar({ name, side }: { name: string; side: 1 | -1 }): Piece {
  // Turned by 90 degrees, the width runs vertically. Centred at y 27 or -27, the two halves fill
  // the row and meet behind the badge's place. They join the neighbours' halves only while the row
  // list has no gap.
  return (
    <sprite
      name={name}
      src="ui/public#btn_common_jdtx1"
      mode="sliced"
      w={HALF_BAR}
      h={14}
      angle={90}
      x={BADGE_X}
      y={(side * HALF_BAR) / 2}
    >
      <sprite name="fill" src="ui/public#dk_common_jsxthuang" mode="sliced" w={HALF_BAR} h={8} />
    </sprite>
  )
}

interface SheetProps extends NodeProps {
  /** The picture on the left, and the words on it. */
  picture: string
  slogan: string
  /** Caption of the column of thresholds. */
  threshold: string
  /** Classes of the cells. */
  row: NodeProps['use']
  /**
   * Goes on the one tab pattern, as `row` goes on the one row pattern.
   */
  tab: NodeProps['use']
  /** Middle of the paid reward. */
  paidX: number
  /** What the paid half shows beside its items. */
  children?: Child
}

/** The root of a `FundPage`. */
export function FundSheet({ picture, slogan, threshold, row, tab, paidX, children, ...rest }: SheetProps): Piece {
  // The children belong to the row pattern, so their positions count from the middle of a row and
  // not of the sheet.
  return (
    <PayFrame {...rest}>
      <sprite src={picture} x={-400}>
        <Num text={slogan} size={sizes.body} y={-250} />
      </sprite>
      <node name="right" x={SHEET.x} w={SHEET.w} h={630}>
        <Cells name="stages" sideways w={SHEET.w} h={56} y={284}>
          <sprite src="ui/public#btn_common_neiqiehuan1" mode="sliced" w={146} h={50} button={{ zoom: 0.97 }} use={tab}>
            <sprite name="selected" src="ui/public#btn_common_neiqiehuan2" mode="sliced" w={146} h={50} />
            <label name="lb" size={sizes.body} bold outline="#8a4f1c" />
            <sprite name="lock" src="ui/public#icon_common_xiaosuo1" x={-54} />
            <RedDot of={[146, 50]} />
          </sprite>
        </Cells>
        <Num text={threshold} size={sizes.body} x={BADGE_X} y={236} />
        <Num text="免费奖励" size={sizes.body} x={FREE_X + 40} y={236} />
        <Num text="基金奖励" size={sizes.body} color={text.titleOnInk} x={paidX} y={236} />
        <Cells name="rows" w={ROW.w} h={446} y={-6} gap={0}>
          <node {...ROW} use={row}>
            <sprite src="ui/Pay#dk_shangpin" mode="sliced" {...CARD} />
            <HalfBar name="above" side={1} />
            <HalfBar name="below" side={-1} />
            <sprite name="badge" x={BADGE_X}>
              <Num name="lb" size={sizes.body} w={84} h={30} fit="shrink" />
            </sprite>
            <Rewards name="free" x={FREE_X} scale={0.92} />
            <Btn name="btnFree" text="领取" w={92} h={44} size={sizes.body} x={FREE_X + 98} active={false}>
              <RedDot of={[92, 44]} active />
            </Btn>
            <sprite src="ui/public#dk_common_fgx" mode="sliced" w={84} h={8} angle={90} x={-40} />
            <Rewards name="paid" x={paidX} scale={0.92} />
            {children}
          </node>
        </Cells>
        <MoneyBtn w={250} h={62} y={-278}>
          <Num text="购买本阶段基金" size={sizes.body} ax={1} x={-140} />
        </MoneyBtn>
      </node>
    </PayFrame>
  )
}

/** For the paid half of the fund that has a button there. */
export const paidButton = (x: number): Piece[] => [
  <sprite name="lock" src="ui/public#img_common_suo" x={x} />,
  <Btn name="btnPaid" text="领取" w={92} h={44} size={sizes.body} x={x} active={false}>
    <RedDot of={[92, 44]} active />
  </Btn>,
]

/**
 * Spread before the caller's props, which can therefore override this size.
 */
const POPUP = { w: 620, h: 500 }

/** The root of a `FundPopup`. */
export function FundOffer({ title, ...rest }: NodeProps & { title: string }): Piece {
  // The strip "top" and the text "none" share the spot at y 62, so they overlap if both are
  // active.
  return (
    <Popup title={title} {...POPUP} {...rest}>
      <Text name="stage" size={sizes.large} bold color={text.titleOnPaper} y={168} />
      <Heading text="现在购买可立即获得奖励" w={540} y={126} />
      <RewardStrip name="top" y={62} />
      <Small name="none" text="继续提升，奖励便会逐一到来" y={62} />
      <Heading text="购买后累计可获得奖励" w={540} y={-14} />
      <RewardStrip name="bottom" y={-78} />
      <MoneyBtn w={230} h={62} y={-190} />
    </Popup>
  )
}
