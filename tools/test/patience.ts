import { configure } from '@testing-library/react'
import { vi } from 'vitest'

// As long as `expect.poll`.
const timeout = 30_000
configure({ asyncUtilTimeout: timeout })
const { waitFor } = vi
vi.waitFor = (callback, options = timeout) => waitFor(callback, options)
