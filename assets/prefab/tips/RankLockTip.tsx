/*
 * Declares the tree for RankLockTip, a question with two lines of text and a check box for not
 * being asked again during this login.
 */
import { sizes, text } from '#art/style.ts'
import { Check, Question, Text } from '#kit'
import { RankLockTip } from '#modules/tips/RankLockTip.ts'

export default (
  <Question use={RankLockTip} ok="btnConfirm" okText="确定" cancel="btnCancel" h={360}>
    <Text text="排行榜排名已确定" size={sizes.large} bold y={66} />
    <Text text="(本次挑战将不计入排行，是否挑战？)" y={26} />
    <Check name="btnBox" mark="imgGou" x={-98} y={-50} reach={160} />
    <Text name="lab_1" text="本次登录不再提示" color={text.softOnPaper} ax={0} x={-70} y={-50} />
  </Question>
)
