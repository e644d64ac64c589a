/*
 * Keeps the steps of the Guixu fund by id, in the row shape of the growth fund.
 */
import type { Links } from '#model/db.ts'
import { byId } from '../byId.ts'
import { guixuFundRows } from '../features/shelves/funds.ts'
import type { FundRow } from './ActivityFundDB.ts'

/**
 * `parameter` is a link here, because it holds a storey and not the player's level.
 */
export const links: Links<FundRow> = { parameter: 'GuixuChapterDB', freeReward: 'pairs', paidReward: 'pairs' }

/** The steps of the Guixu fund. */
export const rows = byId(guixuFundRows)
