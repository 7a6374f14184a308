import type { Shape } from '@/core/record/Shape'
import { listOf, text } from '@/core/record/values'

/** Links that record a tap or a show. One may come without its list. */
export const pings: Shape<string[]> = value => listOf(text)(typeof value === 'string' ? [value] : value)
