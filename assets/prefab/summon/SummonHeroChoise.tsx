/*
 * Lays out the popup where a player picks a hero of their own choice. SummonHeroChoise drives the
 * popup and its grid, while SummonHeroChoiseItem drives each cell. The footer holds the tip, the
 * count towards the reward and the claim button.
 */
import { sizes, text } from '#art/style.ts'
import { Btn, Cells, Num, Popup, Rich, Stars, Text } from '#kit'
import { OccupationBar } from '#modules/herolist/pieces.tsx'
import { HeroFace } from '#modules/summon/pieces.tsx'
import { SummonHeroChoise } from '#modules/summon/SummonHeroChoise.ts'
import { SummonHeroChoiseItem } from '#modules/summon/SummonHeroChoiseItem.ts'
import { Marks } from '#modules/summon/wish/pieces.tsx'

/**
 * Five cells of 172 with four gaps of 2 take 868 of the 880 width. In a cell, the progress bar and
 * the maxStar text share y -100, so they are alternatives. The bar is anchored at its left edge,
 * so a narrower width shrinks it from the right.
 */
export default (
  <Popup use={SummonHeroChoise} title="自选英雄" w={940} h={690}>
    <OccupationBar y={260} />
    <Cells name="ScrollView" grid w={880} h={476} y={-10} gap={2}>
      <node name="cell" w={172} h={236} use={SummonHeroChoiseItem}>
        <HeroFace y={12}>
          <Stars y={-42} />
          {Marks({ w: 150, h: 190, lackY: -42 })}
        </HeroFace>
        <sprite name="progress" src="ui/public#btn_common_jdtx1" mode="sliced" w={154} h={20} y={-100}>
          <sprite name="bar" src="ui/public#btn_common_jdtx2" mode="sliced" ax={0} x={-74} w={148} h={14} />
          <Num name="lb" size={sizes.tiny} />
        </sprite>
        <Text name="maxStar" text="已满星" size={sizes.small} bold color={text.warning} y={-100} />
      </node>
    </Cells>
    <Rich name="rt_tip" ax={0} x={-420} y={-292} />
    <node name="progress" x={320} y={-292}>
      <Text text="求仙进度" ax={1} x={-8} />
      <Text name="lab_2" size={sizes.large} bold color={text.warning} ax={0} />
    </node>
    <Btn name="pulic_btn_yellow" text="领取" x={340} y={-292} />
  </Popup>
)
