/*
 * Binds the `GuixuPassRecord` script to the pass record layout towers share.
 */
import { GuixuPassRecord } from '#modules/guixu/GuixuPassRecord.ts'
import { PassRecords } from '#src/prefab/towers/PassRecords.tsx'

export default <PassRecords use={GuixuPassRecord} />
