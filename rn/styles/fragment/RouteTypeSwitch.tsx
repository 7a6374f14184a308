import type { ComponentType } from 'react'
import { useRoute } from '@/core/page/useRoute'
import { record } from '@/core/record/record'
import { number } from '@/core/record/values'

const route = record({ type: number })

interface Props {
  /** Of type 1, and of a page that was opened without one. */
  First: ComponentType
  Second: ComponentType
}

/** One of two pages behind the same route, by its `type`. */
export function RouteTypeSwitch({ First, Second }: Props) {
  const { type = 1 } = useRoute(route)
  return type === 1 ? <First /> : <Second />
}

export default RouteTypeSwitch
