import type { StandIn } from '#engine'
import { standIn } from './standin.ts'

const types = ['png', 'webp', 'jpg']

/** Addresses of the drawn pictures; those of figures lie with their skeletons. */
const files = import.meta.glob<string>(['/assets/**/*.{png,webp,jpg}', '!/assets/**/*_tex.png'], {
  query: '?url',
  import: 'default',
  eager: true,
})

/**
 * A frame of an atlas or an image. The file at its path, assets/ui/public/btn_ok.png, takes the place and the size of the
 * stand-in.
 */
export function pictureAt(path: string, name: string): StandIn | undefined {
  const found = standIn(path, name)
  const file = types.map(type => files[`/assets/${path}/${name}.${type}`]).find(address => address)
  return found && file ? { ...found, file } : found
}
