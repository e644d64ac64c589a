/*
 * Draws a small slate over a dark backdrop, its title fixed and its description hanging downward
 * from below it.
 */
import { Backdrop, Rich, Slate, Title } from '#kit'
import { KunlunSkillTip } from '#modules/xunxian/KunlunSkillTip.ts'

export default (
  <node use={KunlunSkillTip}>
    <Backdrop opacity={90} />
    <Slate name="tips" w={460} h={200} ay={1} y={140}>
      <Title on="ink" name="title" y={-30} />
      <Rich on="ink" name="txt" w={410} ay={1} y={-60} />
    </Slate>
  </node>
)
