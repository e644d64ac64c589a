import { Btn, FILL, Panel, Text } from '#kit'

/** What opens over the login screen, and over the game where the connection is lost: "Canvas/pop". */
export default (
  <node name="pop" z={90}>
    <node name="alert" w={1280} h={720} widget={FILL} blocks active={false}>
      <Panel w={520} h={300} title="提示">
        <Text name="lb" w={440} fit="wrap" align="center" y={10} />
      </Panel>
      <Btn name="ok" text="确定" w={199} h={65} y={-95} />
      <Btn name="cancel" text="取消" tone="blue" w={199} h={65} x={-120} y={-95} />
    </node>
  </node>
)
