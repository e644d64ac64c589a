/*
 * Declares the tree for MedicinalMaterialTip, an item card with a description, a column of
 * attributes and a button to select. The card's gap is 0, so the distances come from the empty
 * nodes and from the separator's own margins.
 */
import { Backdrop, Btn, CardText, Heading, ItemCard, Separator } from '#kit'
import { MedicinalMaterialTip } from '#modules/tips/MedicinalMaterialTip.ts'

const WIDTH = 300

export default (
  <node use={MedicinalMaterialTip}>
    <Backdrop />
    <ItemCard
      gap={0}
      facts={[
        ['', 'type'],
        ['', 'num'],
      ]}
    >
      <node h={10} />
      <CardText name="desc" />
      <node name="aboveHeading" h={23} />
      <Heading name="dk_common_tipsxbt" on="ink" text="药材属性" w={WIDTH} />
      <node name="attributes" layout={{ kind: 'column', gap: 4, resize: true }}>
        <CardText />
      </node>
      <Separator w={WIDTH} above={12} below={11} />
      <Btn name="select" text="选择" w={150} h={54} />
    </ItemCard>
  </node>
)
