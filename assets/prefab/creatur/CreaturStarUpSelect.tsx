/*
 * Lays out the picker for star materials. A cell holds two forms, "state1" for a creature that can
 * be ticked and "state2" for an item counted with a stepper. Below the grid stand the requirement,
 * the chosen places and the confirm button. CreaturStarUpSelect runs the popup and
 * CreaturStarUpSelectItem a cell.
 */
import { ink, sizes, text } from '#art/style.ts'
import { Btn, Cells, ItemCell, Knob, Line, Popup, Rich, Row, Small, Text } from '#kit'
import { CreaturStarUpSelect } from '#modules/creatur/altar/CreaturStarUpSelect.ts'
import { CreaturStarUpSelectItem } from '#modules/creatur/altar/CreaturStarUpSelectItem.ts'
import { Positions } from '#modules/creatur/altar/pieces.tsx'
import { ChosenMask, CREATURE_ROW, CreatureRow, NameLabel } from '#modules/creatur/pieces.tsx'

/**
 * Returns the working knob and a grey twin on the same spot, the twin's name ending in 1, so a
 * limit is shown by swapping them. The sprite needs the ui/public# prefix, whereas Knob takes the
 * bare frame name.
 */
const stepper = (name: string, frame: string, x: number) => [
  <Knob name={name} src={frame} x={x} y={-20} />,
  <sprite name={`${name}1`} src={`ui/public#${frame}`} grey x={x} y={-20} />,
]

/**
 * The cell and its item form both spread CREATURE_ROW, so mixing creatures and items leaves the
 * grid even. The count at 150 stands midway between the knobs at 90 and 210.
 */
export default (
  <Popup use={CreaturStarUpSelect} title="升星材料" w={1100} h={620}>
    <Cells grid w={1052} h={400} y={46}>
      <node {...CREATURE_ROW} use={CreaturStarUpSelectItem}>
        <CreatureRow name="state1">
          <ChosenMask x={-198} />
        </CreatureRow>
        <Row name="state2" {...CREATURE_ROW}>
          <ItemCell x={-198} />
          <NameLabel x={-132} y={48} />
          <Small text="拥有" ax={0} x={-132} y={8} />
          <Rich name="curLbl" ax={0} x={-86} y={8} />
          <Small text="每个空位消耗" ax={0} x={-132} y={-38} />
          <Text name="rateLbl" bold color={ink.deep} ax={0} x={-20} y={-38} />
          {stepper('btnSub', 'btn_common_jian', 90)}
          <Text name="countLbl" size={sizes.large} bold x={150} y={-20} />
          {stepper('btnAdd', 'btn_common_jia', 210)}
        </Row>
      </node>
    </Cells>
    <Line w={1040} y={-170} />
    <Text name="descLbl1" size={sizes.large} bold color={text.titleOnPaper} ax={0} x={-510} y={-214} />
    <Small name="descLbl2" ax={0} x={-510} y={-254} />
    <Positions name="posGroup" x={70} y={-234} />
    <Btn name="btnSelect" text="选择" x={426} y={-234} />
  </Popup>
)
