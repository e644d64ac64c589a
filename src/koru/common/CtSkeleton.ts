import { Skeleton } from '#engine'

/**
 * The skeleton of fighters and skill effects. Its bone "colliderAtk" marks what a strike reaches: the middle by its
 * place, width and height by the entries a and d of its matrix.
 */
export class CtSkeleton extends Skeleton {}
