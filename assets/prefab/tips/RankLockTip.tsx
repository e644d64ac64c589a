import { Check, Question, Small, Text } from '#kit'
import { RankLockTip } from '../../../src/modules/tips/RankLockTip.ts'

export default (
  <Question use={RankLockTip} ok="btnConfirm" okText="确定" cancel="btnCancel" h={360}>
    <Text text="排行榜排名已确定" bold y={62} />
    <Small text="（本次挑战将不计入排行，是否挑战？）" y={26} />
    <Check name="btnBox" mark="imgGou" x={-85} y={-52} />
    <Small text="本次登录不再提示" ax={0} x={-58} y={-52} />
  </Question>
)
