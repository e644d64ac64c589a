/*
 * Lays out the details of a finished series: both players at the top with their scores, the match
 * count between them, and three rows of facing teams with a result picture in the middle. One
 * helper builds both player headers, mirrored by the sign it is given. The nodes are filled by
 * name through CompetitionDetails.
 */
import { sizes } from '#art/style.ts'
import type { Piece } from '#engine'
import { Avatar, Backdrop, Knob, NameTag, Num, Small } from '#kit'
import { CompetitionDetails } from '#modules/competition/CompetitionDetails.ts'
import { IN_ROW } from '#src/prefab/contests/pieces.tsx'
import { TeamPanel } from '#src/prefab/contests/teams.tsx'

/**
 * Half the distance between the two columns. The left avatar ends up at -322 - 214 = -536 and the
 * right one at 536.
 */
const SIDE_X = 322
/**
 * Gives 46, -66 and -178. Teams and result pictures share it, which keeps a row level.
 */
const teamY = (place: number) => 46 - 112 * place

/** `way` is -1 on the left and 1 on the right. */
const side = (name: string, way: number): Piece => (
  <node name={name} x={way * SIDE_X} y={180}>
    <Avatar x={way * 214} />
    <NameTag x={way * 150} y={20} maxWidth={260} />
    <node name="score" ax={way < 0 ? 0 : 1} x={way * 150} y={-20} layout={IN_ROW}>
      <Small on="ink" text="积分" size={sizes.body} />
      <Num name="lb" size={sizes.body} />
      <Num name="change" size={sizes.body} />
    </node>
  </node>
)

export default (
  <node use={CompetitionDetails}>
    <Backdrop name="bg" />
    <spine name="outcome" src="effect/uiEft_sjdj_jieguo" y={296} />
    {side('left', -1)}
    {side('right', 1)}
    <sprite name="wins" x={-54} y={180} />
    <Num text=":" size={44} y={184} />
    <sprite name="losses" x={54} y={180} />
    <node name="teams1" x={-SIDE_X}>
      {[0, 1, 2].map(place => (
        <TeamPanel place={place} caption={`队伍${place + 1}`} y={teamY(place)} />
      ))}
    </node>
    <node name="teams2" x={SIDE_X}>
      {[0, 1, 2].map(place => (
        <TeamPanel place={place} rival caption={`队伍${place + 1}`} y={teamY(place)} />
      ))}
    </node>
    {[0, 1, 2].map(place => (
      <sprite name={`result${place + 1}`} y={teamY(place)} />
    ))}
    <Knob name="btn_tj" src="ui/result#btn_jiesuan_tongji" y={-268}>
      <Num text="战斗统计" size={sizes.body} y={-40} />
    </Knob>
    <Small on="ink" text="点击空白处关闭" y={-345} />
  </node>
)
