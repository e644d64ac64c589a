/*
 * Lays out the rename popup: a name field, a length hint, and a free and a priced confirm button.
 */
import { Backdrop, Btn, Close, field, Panel, Small, Text } from '#kit'
import { ChangeName } from '#modules/myinfo/ChangeName.ts'

const SIZE = [560, 350] as const

/**
 * The two confirm buttons lie in the same place and neither starts hidden, so ChangeName has to
 * pick one. The note or price above each is its child and hides with it.
 */
export default (
  <node use={ChangeName}>
    <Backdrop />
    <Panel title="名称修改" w={SIZE[0]} h={SIZE[1]} />
    {field({ w: 400, h: 54, y: 58, align: 'center', placeholder: '请输入您想修改的名称' })}
    <Small text="名称长度为2~6个汉字" y={8} />
    <Btn name="btnFree" text="确定" y={-108}>
      <Text text="本次免费" y={52} />
    </Btn>
    <Btn name="btnConfirm" text="确定" y={-108}>
      <sprite name="icon_yuanbao_xiao" src="icon/Item_4_xiao" x={-24} y={52} />
      <Text name="num" ax={0} x={-2} y={52} />
    </Btn>
    <Close of={SIZE} />
  </node>
)
