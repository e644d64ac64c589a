// Finds ids in config tables that lead nowhere; tableLinks.ts has the rules.
import { runnerImport } from 'vite'

/** @type {{ module: typeof import('./tableLinks.ts') }} */
const { module } = await runnerImport('./scripts/tableLinks.ts')
const faults = module.brokenLinks(module.tableFiles())
for (const fault of faults) console.error(fault)
process.exit(faults.length ? 1 : 0)
