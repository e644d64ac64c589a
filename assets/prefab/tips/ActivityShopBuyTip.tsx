/*
 * Puts the shop's shared quantity picker under the script of this tip.
 */
import { quantityPickerNodes } from '#modules/shop/pickerPieces.tsx'
import { ActivityShopBuyTip } from '#modules/tips/ActivityShopBuyTip.ts'

export default <node use={ActivityShopBuyTip}>{quantityPickerNodes()}</node>
