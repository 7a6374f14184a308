/*
 * Checks what error reports rely on: bundle paths are rewritten with the versions a faked host
 * answers, or left alone when it gives none, and one error of React is recognised. That error is
 * provoked in a real render, so a React with other words for it fails here.
 */
import { startHost } from '@test/startHost'
import { render } from '@testing-library/react'
import { Component, type ReactNode, useMemo, useState } from 'react'
import { NativeModules } from 'react-native'
import { expect, test, vi } from 'vitest'
import { checkErrorIsIgnore, rewriteBundlePaths } from '@/core/tracking/errorReport'

test('a stack names the versions of the bundles, not their files', async () => {
  const { log } = startHost()
  const info = { business_bundle: { Job_Module: '6.8.0.12' }, memory_page: { Me: '1.2.3' }, platform_bundle: '7.1.9.4' }
  NativeModules.KeltoNative.getReactPackageInfo = (answer: (text: string) => void) => answer(JSON.stringify(info))

  const stack = `a@/data/platform.3f2a.BUNDLE:1:2
    b@/Job_Module..9c.e1.7.bundle:3 c@/Me9f.bundle:4 d@/Me.1.2.3.4.bundle d@/Other.1.bundle:5 e@/x.js`
  expect(await rewriteBundlePaths(stack)).toBe(`a@/data/7.1.4:1:2
    b@/6.8.12:3 c@/1.2:4 d@/Me.1.2.3.4.bundle d@/Other.1.bundle:5 e@/x.js`)
  expect(log.entries).toMatchObject([{ detail: { scene: 'getReactPackageInfo', extra: { info } } }])
})

test.each(['{broken', 'null', ''])('a host that answers %j changes nothing', async answer => {
  NativeModules.KeltoNative.getReactPackageInfo = (give: (text: string) => void) => give(answer)
  // With no version to read, the platform's is an empty text, which replaces nothing.
  expect(await rewriteBundlePaths('/platform.1.bundle')).toBe('/platform.1.bundle')
})

test('a host without package information changes nothing', async () => {
  startHost({ without: ['getReactPackageInfo'] })
  expect(await rewriteBundlePaths('/platform.1.bundle')).toBe('/platform.1.bundle')
})

class Catcher extends Component<{ children: ReactNode; onError: (error: Error) => void }> {
  override state = { failed: false }
  static getDerivedStateFromError = () => ({ failed: true })
  /**
   * Read once, when the boundary is constructed; a later `onError` would not be called.
   */
  override componentDidCatch = this.props.onError
  override render = () => (this.state.failed ? null : this.props.children)
}

/**
 * On the second draw useState meets the place that useMemo filled, which has no update queue, so
 * React throws.
 */
function Unsteady({ other }: { other: boolean }) {
  // biome-ignore lint/correctness/useHookAtTopLevel: React is to complain
  if (other) useState(0)
  // biome-ignore lint/correctness/useHookAtTopLevel: React is to complain
  else useMemo(() => 0, [])
  return null
}

test("React's own harmless error is known by the words of the React in use", () => {
  vi.spyOn(console, 'error').mockImplementation(() => {})
  const caught = vi.fn()
  const draw = (other: boolean) => (
    <Catcher onError={caught}>
      <Unsteady other={other} />
    </Catcher>
  )
  // Both draws must go to the same mounted tree: a fresh mount would have no earlier hooks to
  // clash with.
  render(draw(false)).rerender(draw(true))

  expect(caught).toHaveBeenCalledOnce()
  expect(checkErrorIsIgnore(caught.mock.calls[0]?.[0])).toBe(true)
  expect([new Error('Should have a tail.'), null].map(checkErrorIsIgnore)).toEqual([false, false])
})
