/*
 * Shows where a referendum stands: a banner with its status, the lines of `referendumTexts`, and
 * the votes of both sides as bars with counts below. Each part stands by itself, so a status
 * without a label drops only the banner, and a missing option drops only the votes.
 */
import { makeParts } from '@/components/parts/makeParts'
import { text, view } from '@/components/parts/Part'
import { referendumTexts } from '@/page/content/anonymous/detail/referendum/referendumTexts'
import { referendumLabels } from '@/page/content/gossip/card/ReferendumStatusLabel'
import type { ReferendumRecord } from '@/page/record/gossip/ReferendumRecord'

const red = '#FF5267'
const blue = '#2E71FF'

/**
 * `Shares` serves twice: 6 high for the bars, and with its height set to auto for the counts,
 * whose lines are 17 high.
 */
const { Result, Banner, BannerWord, Line, Votes, Shares, Share, Count } = makeParts((tokens, isDark) => ({
  Result: view({ gap: 6, marginTop: 12 }),
  Banner: view(
    {
      alignItems: 'center',
      justifyContent: 'center',
      height: 45,
      borderRadius: 8,
      backgroundColor: tokens['tag-gray-bg'],
    },
    {
      isOpen: { backgroundColor: tokens['common-blue-bg'] },
      isPassed: { backgroundColor: isDark ? '#3A1D22' : '#FFECEF' },
    },
  ),
  BannerWord: text(
    { fontSize: 16, lineHeight: 22, fontWeight: '600', color: tokens['common-secondary'] },
    { isOpen: { color: tokens['common-blue'] }, isPassed: { color: tokens['common-red'] } },
  ),
  Line: text({ fontSize: 13, lineHeight: 19, textAlign: 'center', color: tokens['common-secondary'] }),
  Votes: view({ gap: 4, marginTop: 4 }),
  Shares: view({ flexDirection: 'row', gap: 2, height: 6 }),
  Share: view(
    { minWidth: 6, borderRadius: 3 },
    {
      isYes: { backgroundColor: red },
      isNo: { backgroundColor: blue },
      // The bars share the width by their votes: 30 against 10 gives three quarters and one
      // quarter. A side with 0 does not grow and keeps the `minWidth` of 6, so it can still be
      // seen.
      votes: (votes: number) => ({ flexGrow: votes }),
    },
  ),
  Count: text({ fontSize: 12, lineHeight: 17, color: tokens['common-secondary'] }),
}))

/** How a referendum stands for who has voted, and how it has ended. */
export function ReferendumResult({ referendum }: { referendum: ReferendumRecord }) {
  const { status = 0, vote_info } = referendum
  const [yes, no] = vote_info?.vote_options ?? []
  // Status 1 gives the blue banner and 3 the red one. Any other status that has a label, 0 for a
  // missing one included, keeps the gray.
  const look = { isOpen: status === 1, isPassed: status === 3 }
  return (
    <Result>
      {referendumLabels[status] ? (
        <Banner {...look}>
          <BannerWord {...look}>{referendumLabels[status]}</BannerWord>
        </Banner>
      ) : null}
      {referendumTexts(referendum).map(line => (
        <Line key={line}>{line}</Line>
      ))}
      {yes && no ? (
        <Votes>
          <Shares>
            <Share isYes votes={yes.vote_count ?? 0} />
            <Share isNo votes={no.vote_count ?? 0} />
          </Shares>
          <Shares style={{ height: 'auto', justifyContent: 'space-between' }}>
            <Count>{`赞成删帖 ${yes.vote_count ?? 0} 票`}</Count>
            <Count>{`反对删帖 ${no.vote_count ?? 0} 票`}</Count>
          </Shares>
        </Votes>
      ) : null}
    </Result>
  )
}
