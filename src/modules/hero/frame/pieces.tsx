/*
 * Builds the node trees that growth windows are made of. `HeroPageFrame` is the shell around a
 * `HeroPage`, and `GrowthWindow` fills its `left` slot with the hero's figure, the side buttons
 * and the currency bar. No state is kept here: `HeroPage` finds nodes by name at run time, such as
 * `heroViewList`, `rightpanel/btns/btn4` or `empty`, and then shows, hides or fills them. Renaming
 * or moving such a node breaks the lookup.
 */
import { ink, sizes, text } from '#art/style.ts'
import type { NodeProps, Piece } from '#engine'
import type { GrowthTab } from '#enums/GrowthTab.ts'
import { Cells, flatCurrency, PageTitle, Paper, Plate, RedDot, Stars, Text } from '#kit'
import type { Child } from '#src/prefab/jsx.ts'
import { HeroViewListItem } from '../HeroViewListItem.ts'
import { NameTablet } from '../pieces.tsx'
import { allGrowthTabs, growthTabs } from './tabs.ts'

/** Size of "rightpanel/infos", the sheet that each window fills with its own things. */
export const SHEET = { w: 510, h: 630 } as const

interface PageProps extends NodeProps {
  /**
   * Only decides which tab is drawn as chosen. `HeroPage` has a `tab` of its own for switching, so
   * the two must name the same one.
   */
  tab: GrowthTab
  title: string
  /** A button for the rules stands beside the title. */
  rule?: boolean
  /** The picture behind everything. */
  scene?: string
  /** A class for the sheet itself. */
  sheet?: NodeProps['use']
  /** What is on the sheet, around its middle. */
  children?: Child
  /** What lies between the scene and the sheet, and what lies over all of it. */
  left?: Child
  over?: Child
}

/** The prefab of a `HeroPage`: scene, strip, sheet, tabs and the way back. */
export function HeroPageFrame({
  tab,
  title,
  rule,
  scene = 'imgs/bg_yxxq',
  sheet,
  children,
  left,
  over,
  ...rest
}: PageProps): Piece {
  // Later siblings lie over earlier ones, so `left` covers the scene but not the strip or the
  // sheet. `empty` starts hidden, and `showHandler` turns it on when the list has no heroes.
  return (
    <node {...rest}>
      <sprite name="bg" src={scene} blocks />
      {left}
      <Cells name="heroViewList" w={110} h={650} x={-585} y={-30} gap={4} list={{ paddingTop: 4, paddingBottom: 4 }}>
        <StripCell />
      </Cells>
      <node name="rightpanel" x={306}>
        <node name="btns" x={284} y={270} w={88} ay={1} layout={{ kind: 'column', gap: 8, resize: true }}>
          {allGrowthTabs.map(one => (
            <TabButton name={`btn${one}`} caption={growthTabs[one].caption} chosen={one === tab} />
          ))}
        </node>
        <Paper name="infos" {...SHEET} x={-10} y={-30} blocks use={sheet}>
          {children}
        </Paper>
        <sprite name="main" src="ui/hero#bq_yxxq_zhuli" x={-238} y={258} active={false} />
      </node>
      <Plate name="empty" w={520} h={64} active={false}>
        <Text on="ink" text="还没有可以在这里培养的英雄" size={sizes.large} />
      </Plate>
      <PageTitle name="dk_common_back" back="close" text={title} rule={rule} />
      {over}
    </node>
  )
}

interface GrowthProps extends PageProps {
  /** Places in the currency bar. */
  currencies?: number
  /** More `<SideButton>`s beside the hero. */
  buttons?: Child
}

/** The prefab of a `GrowthFrame`. */
export function GrowthWindow({ currencies = 3, buttons, left, ...rest }: GrowthProps): Piece {
  const beside = [
    <HeroInPerson />,
    <node name="FuncBtns" x={-14} y={280} w={92} ay={1} layout={{ kind: 'column', gap: 14, resize: true }}>
      <WeaponButton />
      <SideButton name="btnBiography" src="ui/hero#btn_yxxq_zhuanji" text="传记" />
      <SideButton name="btnchange" src="ui/hero#btn_yxxq_genghuan" text="更换主力" />
      {buttons}
    </node>,
    <CurrencyBar places={currencies} />,
    left,
  ]
  // `left` was taken out of `rest` above; had it stayed there, this later spread would replace
  // `beside` with the caller's part alone.
  return <HeroPageFrame left={beside} {...rest} />
}

