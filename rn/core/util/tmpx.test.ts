/*
 * Holds one failing, one skipped and one passing case.
 */
import { expect, it, vi } from 'vitest'
it('fails', () => { console.log('hello'); expect(1).toBe(2) })
it.skip('skips', () => {  expect(1).toBe(2) })
it('ok', () => { console.log('hidden') })
