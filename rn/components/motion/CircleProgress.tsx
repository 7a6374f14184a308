/*
 * Draws a progress ring out of plain bordered views, with the children in its middle. The value is
 * capped at 100, `useCountUp` turns it into the number shown at the moment, and 3.6 degrees for
 * each percent make the angle. The angle picks the pieces: none at 0, the right half up to 180,
 * both halves beyond that, and one whole ring at 360.
 */
import { type ReactNode, useEffect, useRef, useState } from 'react'
import { makeParts } from '@/components/parts/makeParts'
import { view } from '@/components/parts/Part'
import { pt } from '@/components/scale/base375'

interface Props {
  /** From 0 to 100. None is 0. */
  value?: number
  children?: ReactNode
}

const radius = pt(42)
const ring = { width: 2 * radius, height: 2 * radius, borderRadius: radius }

const { Disc, Half, Arc, Whole, Inside } = makeParts(tokens => ({
  Disc: view({ ...ring, backgroundColor: tokens['bg-card'] }),
  Half: view(
    { position: 'absolute', top: 0, left: 0, width: radius, height: 2 * radius, overflow: 'hidden' },
    { right: { left: radius } },
  ),
  // Two sides of a round border are half a ring.
  Arc: view(
    {
      ...ring,
      borderWidth: pt(10),
      borderColor: 'transparent',
      borderTopColor: tokens['common-blue'],
      borderRightColor: tokens['common-blue'],
    },
    { right: { marginLeft: -radius }, degrees: (degrees: number) => ({ transform: [{ rotate: `${degrees}deg` }] }) },
  ),
  // Two halves would show a seam.
  Whole: view({ ...ring, position: 'absolute', borderWidth: pt(10), borderColor: tokens['common-blue'] }),
  Inside: view({ flex: 1, alignItems: 'center', justifyContent: 'center' }),
}))

/** A ring that counts up to its value. */
export function CircleProgress({ value = 0, children }: Props) {
  const shown = useCountUp(Math.min(value, 100))
  // Unturned, the top and right borders cover -45 to 135 degrees, so a turn of `angle - 135` puts
  // the arc's end at the angle, and the clipping half hides the rest. A value of 30 gives 108
  // degrees and a right arc turned by -27. A value of 75 gives 270: the right arc stays at 45,
  // filling its half, and the left one is turned by 135.
  const angle = shown * 3.6
  return (
    <Disc accessibilityRole="progressbar" accessibilityLabel="进度" aria-valuenow={shown}>
      {angle === 360 ? <Whole /> : null}
      {angle > 0 && angle < 360 ? (
        <Half right>
          <Arc right degrees={Math.min(angle, 180) - 135} />
        </Half>
      ) : null}
      {angle > 180 && angle < 360 ? (
        <Half>
          <Arc degrees={angle - 135} />
        </Half>
      ) : null}
      <Inside>{children}</Inside>
    </Disc>
  )
}

/** The first target at once, later ones in steps. It never counts down. */
function useCountUp(target: number) {
  const [shown, setShown] = useState(target)
  // The interval reads the count from here, as the `shown` it closed over would stay that of an
  // old render.
  const latest = useRef(shown)

  useEffect(() => {
    if (latest.current >= target) return
    const timer = setInterval(() => {
      // The last step is cut to the target: from 35 to 60 it goes 45, 55, 60.
      latest.current = Math.min(latest.current + 10, target)
      setShown(latest.current)
      if (latest.current >= target) clearInterval(timer)
    }, 60)
    // A new target in the middle of a count stops the old timer, and the next one goes on from
    // `latest`.
    return () => clearInterval(timer)
  }, [target])

  return shown
}
