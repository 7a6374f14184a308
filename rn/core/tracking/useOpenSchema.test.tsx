/*
 * Presses an entry whose target changed after its handler was kept, and checks the page opened,
 * the ping fired and the flag.
 */
import { openPage } from '@test/openPage'
import { fireEvent, screen } from '@testing-library/react'
import { useState } from 'react'
import { Text } from 'react-native'
import { expect, test } from 'vitest'
import { useOpenSchema } from '@/core/tracking/useOpenSchema'

function Entry() {
  const [target, setTarget] = useState('First')
  const [flag, open] = useOpenSchema(`vornkelto://rct?component=${target}`, `vornkelto://pingv2?event=${target}`)
  // Keeps the open of the first drawing, so the press proves that it reads the latest target and
  // not 'First'. The wrapping function is needed because useState would otherwise call open
  // itself.
  const [first] = useState(() => open)
  return (
    <>
      <Text onPress={() => setTarget('Second')}>换</Text>
      <Text onPress={first}>{flag ? '新' : '旧'}</Text>
    </>
  )
}

test('an entry opens its latest target, fires its ping, and is new no more', async () => {
  const { host } = await openPage(<Entry />)
  fireEvent.click(screen.getByText('换'))
  fireEvent.click(screen.getByText('新'))

  // The flag goes out 100 ms after the press, so the text has to be awaited.
  await screen.findByText('旧')
  expect(host.pages.front).toMatchObject({ target: 'Second' })
  // Another test's page may still be recording.
  const fired = host.log.entries.filter(({ kind, title }) => kind === 'track' && /^(First|Second)$/.test(title))
  expect(fired).toMatchObject([{ title: 'Second' }])
})
