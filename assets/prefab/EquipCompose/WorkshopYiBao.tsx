/*
 * Fills the shared converter window with the words and classes for dismantling weapons.
 */
import { ConverterWindow } from '#modules/EquipCompose/pieces.tsx'
import { WorkshopYiBao, WorkshopYiBaoItem } from '#modules/EquipCompose/WorkshopYiBao.ts'

export default (
  <ConverterWindow
    use={WorkshopYiBao}
    cell={WorkshopYiBaoItem}
    title="神兵分解"
    action="分解"
    empty="背包中没有多余的神兵"
  />
)
