/*
 * Lays out a popup with one text block, wrapped and top-aligned, whose words are not set here.
 */
import { Popup, Text } from '#kit'
import { EscortRule } from '#modules/escort/EscortRule.ts'

export default (
  <Popup use={EscortRule} title="规则介绍" w={760} h={500}>
    <Text name="descLbl" w={690} h={400} fit="wrap" align="left" valign="top" lineHeight={34} y={-24} />
  </Popup>
)
