import { getReqFieldCompatibility } from '@/core/config/routeFields'
import { usePageContext } from '@/core/page/PageContext'

/** What editors and records are told of the page and of the way to it. */
export function useOpener() {
  const { req } = usePageContext()
  return {
    component: req.component,
    from: getReqFieldCompatibility(req, 'from'),
    trackParams: getReqFieldCompatibility<object>(req, 'trackParams'),
  }
}

export const joined = (opener: string | undefined, own: string) => (opener ? `${opener}_${own}` : own)
