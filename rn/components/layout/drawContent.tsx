import type { ComponentType, ReactNode } from 'react'

/** Something to draw, or a function that answers it. */
export type Content = ReactNode | (() => ReactNode)

/** A text gets its look; an element is drawn as it is. Nothing, and an empty text, give null. */
export function drawContent(content: Content, Look: ComponentType<{ children: string }>) {
  const drawn = typeof content === 'function' ? content() : content
  if (!drawn) return null
  return typeof drawn === 'string' ? <Look>{drawn}</Look> : drawn
}
