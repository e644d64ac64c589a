/*
 * Applies JSON patches to a small object with checkOpt, which changes it in place. Plain keys lead
 * deeper, and keys with '@' are operations or pick an entry by a field. The first table holds
 * patches that work and log nothing, the second those with a part that is refused and logged.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import { flog } from '#koru/utils/flog.ts'
import { checkOpt } from '#utils/patch.ts'

const log = vi.fn()
const silent = flog.log
beforeEach(() => {
  flog.log = log
})
afterEach(() => {
  flog.log = silent
  log.mockClear()
})

/**
 * Built anew at each call, because the patched object and the expected one must not share
 * anything.
 */
const target = () => ({
  count: 5,
  list: [1] as unknown[],
  heroes: { 7: { id: 7, lv: 1 }, 8: { id: 8, lv: 1 } },
  bag: [{ id: 7 }, { id: 8 }, { id: 8 }],
})

test.each<[patch: string, result: object]>([
  ['{"count":{"@set":"6"}}', { count: '6' }],
  ['{"count":{"@incr":-5},"fresh":{"@incr":2}}', { count: 0, fresh: 2 }],
  ['{"list":{"@add":[2,3]},"fresh":{"@add":4}}', { list: [1, 2, 3], fresh: [4] }],
  ['{"heroes":{"@del":"7"}}', { heroes: { 8: { id: 8, lv: 1 } } }],
  ['{"@del":"heroes"}', { heroes: undefined }],
  [
    '{"heroes":{"7":{"lv":{"@incr":1}},"9":{"@set":{"id":9}}}}',
    { heroes: { 7: { id: 7, lv: 2 }, 8: { id: 8, lv: 1 }, 9: { id: 9 } } },
  ],
  ['{"heroes":{"7":{}}}', { heroes: { 7: {}, 8: { id: 8, lv: 1 } } }],
  ['{"heroes":{"@f_id_x8":{"@set":{"id":1}}}}', { heroes: { 7: { id: 7, lv: 1 }, 8: { id: 1 } } }],
  [
    '{"heroes":{"@f_id_x8":{"@del":"lv","tags":{}},"@f_id_x9":{"@del":"lv"}}}',
    { heroes: { 7: { id: 7, lv: 1 }, 8: { id: 8, tags: {} } } },
  ],
  ['{"bag":{"@d_id_x8":1}}', { bag: Object.assign(new Array(3), { 0: { id: 7 }, 2: { id: 8 } }) }],
  ['{"@set":{"count":1}}', { count: 1, list: undefined, heroes: undefined, bag: undefined }],
])('%s changes its target in place', (patch, result) => {
  const data = target()
  checkOpt(JSON.parse(patch), data)
  // toEqual takes an undefined value and a missing key as the same, so `heroes: undefined` stands
  // for a deleted key.
  expect(data).toEqual({ ...target(), ...result })
  expect(log).not.toHaveBeenCalled()
})

// These stay text because JSON.parse makes '__proto__' an ordinary key, where an object literal
// would set the prototype.
test.each([
  '{"__proto__":{"bad":{"@set":1}}}',
  '{"constructor":{"prototype":{"bad":{"@set":1}}}}',
  '{"heroes":{"__proto__":{"@set":{"bad":1}}}}',
  '{"heroes":{"@f_id_x7":{"__proto__":{}}}}',
  '{"count":{"@incr":"1"}}',
  '{"count":{"@incr":null}}',
  '{"heroes":{"@incr":1}}',
  '{"count":{"@add":1}}',
  '{"missing":{"deep":{"@set":1}}}',
  '{"heroes":5}',
])('%s is logged, and the rest is applied', patch => {
  const data = target()
  checkOpt({ ...JSON.parse(patch), last: { '@set': 1 } }, data)
  expect(data).toEqual({ ...target(), last: 1 })
  // A key that slipped through to the shared prototype would be listed here.
  expect(Object.keys(Object.prototype)).toEqual([])
  expect(log).toHaveBeenCalledOnce()
})
