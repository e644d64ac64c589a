import { Btn, Plate, Text } from '#kit'

/** The controls of the login screen, "Canvas/loading/ui". */
export default (
  <node name="ui">
    <Plate name="server" w={420} h={48} y={-130} active={false}>
      <sprite name="tag" src="ui/login#icon_denglu_liuchang" x={-150} />
      <Text name="server" on="ink" x={-20} />
      <Text on="ink" text="点击选服" x={130} />
    </Plate>
    <Btn name="btn_denglu_kaishiyouxi" text="开始游戏" w={240} h={70} y={-210} />
    <node name="xieyi" y={-270} active={false} />
  </node>
)
