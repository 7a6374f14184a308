/*
 * Holds the layout that the email form and its completed counterpart share, so that a change here
 * moves both.
 */
import { Dimensions } from 'react-native'
import { makeParts } from '@/components/parts/makeParts'
import { scrollView, text, view } from '@/components/parts/Part'

/**
 * Measured once, when the module loads. A width of exactly 375 counts as small and gives margins
 * of 200, or 210 when done.
 */
const isSmallScreen = Dimensions.get('window').width <= 375

/** Of the last page of a guide that leads to a job. */
export const baseInfoParts = makeParts(tokens => ({
  Content: scrollView({ paddingTop: 12, paddingHorizontal: 20, paddingBottom: 24 }),
  Title: text({ fontSize: 22, lineHeight: 30, fontWeight: 'bold', color: tokens['common-primary'] }),
  SubTitle: text({ marginTop: 8, fontSize: 14, lineHeight: 20, color: tokens['common-secondary'] }),
  Foot: view(
    { alignItems: 'center', marginTop: isSmallScreen ? 200 : 252 },
    { done: { marginTop: isSmallScreen ? 210 : 258 } },
  ),
}))
