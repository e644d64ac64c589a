/*
 * Asks a question with a fixed hint below its text, and captions the confirm button separately
 * from its node name.
 */
import { text } from '#art/style.ts'
import { Question, Text } from '#kit'
import { CommonMainHeroTIp } from '#modules/tips/CommonMainHeroTIp.ts'

export default (
  <Question use={CommonMainHeroTIp} text="richtext1" ok="ok" okText="前往" cancel="cancel" h={360} closes>
    <Text text="（挑战归墟天柱可获得 提升英雄等级）" color={text.softOnPaper} y={-56} />
  </Question>
)
