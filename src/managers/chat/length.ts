const FACE_LENGTH = 2

/** The length of a chat text: whatever stands in braces counts as a face. */
export function contentLen(text: string): number {
  const faces = text.match(/\{[^}]*\}/g)?.length ?? 0
  return text.replace(/\{[^}]*\}/g, '').length + FACE_LENGTH * faces
}
