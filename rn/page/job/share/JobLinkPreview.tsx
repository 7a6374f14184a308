/*
 * Draws a made-up chat in which the job's link sits as a card between two strangers' messages. The
 * strangers are fixed pictures with grey bars for words, and only the card is filled from the job.
 * Its sentence comes from jobChatText, so the wording is kept with the other share texts and not
 * here.
 */
import type { ImageSourcePropType } from 'react-native'
import { Avatar } from '@/components/avatar/Avatar'
import { makeParts } from '@/components/parts/makeParts'
import { text, view } from '@/components/parts/Part'
import { getResourceUri } from '@/core/share/getResourceUri'
import type { JobCardRecord } from '@/page/job/JobCardRecord'
import { jobChatText } from '@/page/job/share/jobShareText'
import avatar from '@/resource/kit/people/avatar.png'
import otherAvatar from '@/resource/kit/people/otherAvatar.png'

/**
 * Bar fills its row unless it is given short, which narrows it to 40%. The card takes another
 * background in the dark theme, where it has to stand out from the bg-card behind it.
 */
const { Chat, Row, Bars, Bar, Card, Head, Lines, Name, Intro, Words } = makeParts((tokens, isDark) => ({
  Chat: view({ gap: 20, padding: 16, borderRadius: 12, backgroundColor: tokens['bg-card'] }),
  Row: view({ flexDirection: 'row', gap: 10 }),
  Bars: view({ flex: 1, justifyContent: 'center', gap: 8 }),
  Bar: view({ height: 8, borderRadius: 4, backgroundColor: tokens['common-border'] }, { short: { width: '40%' } }),
  Card: view({ padding: 12, borderRadius: 8, backgroundColor: isDark ? tokens['tag-gray-bg'] : tokens['bg-page'] }),
  Head: view({ flexDirection: 'row', alignItems: 'center', gap: 8 }),
  Lines: view({ flex: 1 }),
  Name: text({ fontSize: 12, fontWeight: '600', lineHeight: 17, color: tokens['common-primary'] }),
  Intro: text({ fontSize: 10, lineHeight: 14, color: tokens['common-secondary'] }),
  Words: text({ marginTop: 8, fontSize: 13, lineHeight: 20, color: tokens['common-primary'] }),
}))

/** Somebody else in the chat. */
const SharePreviewUser = ({ face }: { face: ImageSourcePropType }) => (
  <Row>
    <Avatar uri={getResourceUri({ url: face })} size={32} />
    <Bars>
      <Bar short />
      <Bar />
    </Bars>
  </Row>
)

/** How the link to a job looks in a chat. */
export function JobLinkPreview({ data }: { data: JobCardRecord }) {
  // A job without a user still gets its card: the name stays blank and the picture is left out.
  // The user's avatar is renamed to face because avatar is already the imported picture of the
  // first stranger. Company and position are joined only where present, so a lone company has no
  // dot after it.
  const { avatar: face, name, company, position } = data.user ?? {}
  return (
    <Chat>
      <SharePreviewUser face={avatar} />
      <Card>
        <Head>
          {face ? <Avatar uri={face} size={32} /> : null}
          <Lines>
            <Name numberOfLines={1}>{name}</Name>
            <Intro numberOfLines={1}>{[company, position].filter(Boolean).join(' · ')}</Intro>
          </Lines>
        </Head>
        <Words numberOfLines={2}>{jobChatText(data)}</Words>
      </Card>
      <SharePreviewUser face={otherAvatar} />
    </Chat>
  )
}
