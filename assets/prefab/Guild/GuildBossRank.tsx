/*
 * Lays out the guild ranking of the boss: a podium, a list and the own guild's row, with tabs for
 * today and yesterday and a button to the rewards. The shared ranking pieces supply the frame, and
 * the constants here fill in what is particular to guilds. GuildBossRank is attached to the root.
 */
import { sizes } from '#art/style.ts'
import { Btn, EdgeTab, FILL, Num, OwnRank, PageTitle, Podium, RankBackdrop, RankRow, RankSheet, Text } from '#kit'
import { GuildBossRank } from '#modules/guild/guildBoss/GuildBossRank.ts'
import { PLATE_Y, podiumPlate } from '#src/prefab/guild/pieces.tsx'

const TAB = { w: 180, h: 62 } as const
/**
 * Heads with their x. The points head at 400 has to match the points text in the guild cells
 * below.
 */
const columns = [
  ['仙盟', 120],
  ['首领积分', 400],
] as const

/**
 * Used both in the list rows and in the own row, so a change here keeps the two aligned. The name
 * starts at 52 and may take 220, ending at 272, well before the points at 400.
 */
const guild = [
  <sprite name="flag" w={48} h={48} x={20} />,
  <Text name="guildName" bold ax={0} x={52} w={220} h={30} align="left" fit="shrink" />,
  <Text name="points" size={sizes.large} bold x={400} />,
]

/**
 * Passed to Podium as a function rather than as ready nodes, and lists the plate before the name
 * that sits on it.
 */
const podiumGuild = () => [podiumPlate, <Num name="guildName" size={sizes.body} y={PLATE_Y} />]

/**
 * Tabs are 62 high and placed 72 apart, at 200 and 128, leaving 10 between them.
 */
const tab = (caption: string, y: number) => (
  <EdgeTab chosen="selected" {...TAB} y={y}>
    <label name="lb" text={caption} size={sizes.large} bold outlineWidth={2} />
  </EdgeTab>
)

export default (
  <node widget={FILL} use={GuildBossRank}>
    <RankBackdrop />
    <RankSheet
      columns={columns}
      podium={<Podium more={podiumGuild} />}
      row={<RankRow>{guild}</RankRow>}
      own={<OwnRank unranked="所在仙盟还没有积分">{guild}</OwnRank>}
    />
    <node name="tabs" x={-530}>
      {tab('今日排行', 200)}
      {tab('昨日排行', 128)}
    </node>
    <Btn name="btnReward" text="排名奖励" tone="blue" x={-530} y={-310} />
    <PageTitle text="仙盟排行" />
  </node>
)
