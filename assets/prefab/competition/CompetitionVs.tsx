/*
 * Lays out the screen before a fight, with the player's side on the left and the rival's on the
 * right. Only the own panels get edit buttons and the TEAM_PANEL settings on their container; the
 * rival's carry a text for hidden teams.
 */
import { ink, sizes } from '#art/style.ts'
import { Avatar, Btn, FILL, NameTag, Num, PageTitle } from '#kit'
import { CompetitionVs } from '#modules/competition/CompetitionVs.ts'
import { TEAM_PANEL, TeamPanel } from '#src/prefab/contests/teams.tsx'

/**
 * Name tags start 150 from a column's centre and grow inward up to 340, so they stop at -130 and
 * 130, clear of the middle picture.
 */
const SIDE_X = 320
/**
 * Gives 90, -22 and -134.
 */
const teamY = (place: number) => 90 - 112 * place

export default (
  <node widget={FILL} use={CompetitionVs}>
    <sprite name="bg" src="imgs/bg_competition" blocks />
    <node name="own" x={-SIDE_X} y={226}>
      <Avatar x={-214} />
      <NameTag ax={0} x={-150} maxWidth={340} outline={ink.deep} />
    </node>
    <node name="rival" x={SIDE_X} y={226}>
      <Avatar x={214} />
      <NameTag ax={1} x={150} maxWidth={340} outline={ink.deep} />
    </node>
    <sprite src="ui/Competition#wz_sjdj_vs" y={226} />
    <node name="teams1" x={-SIDE_X} {...TEAM_PANEL}>
      {[0, 1, 2].map(place => (
        <TeamPanel place={place} y={teamY(place)}>
          <Btn name="edit" text="编辑" tone="blue" x={226} w={76} h={42} size={sizes.small} />
        </TeamPanel>
      ))}
    </node>
    <node name="teams2" x={SIDE_X}>
      {[0, 1, 2].map(place => (
        <TeamPanel place={place} rival empty="阵容已隐藏" y={teamY(place)} />
      ))}
    </node>
    <Num text="长按拖动可修改队伍顺序" size={sizes.body} x={-SIDE_X} y={-206} />
    <Btn name="btnFight" text="挑战" y={-280} w={220} h={70} size={sizes.title} />
    <PageTitle text="群仙斗法" />
  </node>
)
