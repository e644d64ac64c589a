import type { StandIn } from '#engine'

const types = ['png', 'webp', 'jpg']

/** Addresses of the drawn pictures; those of figures lie with their skeletons. */
const files = import.meta.glob<string>(['/assets/**/*.{png,webp,jpg}', '!/assets/**/*_tex.png'], {
  query: '?url',
  import: 'default',
  eager: true,
})

/** The file at a picture's path, assets/ui/public/btn_ok.png, takes the place and the size of its stand-in. */
export function withFile(path: string, name: string, standIn: StandIn | undefined): StandIn | undefined {
  const file = types.map(type => files[`/assets/${path}/${name}.${type}`]).find(address => address)
  return standIn && file ? { ...standIn, file } : standIn
}
