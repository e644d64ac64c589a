/** A text from outside for a label with little room: what goes beyond so many letters gives way to an ellipsis. */
export function shorten(text: string, maxLetters: number): string {
  const letters = [...text]
  return letters.length > maxLetters ? `${letters.slice(0, maxLetters - 1).join('')}…` : text
}
