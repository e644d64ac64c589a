import { sizes, text } from '#art/style.ts'
import type { NodeProps, Piece } from '#engine'
import type { Child } from '../jsx.ts'
import { EdgeTab, Knob } from './buttons.tsx'
import { List } from './controls.tsx'
import { Paper, Plate, Row } from './grounds.tsx'
import { Stars } from './items.tsx'
import { Ranking } from './list.tsx'
import { Avatar, NameTag } from './players.tsx'
import { Small, Text } from './texts.tsx'

/** A ranking's row; place, portrait and name take it up to `free`, from where a window has its own columns. */
export const RANK_ROW = { w: 1000, h: 65, more: 72, free: -50 } as const
const PLACE_X = -450
const NAME_X = -330
/** The winner stands in the middle, and highest. */
const DAISES = [
  [0, 12],
  [-270, -4],
  [270, -4],
] as const

/** The first three of a ranking, 760 by 250. `showPodium` fills it; `more` adds nodes to a taken place, `under` to any. */
export function Podium({
  more,
  under,
  ...rest
}: NodeProps & { more?: (place: number) => Child; under?: (place: number) => Child }): Piece {
  return (
    <node name="topThree" {...rest}>
      {DAISES.map(([x, y], place) => (
        <node name={`top${place}`} x={x} y={y}>
          <sprite src={`ui/ranking#dais${place}`} />
          {under?.(place)}
          <node name="hasBody" active={false}>
            <spine name="q_role" y={-54} scale={0.72} />
            <spine name="appellation" y={104} scale={0.7} />
            <Plate w={250} h={28} y={-112} />
            <NameTag y={-112} maxWidth={250} color="#ffffff" />
            {more?.(place)}
          </node>
          <Text name="noBody" on="ink" text="虚位以待" outline="#1b1714" y={-10} active={false} />
        </node>
      ))}
    </node>
  )
}

const player = (): Piece[] => [
  <Avatar x={NAME_X - 38} scale={0.58} />,
  <NameTag ax={0} x={NAME_X} maxWidth={270} color="#464348" />,
]

interface RankRowProps extends NodeProps {
  /** Names of the part that shows a player, and of the place's number. */
  body?: 'hasBody' | 'hasbody'
  number?: 'lab_rank' | 'rankLbl'
  /** What unfolds below the row, `RANK_ROW.more` high. With it the row has an arrow. */
  teams?: Child
  /** The window's own columns; they show with a player. */
  children?: Child
}

/**
 * One place of a ranking, anchored at its upper edge for `Ranking` and `RankSheet`; in `Cells` it takes `ay={0.5}`.
 * `showRankRow` fills it.
 */
export function RankRow({
  body = 'hasBody',
  number = 'lab_rank',
  ay = 1,
  teams,
  children,
  ...rest
}: RankRowProps): Piece {
  const { w, h, more } = RANK_ROW
  return (
    <node name="item" w={w} h={h} ay={ay} {...rest}>
      <Row name="main" w={w} h={h} y={(0.5 - ay) * h}>
        <sprite name="rankImg" x={PLACE_X} />
        <Text name={number} size={sizes.large} bold x={PLACE_X} />
        <Text name="nobody" text="虚位以待" color={text.softOnPaper} ax={0} x={NAME_X} />
        <node name={body}>
          {player()}
          {children}
          {teams !== undefined && <Knob name="dk_paihangbang_xiala2" src="ui/ranking#arrow" x={w / 2 - 32} />}
        </node>
      </Row>
      {teams !== undefined && (
        <Paper name="teamGroup" w={w - 30} h={more} y={-h - more / 2} active={false}>
          {teams}
        </Paper>
      )}
    </node>
  )
}

/** The player's own place, in the columns of the rows. `showOwnRank` fills it. */
export function OwnRank({
  unranked = '暂无排名',
  children,
  ...rest
}: NodeProps & { unranked?: string; children?: Child }): Piece {
  return (
    <Row name="myRank" chosen w={RANK_ROW.w} h={RANK_ROW.h + 4} {...rest}>
      <node name="hasRank" active={false}>
        <Small text="我的排名" size={sizes.tiny} x={PLACE_X} y={18} />
        <Text
          name="rankLbl"
          size={sizes.large}
          bold
          color={text.titleOnPaper}
          w={84}
          h={30}
          fit="shrink"
          x={PLACE_X}
          y={-8}
        />
        {player()}
        {children}
      </node>
      <Text name="notRank" text={unranked} color={text.softOnPaper} active={false} />
    </Row>
  )
}

