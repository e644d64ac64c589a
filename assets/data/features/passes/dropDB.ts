/*
 * Supplies the drop table of the battle pass's chest.
 */
import { boxDrop } from './warOrder.ts'

export const rows = [boxDrop]
