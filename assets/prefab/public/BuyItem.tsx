/*
 * Puts BuyItem on the shared quantity picker nodes, so layout changes belong in pickerPieces.
 */
import { BuyItem } from '#modules/shop/BuyItem.ts'
import { quantityPickerNodes } from '#modules/shop/pickerPieces.tsx'

export default <node use={BuyItem}>{quantityPickerNodes()}</node>
