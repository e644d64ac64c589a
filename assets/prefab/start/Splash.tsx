import { sizes, text } from '#art/style.ts'
import { FILL } from '#src/prefab/kit/grounds.tsx'

/** What shows first, while everything else is still on its way. */
export default (
  <node name="first" w={1280} h={720} z={80} widget={FILL} blocks>
    <sprite src="others/denglu" w={1680} h={720} />
    {/* where the login screen has it, which shows as this one fades */}
    <sprite name="logo" src="others/logo" y={190} />
    <label
      name="advice"
      text={
        '抵制不良游戏，拒绝盗版游戏。注意自我保护，谨防受骗上当。\n适度游戏益脑，沉迷游戏伤身。合理安排时间，享受健康生活。'
      }
      size={sizes.small}
      lineHeight={28}
      color={text.onInk}
      outline="#1b1714cc"
      outlineWidth={3}
      align="center"
      y={-290}
    />
  </node>
)
