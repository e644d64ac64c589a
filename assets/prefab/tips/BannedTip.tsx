import { Question, Small, Text } from '#kit'
import { BannedTip } from '../../../src/modules/tips/BannedTip.ts'

export default (
  <Question use={BannedTip} ok="btnConfirm" okText="确定" closes>
    <Text text="账号已被封禁" bold y={40} />
    <Small text="如有疑问请联系客服咨询" y={4} />
  </Question>
)
