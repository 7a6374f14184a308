/*
 * Shows a smudged picture instead of the name, whose length alone picks the short or the long one.
 */
import { makeParts } from '@/components/parts/makeParts'
import { image } from '@/components/parts/Part'
import hiddenNameLong from '@/resource/network/card/hiddenNameLong.png'
import hiddenNameShort from '@/resource/network/card/hiddenNameShort.png'

const { Smudges } = makeParts(() => ({
  Smudges: image({ width: 55 }, { isShort: { width: 40 }, height: (height: number) => ({ height }) }),
}))

/** In the place of a name that may not be seen yet. */
export function HiddenName({ name = '', height }: { name?: string; height: number }) {
  // Two characters still count as short, and so does a missing name, with its length of 0.
  const isShort = name.length <= 2
  return <Smudges source={isShort ? hiddenNameShort : hiddenNameLong} isShort={isShort} height={height} />
}
