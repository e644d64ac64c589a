import { Backdrop, Btn, CardText, Heading, ItemCard, Line } from '#kit'
import { MedicinalMaterialTip } from '#modules/tips/MedicinalMaterialTip.ts'

const WIDTH = 300

export default (
  <node use={MedicinalMaterialTip}>
    <Backdrop />
    <ItemCard
      facts={[
        ['', 'type'],
        ['', 'num'],
      ]}
    >
      <CardText name="desc" />
      <Heading name="dk_common_tipsxbt" on="ink" text="药材属性" w={WIDTH} />
      <node name="attributes" layout={{ kind: 'column', gap: 4, resize: true }}>
        <CardText />
      </node>
      <Line name="line" w={WIDTH} />
      <Btn name="select" text="选择" w={150} h={54} />
    </ItemCard>
  </node>
)
