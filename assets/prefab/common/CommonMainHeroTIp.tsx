import { Question, Small } from '#kit'
import { CommonMainHeroTIp } from '../../../src/modules/tips/CommonMainHeroTIp.ts'

export default (
  <Question use={CommonMainHeroTIp} text="richtext1" ok="ok" okText="前往" cancel="cancel" h={360} closes>
    <Small text="（挑战归墟天柱可获得 提升英雄等级）" y={-56} />
  </Question>
)
