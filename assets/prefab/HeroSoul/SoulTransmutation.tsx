/*
 * Lays out the decomposition screen in two panels: the owned souls to pick from on the left, the
 * picked ones with their expected yield on the right. The two grids have cells of the same size
 * but different scripts, and the left cell adds a ring and a tick to mark the choice. Sorting,
 * filtering and selecting all belong to the left panel, clearing and decomposing to the right.
 */
import { sizes, text } from '#art/style.ts'
import { Btn, Heading, Line, Paper, Text, Title } from '#kit'
import { ListButton, NoSouls, SoulCell, SoulGrid } from '#modules/HeroSoul/pieces.tsx'
import { SoulTransmutation } from '#modules/HeroSoul/SoulTransmutation.ts'
import { SoulTransmutationItem1 } from '#modules/HeroSoul/SoulTransmutationItem1.ts'
import { SoulTransmutationItem2 } from '#modules/HeroSoul/SoulTransmutationItem2.ts'
import { Screen } from '#modules/HeroSoul/windowPieces.tsx'

/**
 * With centres at -315 and 315 and a width of 610, the panels keep 20 between them.
 */
const PANEL = { w: 610, h: 630, y: -30, blocks: true }
/**
 * The name is part of the path by which a cell is found and tapped, so both templates are called
 * item.
 */
const CELL = { name: 'item', w: 110, h: 116, button: { zoom: 0.97 } }
/**
 * Both cell templates contain this element, which keeps a soul looking the same before and after
 * it is picked.
 */
const soul = <SoulCell scale={0.74} slotName />

/**
 * The not_choose node asks for a choice and lies over the area of the right grid and the yield, so
 * it and they belong to opposite states. The footers of both panels share the line at -230 and the
 * row at -268.
 */
export default (
  <Screen use={SoulTransmutation} title="神魂分解" scene="bg_shenhun_fenjie">
    <Paper name="leftpanel" x={-315} {...PANEL}>
      <ListButton name="btn_sort" w={150} x={-204} y={268} />
      <ListButton name="btn_filter" text="筛选" w={150} x={-46} y={268} />
      <SoulGrid w={562} h={456} y={6}>
        <node use={SoulTransmutationItem1} {...CELL}>
          <sprite name="ring" src="ui/HeroSoul#dk_shenhun_xuanzhong" scale={0.74} />
          {soul}
          <sprite name="choosed" src="ui/HeroSoul#dk_shenhun_gouxuan" x={36} y={-36} scale={0.89} />
        </node>
      </SoulGrid>
      <NoSouls source="获取途经:混沌迷窟" />
      <Line w={560} y={-230} />
      <Text text="神魂数量：" ax={0} x={-274} y={-268} />
      <Text name="count" bold ax={0} x={-174} y={-268} />
      <Btn name="btn_all" text="全选" tone="blue" x={192} y={-268} />
    </Paper>
    <Paper name="rightpanel" x={315} {...PANEL}>
      <Title name="count" size={sizes.large} y={270} />
      <Line w={560} y={244} />
      <SoulGrid w={562} h={314} y={78}>
        <node use={SoulTransmutationItem2} {...CELL}>
          {soul}
        </node>
      </SoulGrid>
      <node name="not_choose" y={20}>
        <sprite src="ui/HeroSoul#dk_shenhun_fazhen" w={380} h={380} color={text.softOnInk} />
        <Text text="请选择要分解的神魂" size={sizes.large} color={text.softOnPaper} />
      </node>
      <node name="yield" y={-104}>
        <Heading text="预计获得" w={560} />
        <node name="items" y={-68} h={90} layout={{ kind: 'row', gap: 12, across: 'center', resize: true }}>
          <node w={90} h={90} />
        </node>
      </node>
      <Line w={560} y={-230} />
      <Btn name="btn_clear" text="清空" tone="zi" x={-192} y={-268} />
      <Btn name="btn_fenjie" text="分解" tone="red" x={192} y={-268} />
    </Paper>
  </Screen>
)
