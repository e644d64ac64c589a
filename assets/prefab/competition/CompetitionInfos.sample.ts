import type { Sample } from '#src/dev/sample.ts'

export default [{ name: 'made-up', event: 'COMPETITIONINFOS', payload: -77 }] satisfies Sample[]
