export interface Point {
  x: number
  y: number
}

/** A box by its lower left corner. */
export interface Rect {
  x: number
  y: number
  width: number
  height: number
}

/** x' = a x + c y + tx, y' = b x + d y + ty */
export interface Matrix {
  a: number
  b: number
  c: number
  d: number
  tx: number
  ty: number
}

export function multiply(outer: Matrix, inner: Matrix): Matrix {
  return {
    a: outer.a * inner.a + outer.c * inner.b,
    b: outer.b * inner.a + outer.d * inner.b,
    c: outer.a * inner.c + outer.c * inner.d,
    d: outer.b * inner.c + outer.d * inner.d,
    tx: outer.a * inner.tx + outer.c * inner.ty + outer.tx,
    ty: outer.b * inner.tx + outer.d * inner.ty + outer.ty,
  }
}

export function transform(m: Matrix, x: number, y: number): Point {
  return { x: m.a * x + m.c * y + m.tx, y: m.b * x + m.d * y + m.ty }
}

/** The point that the matrix maps to (x, y); `undefined` where a scale of 0 leaves none. */
export function untransform(m: Matrix, x: number, y: number): Point | undefined {
  const det = m.a * m.d - m.b * m.c
  if (Math.abs(det) < 1e-12) return undefined
  const dx = x - m.tx
  const dy = y - m.ty
  return { x: (m.d * dx - m.c * dy) / det, y: (m.a * dy - m.b * dx) / det }
}

export function intersects(a: Rect, b: Rect): boolean {
  return a.x <= b.x + b.width && b.x <= a.x + a.width && a.y <= b.y + b.height && b.y <= a.y + a.height
}

export function inRect(r: Rect, x: number, y: number): boolean {
  return x >= r.x && x <= r.x + r.width && y >= r.y && y <= r.y + r.height
}
