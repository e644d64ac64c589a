import type { Sample } from '#src/dev/sample.ts'

const oneconsume = { 3: 12_500, 20500: 5, 40001: 4130 }

export default [
  { name: 'short', event: 'HEROONEUP', payload: { id: 1004, oneconsume, onelv: 15 }, player: { items: oneconsume } },
] satisfies Sample[]
