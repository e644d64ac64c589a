/*
 * Builds the root nodes for two kinds of offer page, both filling the parent, with scenery at the
 * back, a column of tabs at the left and a title bar. A page's own pieces pass through `ontoPage`,
 * which moves them from the middle of the page's room to their place under the root. The tab in
 * each list starts inactive and without words.
 */
import { sizes } from '#art/style.ts'
import type { NodeProps, Piece } from '#engine'
import type { Child } from '../jsx.ts'
import { BackKnob, Knob, RedDot, TitleBar } from './buttons.tsx'
import { List } from './controls.tsx'
import { FILL } from './grounds.tsx'
import { Text } from './texts.tsx'

/** The room that a frame leaves for its page, right of the tabs and below the title. */
export const OFFER_PAGE = { x: 96, y: -30, w: 1060, h: 630 } as const

/**
 * Spans x from -630 to -446; the page's room begins at 96 - 530 = -434, so 12 stay free between
 * them. A change to `OFFER_PAGE` has to keep that gap.
 */
const MENU = { x: -538, y: OFFER_PAGE.y, w: 184, h: OFFER_PAGE.h }
const TAB = { w: 164, h: 62 }

interface FrameProps extends NodeProps {
  /** They become children of the root, placed from the middle of the page's room. */
  children?: Child
}

/**
 * The node here only turns `children` into an array of pieces and is then dropped, so the pieces
 * stand directly under the root. Each is copied with its place shifted, a missing x or y counting
 * as 0: a piece at x = 10 lands at 106, -30.
 */
function ontoPage(children: Child): Piece[] {
  return (<node>{children}</node>).children.map(piece => {
    const { x = 0, y = 0 } = piece.props
    return { ...piece, props: { ...piece.props, x: x + OFFER_PAGE.x, y: y + OFFER_PAGE.y } }
  })
}

function MenuTab({ ground, children }: { ground: string; children?: Child }): Piece {
  return (
    <sprite name="item" src={`ui/Pay#${ground}`} mode="sliced" {...TAB} button={{ zoom: 0.97 }} active={false}>
      <sprite name="selected" src="ui/Pay#dk_yeqian_xuanzhong" mode="sliced" {...TAB} />
      <label name="nameLbl" size={sizes.large} bold outline="#b0630d" w={120} h={40} fit="shrink" />
      {children}
      <RedDot of={[TAB.w - 8, TAB.h - 8]} />
    </sprite>
  )
}

interface WelfareFrameProps extends FrameProps {
  /**
   * Picks the title, and the scenery too unless one is given.
   */
  discount?: boolean
  /** The picture behind the page. */
  scenery?: string
}

/** The root of a page that derives from `WelfareActivityBase`, or with `discount` from `DiscountActBase`. */
export function WelfareFrame({
  discount = false,
  scenery = discount ? 'imgs/offers_discount' : 'imgs/offers_welfare',
  children,
  ...rest
}: WelfareFrameProps): Piece {
  return (
    <node widget={FILL} {...rest}>
      <sprite name="scenery" src={scenery} blocks />
      <sprite name="menuGroup" src="ui/Pay#dk_cebian" mode="sliced" {...MENU}>
        <List w={MENU.w} h={MENU.h - 20}>
          <MenuTab ground="dk_yeqian_fuli">
            <sprite name="dianImg" src="ui/public#img_common_dian2" x={-68} scale={0.7} />
            <sprite name="flag" x={-56} y={21} active={false} />
          </MenuTab>
        </List>
      </sprite>
      {ontoPage(children)}
      <TitleBar text={discount ? '特惠' : '福利'} />
    </node>
  )
}

/** The root of a page that derives from `PayUIBase`. */
export function PayFrame({ children, ...rest }: FrameProps): Piece {
  // Here the list is a sibling of its ground, not a child, so it takes the place from `MENU` as
  // well; `h` has to follow the spread to win over its 630. The three purses stand 184 apart and
  // are 170 wide, which leaves 14 between them.
  return (
    <node widget={FILL} {...rest}>
      <sprite name="scenery" src="imgs/offers_treasury" blocks />
      <sprite src="ui/Pay#dk_cebian" mode="sliced" {...MENU} />
      <List name="menueScrv" {...MENU} h={MENU.h - 20}>
        <MenuTab ground="dk_yeqian_chongzhi" />
      </List>
      {ontoPage(children)}
      <TitleBar text="聚宝阁" back={false} />
      <BackKnob name="pulic_btn_close" />
      <node name="huobi" x={356} y={330}>
        {[1, 2, 3].map(slot => (
          <sprite name={`item${slot}`} src="ui/public#dk_purse" mode="sliced" w={170} h={36} x={(slot - 2) * 184}>
            <sprite name="icon" x={-70} />
            <Text name="label" on="ink" w={86} h={30} x={-4} fit="shrink" />
            <Knob name="add" src="btn_common_huobijia" x={68} scale={0.8} />
          </sprite>
        ))}
      </node>
    </node>
  )
}
