import { sizes, text } from '#art/style.ts'
import type { NodeProps, Piece } from '#engine'
import type { Child } from '../jsx.ts'
import { Close } from './buttons.tsx'
import { Backdrop } from './grounds.tsx'
import { Cells } from './list.tsx'
import { MoneyBtn } from './prices.tsx'
import { RewardStrip } from './rewards.tsx'
import { Num, Title } from './texts.tsx'

const frame = (name: string) => `ui/warOrderActivity#${name}`

interface PassTrackProps extends NodeProps {
  w: number
  h: number
  /** Height at which the bar of levels crosses the cells. */
  stripY?: number
  /** The cell of one level. */
  children: Piece
}

/** The levels of a pass side by side, with the bar of a `LevelStrip` across them. */
export function PassTrack({ stripY = 0, children, ...rest }: PassTrackProps): Piece {
  const strip = (
    <sprite
      name="bg"
      src={frame('dk_zhanling_jindu')}
      mode="sliced"
      ax={0}
      x={-rest.w / 2}
      y={stripY}
      w={rest.w}
      h={14}
    >
      <sprite name="imgBar" src={frame('img_zhanling_jindu')} mode="sliced" ax={0} w={0} h={8} />
      <node name="lvNode" />
      <sprite name="cloneLv" src={frame('dk_zhanling_xiaodengji1')} active={false}>
        <label name="lvLbl" size={sizes.small} bold />
      </sprite>
    </sprite>
  )
  const list = (
    <Cells sideways gap={0} {...rest}>
      {children}
    </Cells>
  )
  return { ...list, children: list.children.map(view => ({ ...view, children: [...view.children, strip] })) }
}

interface PassProgressProps extends NodeProps {
  /** Of the whole bar on the screen. */
  w: number
  /** Of the full bar as the window counts it. */
  length: number
}

/** The level of a pass and the experience inside it, for `showPassProgress`. */
export function PassProgress({ w, length, ...rest }: PassProgressProps): Piece {
  const scaleX = (w - 6) / length
  return (
    <node name="progress" {...rest}>
      <sprite name="progressBar" src="ui/public#btn_common_jdtx1" mode="sliced" w={w} h={22} x={24}>
        <node name="node" x={3 - w / 2} scaleX={scaleX}>
          <sprite name="bar" src={frame('img_zhanling_jingyan')} mode="sliced" ax={0} w={0} h={16} />
        </node>
        <Num name="progressLbl" />
        <Num name="maxLbl" text="已满级" active={false} />
      </sprite>
      <sprite src={frame('dk_zhanling_dengji')} x={8 - w / 2} />
      <Num name="lvLbl" size={sizes.large} x={8 - w / 2} y={2} />
    </node>
  )
}

/** The sheet of a `PassPurchase`, as its effect draws it. */
const OFFER = { w: 860, h: 560 } as const
/** The middle of its lists; left of them is room for a picture. */
const LISTS_X = 150

interface PassPurchaseProps extends NodeProps {
  title: string
  /** What stands on the left, from the middle of the sheet. */
  picture: Child
  /** Names of the lists of what the paid track brings at once and in all, in "topNode" and "bottomNode". */
  lists: readonly [atOnce: string, inAll: string]
}

/** A window that sells the paid track of a pass. */
export function PassPurchase({ title, picture, lists, ...rest }: PassPurchaseProps): Piece {
  const block = (name: string, caption: string, list: string, y: number) => (
    <node name={name} y={y}>
      <sprite src="ui/public#line" mode="sliced" w={440} h={12} x={LISTS_X} y={-20} />
      <Num text={caption} size={sizes.body} color={text.titleOnInk} x={LISTS_X} />
      <RewardStrip name={list} x={LISTS_X} y={-74} />
    </node>
  )
  return (
    <node {...rest}>
      <Backdrop />
      <spine name="effectBg" src="effect/uiEft_zhanling_goumai" />
      {picture}
      <Title on="ink" text={title} x={LISTS_X} y={OFFER.h / 2 - 54} size={sizes.banner} />
      {block('topNode', '现在购买立即可得', lists[0], 158)}
      {block('bottomNode', '购买后总计可得以下奖励', lists[1], -6)}
      <MoneyBtn x={LISTS_X} y={-200} w={240} h={70} />
      <Close of={[OFFER.w, OFFER.h]} />
    </node>
  )
}
