import type { ComponentType } from 'react'
import { useRoute } from '@/core/page/useRoute'
import { record } from '@/core/record/record'
import { asItCame } from '@/core/record/values'

const route = record({ type: asItCame<unknown>() })

interface Props {
  /** Of type 1, and of a page that was opened without one. */
  First: ComponentType
  Second: ComponentType
}

/** One of two pages behind the same route, by its `type`. */
export function RouteTypeSwitch({ First, Second }: Props) {
  const { type } = useRoute(route)
  return type === undefined || Number(type) === 1 ? <First /> : <Second />
}

export default RouteTypeSwitch
