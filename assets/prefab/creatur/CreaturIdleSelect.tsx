/*
 * Lays out the popup in which the player picks a creature to station. A row shows the card, name,
 * trait, aptitude total, status tags and six aptitude bars, and ends in a select button or a
 * picture in its place. CreaturIdleSelectItem fills the row.
 */
import { ink } from '#art/style.ts'
import { Btn, Cells, Popup, Row, Small, Text } from '#kit'
import { art } from '#modules/creatur/cards.ts'
import { CreaturIdleSelect } from '#modules/creatur/gathering/CreaturIdleSelect.ts'
import { CreaturIdleSelectItem } from '#modules/creatur/gathering/CreaturIdleSelectItem.ts'
import { AptitudeBars, ATTRIBUTE_NAMES, Card, Empty, NameLabel, Tag } from '#modules/creatur/pieces.tsx'

/**
 * The bars take the first four shared attribute names, then two penetration names instead of
 * whatever follows in that list. The order must match the order of the values.
 */
const NAMES = [...ATTRIBUTE_NAMES.slice(0, 4), '物理穿透', '法术穿透']
/**
 * Button and picture share this centre, so one replaces the other without a shift. The button is
 * 124 wide and ends at 488, inside the row's edge at 505.
 */
const ACTION_X = 426

export default (
  <Popup use={CreaturIdleSelect} title="选择驻扎灵兽" w={1060} h={640}>
    <Cells w={1012} h={556} y={-24}>
      <Row w={1010} h={158} use={CreaturIdleSelectItem}>
        <Card caption="战力" x={-440} />
        <NameLabel x={-372} y={50} w={120} />
        <Small text="特性：" ax={0} x={-240} y={50} />
        <sprite name="traitImg" w={30} h={30} x={-172} y={50} />
        <Small text="资质：" ax={0} x={-120} y={50} />
        <Text name="zzLbl" bold color={ink.deep} ax={0} x={-68} y={50} />
        <node name="tags" ax={0} x={24} y={50} h={28} layout={{ kind: 'row', gap: 8, across: 'center', resize: true }}>
          <Tag name="stationed" text="已驻扎" />
          <Tag name="fighting" text="出战中" frame="bq_xianpu_chuzhan" />
        </node>
        <AptitudeBars length={185} names={NAMES} x={-372} y={10} step={31} column={360} />
        <Btn name="btnSelect" text="选择" w={124} h={54} x={ACTION_X} />
        <sprite name="imgSelected" src={art('img_lingshou_bukexuan')} x={ACTION_X} />
      </Row>
    </Cells>
    <Empty text="暂无灵兽~" />
  </Popup>
)
