import { AffixCard, Backdrop, Btn, Line, Rich, SkillCard, Small } from '#kit'
import { OccupationSkillTip } from '#modules/tips/OccupationSkillTip.ts'
import { SkillBuffTip } from '#modules/tips/SkillBuffTip.ts'

const words = { on: 'ink', w: 432, use: SkillBuffTip } as const

export default (
  <node use={OccupationSkillTip}>
    <Backdrop name="blackBg" />
    <SkillCard
      facts={[['', 'lv']]}
      tag={
        <node name="occupation" ax={1} x={216} y={16} h={30} layout={{ gap: 6, across: 'center', resize: true }}>
          <sprite name="icon" />
          <Small on="ink" name="name" />
        </node>
      }
    >
      <Rich name="text" {...words} />
      <node name="levels" layout={{ kind: 'column', gap: 8, resize: true }}>
        <Line w={440} />
        <node name="rows" layout={{ kind: 'column', gap: 8, resize: true }}>
          <Rich {...words} />
        </node>
      </node>
      <Btn name="change" text="更换" w={150} h={54} />
    </SkillCard>
    <AffixCard />
  </node>
)
