/*
 * Adds no parameters: the table is empty but still typed.
 */
import type { CommonParamRow } from '#db/CommonParamDB.ts'
import type { Rows } from '#model/db.ts'

export const rows = {} satisfies Rows<CommonParamRow>
