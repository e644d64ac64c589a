import type { Sample } from '#src/dev/sample.ts'

export default [
  { name: 'money', player: { checkpoint: 210, items: { 212: 0 } } },
  { name: 'vouchers', player: { checkpoint: 210, items: { 212: 128 } } },
] satisfies Sample[]