/** A round button with its name below it, and a badge. */
export function SideButton({ src, text: words, ...rest }: NodeProps & { src: string; text: string }): Piece {
  return (
    <node w={84} h={84} button {...rest}>
      <sprite name="icon" src={src} w={66} h={66} y={8} />
      <label name="lb" text={words} size={sizes.small} bold color={text.onInk} outline={ink.black} y={-30} />
      <RedDot of={[70, 84]} />
    </node>
  )
}

function StripCell(): Piece {
  // `quality` and `icon` get their pictures at run time. The icon is 78 wide under a mask of 74,
  // so a rim of 2 on each side is cut off.
  return (
    <node name="item" w={100} h={96} use={HeroViewListItem}>
      <sprite name="quality" w={86} h={86} />
      <node name="head" w={74} h={74} mask={{ shape: 'ellipse' }}>
        <sprite name="icon" w={78} h={78} />
      </node>
      <sprite name="choose" src="ui/hero#dk_yxxq_xuanzhong" />
      <RedDot of={[80, 80]} />
    </node>
  )
}

/** A tab at the right edge of the sheet. */
export function TabButton({ name, caption, chosen }: { name: string; caption: string; chosen: boolean }): Piece {
  // The look is fixed when the prefab is built: going to another tab opens another window, which
  // has its own chosen button.
  const ground = chosen ? 'dk_yxxq_yeqian2' : 'dk_yxxq_yeqian1'
  const color = chosen ? text.titleOnPaper : text.onInk
  return (
    <sprite name={name} src={`ui/hero#${ground}`} mode="sliced" w={88} h={76} button={{ zoom: 0.97 }}>
      <label name="lb" text={caption} size={sizes.large} bold color={color} x={3} />
      <RedDot of={[88, 76]} />
    </sprite>
  )
}

function HeroInPerson(): Piece {
  // Two skeletons are called `hero`, so a lookup needs the path: `heroContent/hero` or
  // `heroContent/smallHero/hero`. Scales multiply, which leaves the small one at 0.84 × 0.8 =
  // 0.672. The fight caption ends at -22 and its number starts at -10, so the gap stays 12 however
  // long the number is.
  return (
    <node name="lefthero" x={-270}>
      <sprite name="altar" src="ui/hero#img_yxxq_taizi" y={-180} />
      <node name="heroContent" w={500} h={600} y={-10} scale={0.84}>
        <spine name="hero" />
        <node name="smallHero" x={-235} y={-350} scale={0.8}>
          <spine name="hero" />
        </node>
      </node>
      {NameTablet({ frame: 'dk_common_heronamefang', x: -196, y: 180 })}
      <Plate w={300} h={44} y={266} />
      <label name="name" size={sizes.title} bold color={text.onInk} w={220} h={40} y={266} fit="shrink" />
      <Stars frame="img_common_starda" y={218} />
      <Plate w={320} h={44} y={-322} />
      <label text="战力" size={sizes.large} bold color={text.onInk} ax={1} x={-22} y={-322} />
      <label name="lb_fight" size={sizes.title} bold color={text.titleOnInk} ax={0} x={-10} y={-322} />
    </node>
  )
}

function WeaponButton(): Piece {
  // `showWeaponButton` sets the pictures that have no source here. `lb1` and the stars can share
  // the place at y -34 because they never show together: the text is for a locked artifact, the
  // stars for an open one.
  return (
    <sprite name="btn_weapon" w={86} h={86} button>
      <sprite name="icon" w={66} h={66} />
      <sprite name="dk_yxxq_shenbingxinshu" src="ui/public#dk_purse" mode="sliced" w={88} h={24} y={-34} />
      <Stars y={-34} scale={0.66} />
      <label name="lb1" size={sizes.small} color={text.onInk} y={-34} />
      <sprite name="lv" src="ui/public#dk_purse" mode="sliced" w={46} h={22} x={-24} y={34}>
        <label name="lb" size={sizes.tiny} bold color={text.titleOnInk} />
      </sprite>
      <RedDot of={[80, 80]} />
    </sprite>
  )
}

export function CurrencyBar({ places }: { places: number }): Piece {
  // The last place stays at 545 and the others go left in steps of 182: three places give 181, 363
  // and 545, a single one gives 545.
  return (
    <node name="huobi" y={326}>
      {Array.from({ length: places }, (_, place) => flatCurrency(place, 545 - 182 * (places - 1 - place)))}
    </node>
  )
}
