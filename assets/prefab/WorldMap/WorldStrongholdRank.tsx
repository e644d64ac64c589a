/*
 * Lays out the ranking popup with two tabs, one for damage and one for rewards. Both pages are
 * built at once and lie in the same place; the damage page is visible at first. The captions, the
 * rows and the player's own line share one set of columns, which keeps them in line with each
 * other.
 */
import { sizes, text } from '#art/style.ts'
import type { Piece } from '#engine'
import { Avatar, Cells, EdgeTab, NameTag, Popup, Row, Small, Text } from '#kit'
import { CommonRankRewardItem } from '#modules/tips/CommonRankRewardItem.ts'
import { WorldStrongholdRank, WorldStrongholdRankItem } from '#modules/WorldMap/WorldStrongholdRank.ts'

const BOX = { w: 960, h: 620 }
/**
 * Distances from the middle of a row. The name is anchored at its left edge and the others at
 * their centre, which is why the caption over the names is moved 40 to the right.
 */
const COLUMNS = { place: -390, face: -300, name: -250, damage: 300 }
const REWARDS = { kind: 'row', gap: 10, across: 'center', resize: true, scaled: true } as const

/**
 * A function rather than a constant, as it is used twice: once for the pattern row of the list and
 * once for the player's own line, each with its own pieces. The icon and the number of a place
 * share one spot, so they are alternatives.
 */
const columns = (): Piece[] => [
  <sprite name="rankIcon" x={COLUMNS.place} />,
  <Text name="lb_rank" size={sizes.large} bold x={COLUMNS.place} />,
  <Avatar x={COLUMNS.face} scale={0.66} />,
  <NameTag ax={0} x={COLUMNS.name} maxWidth={360} color="#524c39" />,
  <Text name="lb_damage" size={sizes.large} bold color={text.titleOnPaper} x={COLUMNS.damage} />,
]

/**
 * The tabs are 112 wide and centred at -536, so they end at -480, exactly the left edge of the 960
 * wide popup. Their order is damage, then rewards, and has to agree with the pages that they
 * switch.
 */
export default (
  <Popup title="据点排行" {...BOX} use={WorldStrongholdRank}>
    <node name="btns" x={-536} y={180}>
      {['伤害', '奖励'].map((caption, index) => (
        <EdgeTab w={112} h={60} y={-72 * index}>
          <Text name="lb" text={caption} size={sizes.large} bold outlineWidth={3} />
        </EdgeTab>
      ))}
    </node>
    <node name="rank">
      {[['名次', COLUMNS.place] as const, ['玩家', COLUMNS.name + 40] as const, ['伤害', COLUMNS.damage] as const].map(
        ([caption, x]) => (
          <Small text={caption} bold x={x} y={236} />
        ),
      )}
      <Cells w={920} h={380} y={26} gap={6}>
        <Row w={900} h={72} use={WorldStrongholdRankItem}>
          {columns()}
        </Row>
      </Cells>
      <Text name="empty" text="还没有人攻打过这里" color={text.softOnPaper} y={26} active={false} />
      <Row name="myRank" chosen w={900} h={76} y={-220}>
        {columns()}
      </Row>
    </node>
    <node name="reward" active={false}>
      <Cells w={920} h={440} y={10} gap={6}>
        <Row w={900} h={90} use={CommonRankRewardItem}>
          <sprite name="icon_rank" x={COLUMNS.place} />
          <Text name="lab_rank" size={sizes.large} bold x={COLUMNS.place} />
          <node name="content" h={70} ax={0} x={-290} layout={REWARDS} />
        </Row>
      </Cells>
      <Small text="攻破据点后，奖励通过邮箱发放" y={-250} />
    </node>
  </Popup>
)
