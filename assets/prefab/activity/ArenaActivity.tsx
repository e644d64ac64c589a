/*
 * Lays out the arena ranking: headings, a scrolling list of places, and the player's own rank
 * fixed below it. `place` is the cell that `ArenaActivityItem` is attached to; `own` has no
 * component of its own. Both take their middle part from `player()`, a function, so that each row
 * gets its own pieces. The x constants count from a row's middle and are shared by rows and
 * headings.
 */
import { sizes, text } from '#art/style.ts'
import type { Piece } from '#engine'
import { Avatar, Btn, Cells, HALL_BODY, HallFrame, NameTag, Paper, Plate, Rewards, Row, Small, Stars, Text } from '#kit'
import { ArenaActivity } from '#modules/activity/ArenaActivity.ts'
import { ArenaActivityItem } from '#modules/activity/ArenaActivityItem.ts'

/**
 * With gaps of 4, six rows take 488 of the list's 512, so the edge of a seventh shows.
 */
const ROW = { w: 990, h: 78 } as const
const RANK_X = -450
const TEAM_X = 62
const TREASURE_X = 200
const REWARD_X = 376

/** Who stands at a place, and with whom he defends it. */
const player = (): Piece[] => [
  <Avatar x={-366} scale={0.62} />,
  <NameTag ax={0} x={-312} maxWidth={270} color="#464348" />,
  <node name="heros" x={TEAM_X} h={90} scale={0.67} layout={{ kind: 'row', gap: 4, across: 'center', resize: true }} />,
  <sprite name="fb" src="ui/public#dk_slot" w={60} h={60} x={TREASURE_X}>
    <sprite name="icon" w={52} h={52} />
    <Stars scale={0.5} y={-22} active={false} />
    <sprite name="mask" src="ui/public#dk_common_suo1" w={30} h={30} />
  </sprite>,
]

/**
 * `nobody` and `hasBody` cover the same stretch of the row and are alternatives: a vacant place or
 * the player who holds it.
 */
const place = (
  <Row {...ROW} use={ArenaActivityItem}>
    <sprite name="rankImg" x={RANK_X} />
    <Text name="rankLbl" size={sizes.large} bold x={RANK_X} />
    <Text name="nobody" text="虚位以待" color={text.softOnPaper} ax={0} x={-396} />
    <node name="hasBody">{player()}</node>
    <Rewards name="content" x={REWARD_X} scale={0.66} />
  </Row>
)

/**
 * `content` and `not_reward` share `REWARD_X` and start hidden, as the row does, so they would
 * overlap if both were switched on.
 */
const own = (
  <Row name="myRank" chosen w={ROW.w} h={84} x={HALL_BODY.x} y={-308} active={false}>
    <Small text="我的排名" size={sizes.tiny} x={RANK_X} y={20} />
    <Text
      name="rankLbl"
      size={sizes.large}
      bold
      color={text.titleOnPaper}
      x={RANK_X}
      y={-8}
      w={84}
      h={30}
      fit="shrink"
    />
    {player()}
    <Rewards name="content" x={REWARD_X} scale={0.66} active={false} />
    <Text name="not_reward" text="暂无奖励" color={text.softOnPaper} x={REWARD_X} active={false} />
  </Row>
)

/**
 * `TEAM_X + 40` is 102, between the heroes at 62 and the treasure at 200. The offsets count from a
 * row's middle, so `HALL_BODY.x` is added where the headings are drawn.
 */
const columns = [
  ['排名', RANK_X],
  ['玩家', -312],
  ['防守阵容', TEAM_X + 40],
  ['奖励', REWARD_X],
] as const

export default (
  <HallFrame bg="imgs/bg_doufahuodong" title="斗法盛会" use={ArenaActivity}>
    <Paper x={HALL_BODY.x} y={18} w={HALL_BODY.w} h={556} />
    {columns.map(([caption, x]) => (
      <Small text={caption} bold x={HALL_BODY.x + x} y={276} />
    ))}
    <Cells x={HALL_BODY.x} y={0} w={ROW.w} h={512} gap={4}>
      {place}
    </Cells>
    {own}
    <Plate x={300} y={328} w={300} h={36} />
    <Text on="ink" name="timeLbl" x={300} y={328} />
    <Btn name="btn_go" text="前往斗法" tone="blue" x={536} y={328} w={168} h={52} />
  </HallFrame>
)
