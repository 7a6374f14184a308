import { render } from '@testing-library/react'
import { expect, test } from 'vitest'
import { BridgedWebView } from '@/components/web/BridgedWebView'
import { AppConfig } from '@/core/config/AppConfig'

test.each([
  [{ uri: `${AppConfig.node}jobs/detail/job-1` }, true],
  [{ html: '<p>正文</p>' }, true],
  [{ uri: 'https://others.example/' }, false],
  [{ uri: 'javascript:alert(1)' }, false],
  [{ uri: `${AppConfig.node.slice(0, -1)}.others.example/` }, false],
])('%o may speak to the app: %s', (source, isShown) => {
  const { container } = render(<BridgedWebView source={source} />)
  expect(container.firstChild !== null).toBe(isShown)
})
