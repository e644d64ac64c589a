/*
 * Declares the tree for EquipTip, an item card with the sections attributes, suit, desc and
 * buttons between three lines. The nodes carry names by which code can reach them, and the samples
 * read some of these by path, such as tip/suit/count2.
 */
import { Backdrop, Btn, CardText, Heading, ItemCard, Separator, Small } from '#kit'
import { EquipTip } from '#modules/tips/EquipTip.ts'

const WIDTH = 300

/**
 * The suit rows run from count2 to count6, named after the number of pieces. The two buttons, 132
 * wide at -70 and 70, leave 8 between them.
 */
export default (
  <node use={EquipTip}>
    <Backdrop name="bg" />
    <ItemCard
      name="tip"
      gap={5}
      foot={10}
      cell={{ x: -110, y: -90 }}
      facts={[
        ['类型：', 'type'],
        ['评分：', 'score'],
      ]}
    >
      <Heading on="ink" text="基础属性" w={WIDTH} />
      <CardText name="attributes" />
      <Separator name="line1" w={WIDTH} />
      <node name="suit" layout={{ kind: 'column', gap: 4, resize: true }}>
        <Heading on="ink" text="套装效果" w={WIDTH} />
        {[2, 3, 4, 5, 6].map(count => (
          <Small name={`count${count}`} w={WIDTH} h={24} align="left" fit="shrink" />
        ))}
      </node>
      <Separator name="line2" w={WIDTH} />
      <CardText name="desc" />
      <Separator name="line3" w={WIDTH} below={5} />
      <node name="buttons" w={WIDTH} h={54}>
        <Btn name="takeOff" tone="zi" text="卸下" x={-70} w={132} h={54} />
        <Btn name="change" x={70} w={132} h={54} text="" />
      </node>
    </ItemCard>
  </node>
)
