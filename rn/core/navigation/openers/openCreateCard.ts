import { openSchema } from '@/core/navigation/openSchema'
import { currentPage } from '@/core/page/currentPage'

interface Options {
  sceneType?: string | number
  from?: string
}

/** Opens the host's page on which a member creates a card. */
export function openCreateCard({ sceneType, from = '' }: Options = {}) {
  const route = 'vornkelto://createcontact'
  openSchema(currentPage, sceneType == null ? route : `${route}?sceneType=${sceneType}&from=${from}`)
}
