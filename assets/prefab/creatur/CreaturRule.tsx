/*
 * Lays out the creature rules as a scrolling rich text on a dark panel, assembled from single
 * pieces instead of Popup.
 */
import { Backdrop, Close, Line, List, Rich, Slate, Title } from '#kit'
import { CreaturRule } from '#modules/creatur/CreaturRule.ts'

/**
 * The list runs from 214 down to -270, which keeps it below the line at 228 and above the panel's
 * edge at -290.
 */
export default (
  <node use={CreaturRule}>
    <Backdrop />
    <Slate w={720} h={580} />
    <Title on="ink" text="灵兽规则" y={256} />
    <Line w={660} y={228} />
    <List w={660} h={484} y={-28}>
      <Rich name="text" on="ink" w={660} align="left" />
    </List>
    <Close of={[720, 570]} />
  </node>
)
