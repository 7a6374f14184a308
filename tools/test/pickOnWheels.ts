import { waitFor } from '@testing-library/react'
import type { startHost } from './startHost'

/** Turns the host's wheels of this title to the texts, as soon as they are there, and takes them. */
export async function pickOnWheels(
  { host: { overlays } }: { host: Pick<ReturnType<typeof startHost>, 'overlays'> },
  title: string,
  texts: string[],
) {
  const picker = await waitFor(() => {
    const shown = overlays.shown.at(-1)
    if (shown?.kind !== 'picker' || shown.title !== title) throw new Error(`No wheels are called ${title}`)
    return shown
  })
  const places = texts.map((text, at) => picker.wheels[at]?.(texts.slice(0, at)).indexOf(text) ?? -1)
  if (places.includes(-1)) throw new Error(`The wheels have no ${texts.join(' ')}`)
  overlays.close(picker, () => picker.onPick(places, texts))
}
