/*
 * Lays out the treasures page inside the common page frame: three filter tabs above a six-column
 * grid of treasure cells, plus a notice for an empty list that starts hidden.
 */
import { sizes, text } from '#art/style.ts'
import { Cells, RedDot, Text } from '#kit'
import { TILE, TreasureCell } from '#modules/gubao/cellPieces.tsx'
import { Gubao } from '#modules/gubao/Gubao.ts'
import { PageFrame } from '#modules/gubao/pagePieces.tsx'
import { Page } from '#modules/gubao/TreasurePage.ts'

/**
 * Width and height of a filter tab; with a step of 152 the tabs stand 12 apart.
 */
const TAB = [140, 46] as const

/**
 * Tab names count from one, btn1 to btn3, while the map index starts at zero. The grid width
 * allows each of six tiles its gap of 10.
 */
export default (
  <PageFrame use={Gubao} page={Page.TREASURES} scene="bg_gubao">
    <node name="gubao" x={92} y={-30}>
      <sprite src="ui/GuBao#dk_gubao_gui" mode="sliced" w={1060} h={628} />
      <node name="tag" x={150} y={350}>
        {['已拥有', '图鉴', '可升星'].map((caption, index) => (
          <sprite name={`btn${index + 1}`} mode="sliced" w={TAB[0]} h={TAB[1]} x={152 * index} button={{ zoom: 0.97 }}>
            <label name="lb_1" text={caption} size={sizes.body} bold color={text.onInk} />
            <RedDot of={TAB} />
          </sprite>
        ))}
      </node>
      <Cells grid w={6 * (TILE.w + 10)} h={600} gap={10} list={{ isHorizontalCenter: false, paddingLeft: 5 }}>
        <TreasureCell />
      </Cells>
      <node name="tip_not" active={false}>
        <sprite src="ui/Bag#img_beibao_kong" y={40} />
        <Text on="ink" name="lb" size={sizes.large} y={-56} />
      </node>
    </node>
  </PageFrame>
)
