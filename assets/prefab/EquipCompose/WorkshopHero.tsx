/*
 * Fills the shared converter window with the words and classes for hero shards.
 */
import { ConverterWindow } from '#modules/EquipCompose/pieces.tsx'
import { WorkshopHero, WorkshopHeroItem } from '#modules/EquipCompose/WorkshopHero.ts'

export default (
  <ConverterWindow
    use={WorkshopHero}
    cell={WorkshopHeroItem}
    title="碎片转换"
    action="转换"
    empty="满星英雄的多余碎片可在此转换"
  />
)
