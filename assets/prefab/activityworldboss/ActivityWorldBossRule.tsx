/*
 * Shows the event's rules in a popup; the text hangs from its top edge at 170, so longer rules
 * grow downwards.
 */
import { Popup, Rich } from '#kit'
import { ActivityWorldBossRule } from '#modules/activityworldboss/ActivityWorldBossRule.ts'

export default (
  <Popup use={ActivityWorldBossRule} title="规则说明" w={760} h={480}>
    <Rich name="rule" ay={1} y={170} maxWidth={660} lineHeight={34} />
  </Popup>
)
