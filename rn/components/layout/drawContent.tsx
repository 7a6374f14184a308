import type { ComponentType, ReactNode } from 'react'
import { textOrElement } from '@/components/loader/textOrElement'

/** Something to draw, or a function that answers it. */
export type Content = ReactNode | (() => ReactNode)

export const drawContent = (content: Content, Look: ComponentType<{ children?: ReactNode }>) =>
  textOrElement(Look, typeof content === 'function' ? content() : content)
