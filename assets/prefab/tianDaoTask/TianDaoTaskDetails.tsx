/*
 * Lays out the list of title bonuses, with the current title above it. The none text and the name
 * tag start from the same point, so one replaces the other.
 */
import { sizes } from '#art/style.ts'
import { Backdrop, Cells, Close, NameTag, Panel, Text } from '#kit'
import { TianDaoTaskDetails, TianDaoTaskDetailsItem } from '#modules/tianDaoTask/TianDaoTaskDetails.ts'

/**
 * Given to both the panel and the close button, so that the button follows when the panel changes
 * size.
 */
const SIZE = [780, 620] as const
/**
 * Row, background and highlight share this size, and the list is 10 wider. The attribute pattern
 * is 210 by 32 in a 420 by 64 grid, which leaves room for two columns and two rows, four
 * attributes in all.
 */
const ROW = { w: 720, h: 96 }

export default (
  <node use={TianDaoTaskDetails}>
    <Backdrop />
    <Panel title="头衔加成" w={SIZE[0]} h={SIZE[1]} />
    <Text text="当前头衔" size={sizes.large} bold ax={1} x={-10} y={224} />
    <Text name="none" text="无" size={sizes.large} ax={0} x={10} y={224} />
    <NameTag ax={0} x={10} y={224} />
    <Cells name="scrollView" w={ROW.w + 10} h={480} y={-48}>
      <node {...ROW} use={TianDaoTaskDetailsItem}>
        <sprite name="bg" mode="sliced" {...ROW} />
        <sprite name="ribbon" x={-246} />
        <sprite name="light" src="ui/tianDaoTask#dk_tdzl_dangqian" mode="sliced" {...ROW} />
        <NameTag x={-250} />
        <node name="attrs" x={100} w={420} h={64} layout={{ kind: 'grid' }}>
          <node w={210} h={32} active={false}>
            <Text name="name" ax={0} x={-100} />
            <Text name="value" bold ax={0} x={0} />
          </node>
        </node>
        <sprite name="gou" src="ui/public#img_common_gou" x={322} />
      </node>
    </Cells>
    <Close of={SIZE} />
  </node>
)