interface RankSheetProps extends NodeProps {
  /** Captions over the window's own columns, each with its x. */
  columns: readonly (readonly [caption: string, x: number])[]
  /** A `Podium`, a `RankRow` and an `OwnRank`. */
  podium?: Piece
  row: Piece
  own: Piece
}

/** Podium, captions, list and own place, as high as the screen and 1020 wide. The class `RankList` fills it. */
export function RankSheet({ columns, podium = <Podium />, row, own, ...rest }: RankSheetProps): Piece {
  const { w, h, more } = RANK_ROW
  const at = (piece: Piece, y: number): Piece => ({ ...piece, props: { ...piece.props, y } })
  return (
    <node name="rank" x={100} {...rest}>
      {at(podium, 222)}
      <Paper w={w + 20} h={440} y={-134} />
      {[['排名', PLACE_X] as const, ['玩家', NAME_X + 40] as const, ...columns].map(([caption, x]) => (
        <Small text={caption} bold x={x} y={64} />
      ))}
      <Ranking w={w} h={314} y={-111} row={h} more={more}>
        {row}
      </Ranking>
      {at(own, -310)}
    </node>
  )
}

/** The night sky behind a `RankSheet`; it keeps touches from what lies below. */
export function RankBackdrop(props: NodeProps): Piece {
  return <sprite name="bg" src="imgs/bg_ranking" blocks {...props} />
}

/** The menu left of a `RankSheet`: groups that fold, each with the same rankings. The class `RankMenu` runs it. */
export function RankGroups({
  groups,
  subs,
  ...rest
}: NodeProps & { groups: readonly string[]; subs: readonly string[] }): Piece {
  const column = { kind: 'column', gap: 4, across: 'center', resize: true } as const
  return (
    <node name="cebian" x={-530} y={30} {...rest}>
      <List w={190} h={500}>
        {groups.map((caption, index) => (
          <node name={`tab${index}`} w={180} layout={column}>
            <EdgeTab name="group1" w={180} h={54}>
              <Text name="nameLbl" on="ink" text={caption} bold x={-10} w={130} h={30} fit="shrink" />
              <sprite name="btnExpand" src="ui/public#img_common_xiala" x={68} />
            </EdgeTab>
            <node name="group2" w={160} layout={column}>
              {subs.map((sub, kind) => (
                <EdgeTab name={`sub${kind}`} w={160} h={46}>
                  <sprite
                    name="imgSelect"
                    src="ui/public#dk_common_fenlan2_1"
                    mode="sliced"
                    w={160}
                    h={46}
                    active={false}
                  />
                  <Text name="nameLbl" text={sub} bold color="#d0cddc" />
                </EdgeTab>
              ))}
            </node>
          </node>
        ))}
      </List>
    </node>
  )
}

/**
 * A team in one line, 470 by 90 before `scale`: three heads, the treasure and the creature. `updateTeaminfo` fills it. With
 * `adds` the creature's place has a plus for the window to show; unless it `locks`, the treasure's empty place is plain.
 */
export function TeamStrip({
  adds = false,
  locks = true,
  ...rest
}: NodeProps & { adds?: boolean; locks?: boolean }): Piece {
  return (
    <node name="info" w={470} h={90} scale={0.67} {...rest}>
      <node name="content" h={90} ax={0} x={-235} layout={{ kind: 'row', gap: 6, across: 'center', resize: true }} />
      <sprite name="daoju1" src="ui/public#dk_slot" x={102}>
        {locks && <sprite name="suo" src="ui/public#dk_common_suo1" w={36} h={36} />}
        <sprite name="icon" w={72} h={72} />
        <Stars scale={0.55} y={-34} active={false} />
      </sprite>
      <sprite name="daoju2" src="ui/public#dk_slot" x={192}>
        <sprite name="quality" w={82} h={82} />
        <node name="head" w={72} h={72} mask={{ shape: 'ellipse' }}>
          <sprite name="icon" w={72} h={72} />
        </node>
        {adds && <sprite name="add" src="ui/public#icon_common_jia" w={36} h={36} active={false} />}
      </sprite>
    </node>
  )
}
