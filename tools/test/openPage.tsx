import { render } from '@testing-library/react'
import type { ReactNode } from 'react'
import { AppRegistry } from 'react-native-web'
import { rootWrapper } from '@/core/page/rootWrapper'
import type { Switches } from '../../sandbox/host/Switches'
import { startHost } from './startHost'

/**
 * Opens a registered screen with its query, or any element inside a page of its own. Answers the page's `react_id` and
 * the host, which knows what the page asked of it: `host.pages`, `host.overlays`, `host.log`.
 */
export async function openPage(target: ReactNode, switches?: Partial<Switches>) {
  const host = startHost(switches)
  host.open(typeof target === 'string' ? target : 'Test')
  const page = host.pages.front
  if (!page) throw new Error(`${target} opens no page`)

  const { react_id, req } = page
  const opened = { auth_info: host.member, req, react_id }
  if (typeof target === 'string') {
    await loadScreens()
    render(AppRegistry.getApplication(page.target, { initialProps: opened }).element)
  } else {
    const Root = rootWrapper(() => target, 'Test')
    render(<Root {...opened} />)
  }
  return { host, react_id }
}

const loadScreens = () => Promise.all(Object.values(import.meta.glob('../../rn/*Module.ts')).map(load => load()))
