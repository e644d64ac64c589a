/*
 * Lists treasures with an affix card beside them.
 */
import { AffixCard, List } from '#kit'
import { newEmbattleGubao } from '#modules/embattle/newEmbattleGubao.ts'
import { PICKER_LIST, PickerWindow, TreasureRow } from '#modules/embattle/pieces.tsx'

/**
 * The row has no controller of its own, unlike those in the other pickers.
 */
export default (
  <PickerWindow use={newEmbattleGubao} title="神器选择">
    <List {...PICKER_LIST}>
      <TreasureRow />
    </List>
    <AffixCard x={490} />
  </PickerWindow>
)
