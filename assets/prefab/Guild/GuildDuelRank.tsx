/*
 * Lays out the duel ranking page, with a podium, a scrolling sheet, the player's own row and two
 * tabs that switch between the guilds. The same result cells go into the list rows and the own
 * row, so both line up under the column heads.
 */
import { sizes } from '#art/style.ts'
import { EdgeTab, FILL, Knob, OwnRank, PageTitle, Podium, RankBackdrop, RankRow, RankSheet, Text } from '#kit'
import { GuildDuelRank } from '#modules/guild/guiildDuel/GuildDuelRank.ts'
import { podiumResult, podiumUnderline } from '#src/prefab/guild/pieces.tsx'

const TAB = { w: 180, h: 62 } as const
/**
 * The x values must agree with the cells in result: the star icon at 104 and its number at 140 sit
 * around 130, and the score stands exactly at 350.
 */
const columns = [
  ['星数', 130],
  ['挑战积分', 350],
] as const

const result = [
  <sprite src="ui/GuildDuel#icon_xmdj_xing" x={104} w={26} h={26} />,
  <Text name="starNum" size={sizes.large} bold x={140} />,
  <Text name="progressLab" size={sizes.large} bold x={350} />,
]

const tab = (name: string, caption: string, y: number) => (
  <EdgeTab name={name} chosen="selectedImg" {...TAB} y={y}>
    <label name="nameLbl" text={caption} size={sizes.large} bold outlineWidth={2} />
  </EdgeTab>
)

export default (
  <node widget={FILL} use={GuildDuelRank}>
    <RankBackdrop />
    <RankSheet
      columns={columns}
      podium={<Podium more={podiumResult} under={podiumUnderline} />}
      row={<RankRow body="hasbody">{result}</RankRow>}
      own={<OwnRank unranked="暂无排名">{result}</OwnRank>}
    />
    <node name="cebian" x={-530}>
      {tab('tab1', '我方仙盟', 200)}
      {tab('tab2', '敌方仙盟', 128)}
    </node>
    <Knob name="btnRule" src="btn_common_xq" x={-530} y={-310} />
    <PageTitle text="对决排行" />
  </node>
)
