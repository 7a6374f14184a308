/*
 * Lets Testing Library and `vi.waitFor` wait 30 seconds by default, and `expect.poll` look only
 * after `hostRests` has returned.
 */
import { configure } from '@testing-library/react'
import { expect, vi } from 'vitest'
import { hostRests } from './hostRests'

// As long as `expect.poll`.
const timeout = 30_000
configure({ asyncUtilTimeout: timeout })
const { waitFor } = vi
vi.waitFor = (callback, options = timeout) => waitFor(callback, options)

const { poll } = expect
expect.poll = (look, options) =>
  poll(async () => {
    await hostRests()
    return look()
  }, options)
