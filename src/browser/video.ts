/*
 * Lays a bundled clip over the page and hands back the function that takes it away. The end of the
 * clip removes nothing: it stays until that function is called.
 */
import { DESIGN_HEIGHT, DESIGN_WIDTH, type platform } from '#engine'

const clips = import.meta.glob<string>('/assets/**/*.{mp4,webm}', { query: '?url', import: 'default', eager: true })

/** The clip lies over the middle of the canvas, and grows with it. */
export const playVideo: (typeof platform)['playVideo'] = (path, { width, height, volume }) => {
  const src = clips[`/assets/${path}.mp4`] ?? clips[`/assets/${path}.webm`]
  if (!src) return undefined
  const video = Object.assign(document.createElement('video'), { src, volume, autoplay: true, playsInline: true })
  // Half the design width gives 50vw; the tighter side of the window decides, so both lengths
  // shrink alike.
  const scaled = (length: number) => `min(${(100 * length) / DESIGN_WIDTH}vw, ${(100 * length) / DESIGN_HEIGHT}vh)`
  Object.assign(video.style, {
    position: 'fixed',
    inset: '0',
    margin: 'auto',
    width: scaled(width),
    height: scaled(height),
  })
  document.body.append(video)
  return () => video.remove()
}
