/*
 * Checks the whole way of an update: a version is published on a local file server, found by
 * `check`, fetched by `load` and read back from a simulated phone after its restart. `check` has
 * to come before `load`, for it tells the tool which version to fetch. The server notes each path
 * it was asked for, so the tests can also tell what was not downloaded. Other tests harm the
 * files, the line or the phone's file moves, and expect either the old version whole or the new
 * one made complete. Server, phone and error list are shared, and reset before each test.
 */
import { readFileSync, writeFileSync } from 'node:fs'
import { zipSync } from 'fflate'
import { afterAll, afterEach, beforeAll, beforeEach, expect, test, vi } from 'vitest'
import { log } from '#engine'
import { MsgMgr } from '#koru/manager/MsgMgr.ts'
import { HotUpdateTool } from '#koru/utils/HotUpdateTool.ts'
import { native } from '#platform/native.ts'
import { Global } from '#src/Global.ts'
import { describeVersion } from '../../scripts/manifest.mjs'
import { FileServer, writeFiles } from '../platform/FileServer.ts'
import { Phone } from '../platform/Phone.ts'

const server = new FileServer()
let phone: Phone
const errors: string[] = []

const text = (content: string) => new TextEncoder().encode(content)
/**
 * The picture is the same in both versions, so an update has to leave it out. The archive differs
 * only in what it holds.
 */
const old = {
  'main.js': 'old code',
  'art/山海.png': 'same picture',
  'sounds.zip': zipSync({ 'gong.mp3': text('old gong') }),
}
const newer = {
  'main.js': 'new code',
  'art/山海.png': 'same picture',
  'art/extra.png': 'one more',
  'sounds.zip': zipSync({ 'gong.mp3': text('new gong'), 'deep/drum.mp3': text('drum') }),
}

/** Puts a version on the update server. */
function publish(version: string, files: Readonly<Record<string, string | Uint8Array>>): string {
  // Each version has its own folder on the server, so a path asked for begins with the version, as
  // in `/1.1.0/main.js`.
  const folder = `${server.folder}/${version}`
  writeFiles(folder, files)
  // Comes after the files are written, since it describes what lies in the folder. Whatever
  // changes a file later without calling it again makes the two disagree.
  describeVersion(folder, version, server.address)
  return folder
}

/**
 * Puts a version into the app's own folder, as the store would, and starts it. Updates fetched
 * earlier are not touched here; dealing with them is left to the launch.
 */
function install(version: string, files = old): void {
  writeFiles(phone.app, files)
  describeVersion(phone.app, version, server.address)
  phone.launch()
}

beforeAll(() => server.start())
afterAll(() => server.stop())

beforeEach(() => {
  // Only these are faked: the pauses between tries can be skipped, while the file server goes on
  // answering in real time.
  vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout', 'Date'] })
  log.error = (message, cause) => void errors.push(`${message}: ${cause instanceof Error ? cause.message : cause}`)
  errors.length = 0
  server.asked.length = 0
  server.broken.clear()
  // The file server's address is accepted only with this set. One of the cases below turns it off
  // to have the address refused.
  Global.isLocal = true
  phone = new Phone()
  install('1.0.25')
})
afterEach(() => {
  phone.remove()
  MsgMgr.clearAll()
})

/**
 * Resolves to whether there is an update and how many bytes it has. The entry reads
 * `oldest|newest`, such as `1.0.0|1.1.0`, and must be handed over before the check that uses it.
 */
const check = (version: string, oldest = '1.0.0') => {
  HotUpdateTool.getVersion({ local: `${oldest}|${version}` }, 'ios')
  return new Promise<[boolean, number]>(done => HotUpdateTool.checkUpdate((...answer) => done(answer)))
}

