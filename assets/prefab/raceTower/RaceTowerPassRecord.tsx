/*
 * Reuses the shared PassRecords layout, with RaceTowerPassRecord as its script.
 */
import { RaceTowerPassRecord } from '#modules/raceTower/RaceTowerPassRecord.ts'
import { PassRecords } from '#src/prefab/towers/PassRecords.tsx'

export default <PassRecords use={RaceTowerPassRecord} />
