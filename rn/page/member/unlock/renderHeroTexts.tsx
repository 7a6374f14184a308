import { makeParts } from '@/components/parts/makeParts'
import { text } from '@/components/parts/Part'
import type { HeroText } from '@/page/member/unlock/heroEquity'
import { memberColor } from '@/styles/member/memberColor'

export const { HeroTextFirst, HeroTextSecond } = makeParts(() => ({
  HeroTextFirst: text({ fontSize: 18, lineHeight: 26, fontWeight: 'bold' }),
  HeroTextSecond: text({ fontSize: 13, lineHeight: 20 }),
}))

/** The texts of a promotion, each in its colour. */
export const renderHeroTexts = (texts: readonly HeroText[] = []) =>
  texts.map(({ text = '', color = memberColor.brown }, place) => {
    const Run = place === 0 ? HeroTextFirst : HeroTextSecond
    return (
      // biome-ignore lint/suspicious/noArrayIndexKey: two may be the same
      <Run key={`${place} ${text}`} style={{ color }}>
        {text}
      </Run>
    )
  })