/** Lets all pauses pass until the game starts anew, or the tool gives up and says why. */
async function load(progress = vi.fn()): Promise<string> {
  let end = ''
  // Noted before the update starts, since a restart shows only as a higher count.
  const { launches } = phone
  HotUpdateTool.hotUpdate(progress, why => {
    end = why
  })
  // Each try moves the fake clock on by 250 ms and then looks for an end. Real time passes between
  // the tries too, in which downloads can arrive.
  await vi.waitFor(
    async () => {
      await vi.advanceTimersByTimeAsync(250)
      expect(end || phone.launches > launches).toBeTruthy()
    },
    { timeout: 5000, interval: 1 },
  )
  return end
}

test('an update brings what has changed, and the game has it after the restart', async () => {
  publish('1.1.0', newer)
  const [found, size] = await check('1.1.0')
  const changed = [newer['main.js'], newer['art/extra.png'], newer['sounds.zip']]
  // Three files count: the changed code, the added picture and the archive as packed. The texts
  // are plain ASCII, so their length is also their size in bytes.
  expect([found, size]).toEqual([true, changed.reduce((sum, content) => sum + content.length, 0)])
  const progress = vi.fn()
  const before = phone.read('main.js')
  expect(await load(progress)).toBe('')
  expect(progress).toHaveBeenLastCalledWith(3, 3, size, size)
  expect(server.asked).not.toContain('/1.1.0/art/山海.png')
  expect([before, phone.read('main.js'), phone.read('art/山海.png')]).toEqual(['old code', 'new code', 'same picture'])
  // The game reads the sounds by their own paths, so the archive must have been unpacked.
  expect([phone.read('gong.mp3'), phone.read('deep/drum.mp3')]).toEqual(['new gong', 'drum'])
  // The restarted game has to know its new version, or it would offer the same update again.
  expect(await check('1.1.0')).toEqual([false, 0])
})

/**
 * The manifest is already written by then, so the file no longer fits its checksum.
 */
const spoil = (folder: string, file: string) => writeFileSync(`${folder}/${file}`, 'something else')

test.each<[string, (folder: string) => void]>([
  ['a wrong checksum', folder => spoil(folder, 'main.js')],
  ['a download that always breaks', () => server.broken.add('/1.1.0/art/extra.png')],
  [
    'an archive with a way out of its folder',
    folder => {
      writeFiles(folder, { 'sounds.zip': zipSync({ '../../project.manifest': text('{}') }) })
      // Described anew so that the checksum fits: what has to be refused is the path inside the
      // archive, not a damaged download.
      describeVersion(folder, '1.1.0', server.address)
    },
  ],
])('%s changes nothing and is told, after a few tries further and further apart', async (_, harm) => {
  harm(publish('1.1.0', newer))
  expect((await check('1.1.0'))[0]).toBe(true)
  const tries: number[] = []
  log.error = () => void tries.push(Date.now())
  expect(await load()).toBe('failed')
  // Five failures make four pauses. Sorting must not change them, so none is shorter than the one
  // before it.
  const pauses = tries.slice(1).map((time, i) => time - (tries[i] ?? 0))
  expect([pauses.length, pauses]).toEqual([4, pauses.toSorted((a, b) => a - b)])
  // A further launch must not pick up the files that did arrive before the update failed.
  phone.launch()
  expect([phone.read('main.js'), phone.read('art/extra.png')]).toEqual(['old code', undefined])
})

test('what has come stays: after another launch only the rest is loaded', async () => {
  publish('1.1.0', newer)
  server.broken.add('/1.1.0/art/extra.png')
  await check('1.1.0')
  // Fails on the one broken file, but the others have come by then.
  await load()
  phone.launch()
  server.broken.clear()
  await check('1.1.0')
  // Emptied after the check, so that only what the second load asks for is counted.
  server.asked.length = 0
  expect(await load()).toBe('')
  expect(server.asked.filter(path => !path.endsWith('.manifest'))).toEqual(['/1.1.0/art/extra.png'])
  expect([phone.read('main.js'), phone.read('art/extra.png')]).toEqual(['new code', 'one more'])
})

