import { Backdrop, Btn, CardText, Heading, ItemCard, Line, Small } from '#kit'
import { EquipTip } from '#modules/tips/EquipTip.ts'

const WIDTH = 300

export default (
  <node use={EquipTip}>
    <Backdrop name="bg" />
    <ItemCard
      name="tip"
      facts={[
        ['类型：', 'type'],
        ['评分：', 'score'],
      ]}
    >
      <Heading on="ink" text="基础属性" w={WIDTH} />
      <CardText name="attributes" />
      <node name="suit" layout={{ kind: 'column', gap: 4, resize: true }}>
        <Heading on="ink" text="套装效果" w={WIDTH} />
        {[2, 3, 4, 5, 6].map(count => (
          <Small name={`count${count}`} w={WIDTH} h={24} align="left" fit="shrink" />
        ))}
      </node>
      <Line w={WIDTH} />
      <CardText name="desc" />
      <Line name="line3" w={WIDTH} />
      <node name="buttons" h={54} layout={{ gap: 16, resize: true }}>
        <Btn name="takeOff" tone="zi" text="卸下" w={140} h={54} />
        <Btn name="change" w={140} h={54} text="" />
      </node>
    </ItemCard>
  </node>
)
