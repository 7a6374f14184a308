/*
 * Walks one queue of dialogs through offers, pauses and closing, with real timers.
 */
import { expect, test, vi } from 'vitest'
import { StartDialogs } from '@/page/recruit/home/StartDialogs'

test('what the tab opens by itself comes one after another, the first ones first', async () => {
  const dialogs = new StartDialogs()
  dialogs.offer('moving')
  dialogs.offer('popup')
  dialogs.offer('team')
  expect(dialogs.shown).toBe('moving')
  dialogs.release()
  // Until the last one has gone there is none.
  expect(dialogs.shown).toBeUndefined()
  // The pause of 400 ms has to pass first; then 'team' precedes 'popup', which was offered
  // earlier, since the fixed order decides.
  await vi.waitFor(() => expect(dialogs.shown).toBe('team'))
  dialogs.release()
  await vi.waitFor(() => expect(dialogs.shown).toBe('popup'))
  dialogs.release()
  dialogs.offer('notice')
  dialogs.close()
  expect(dialogs.shown).toBeUndefined()
})
