/*
 * Lays out a box in which the player picks rewards: a list of rows with an icon, a name and a
 * counter, a line for the total and a claim button. The single Row is the pattern for the list's
 * entries, and OpenSelectBox drives the window.
 */
import { sizes } from '#art/style.ts'
import { TWIN_STEPPER } from '#common/Stepper.ts'
import { Backdrop, Btn, Close, Counter, List, Panel, Rich, Row, Text } from '#kit'
import { OpenSelectBox } from '#modules/newbag/OpenSelectBox.ts'

const SIZE = [680, 620] as const

/**
 * The blue and grey claim buttons share one place, so showing both would stack them; the grey one
 * lies in front.
 */
export default (
  <node use={OpenSelectBox}>
    <Backdrop name="blackBg" />
    <Panel title="奖励选择" w={SIZE[0]} h={SIZE[1]} />
    <List w={630} h={420} y={36}>
      <Row w={620} h={96}>
        <node name="icon" x={-256} scale={0.86} />
        <Text name="name" size={sizes.large} bold ax={0} x={-200} />
        {Counter({ names: TWIN_STEPPER, twins: true, x: 186, w: 90 })}
      </Row>
    </List>
    <Rich name="rt1" y={-196} />
    <Btn name="btnGet" text="领取" y={-254} />
    <Btn name="btnGray" text="领取" tone="grey" y={-254} />
    <Close of={SIZE} />
  </node>
)