/**
 * Changes both manifests alike, so that they still agree with each other and only the altered
 * value can be the reason for a refusal.
 */
const rewrite = (folder: string, from: string, to: string) => {
  for (const file of ['project.manifest', 'version.manifest']) {
    writeFileSync(`${folder}/${file}`, readFileSync(`${folder}/${file}`, 'utf8').replaceAll(from, to))
  }
}

// Four backslashes in the source are two in the file, which JSON reads as one. The quotes around
// `1.1.0` limit the change to a value that is exactly this version.
test.each<[string, string, (folder: string) => void]>([
  ['a path that leaves its folder', 'leaves the folder', folder => rewrite(folder, 'main.js', '../main.js')],
  ['a path that leaves it on some phones', 'leaves the folder', folder => rewrite(folder, 'main.js', '..\\\\main.js')],
  ['a manifest that is none', 'JSON', folder => spoil(folder, 'project.manifest')],
  ['an older version in the folder of a newer one', '', folder => rewrite(folder, '"1.1.0"', '"1.0.9"')],
  ['an address that is not safe', 'do not come from', () => (Global.isLocal = false)],
])('%s is no update', async (_, told, harm) => {
  harm(publish('1.1.0', newer))
  expect(await check('1.1.0')).toEqual([false, 0])
  expect(errors.join()).toContain(told)
  expect(server.asked).not.toContain('/1.1.0/main.js')
})

test('a build below the oldest version is led to the store', async () => {
  const forced = vi.fn()
  MsgMgr.on('EXEFORCEUPDATE', forced)
  publish('1.1.0', newer)
  // Installed is 1.0.25. The parts compare as numbers: 25 is above 3, though as text `1.0.25`
  // would sort before `1.0.3`.
  expect(await check('1.1.0', '1.0.3')).toEqual([true, expect.any(Number)])
  expect(forced).not.toHaveBeenCalled()
  // By the same rule 25 is below 100, so the build is too old and is offered no update, only the
  // event.
  expect(await check('1.1.0', '1.0.100')).toEqual([false, 0])
  expect(forced).toHaveBeenCalledOnce()
})

test('an app from the store throws away the updates of an older one', async () => {
  publish('1.1.0', newer)
  await check('1.1.0')
  await load()
  expect(phone.read('main.js')).toBe('new code')
  // `extra.png` came with the update to 1.1.0 and is in neither the old nor the new app, so it
  // must be gone.
  install('1.2.0', { ...old, 'main.js': 'newest code' })
  expect([phone.read('main.js'), phone.read('art/extra.png')]).toEqual(['newest code', undefined])
})

test('a launch that is cut off while it takes the update is made up for by the next', async () => {
  publish('1.1.0', newer)
  await check('1.1.0')
  const { move } = native.files
  let moves = 0
  // Breaks the third move, when one move after the download has already been made: the update is
  // then half taken.
  native.files.move = (from, to) => {
    // the first one ends the download
    if (++moves === 3) throw new Error('no battery')
    move(from, to)
  }
  await load()
  // Put back before the next launch, which has to finish the remaining moves.
  native.files.move = move
  phone.launch()
  expect(['main.js', 'art/extra.png', 'deep/drum.mp3'].map(path => phone.read(path))).toEqual([
    'new code',
    'one more',
    'drum',
  ])
})

test('only numbers and dots become a version', () => {
  // Set to a known value, so that an entry that is wrongly taken would show.
  HotUpdateTool.version = '1.0.25'
  for (const entry of ['1.0.0|../evil', '1.0.0|http://evil', '1.0.0|', '1.0.0|1..2', undefined]) {
    HotUpdateTool.getVersion(entry === undefined ? undefined : { local: entry }, 'ios')
    expect(HotUpdateTool.version).toBe('1.0.25')
  }
})
