/** Stand-ins for sounds that have no file yet: a few plucked strings, and a slow melody for what is repeated. */

const RATE = 22_050
const scale = [1, 9 / 8, 5 / 4, 3 / 2, 5 / 3, 2, 9 / 4, 5 / 2]

/** The address of a wave file; the same path always sounds the same. */
export function tone(path: string, music: boolean): string {
  const next = dice(path)
  const samples = new Float32Array(RATE * (music ? 16 : 0.8))
  if (music) {
    let step = 2
    for (let beat = 0; beat < 32; beat++) {
      step = Math.max(0, Math.min(scale.length - 1, step + Math.floor(next() * 5) - 2))
      if (next() < 0.7) pluck(samples, beat * 0.5, 196 * scale[step]!, 0.22, next)
      if (beat % 8 === 0) pluck(samples, beat * 0.5, 98 * scale[beat % 16 ? 3 : 0]!, 0.25, next)
    }
  } else {
    const step = Math.floor(next() * 5)
    const notes = 1 + Math.floor(next() * 3)
    for (let i = 0; i < notes; i++) pluck(samples, i * 0.07, 523 * scale[step + i]!, 0.3, next)
  }
  return URL.createObjectURL(new Blob([wave(samples)], { type: 'audio/wav' }))
}

/** A string that is struck and dies away. What is longer than the piece goes on at its beginning. */
function pluck(into: Float32Array, second: number, pitch: number, loudness: number, next: () => number): void {
  const string = Float32Array.from({ length: Math.round(RATE / pitch) }, () => next() * 2 - 1)
  const start = Math.round(second * RATE)
  const length = Math.min(into.length, RATE * 1.5)
  let last = 0
  for (let i = 0; i < length; i++) {
    const at = i % string.length
    const value = string[at]!
    string[at] = (value + last) * 0.498
    last = value
    into[(start + i) % into.length]! += value * loudness * Math.min(1, (length - i) / (RATE * 0.1))
  }
}

/** Mono, 16 bits. */
function wave(samples: Float32Array): ArrayBuffer {
  const size = samples.length * 2
  const view = new DataView(new ArrayBuffer(44 + size))
  const text = (at: number, letters: string) =>
    [...letters].forEach((c, i) => void view.setUint8(at + i, c.charCodeAt(0)))
  text(0, 'RIFF')
  view.setUint32(4, 36 + size, true)
  text(8, 'WAVEfmt ')
  view.setUint32(16, 16, true)
  view.setUint16(20, 1, true)
  view.setUint16(22, 1, true)
  view.setUint32(24, RATE, true)
  view.setUint32(28, RATE * 2, true)
  view.setUint16(32, 2, true)
  view.setUint16(34, 16, true)
  text(36, 'data')
  view.setUint32(40, size, true)
  samples.forEach((sample, i) => void view.setInt16(44 + i * 2, Math.max(-1, Math.min(1, sample)) * 32767, true))
  return view.buffer as ArrayBuffer
}

/** Numbers from 0 to 1 that are the same for the same name. */
function dice(name: string): () => number {
  let state = 2166136261
  for (const char of name) state = Math.imul(state ^ char.charCodeAt(0), 16777619)
  return () => {
    state ^= state << 13
    state ^= state >>> 17
    state ^= state << 5
    return (state >>> 0) / 4294967296
  }
}
