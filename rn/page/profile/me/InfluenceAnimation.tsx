/*
 * Draws its children as they are until the server has said that the member is new, and then gives
 * them to OnceAnimation together with a short hint. The label therefore never waits for the
 * request.
 */
import { type ReactNode, useEffect, useState } from 'react'
import { OnceAnimation } from '@/components/motion/OnceAnimation'
import { makeParts } from '@/components/parts/makeParts'
import { text } from '@/components/parts/Part'
import { flag } from '@/core/record/values'
import { kt_get } from '@/core/request/kt_get'

interface Props {
  children: ReactNode
  onAnimationEnd?: () => void
}

const { Hint } = makeParts(tokens => ({
  Hint: text({
    width: 54,
    height: 16,
    marginTop: 2,
    borderRadius: 8,
    overflow: 'hidden',
    fontSize: 10,
    lineHeight: 16,
    textAlign: 'center',
    color: tokens['common-blue'],
    backgroundColor: tokens['common-blue-bg'],
  }),
}))

/** Tells a new member once what the number is good for. */
export default function InfluenceAnimation({ children, onAnimationEnd }: Props) {
  const [isNew, setNew] = useState(false)
  useEffect(() => {
    // Asked once per mount. The empty second handler swallows a failure, which leaves isNew false
    // and the plain label in place.
    kt_get<{ is_new?: unknown }>('user/v7/is_new').then(
      reply => setNew(Boolean(flag(reply.is_new))),
      () => {},
    )
  }, [])
  if (!isNew) return children
  return (
    <OnceAnimation
      storageKey="mine_influence_animate_desc"
      shouldAnimate
      onAnimationEnd={onAnimationEnd}
      animatedChildren={<Hint>提升排名</Hint>}
    >
      {children}
    </OnceAnimation>
  )
}
