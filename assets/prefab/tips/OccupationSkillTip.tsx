/*
 * Declares the tree for OccupationSkillTip, a skill card with a main text, a column of level texts
 * and a button to change, followed by an affix card beside it in the tree. The texts carry
 * SkillBuffTip themselves.
 */
import { AffixCard, Backdrop, Btn, Rich, Separator, SkillCard, Small } from '#kit'
import { OccupationSkillTip } from '#modules/tips/OccupationSkillTip.ts'
import { SkillBuffTip } from '#modules/tips/SkillBuffTip.ts'

/**
 * Shared by the main text and the level row, so both wrap at the same width.
 */
const words = { on: 'ink', w: 432, use: SkillBuffTip } as const

/**
 * The sign of the occupation hangs by its right end at 216, half of the text's 432. A longer name
 * therefore grows to the left and stays flush with the text.
 */
export default (
  <node use={OccupationSkillTip}>
    <Backdrop name="blackBg" />
    <SkillCard
      gap={6}
      foot={30}
      facts={[['', 'lv']]}
      tag={
        <node name="occupation" ax={1} x={216} y={16} h={30} layout={{ gap: 6, across: 'center', resize: true }}>
          <sprite name="icon" />
          <Small on="ink" name="name" />
        </node>
      }
    >
      <Rich name="text" {...words} />
      <node name="levels" layout={{ kind: 'column', gap: 6, paddingBottom: 12, resize: true }}>
        <Separator w={440} />
        <node name="rows" layout={{ kind: 'column', gap: 8, resize: true }}>
          <Rich {...words} />
        </node>
      </node>
      <node name="aboveChange" h={18} />
      <Btn name="change" text="更换" w={150} h={54} />
    </SkillCard>
    <AffixCard />
  </node>
)
