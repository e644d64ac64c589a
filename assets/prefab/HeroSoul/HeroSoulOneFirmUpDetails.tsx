/*
 * Lays out the details of a joint enhancement as a grid of glass cards inside the shared result
 * window. A card has the soul, its level change and the spent materials on the left, and the main
 * and sub-attribute changes on the right.
 */
import { sizes } from '#art/style.ts'
import { Text } from '#kit'
import { HeroSoulOneFirmUpDetails } from '#modules/HeroSoul/HeroSoulOneFirmUpDetails.ts'
import { ChangeRow, Column, Glass, SoulCell, SpentRow } from '#modules/HeroSoul/pieces.tsx'
import { Result } from '#modules/HeroSoul/windowPieces.tsx'

/**
 * Main and sub-attribute rows spread the same settings, so their widths and marks agree.
 */
const line = { w: 340, h: 32, mark: 'wz_soushen_xin' }

/**
 * The grid width of 1210 is exactly two cards of 600 and the gap of 10; a wider card would no
 * longer fit two to a line.
 */
export default (
  <Result use={HeroSoulOneFirmUpDetails} title="wz_shenhun_qhxq">
    <node name="rows" w={1210} y={-6} layout={{ kind: 'grid', gap: 10, align: 'center', resize: true }}>
      <Glass w={600} h={180}>
        <SoulCell x={-236} y={26} scale={0.74} />
        <node name="level" x={-122} y={26} h={30} layout={{ kind: 'row', gap: 2, across: 'center', resize: true }}>
          <Text on="ink" name="before" size={sizes.large} />
          <sprite name="arrow" src="ui/public#icon_common_jiantou" w={22} h={22} />
          <Text name="after" size={sizes.large} bold color="#97da40" />
        </node>
        <SpentRow caption={false} x={-176} y={-56} />
        <ChangeRow name="main" {...line} x={118} y={64} />
        <Column name="subs" x={118} y={48}>
          <ChangeRow {...line} />
        </Column>
      </Glass>
    </node>
  </Result>
)
