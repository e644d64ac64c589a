import type { Role } from '#art/role.ts'

/** Those who neither fight for the player nor against him. */
export const people: Readonly<Record<string, Role>> = {
  /** The avatar that every player begins with. */
  traveller: {
    dress: { woman: false, style: 0, hair: '#231d1c', skin: '#f3d2b1', robe: '#3d8572', trim: '#f3e9d2' },
  },
}
