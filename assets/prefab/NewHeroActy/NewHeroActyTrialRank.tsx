/*
 * Lays out the trial ranking screen: a podium on top, a scrolling list below it, the player's own
 * rank at the bottom and four column captions over the list. The list row and the own-rank strip
 * show team and damage through one shared set of columns.
 */
import { text } from '#art/style.ts'
import {
  Cells,
  FILL,
  OwnRank,
  Paper,
  Podium,
  RANK_ROW,
  RankBackdrop,
  RankRow,
  Small,
  TeamStrip,
  Text,
  TitleBar,
} from '#kit'
import { NewHeroActyTrialRank } from '#modules/NewHeroActy/NewHeroActyTrialRank.ts'
import { NewHeroActyTrialRankItem } from '#modules/NewHeroActy/NewHeroActyTrialRankItem.ts'

/**
 * Captions and cells both read these, so a column moves together with its heading.
 */
const [TEAM_X, DAMAGE_X] = [120, 400]
const columns = [<TeamStrip x={TEAM_X} />, <Text name="hurtLbl" bold color={text.titleOnPaper} x={DAMAGE_X} />]

export default (
  <node widget={FILL} use={NewHeroActyTrialRank}>
    <RankBackdrop />
    <Podium y={222} />
    <Paper w={RANK_ROW.w + 20} h={440} y={-134} />
    {(
      [
        ['排名', -450],
        ['玩家', -290],
        ['队伍', TEAM_X],
        ['最高伤害', DAMAGE_X],
      ] as const
    ).map(([caption, x]) => (
      <Small text={caption} bold x={x} y={64} />
    ))}
    <Cells w={RANK_ROW.w} h={314} y={-111} gap={4}>
      <RankRow number="rankLbl" ay={0.5} use={NewHeroActyTrialRankItem}>
        {columns}
      </RankRow>
    </Cells>
    <OwnRank unranked="暂无排行" y={-310}>
      {columns}
    </OwnRank>
    <TitleBar text="试炼排行" />
  </node>
)
