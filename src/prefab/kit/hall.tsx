import { gold, sizes } from '#art/style.ts'
import type { NodeProps, Piece } from '#engine'
import type { Child } from '../jsx.ts'
import { RedDot, TitleBar } from './buttons.tsx'
import { List } from './controls.tsx'
import { FILL } from './grounds.tsx'

const TAB = { w: 190, h: 64 }
/** Above the first tab is room for its badge. */
const TAB_FLOW = { kind: 'column', gap: 6, across: 'center', resize: true, paddingTop: 10 } as const

/** What the side menu leaves of the screen for a page: its middle and its width. It is 650 high, below the title. */
export const HALL_BODY = { x: 116, w: 1010 } as const

/** The tabs of a `DynamicMenu`, whose content is "cebian/menueScrv/view/content". */
export function SideMenu(props: NodeProps): Piece {
  return (
    <node name="cebian" x={-410} {...props}>
      <sprite src="ui/public#dk_hall_menu" mode="sliced" ax={1} x={-6} w={520} h={760} />
      <List name="menueScrv" x={-114} y={-25} w={TAB.w + 16} h={640} flow={TAB_FLOW}>
        <node name="item" w={TAB.w} h={TAB.h} button={{ zoom: 0.97 }}>
          <sprite src="ui/public#dk_common_cebian" mode="sliced" w={TAB.w} h={TAB.h - 8} opacity={150} />
          <sprite name="selected" src="ui/public#dk_common_cebian1" mode="sliced" w={TAB.w} h={TAB.h - 4} />
          <sprite name="dianImg" x={-72} />
          <label name="nameLbl" size={sizes.large} bold outline={gold.deep} x={10} w={140} h={40} fit="shrink" />
          <sprite name="tag1" x={-64} y={24} scale={0.8} />
          <RedDot of={[TAB.w, TAB.h]} />
        </node>
      </List>
    </node>
  )
}

interface HallFrameProps extends NodeProps {
  /** The picture behind the page. */
  bg: string
  title?: string
  /** The title has a button for the rules. */
  rule?: boolean
  /** Further buttons in the title. */
  head?: Child
  children?: Child
}

/** The root of a `HallPage`. The children are the page's own, within `HALL_BODY`. */
export function HallFrame({ bg, title = '活动', rule, head, children, ...rest }: HallFrameProps): Piece {
  return (
    <node widget={FILL} {...rest}>
      <sprite name="bg" src={bg} blocks />
      {children}
      <SideMenu />
      <TitleBar text={title} rule={rule}>
        {head}
      </TitleBar>
    </node>
  )
}
