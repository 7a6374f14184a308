import { AppConfig } from '@/core/config/AppConfig'
import { openSchemaThrottle } from '@/core/navigation/openSchema'
import { usePageContext } from '@/core/page/PageContext'
import { appendParams } from '@/core/util/urls'

/** Opens a page of the web host above this one, once for a double tap. */
export function useOpenNode() {
  const page = usePageContext()
  return (path: string, query?: object) => openSchemaThrottle(page, appendParams(AppConfig.node + path, query))
}
