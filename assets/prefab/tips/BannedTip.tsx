/*
 * Tells the player that the account is banned, with a confirm button and no cancel button.
 */
import { sizes, text } from '#art/style.ts'
import { Question, Text } from '#kit'
import { BannedTip } from '#modules/tips/BannedTip.ts'

export default (
  <Question use={BannedTip} ok="btnConfirm" okText="确定" closes>
    <Text text="账号已被封禁" size={sizes.large} bold y={38} />
    <Text text="如有疑问请联系客服咨询" color={text.softOnPaper} y={-2} />
  </Question>
)
