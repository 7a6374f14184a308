/*
 * Styled parts shared by the cards of a company's introduction, so that they keep the same frame,
 * text size and spacing.
 */
import { makeParts } from '@/components/parts/makeParts'
import { text, view } from '@/components/parts/Part'
import { scaleSize } from '@/components/scale/design750'

/**
 * Title and detail share font size and line height, so the first lines of both sit level in a row.
 */
const size = { fontSize: scaleSize(28), lineHeight: scaleSize(38) }

/** What is known of a company, in rows. */
export const IntroCardParts = makeParts(tokens => ({
  Card: view({
    marginTop: 8,
    marginHorizontal: 12,
    borderRadius: 8,
    overflow: 'hidden',
    backgroundColor: tokens['bg-card'],
  }),
  CompanyIntro: view({ flexDirection: 'row', gap: scaleSize(16), marginTop: scaleSize(16) }),
  IntroTitle: text({ ...size, fontWeight: 'bold', color: tokens['common-primary'] }),
  IntroDetail: text({ ...size, flex: 1, color: tokens['common-secondary'] }),
  HistoryLine: view({ height: 1, marginTop: scaleSize(32), backgroundColor: tokens['common-border'] }),
}))
