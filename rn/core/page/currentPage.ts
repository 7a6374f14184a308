import type { AuthInfo } from '@/core/page/AuthInfo'
import type { OpenedWith } from '@/core/page/PageContext'
import type { RouteRecord } from '@/core/page/RouteRecord'

/** The host's own scripts read these copies too, so their names and places stay. */
interface GlobalCopies {
  kt_auth_info?: AuthInfo
  kt_req?: RouteRecord
  kt_react_id?: string
}

const onConsole = console as GlobalCopies
const onGlobal = globalThis as GlobalCopies

/** The page in front, for code that runs outside components. */
export const currentPage = {
  get auth_info(): Partial<AuthInfo> {
    return onConsole.kt_auth_info ?? {}
  },
  /** The same record, as requests carry it that the host does not sign. */
  get credentials(): Partial<AuthInfo> {
    return onGlobal.kt_auth_info ?? {}
  },
  get req(): Partial<RouteRecord> {
    return onConsole.kt_req ?? {}
  },
  get react_id() {
    return onConsole.kt_react_id ?? ''
  },
}

export function setCurrentPage({ auth_info, req, react_id }: OpenedWith) {
  onGlobal.kt_auth_info = auth_info
  Object.assign(onConsole, { kt_auth_info: auth_info, kt_req: req, kt_react_id: react_id })
}
