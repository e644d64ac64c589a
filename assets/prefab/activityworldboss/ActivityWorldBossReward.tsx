/*
 * Draws the popup listing rewards by rank, with two tabs at the left and the player's own row
 * fixed under the list. ActivityWorldBossRankItem2 fills a row of the list, while
 * ActivityWorldBossReward handles the popup.
 */
import { sizes, text } from '#art/style.ts'
import { Cells, EdgeTab, Popup, Rewards, Row, Small, Text } from '#kit'
import { ActivityWorldBossRankItem2 } from '#modules/activityworldboss/ActivityWorldBossRankItem2.ts'
import { ActivityWorldBossReward } from '#modules/activityworldboss/ActivityWorldBossReward.ts'

const WIDTH = 560
/**
 * Measured from a row's middle. List and own row share the width and x of 80, so ranks line up in
 * both.
 */
const RANK_X = -220

/**
 * Shrinks long ranges such as 11-30 to fit into 96.
 */
const rank = (name: string) => <Text name={name} size={sizes.large} bold x={RANK_X} w={96} h={30} fit="shrink" />

/**
 * A row holds a picture and a label for the rank on the same spot. Likewise ranked and unranked
 * both start visible in the own row, so the popup has to hide one of them.
 */
export default (
  <Popup use={ActivityWorldBossReward} title="排名奖励" w={800} h={590}>
    <node name="tabs" x={-300}>
      {['小组排行', '全服排行'].map((caption, kind) => (
        <EdgeTab name={`tab${kind}`} y={180 - 64 * kind} w={160} h={56}>
          <Text name="lb" text={caption} bold />
        </EdgeTab>
      ))}
    </node>
    <Cells x={80} y={26} w={WIDTH} h={392}>
      <Row w={WIDTH} h={82} use={ActivityWorldBossRankItem2}>
        <sprite name="rankImg" x={RANK_X} />
        {rank('rankLbl')}
        <Rewards x={60} scale={0.78} />
      </Row>
    </Cells>
    <Row name="own" chosen x={80} y={-226} w={WIDTH} h={86}>
      <node name="ranked">
        <Small text="我的排名" x={RANK_X} y={18} />
        <Text name="rank" size={sizes.large} bold color={text.titleOnPaper} x={RANK_X} y={-10} />
        <Rewards x={60} scale={0.78} />
      </node>
      <Text name="unranked" text="未上榜" color={text.softOnPaper} />
    </Row>
  </Popup>
)
