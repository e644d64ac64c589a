import type { Sample } from '#src/dev/sample.ts'
import { leader, soulCase } from '#src/dev/souls.ts'

export default [soulCase('worn', 'HEROSOULATTS', () => ({ id: leader() }))] satisfies Sample[]
