/**
 * Who or what an image shows, where no file exists yet. The game tells it from its tables, by the image's path; so an
 * item's picture is a sword because its name says so.
 */
export interface Subject {
  readonly is: 'item' | 'hero' | 'monster' | 'creature' | 'skill' | 'treasure'
  readonly name: string
  readonly quality?: number
}

export const subjects = new Map<string, Subject>()
