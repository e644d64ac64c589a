/*
 * Builds three statistics panels of the battle's HUD as plain data: a table for two teams, one for
 * a duel, and a ranking that starts hidden. Both tables read `COLUMNS` twice, through `titles` for
 * the words and through `row` for the value nodes. These nodes start empty, and code that fills
 * them has to find them by stem and slot number, so the names are as binding as the layout.
 */
import { sizes, text } from '#art/style.ts'
import type { Piece } from '#engine'
import { Line, Small } from '#kit'
import { Art, Glass } from './pieces.tsx'

// The heights of the rows are set for each fight, by the teams and their treasures.

const WIDTH = 300
/**
 * Each entry holds the stem of a node's name, its title, and its x from the panel's middle.
 */
const COLUMNS = [
  ['hurtLab', '伤害', -62],
  ['injuredLab', '承伤', 20],
  ['cureLab', '治疗', 102],
] as const
/**
 * An icon 34 wide reaches from -139 to -105 here, just inside the row's ground, which begins at
 * -144.
 */
const HEAD_X = -122

/** `shift` moves the whole row sideways. */
function row(slot: number, prefix = '', shift = 0): Piece[] {
  // The pieces are siblings without a common parent, so each x needs `shift` added and each name
  // needs `prefix` and `slot`: `row(4, '2', 24)` puts "2hurtLab4" at -38.
  return [
    <Art
      name={`${prefix}dk_common_xiaoguai${slot}`}
      frame="dk_zhandou_hangdi"
      mode="sliced"
      x={shift}
      w={WIDTH - 12}
      h={36}
    />,
    <node name={`${prefix}icon${slot}`} x={HEAD_X + shift}>
      <sprite name="icon" w={34} h={34} />
    </node>,
    ...COLUMNS.map(([name, , x]) => <node name={`${prefix}${name}${slot}`} x={x + shift} />),
  ]
}

/**
 * Here one parent carries the shift, so the titles keep their plain x.
 */
const titles = (shift = 0) => (
  <node name="lab1" x={shift}>
    {COLUMNS.map(([, title, x]) => (
      <Small text={title} color={text.titleOnInk} bold x={x} />
    ))}
  </node>
)

/** The handle under a panel that hangs from the upper edge. */
const handle = (caption: string, y: number, arrow?: Piece) => (
  <node name="btn" y={y} w={130} h={56} button>
    <Glass w={96} h={30} />
    <Small on="ink" text={caption} x={arrow ? -12 : 0} color={text.onInk} size={sizes.tiny + 1} />
    {arrow}
  </node>
)

export function DataPanel(): Piece {
  // Names count from 1, and all eight rows exist from the start.
  const slots = [1, 2, 3, 4, 5, 6, 7, 8]
  return (
    <Glass name="dataUI" ay={0} y={30} w={WIDTH} h={202}>
      <Art name="dk_yslx_shphdi" frame="dk_zhandou_biaotidi" ay={1} w={WIDTH} h={30} />
      {titles()}
      {[1, 2].flatMap(team => [
        <sprite name={`img_common_dian${team}`} src="ui/public#img_common_dian2" x={-132} scale={0.6} />,
        <Small on="ink" name={`lb${team}`} text={`队伍${team}`} ax={0} x={-120} />,
      ])}
      {slots.flatMap(slot => [
        ...row(slot),
        <sprite name={`dk_common_fg${slot}`} src="ui/public#line" w={WIDTH} h={4} opacity={70} />,
      ])}
      {handle('统计', -14, <Art frame="btn_hd_jiantou" x={24} />)}
    </Glass>
  )
}

/** A duel's panel comes from the left edge, behind which a part of it stays. */
export function DuelPanel(): Piece {
  // The head ends at 18 + 150 = 168; the rows are 12 narrower, so 6 more brings their right edge
  // to 168 too.
  const shift = 18
  return (
    <Glass name="dataUI2" ay={0} y={-204} w={330} h={123}>
      <Art name="dk_common_fgx3" frame="dk_zhandou_biaotidi" x={shift} w={WIDTH} h={26} />
      {titles(shift)}
      {[1, 4].flatMap(slot => row(slot, '2', shift + 6))}
      <Line name="dk_common_fg4" x={shift} y={47} w={WIDTH - 40} opacity={70} />
      <node name="btn" x={179} w={56} h={76} button>
        <Glass w={30} h={60} />
        <Art name="btn_hd_jiantou" frame="btn_hd_jiantouheng" />
      </node>
    </Glass>
  )
}

export function RankPanel(): Piece {
  const y = (line: number) => -24 - 34 * line
  // Spread before a label's own props, so that the rank's `color` replaces this white.
  const cell = { size: sizes.tiny + 2, h: 26, fit: 'shrink', color: '#ffffff' } as const
  return (
    <Glass name="rankUI" ay={1} y={30} w={WIDTH} h={222} active={false}>
      <Art frame="dk_zhandou_biaotidi" y={y(0)} w={WIDTH} h={30} />
      <Small text="伤害排行" color={text.titleOnInk} bold y={y(0)} />
      <node name="mainNode">
        {[1, 2, 3, 4, 5].flatMap(line => [
          <Art frame="dk_zhandou_hangdi" mode="sliced" y={y(line)} w={WIDTH - 12} h={30} />,
          <label
            name={`rank${line}`}
            text={line < 4 ? `${line}` : ''}
            {...cell}
            color={text.titleOnInk}
            bold
            x={-124}
            y={y(line)}
            w={36}
          />,
          <label
            name={`name${line}`}
            text={line === 5 ? '本次伤害' : ''}
            {...cell}
            align="left"
            x={-40}
            y={y(line)}
            w={124}
          />,
          <label name={`hurt${line}`} {...cell} align="right" x={82} y={y(line)} w={110} />,
        ])}
      </node>
      {handle('切换统计', -236)}
    </Glass>
  )
}
