/*
 * Lays out the question asked before a creature is released, with one body for each reason to ask.
 */
import { sizes } from '#art/style.ts'
import { Question, Small, Text } from '#kit'
import { CreaturReleaseTip } from '#modules/creatur/altar/CreaturReleaseTip.ts'

/**
 * Both bodies lie in the middle and neither starts hidden, so one has to be switched off before
 * the text is readable.
 */
export default (
  <Question use={CreaturReleaseTip} ok="btnConfirm" cancel="btnCancel" closes>
    <node name="teamState">
      <Text text="灵兽已上阵，是否确定放生?" size={sizes.large} y={36} />
      <Small text="（放生后，阵容中的灵兽将被清空）" y={-8} />
    </node>
    <node name="qualityState">
      <Text text="当前选中的灵兽有神话灵兽，是否确定放生?" size={sizes.large} y={16} />
    </node>
  </Question>
)
