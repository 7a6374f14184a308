import type { ComponentType } from 'react'
import { loadLater } from '@/core/util/loadLater'

export type LoadPage = () => Promise<{ default: ComponentType }>

/** A page that is loaded when it is first opened. */
export const lazyPage = (load: LoadPage) => loadLater(load)
