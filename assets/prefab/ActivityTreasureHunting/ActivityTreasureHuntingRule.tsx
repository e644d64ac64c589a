/*
 * Lays out the rules window: a titled panel over a backdrop, with one wrapped text in a list so
 * that long rules can scroll.
 */
import { Backdrop, List, Panel, Text } from '#kit'
import { ActivityTreasureHuntingRule } from '#modules/ActivityTreasureHunting/ActivityTreasureHuntingRule.ts'

export default (
  <node use={ActivityTreasureHuntingRule}>
    <Backdrop name="blackBg" />
    <Panel title="规则说明" w={720} h={460} />
    <List w={640} h={360} y={-24}>
      <Text w={620} fit="wrap" align="left" lineHeight={34} />
    </List>
  </node>
)
