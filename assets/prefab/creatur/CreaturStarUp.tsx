/*
 * Lays out the altar page where a creature gains stars. Arrows beside the drawing step through the
 * creatures, and the sheet on the right shows the star change, the attributes with their gain, the
 * skill before and after, and the materials. The node "upGroup" gathers what belongs to the next
 * star, so it can be hidden as one when the stars are full. CreaturStarUp controls the page, and
 * CreaturSkillItem the two skill slots.
 */
import { sizes, text } from '#art/style.ts'
import { Btn, Heading, Knob, Paper, RedDot, Rich, Small, Text } from '#kit'
import { CreaturStarUp } from '#modules/creatur/altar/CreaturStarUp.ts'
import {
  ALTAR_X,
  Altar,
  Arrow,
  Drawing,
  LargeStars,
  Positions,
  SHEET,
  StarChange,
} from '#modules/creatur/altar/pieces.tsx'
import { VALUE_LABELS } from '#modules/creatur/altar/starUp.ts'
import { CreaturSkillItem } from '#modules/creatur/CreaturSkillItem.ts'
import { art } from '#modules/creatur/cards.ts'
import { SkillSlot } from '#modules/creatur/cellPieces.tsx'
import { AttributeRows, Entry } from '#modules/creatur/pieces.tsx'

/**
 * The upgrade button and the grey one share this, so they swap in place.
 */
const BUTTON = { w: 230, h: 60, y: -286 }
/**
 * Lets the name plate grow with its labels. The plate is anchored at its top edge, so a longer
 * name extends it downwards from y 272.
 */
const NAME_LAYOUT = {
  kind: 'column',
  across: 'center',
  paddingLeft: 14,
  paddingRight: 14,
  paddingTop: 14,
  paddingBottom: 14,
  resize: true,
} as const

/**
 * The large stars are a child of upGroup but belong over on the altar: x is ALTAR_X - SHEET.x,
 * which cancels the group's own offset of SHEET.x and leaves them at ALTAR_X. The text for an
 * unlearned skill lies under skill1 and is uncovered when that slot is hidden. The value labels
 * are named through VALUE_LABELS, so health is found at attributes/hp/hpLbl. The grey button has
 * no text of its own, as it must state the reason at run time.
 */
export default (
  <Altar use={CreaturStarUp} page={2}>
    <Drawing />
    <sprite
      name="nameGroup"
      src="ui/public#dk_common_tips"
      mode="sliced"
      w={64}
      ay={1}
      x={-440}
      y={272}
      layout={NAME_LAYOUT}
    >
      {[0, 1, 2, 3].map(index => (
        <label name={`nameLbl${index}`} size={32} bold color={text.titleOnInk} />
      ))}
    </sprite>
    <Knob name="btnLeft" src="btn_left" x={ALTAR_X - 280} y={-30} scale={1.3}>
      <RedDot x={-16} y={18} scale={0.8} />
    </Knob>
    <Knob name="btnRight" src="btn_right" x={ALTAR_X + 280} y={-30} scale={1.3}>
      <RedDot x={16} y={18} scale={0.8} />
    </Knob>
    <Entry name="btnPreview" frame="btn_lingshou_tujian" text="升星预览" x={96} y={240} />
    <Paper {...SHEET} />
    <StarChange x={SHEET.x} y={244} />
    <AttributeRows
      x={SHEET.x - 204}
      y={192}
      step={36}
      column={220}
      content={attribute => <Rich name={VALUE_LABELS[attribute]} size={18} ax={0} x={82} />}
    />
    <sprite name="imgLock" src={art('img_lingshou_weiyongyou')} x={SHEET.x} y={-70} active={false} />
    <sprite name="imgFull" src={art('img_lingshou_manxing')} x={SHEET.x} y={-170} active={false} />
    <node name="upGroup" x={SHEET.x}>
      <LargeStars name="starGroup" x={ALTAR_X - SHEET.x} y={-316} />
      <Small text="未习得" x={-80} y={38} />
      <SkillSlot name="skill1" button use={CreaturSkillItem} x={-80} y={38} />
      <Arrow y={40} />
      <SkillSlot name="skill2" button use={CreaturSkillItem} x={80} y={38} />
      <Heading text="升星材料" w={400} y={-42} />
      <Small name="descLbl" y={-78} />
      <Positions name="wupin" y={-146} />
      <node name="consume" y={-218} h={34} button layout={{ kind: 'row', across: 'center', resize: true }}>
        <Text name="curLbl" size={sizes.large} bold />
        <Text name="targetLbl" size={sizes.large} bold color="#7a7056" />
      </node>
      <Btn name="btnUpStar" text="升星" {...BUTTON} />
      <Btn name="btnGray" text="" tone="grey" {...BUTTON} />
    </node>
  </Altar>
)
