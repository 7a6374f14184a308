/*
 * Lays out a coupon as one row: its worth, then title and note, then the words of a button. The
 * values arrive ready in `coupon` and are only placed here. Nothing in the row handles a press, so
 * in AdMedia a tap on the button belongs to the frame around it.
 */
import { makeParts } from '@/components/parts/makeParts'
import { text, view } from '@/components/parts/Part'
import { color } from '@/components/theme/palette'
import type { CouponDisplayData } from '@/page/ad/card/getCouponDisplayData'

// White words stand on it.
const red = '#D6001A'

/**
 * Worth may take 40% of the row at most, and Lines gets what Worth and Take leave. The `inWords`
 * variant changes only the size of the letters; weight and colour stay.
 */
const { Band, Worth, Sign, Lines, Title, Note, Take, TakeWords } = makeParts(() => ({
  Band: view({
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    paddingVertical: 8,
    paddingHorizontal: 12,
    backgroundColor: color.orange_100,
  }),
  Worth: text(
    { maxWidth: '40%', fontSize: 22, lineHeight: 28, fontWeight: '600', color: red },
    { inWords: { fontSize: 15, lineHeight: 19 } },
  ),
  Sign: text({ fontSize: 13, color: red }),
  Lines: view({ flex: 1 }),
  Title: text({ fontSize: 13, lineHeight: 18, fontWeight: '500', color: color.orange_800 }),
  Note: text({ fontSize: 11, lineHeight: 15, color: color.orange_700 }),
  Take: view({ paddingVertical: 5, paddingHorizontal: 12, borderRadius: 14, backgroundColor: red }),
  TakeWords: text({ fontSize: 12, lineHeight: 17, fontWeight: '500', color: color.gray_000 }),
}))

interface Props {
  coupon: CouponDisplayData
}

/** What an ad gives away, under its picture. */
export function CouponBand({ coupon: { platformName, amount, title, subtitle, buttonText } }: Props) {
  // "10" converts to a number and gets the ¥ sign; "满100减20" gives NaN, so it stands smaller and
  // without the sign.
  const inWords = Number.isNaN(Number(amount))
  return (
    <Band>
      <Worth inWords={inWords} numberOfLines={2}>
        {inWords ? null : <Sign>¥</Sign>}
        {amount}
      </Worth>
      <Lines>
        <Title numberOfLines={1}>{title}</Title>
        <Note numberOfLines={1}>{`${platformName} · ${subtitle}`}</Note>
      </Lines>
      <Take>
        <TakeWords numberOfLines={1}>{buttonText}</TakeWords>
      </Take>
    </Band>
  )
}
