import { useEffect, useState } from 'react'
import { makeParts } from '@/components/parts/makeParts'
import { image, text, view } from '@/components/parts/Part'
import { useEffectEvent } from '@/core/util/useEffectEvent'
import emptyPage from '@/resource/kit/state/emptyPage.png'

interface Props {
  /** 1: all are handled now. 2: they were before. 3: those of a position are, and it goes on with all positions. */
  type: 1 | 2 | 3
  /** Nothing is counted while it is out of sight. */
  isShown?: boolean
  countDownComplete?: () => void
}

const { Column, Picture, Words } = makeParts(tokens => ({
  Column: view({ flex: 1, alignItems: 'center', justifyContent: 'center', gap: 12, padding: 32 }),
  Picture: image({ width: 160, height: 160 }),
  Words: text({ fontSize: 15, lineHeight: 24, textAlign: 'center', color: tokens['common-secondary'] }),
}))

const firstCount = 3

/** In the place of the résumés once all have an answer. */
export function AllProcessedView({ type, isShown = true, countDownComplete }: Props) {
  const [seconds, setSeconds] = useState(firstCount)
  const complete = useEffectEvent(() => {
    countDownComplete?.()
  })
  useEffect(() => {
    if (type !== 3 || !isShown) return
    if (seconds === 0) {
      complete()
      return
    }
    const timer = setTimeout(() => setSeconds(seconds - 1), 1000)
    return () => clearTimeout(timer)
  }, [type, isShown, seconds])
  const texts = {
    1: '恭喜你，已处理完所有的简历！',
    2: '已处理完所有的简历',
    3: `你已处理完该职位下所有简历\n ${seconds}s后自动为你跳转至全部职位`,
  }
  return (
    <Column>
      <Picture source={emptyPage} resizeMode="contain" />
      <Words>{texts[type]}</Words>
    </Column>
  )
}
