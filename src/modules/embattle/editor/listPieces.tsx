/*
 * Builds the left side of the screen: the panel with the scrolling hero cards, the team tabs above
 * them and the filter rows below. HeroFilterRows takes its middle as arguments, so the same rows
 * can stand under another list. Other code finds the tabs, the caption and the empty notice by
 * their names under role_list.
 */
import { sizes, text } from '#art/style.ts'
import type { NodeProps, Piece } from '#engine'
import { Cells, Knob, RedDot, Text } from '#kit'
import { EmbattleItem } from '../EmbattleItem.ts'
import { art, HeroCell } from '../pieces.tsx'

/**
 * With WIDTH the panel reaches from -634 to -158, which leaves a gap of 10 before the panels on
 * its right begin at -148.
 */
const MIDDLE = -396
const WIDTH = 476
/** Of the race row; the drawer opens upwards from it. */
const FILTER_Y = -324

/**
 * The order counts in all three lists, as an icon's position plus one becomes the number of its
 * button.
 */
const occupations = ['lishi', 'jiashi', 'yaoshi', 'lieshou', 'shushi'].map(name => `icon_common_${name}`)
/**
 * Race 2 is not among them, so a button's number is not a race id: btn2 stands for race 3.
 */
const races = [1, 3, 4, 5, 6].map(race => `dk_common_zhongzu${race}`)
const symbols = ['dk_common_renyi', 'dk_common_sanxiao', 'dk_common_zhuiji']

/** A button for "all", and one for each icon. */
function FilterRow({ icons, step = 68, ...rest }: NodeProps & { icons: readonly string[]; step?: number }): Piece {
  // Position 0 is the button for all, and stays at x 0 with a width of 64. The added half
  // difference keeps the first gap the same for every step: with 68 the first icon stands at 68
  // and is 64 wide, with 102 it stands at 85 and is 98 wide, and both begin at 36.
  const button = (position: number, face: Piece) => (
    <node
      name={`btn${position}`}
      x={position && position * step + (68 - step) / 2}
      w={position ? step - 4 : 64}
      h={46}
      button
    >
      <sprite
        name="icon_yxlb_fenlanxz"
        src={art('dk_buzhen_shaixuan')}
        mode="sliced"
        w={position ? step - 8 : 60}
        h={42}
        active={!position}
      />
      {face}
    </node>
  )
  // The scale is chosen by comparing the array itself, so a copy of races with the same icons
  // would get the larger one.
  return (
    <node {...rest}>
      {button(0, <Text on="ink" text="全部" bold size={18} />)}
      {icons.map((icon, index) =>
        button(index + 1, <sprite src={`ui/public#${icon}`} scale={icons === races ? 0.85 : 1.1} />),
      )}
    </node>
  )
}

function TeamTabs(): Piece {
  // All three tabs are built whatever the mode. Their names count from 1, as tabHandler does,
  // while showTabBadges matches them to the team ids by index from 0.
  return (
    <node name="tabs" x={MIDDLE + 218} y={272}>
      {['第一队', '第二队', '第三队'].map((name, index) => (
        <node name={`tab${index + 1}`} x={index * 90 - 214} w={88} h={40} button={{ zoom: 0.97 }}>
          <sprite name="bg" mode="sliced" w={88} h={40} />
          <label name="lb1" text={name} size={18} bold outline="#8a4f1c" />
          <RedDot of={[88, 44]} scale={0.8} />
        </node>
      ))}
    </node>
  )
}

/** The filters below a list of heroes, around its middle; the class `HeroFilters` runs them. */
export function HeroFilterRows(x: number, y: number): Piece[] {
  // The first button stands 196 left of the middle. The rows above override y, which works because
  // their own y is written after the spread.
  const rows = { x: x - 196, y }
  // The ground is anchored at its lower edge, so added height makes it grow upwards. Just the race
  // row starts visible; occupations wait 60 above it and symbols 120 above it.
  return [
    <sprite
      name="dk_buzhen_zhiyexz"
      src={art('dk_buzhen_zhiyexz')}
      mode="sliced"
      x={x}
      y={y - 25}
      ay={0}
      w={WIDTH - 12}
      h={50}
      blocks
    />,
    <FilterRow name="shaixuan1" icons={occupations} {...rows} y={y + 60} active={false} />,
    <FilterRow name="shaixuan2" icons={races} {...rows} />,
    <FilterRow name="shaixuan3" icons={symbols} step={102} {...rows} y={y + 120} active={false} />,
    <node name="dk_buzhen_lashen" x={x + 206} y={y} ay={0}>
      <node name="dk_buzhen_lashen2" x={-226} active={false}>
        {[30, 90].map(line => (
          <sprite src="ui/public#line" mode="sliced" w={400} h={12} y={line} />
        ))}
      </node>
      <Knob name="btn" src={art('btn_buzhen_lashen')} y={25} />
    </node>,
  ]
}

/** The heroes to pick from, with their filters. */
export function HeroListPanel(): Piece {
  // The filter rows come after the cards, so the opened drawer is drawn over them. While closed,
  // its ground ends at -299, just under the cards' lower edge at -297.
  return (
    <node name="role_list">
      <sprite src={art('dk_buzhen_liebiao')} mode="sliced" x={MIDDLE} y={-28} w={WIDTH} h={656} blocks />
      <label name="lb_1" size={sizes.body} bold color={text.titleOnInk} ax={0} x={MIDDLE - 222} y={272} />
      <TeamTabs />
      <Cells name="ScrollView" grid gap={0} x={MIDDLE} y={-25} w={466} h={544} list={{ isHorizontalCenter: false }}>
        <HeroCell use={EmbattleItem} />
      </Cells>
      <Text on="ink" name="tip_not_hero" text="没有符合条件的英雄" x={MIDDLE} active={false} />
      {HeroFilterRows(MIDDLE, FILTER_Y)}
    </node>
  )
}
