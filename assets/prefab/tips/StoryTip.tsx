/*
 * Declares the tree for StoryTip, a spine effect over a backdrop and a plate with a caption and a
 * hint below it.
 */
import { Backdrop, Plate, Small, Title } from '#kit'
import { StoryTip } from '#modules/tips/StoryTip.ts'

export default (
  <node use={StoryTip}>
    <Backdrop name="bg" />
    <spine name="tujian_1" src="effect/tujian_1" y={40} />
    <Plate name="wenzidi" w={760} h={64} y={-210}>
      <Title on="ink" name="label" text="图鉴收录了新的一页" />
      <Small on="ink" text="点击任意处继续" y={-66} />
    </Plate>
  </node>
)
