/*
 * Joins the texts of Guixu, Kunlun and Penglai into one table.
 */
import { joinLists } from '../../table.ts'
import { guixuTexts } from './guixuTexts.ts'
import { kunlunTexts } from './kunlunTexts.ts'
import { penglaiTexts } from './penglaiTexts.ts'

export const rows = joinLists('langDB', guixuTexts, kunlunTexts, penglaiTexts)
