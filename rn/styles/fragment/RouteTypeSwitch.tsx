import type { ComponentType } from 'react'
import { getReqFieldCompatibility } from '@/core/config/routeFields'
import { usePageContext } from '@/core/page/PageContext'

interface Props {
  /** Of type 1, and of a page that was opened without one. */
  First: ComponentType
  Second: ComponentType
}

/** One of two pages behind the same route, by its `type`. */
export function RouteTypeSwitch({ First, Second }: Props) {
  const type = getReqFieldCompatibility<unknown>(usePageContext().req, 'type')
  return type === undefined || Number(type) === 1 ? <First /> : <Second />
}

export default RouteTypeSwitch
