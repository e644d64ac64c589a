/*
 * Lays out the altar page that lists the player's creatures. The node "content" pairs a grid of
 * cards on the left with a detail sheet for one creature on the right; "nothing" is the sheet
 * shown in its stead when there are none. Two tabs in the details switch between attributes and
 * aptitudes, and the buttons release one creature or a batch. CreaturList controls the page and
 * CreaturListItem a card.
 */
import { ink, sizes, text } from '#art/style.ts'
import { Btn, Cells, Line, Paper, Small, Text } from '#kit'
import { CreaturList } from '#modules/creatur/altar/CreaturList.ts'
import { CreaturListItem } from '#modules/creatur/altar/CreaturListItem.ts'
import { Altar, SHEET } from '#modules/creatur/altar/pieces.tsx'
import { SkillRow, TalentRow } from '#modules/creatur/cellPieces.tsx'
import { AptitudeBars, AttributeRows, Card, Empty, SelectionRim } from '#modules/creatur/pieces.tsx'

/**
 * Height and vertical place come from the shared sheet, while the papers here set their own x and
 * width.
 */
const { y, h } = SHEET
/**
 * The tab and its highlighted overlay both spread this, so the overlay covers the tab exactly. The
 * const assertion keeps mode as the literal 'sliced' instead of widening it to string.
 */
const TAB = { mode: 'sliced', w: 130, h: 44 } as const

/**
 * The tabs are named from 1, not 0: tab1 sits at -216 and tab2 at -78. AttributeRows and
 * AptitudeBars fill the same area under the line, so they must not be visible together. The text
 * for no talent likewise lies where the talent row begins. "nothing" spans -513 to 621, which
 * matches the outer edges of the two papers it replaces, -514 and 620, so the page keeps its
 * outline when it is empty.
 */
export default (
  <Altar use={CreaturList} page={3} scene="bg_lingshou_liebiao">
    <node name="content">
      <Paper x={-266} y={y} w={496} h={h} />
      <Cells grid x={-266} y={12} w={464} h={508} gap={10} list={{ paddingLeft: 9, paddingTop: 8, paddingBottom: 8 }}>
        <Card caption="战力" use={CreaturListItem}>
          <SelectionRim />
        </Card>
      </Cells>
      <Text text="灵兽数量：" ax={0} x={-486} y={-286} />
      <Text name="countLbl" bold ax={0} x={-386} y={-286} />
      <Btn name="btnBatch" text="批量放生" tone="blue" x={-126} y={-286} />
      <Paper name="details" x={308} y={y} w={624} h={h}>
        <sprite name="drawing" w={270} h={270} x={-156} y={174} />
        <sprite name="tag" x={96} y={262}>
          <label name="nameLbl" size={sizes.title} bold outlineWidth={3} />
        </sprite>
        <sprite name="elementImg" w={36} h={36} x={220} y={262} />
        <sprite name="sexImg" w={36} h={36} x={264} y={262} />
        <Text text="总资质：" ax={0} x={4} y={210} />
        <Text name="zzLbl" size={sizes.large} bold color={text.titleOnPaper} ax={0} x={88} y={210} />
        <Small text="技能" ax={0} x={4} y={142} />
        <SkillRow x={54} y={140} />
        <Small text="天赋" ax={0} x={4} y={64} />
        <TalentRow x={58} y={64} />
        <Small name="noTalentLbl" text="无天赋" ax={0} x={58} y={64} />
        {['属性', '资质'].map((words, index) => (
          <sprite
            name={`tab${index + 1}`}
            src="ui/public#btn_common_neiqiehuan1"
            {...TAB}
            x={-216 + 138 * index}
            y={6}
            button
          >
            <sprite name="selected" src="ui/public#btn_common_neiqiehuan2" {...TAB} />
            <label name="lb" text={words} size={sizes.body} bold />
          </sprite>
        ))}
        <Line w={570} y={-22} />
        <AttributeRows
          x={-256}
          y={-66}
          step={58}
          column={280}
          content={() => <Text name="value" size={22} bold color={ink.deep} ax={1} x={220} />}
        />
        <AptitudeBars length={376} x={-262} y={-50} step={31} />
        <Btn name="btnRelease" text="放生" tone="red" y={-260} />
      </Paper>
    </node>
    <Paper name="nothing" x={54} y={y} w={1134} h={h} active={false}>
      <Empty text="暂时还没有灵兽哦" active />
    </Paper>
  </Altar>
)
