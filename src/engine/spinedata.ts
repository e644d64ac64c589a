/** Bones, pictures and movements of a figure; the subset of the open skeleton format that the game uses. */
export interface SpineData {
  readonly name: string
}
