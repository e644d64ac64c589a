import type { Sample } from '#src/dev/sample.ts'

const event = 'PAYGIFTPACKCOMFIRMTIP'

export default [
  { name: 'jade', event, payload: { id: 1, buyNum: 0 } },
  { name: 'money', event, payload: { id: 58013, buyNum: 1 }, player: { items: { 212: 0 } } },
  { name: 'vouchers', event, payload: { id: 58013, buyNum: 1 }, player: { items: { 212: 500 } } },
] satisfies Sample[]
