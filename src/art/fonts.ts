import { described } from './catalog.ts'

const files = import.meta.glob<string>('/assets/ttf/*.{ttf,otf,woff2}', {
  query: '?url',
  import: 'default',
  eager: true,
})

/** The families of a font, "ttf/CTKaiTiSJ": its own file where that exists, else those that stand in for it. */
export function fontAt(path: string): string | Promise<string> | undefined {
  const name = path.replace(/^ttf\//, '')
  const standIn = described('ttf', name)
  const file = Object.entries(files).find(([key]) => key.startsWith(`/assets/${path}.`))?.[1]
  if (!file || typeof FontFace === 'undefined') return standIn
  return new FontFace(name, `url("${file}")`).load().then(face => {
    document.fonts.add(face)
    return `"${name}"`
  })
}
