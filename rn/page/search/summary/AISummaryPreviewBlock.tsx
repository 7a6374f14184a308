/*
 * Puts the logo and name of a company above its summary on one card. It checks nothing itself:
 * without words the block below renders nothing and the head would stand alone. No press is handed
 * on, so a tap unfolds the text in place.
 */
import { Avatar } from '@/components/avatar/Avatar'
import { makeParts } from '@/components/parts/makeParts'
import { text, view } from '@/components/parts/Part'
import { DEFAULT_CLOGO } from '@/page/job/companyLogo'
import { AISummaryBlock } from '@/page/search/summary/AISummaryBlock'
import type { CommunityAISummary } from '@/page/search/summary/communitySummary'

/**
 * The ground has to stay bg-card, as the folded text fades out into that very colour.
 */
const { Card, Head, Name } = makeParts(tokens => ({
  Card: view({ gap: 10, paddingVertical: 14, paddingHorizontal: 16, backgroundColor: tokens['bg-card'] }),
  Head: view({ flexDirection: 'row', alignItems: 'center', gap: 8 }),
  Name: text({ flex: 1, fontSize: 16, fontWeight: '600', lineHeight: 22, color: tokens['common-primary'] }),
}))

/** What members say about a company, over the posts in which they do. */
export const AISummaryPreviewBlock = ({ company: { name, logo }, summary }: CommunityAISummary) => (
  <Card>
    <Head>
      <Avatar uri={logo} errorUrl={DEFAULT_CLOGO} size={28} shape="square" border resizeMode="contain" />
      <Name numberOfLines={1}>{name}</Name>
    </Head>
    <AISummaryBlock summary={summary} />
  </Card>
)
