/*
 * Makes one case per page name, each turning on the page so named, as they all start hidden.
 */
import type { Sample } from '#src/dev/sample.ts'

export default ['looks', 'motifs', 'signs', 'scenes', 'places', 'lights'].map(name => ({
  name,
  after(root) {
    root.need(name).active = true
  },
})) satisfies Sample[]
