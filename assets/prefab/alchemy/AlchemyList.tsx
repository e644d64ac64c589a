/*
 * Lays out the recipe window: a scrolling list of recipes on the left and the details of the
 * chosen one on the right. AlchemyList runs the window and AlchemyListItem a single row. The herb
 * and element rows declare one child each, which is copied as often as the recipe asks; the sample
 * reads children up to index 2 of both. Both rows resize with their content.
 */
import { sizes } from '#art/style.ts'
import { Backdrop, Btn, Cells, Close, Heading, ItemSlot, Panel, Plate, Row, Small, Text, Title } from '#kit'
import { AlchemyList } from '#modules/alchemy/AlchemyList.ts'
import { AlchemyListItem } from '#modules/alchemy/AlchemyListItem.ts'
import { HeldCount } from '#modules/alchemy/pieces.tsx'

const SIZE = [1080, 620] as const
const CELL = { w: 400, h: 100 }
/**
 * Middle of the details column. The 520 wide headings around it span -40 to 480, clear of the
 * list, which ends at -310 + 205 = -105, and inside the panel's edge at 540.
 */
const DETAILS_X = 220
/**
 * Node name and picture of the three marks on a row. They share one spot at x 146, so a row can
 * show one of them at a time.
 */
const MARKS = [
  ['state1', 'bq_kelian'],
  ['state2', 'bq_kexue'],
  ['state3', 'bq_buzu'],
] as const

/**
 * The locked note and the three buttons all lie at y -226, so the class has to leave just one of
 * them visible for the chosen recipe.
 */
export default (
  <node use={AlchemyList}>
    <Backdrop />
    <Panel title="丹方" w={SIZE[0]} h={SIZE[1]} />
    <node name="infos">
      <Cells w={CELL.w + 10} h={530} x={-310} y={-26}>
        <Row {...CELL} use={AlchemyListItem}>
          <sprite name="selected" src="ui/public#dk_common_tiaomuxuanzhong" mode="sliced" {...CELL} />
          <node name="itemIcon" x={-144} scale={0.9} />
          <Text name="name" size={sizes.large} bold ax={0} x={-90} w={170} h={40} fit="shrink" align="left" />
          {MARKS.map(([name, frame]) => (
            <sprite name={name} src={`ui/alchemy#${frame}`} x={146} />
          ))}
        </Row>
      </Cells>
      <node name="itemIcon" x={DETAILS_X - 210} y={182} />
      <Title name="name" ax={0} x={DETAILS_X - 150} y={208} />
      <Small text="拥有：" ax={0} x={DETAILS_X + 90} y={206} />
      <Small name="count" ax={0} x={DETAILS_X + 146} y={206} />
      <Text name="desc" ax={0} x={DETAILS_X - 150} y={164} w={400} h={52} fit="shrink" align="left" />
      <Heading text="所需药材" w={520} x={DETAILS_X} y={104} />
      <node name="materialNode" x={DETAILS_X} y={24} layout={{ kind: 'row', gap: 16, resize: true }}>
        <node w={92} h={120}>
          <ItemSlot name="icon" y={14} />
          <HeldCount y={-46} />
        </node>
      </node>
      <Heading text="所需五行" w={520} x={DETAILS_X} y={-74} />
      <Plate w={520} h={50} x={DETAILS_X} y={-124} />
      <node
        name="elementNode"
        x={DETAILS_X}
        y={-124}
        h={40}
        layout={{ kind: 'row', gap: 34, across: 'center', resize: true }}
      >
        <node w={64} h={36}>
          <sprite name="icon" x={-16} w={32} h={32} />
          <Text name="count" on="ink" bold ax={0} x={6} />
        </node>
      </node>
      <Small name="locked" text="先得到此方的丹谱，方可研习。丹谱在坊市的仙盟页有售。" x={DETAILS_X} y={-226} />
      <Btn name="btnAlchemy" text="前往炼制" x={DETAILS_X} y={-226} />
      <Btn name="btnStudy" text="研习" x={DETAILS_X} y={-226} />
      <Btn name="btnGray" text="前往炼制" tone="grey" x={DETAILS_X} y={-226} />
    </node>
    <Close of={SIZE} />
  </node>
)
