/*
 * Lays out the full-screen message after a star is gained. The left half lists attributes with old
 * and new values; the right half shows the skill before and after, then a third slot beside a
 * scrolling description. CreaturStarUpTip fills it.
 */
import { sizes, text } from '#art/style.ts'
import { Backdrop, Band, Line, List, Rich, Small, Text, Title } from '#kit'
import { CreaturStarUpTip } from '#modules/creatur/altar/CreaturStarUpTip.ts'
import { Arrow, StarChange } from '#modules/creatur/altar/pieces.tsx'
import { nextValueLabel, VALUE_LABELS } from '#modules/creatur/altar/starUp.ts'
import { SkillSlot } from '#modules/creatur/cellPieces.tsx'
import { AttributeRows } from '#modules/creatur/pieces.tsx'

/**
 * In an attribute row the old value, arrow and new value stand at 150, 220 and 290. nextValueLabel
 * derives the second name from the first, so hpLbl is paired with hp1Lbl, and both must be filled.
 * The skill arrow at 200 is centred between the slots at 120 and 280.
 */
export default (
  <node use={CreaturStarUpTip}>
    <Backdrop />
    <Band w={1300} h={610} y={-5} />
    <Line w={900} y={210} />
    <Line w={900} y={-230} />
    <spine src="effect/uiEft_gongxihuode" animation="uiEft_gongxihuode_loop" loop y={256} scale={0.7} />
    <Title on="ink" text="升星成功" size={sizes.banner} y={256} />
    <StarChange y={164} />
    <AttributeRows
      on="ink"
      x={-400}
      y={90}
      step={50}
      content={attribute => [
        <Text on="ink" name={VALUE_LABELS[attribute]} x={150} />,
        <Arrow x={220} />,
        <Text name={nextValueLabel(VALUE_LABELS[attribute])} bold color={text.goodOnInk} x={290} />,
      ]}
    />
    <SkillSlot name="skill1" x={120} y={60} />
    <Arrow x={200} y={64} />
    <SkillSlot name="skill2" x={280} y={60} />
    <Line w={420} x={200} y={-4} />
    <SkillSlot name="skill3" x={30} y={-66} />
    <List w={330} h={160} x={246} y={-108}>
      <Rich name="text" on="ink" w={330} align="left" />
    </List>
    <Small on="ink" text="点击空白处继续" y={-270} />
  </node>
)
