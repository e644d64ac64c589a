/*
 * Assembles the battle line-up window from pieces kept in the editor folder, adding only the few
 * nodes that belong to no piece. Sibling order is stacking order, so the ground comes first and
 * the input blocker last. Several nodes start hidden, some inactive and one with zero opacity,
 * until the controller needs them.
 */
import { sizes, text } from '#art/style.ts'
import { Backdrop, Edit, PageTitle } from '#kit'
import {
  BossTags,
  CreatureBanNote,
  EnemyPanel,
  ModeNotes,
  TeamBonusPanel,
} from '#modules/embattle/editor/infoPieces.tsx'
import { HeroListPanel } from '#modules/embattle/editor/listPieces.tsx'
import { CaptainTip, Controls, SkillBadge, Slot } from '#modules/embattle/editor/teamPieces.tsx'
import { newEmbattle } from '#modules/embattle/newEmbattle.ts'
import { art } from '#modules/embattle/pieces.tsx'

/**
 * Sizes the guide and the blocker alike. The blocker is active from the start, unlike the guide,
 * so the controller has to switch it off before the window takes taps.
 */
const SCREEN = { w: 2000, h: 1000 }

export default (
  <node use={newEmbattle}>
    <Backdrop name="ground" />
    <node name="scene" />
    <Slot />
    {[1, 2, 3].map(n => (
      <SkillBadge name={`tip${n}`} />
    ))}
    <HeroListPanel />
    <TeamBonusPanel />
    <EnemyPanel />
    <BossTags />
    {ModeNotes()}
    <Controls />
    <PageTitle name="dk_common_menhei" text="布阵" />
    <node name="test" x={-230} y={334} w={60} h={50}>
      <Edit name="btn" w={220} x={-60} placeholder="测试战斗的场景" active={false} />
    </node>
    <sprite name="dk_buzhen_mh" src={art('dk_buzhen_mh')} x={40} w={3200} h={1300} opacity={0} />
    <label
      name="lb_captain_buff"
      text="点击一名英雄任命为队长，队长的技能卡来得更勤"
      size={sizes.large}
      bold
      color={text.titleOnInk}
      outline="#1b1714"
      outlineWidth={4}
      x={215}
      y={170}
      active={false}
    />
    <CaptainTip />
    <CreatureBanNote />
    <node name="guide" {...SCREEN} active={false}>
      <spine name="shou" src="effect/XinShouYinDao" />
    </node>
    <node name="block" {...SCREEN} blocks />
  </node>
)
