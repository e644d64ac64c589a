import { sizes, text } from '#art/style.ts'
import type { NodeProps, Piece } from '#engine'
import { Cells, ItemSlot, Num, Paper, Popup, Row, SideTab, Small, Text } from '#kit'
import { SceneLooks } from '#model/scene/SceneLooks.ts'
import type { Child } from '#src/prefab/jsx.ts'
import { HeroFace } from '../pieces.tsx'

// Pieces of the three wish windows: the slots stand on the left, the lists on the right.

export const SLOTS_X = -320
const LISTS_X = 215
const RACES = [0, 1, 3, 4, 5, 6]
const HEAD = 90

export function WishSheet({ title, children, ...rest }: NodeProps & { title: string; children?: Child }): Piece {
  return (
    <Popup title={title} {...rest} w={1100} h={640}>
      <Paper w={410} h={550} x={SLOTS_X} y={-24} />
      {children}
    </Popup>
  )
}

/** One of the hero summon's two wishes, for `showWishSlots`. */
export function WishCard({ slot, ...rest }: NodeProps & { slot: number }): Piece {
  return (
    <node name={`item${slot}`} w={150} h={190} button={{ zoom: 0.97 }} {...rest}>
      <sprite src="ui/summonPublic#dk_xinyuan_kong" mode="sliced" w={150} h={190} />
      <sprite name="add" src="ui/summonPublic#icon_xinyuan_jia" active={false} />
      <sprite name="lock" src="ui/summonPublic#icon_xinyuan_suo" active={false} />
      <HeroFace active={false} />
      <sprite name="finish" src="ui/summonPublic#dk_xinyuan_zhezhao" mode="sliced" w={150} h={190} active={false}>
        <sprite src="ui/summonPublic#bq_xinyuan_dacheng" angle={12} />
      </sprite>
      <SlotTag isMain={slot === 1} y={98} />
    </node>
  )
}

/** A wish as a row: its picture goes into "view", its name into "name". */
export function WishRow({ children, ...rest }: NodeProps & { children?: Child }): Piece {
  return (
    <Row {...rest} w={380} h={104}>
      <ItemSlot x={-130} />
      <sprite name="add" src="ui/summonPublic#icon_xinyuan_jia" x={-130} />
      <node name="view" x={-130} />
      <Text name="name" size={sizes.large} bold ax={0} x={-66} y={-2} />
      {children}
    </Row>
  )
}

export function SlotTag({ isMain, ...rest }: NodeProps & { isMain: boolean }): Piece {
  return <sprite src={`ui/summonPublic#bq_xinyuan_${isMain ? 'zhu' : 'fu'}`} {...rest} />
}

/** For `WishTabs`; the tabs are numbered from 1. */
export function WishTabBar({ count }: { count: number }): Piece {
  return (
    <node name="menuBtns" x={LISTS_X - 310} y={228} ax={0} layout={{ kind: 'row', gap: 8, resize: true }}>
      {Array.from({ length: count }, (_, index) => (
        <SideTab name={`btn${index + 1}`} w={150} h={46} />
      ))}
    </node>
  )
}

/** For `RaceFilter`: the buttons in "btns", and their marker. */
export function RaceButtons(): Piece[] {
  const xOf = (index: number) => LISTS_X + (index - 2.5) * 76
  return [
    <node name="btns" y={-270}>
      {RACES.map((race, index) => (
        <sprite
          name={`btn${race}`}
          src={race ? `ui/public#${SceneLooks.racialTypeImg[race]}` : 'ui/summonPublic#btn_quanbu'}
          w={50}
          h={50}
          x={xOf(index)}
          button
        />
      ))}
    </node>,
    <sprite name="choose" src="ui/summonPublic#dk_zhongzu_xuanzhong" x={xOf(0)} y={-270} />,
  ]
}

/** The marks of a list's entry, for `showMarks`. */
export function Marks({ w = HEAD, h = HEAD, lackY = -35 }: { w?: number; h?: number; lackY?: number }): Piece[] {
  return [
    <sprite name="noHave" src="ui/summonPublic#bq_weiyongyou" y={lackY} active={false} />,
    <sprite
      name="selected"
      src="ui/summonPublic#dk_xinyuan_xuanzhong"
      mode="sliced"
      w={w + 10}
      h={h + 10}
      active={false}
    >
      <sprite src="ui/summonPublic#icon_xinyuan_gou" x={w / 2 - 6} y={h / 2 - 6} />
    </sprite>,
    <sprite name="finish" src="ui/summonPublic#dk_xinyuan_zhezhao" mode="sliced" w={w} h={h} active={false}>
      <Num text="已达成" />
    </sprite>,
  ]
}

/** An entry of a grid: its picture goes into "view", with its name below. */
export function WishCell({ children, ...rest }: NodeProps & { children?: Child }): Piece {
  return (
    <node name="cell" w={116} h={138} {...rest}>
      <node name="icon" y={10}>
        <node name="view">{children}</node>
        {Marks({})}
      </node>
      <Small name="name" color={text.onPaper} y={-54} w={112} h={24} fit="shrink" />
    </node>
  )
}

/** A line-up: three heads in "heads", and what it is good for. */
export function TeamCell(props: NodeProps): Piece {
  return (
    <Row name="cell" w={616} h={116} {...props}>
      <node name="heads" x={-140}>
        {[0, 1, 2].map(place => (
          <node name={`head${place}`} w={HEAD} h={HEAD} x={(place - 1) * 106}>
            <node name="view" />
            {Marks({})}
          </node>
        ))}
      </node>
      <Text name="explain" size={sizes.body} bold x={164} w={260} h={90} fit="shrink" />
    </Row>
  )
}

/** The list on the right. A grid leaves room for the race buttons, a list with `tabs` for those. */
export function WishList({
  grid = false,
  tabs = true,
  children,
  ...rest
}: NodeProps & { grid?: boolean; tabs?: boolean; children: Piece }): Piece {
  const [top, bottom] = [tabs ? 196 : 250, grid ? -234 : -298]
  return (
    <Cells grid={grid} x={LISTS_X} y={(top + bottom) / 2} {...rest} w={624} h={top - bottom}>
      {children}
    </Cells>
  )
}
