import type { Sample } from '#src/dev/sample.ts'

export default [{ name: 'no clip', event: 'PLAYVIDEO', payload: { path: 'others/bifangyanshi' } }] satisfies Sample[]
