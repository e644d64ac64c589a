/*
 * Holds the layout pieces for the altar's pages: the common frame with its menu, the large
 * picture, the star rows and the material positions. The node names given here are what page code
 * looks its nodes up by, so renaming one means changing those lookups as well.
 */
import { sizes } from '#art/style.ts'
import type { NodeProps, Piece } from '#engine'
import { ItemSlot, PageTitle, RedDot, RuleKnob, Stars } from '#kit'
import type { Parent } from '../pieces.tsx'

const TABS = ['升级', '升星', '灵兽']
const TAB = { w: 104, h: 64 }
const MAX_STARS = 6
/**
 * `showPositions` shows as many slots as the star row asks for but can only use those that exist,
 * so this must be no less than the largest `posCount`.
 */
const POSITIONS = 4

/** The middle of the altar, and the sheet beside it. */
export const ALTAR_X = -170
export const SHEET = { x: 390, y: -26, w: 460, h: 620 }

/** The frame of an `AltarPage`; `page` counts from 1. */
export function Altar({
  page,
  scene = 'bg_lingshou_sishoutai',
  children,
  ...rest
}: Parent & { page: number; scene?: string }): Piece {
  return (
    <node {...rest}>
      <sprite name="bg" src={`imgs/${scene}`} blocks />
      {children}
      <PageTitle text="祀兽台" />
      <RuleKnob title="祀兽台" plainOnly />
      <node name="menu" x={-578} y={240}>
        {TABS.map((words, index) => {
          // `page` counts from 1 and `index` from 0: page 2 highlights the second tab, `btn2`.
          const isChosen = index + 1 === page
          const src = `ui/public#btn_common_neiqiehuan${isChosen ? 2 : 1}`
          // Tabs are 64 high and set 76 apart, which leaves a gap of 12.
          return (
            <sprite name={`btn${index + 1}`} src={src} mode="sliced" {...TAB} y={-76 * index} button={{ zoom: 0.97 }}>
              <label name="lb" text={words} size={sizes.large} bold color={isChosen ? '#ffffff' : '#524c39'} />
              <RedDot of={[TAB.w, TAB.h]} />
            </sprite>
          )
        })}
      </node>
    </node>
  )
}

/** A creature's large picture, standing on the altar. */
export function Drawing(props: NodeProps): Piece {
  // The props come last, so a caller can override the position or the name.
  return <sprite name="drawing" x={ALTAR_X} y={4} {...props} />
}

export function LargeStars(props: NodeProps): Piece {
  return <Stars count={MAX_STARS} frame="img_common_starda" {...props} />
}

/** The materials of a star-up; see `showPositions`. */
export function Positions(props: NodeProps): Piece {
  // The slots carry no state of their own; `showPositions` goes through them by order and looks up
  // `quality` and `icon` in each.
  return (
    <node h={86} layout={{ kind: 'row', gap: 12, across: 'center', resize: true }} {...props}>
      {Array.from({ length: POSITIONS }, (_, index) => (
        <ItemSlot name={`item${index}`} button>
          <sprite src="ui/public#icon_common_jia" w={34} h={34} />
          <sprite name="quality" w={86} h={86} />
          <sprite name="icon" w={74} h={74} />
        </ItemSlot>
      ))}
    </node>
  )
}

export function Arrow(props: NodeProps): Piece {
  return <sprite src="ui/public#icon_common_jiantou" {...props} />
}

/** The stars before and after a star-up. */
export function StarChange(props: NodeProps): Piece {
  // `now`, `arrow` and `next` are looked up separately, so that a page at full stars can hide the
  // last two.
  return (
    <node name="starRow" h={40} layout={{ kind: 'row', gap: 14, across: 'center', resize: true }} {...props}>
      <LargeStars name="now" />
      <Arrow name="arrow" />
      <LargeStars name="next" />
    </node>
  )
}
