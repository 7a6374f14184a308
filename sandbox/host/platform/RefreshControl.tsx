import { useEffect, useLayoutEffect, useRef, useState } from 'react'
import type { RefreshControlProps } from 'react-native'
import { useEffectEvent } from '@/core/util/useEffectEvent'
import { watchPull } from './watchPull'

/** From here on, letting go refreshes. */
const threshold = 72
const restingPlace = 64

/** The round sign that follows a pull at the top of a list, and turns while the list is refreshed. */
export function RefreshControl({ refreshing, onRefresh, enabled = true, progressViewOffset = 0 }: RefreshControlProps) {
  const place = useRef<HTMLDivElement>(null)
  const [pulled, setPulled] = useState(0)

  const release = useEffectEvent((distance: number) => {
    setPulled(0)
    if (distance * 0.5 >= threshold && !refreshing) onRefresh?.()
  })

  useEffect(() => {
    const list = place.current?.parentElement
    if (!list || !enabled) return
    return watchPull(list, { onPull: setPulled, onRelease: distance => release(distance) })
  }, [enabled])

  // Half as fast as the finger, and no further than a little beyond the threshold.
  const offset = Math.min(pulled * 0.5, threshold + 24)
  const y = refreshing ? restingPlace : offset
  const transition = pulled ? 'none' : '200ms ease-out'

  // The sign would lie over the first words: they make room. A list that stands further down has none of them in sight.
  useLayoutEffect(() => {
    const room = place.current?.parentElement?.scrollTop ? 0 : y
    for (let next = place.current?.nextElementSibling; next instanceof HTMLElement; next = next.nextElementSibling) {
      next.style.translate = room ? `0 ${room}px` : ''
      next.style.transition = `translate ${transition}`
    }
  }, [y, transition])

  return (
    <div ref={place} style={placeStyle}>
      <div
        role="progressbar"
        aria-label="刷新"
        aria-hidden={y === 0}
        data-refreshing={refreshing}
        style={{
          ...signStyle,
          transform: `translate(-50%, ${y - 44 + progressViewOffset}px) scale(${y === 0 ? 0 : 1})`,
          transition: `transform ${transition}`,
        }}
      >
        <svg
          viewBox="0 0 24 24"
          width={24}
          height={24}
          fill="none"
          stroke="#0052FF"
          strokeWidth={2.5}
          aria-hidden="true"
        >
          <circle
            cx={12}
            cy={12}
            r={8}
            strokeLinecap="round"
            strokeDasharray={`${refreshing ? 34 : Math.min(offset / threshold, 1) * 40} 51`}
            transform={`rotate(${offset * 3} 12 12)`}
          >
            {refreshing && (
              <animateTransform
                attributeName="transform"
                type="rotate"
                from="0 12 12"
                to="360 12 12"
                dur="0.9s"
                repeatCount="indefinite"
              />
            )}
          </circle>
        </svg>
      </div>
    </div>
  )
}

const placeStyle = { position: 'sticky', top: 0, height: 0, zIndex: 20 } as const

const signStyle = {
  position: 'absolute',
  left: '50%',
  width: 40,
  height: 40,
  borderRadius: 20,
  backgroundColor: 'white',
  boxShadow: '0 1px 6px rgb(0 0 0 / 24%)',
  display: 'grid',
  placeItems: 'center',
  pointerEvents: 'none',
} as const
