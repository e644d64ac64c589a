/*
 * Puts the forced tutorial first and the side guides after it.
 */
import type { GuideRow } from '#db/GuideDB.ts'
import { forcedRows } from './script.ts'
import { sideGuideRows } from './sideGuides.ts'
import { tutorial } from './tutorial.ts'

export const guideRows: readonly GuideRow[] = [...forcedRows(tutorial), ...sideGuideRows]
