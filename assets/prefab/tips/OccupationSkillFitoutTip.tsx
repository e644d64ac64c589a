/*
 * Declares the tree for OccupationSkillFitoutTip, a panel with a scrolling list whose rows use
 * OccupationSkillItem. A row holds three things in one place on the right: the word for worn, a
 * button to equip and a grey one for locked.
 */
import { sizes, text } from '#art/style.ts'
import { Backdrop, Btn, Close, List, Panel, RedDot, Row, Small, Text } from '#kit'
import { OccupationSkillFitoutTip } from '#modules/tips/OccupationSkillFitoutTip.ts'
import { OccupationSkillItem } from '#modules/tips/OccupationSkillItem.ts'

const SIZE = [560, 420] as const
/**
 * Reaches from 113 to 243 in a row whose edge is at 256. The skill's name ends at -148 + 250 =
 * 102, which leaves 11 before the button.
 */
const BUTTON = { w: 130, h: 50, x: 178 } as const

export default (
  <node use={OccupationSkillFitoutTip}>
    <Backdrop name="bg" />
    <Panel title="秘技更换" w={SIZE[0]} h={SIZE[1]} />
    <List name="scrollview" w={520} h={334} y={-22}>
      <Row w={512} h={96} use={OccupationSkillItem}>
        <sprite name="icon" x={-200} button />
        <Text name="name" size={sizes.large} bold ax={0} x={-148} y={16} w={250} h={34} align="left" fit="shrink" />
        <Small name="lv" ax={0} x={-148} y={-18} />
        <label name="worn" text="已装配" size={sizes.body} bold color={text.good} x={BUTTON.x} />
        <Btn name="equip" text="装配" {...BUTTON}>
          <RedDot of={[BUTTON.w, BUTTON.h]} />
        </Btn>
        <Btn name="locked" tone="grey" text="未解锁" {...BUTTON} />
      </Row>
    </List>
    <Close of={SIZE} />
  </node>
)
