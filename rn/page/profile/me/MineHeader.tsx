/*
 * Shows the picture, name and career of the member, and below them one line that either urges to
 * complete the profile or leads to the own page. The guide's url chooses between the two. The
 * component holds no state and passes taps on to three callbacks, one each for the picture, the
 * words and the line below.
 */
import { IconPicture } from '@/components/icon/IconPicture'
import { makeParts } from '@/components/parts/makeParts'
import { netImage, text, touchable, view } from '@/components/parts/Part'
import { useTheme } from '@/components/theme/useTheme'
import { MineAvatar } from '@/page/profile/me/MineAvatar'
import type { MineRecord } from '@/page/profile/me/MineRecord'

interface Props {
  mine: MineRecord
  onAvatar: () => void
  /** A tap on the name. */
  onProfile: () => void
  /**
   * A tap on the line under the name, in both of its forms. The caller has to tell them apart by
   * guide_url, as the line itself does.
   */
  onComplete: () => void
}

/**
 * Done is a share of the 48 points of Track: a rate of 75 gives 48 * 75 / 100 = 36. If the width
 * of Track changes, the 48 in this formula must change too.
 */
const { Header, Person, Words, Name, Career, Entry, EntryIcon, EntryText, Track, Done } = makeParts(tokens => ({
  Header: view({
    flexDirection: 'row',
    alignItems: 'center',
    paddingTop: 20,
    paddingHorizontal: 20,
    paddingBottom: 16,
  }),
  Person: view({ flex: 1, marginLeft: 14 }),
  Words: touchable({ alignSelf: 'flex-start', maxWidth: '100%' }),
  Name: text({ fontSize: 20, lineHeight: 28, fontWeight: '600', color: tokens['common-primary'] }),
  Career: text({ marginTop: 2, fontSize: 13, lineHeight: 18, color: tokens['common-secondary'] }),
  Entry: touchable({ flexDirection: 'row', alignItems: 'center', alignSelf: 'flex-start', marginTop: 6 }),
  EntryIcon: netImage({ width: 16, height: 16, marginRight: 4 }),
  EntryText: text({ flexShrink: 1, marginRight: 2, fontSize: 12, lineHeight: 18, color: tokens['common-blue'] }),
  Track: view({ width: 48, height: 4, marginRight: 6, borderRadius: 2, backgroundColor: tokens['common-border'] }),
  Done: view(
    { height: 4, borderRadius: 2, backgroundColor: tokens['common-blue'] },
    { rate: (rate: number) => ({ width: (48 * rate) / 100 }) },
  ),
}))

/** Who the member is, and what the profile still lacks. */
export function MineHeader({ mine, onAvatar, onProfile, onComplete }: Props) {
  const { tokens } = useTheme()
  const { info = {}, headwear, profile_completion_data: guide = {} } = mine
  // A missing rate counts as complete, so that no empty bar is drawn for a profile about which
  // nothing is known.
  const { completion_rate: rate = 100 } = guide
  // Drops whatever is missing, so the dot stands only between two values. With neither company nor
  // position the text is empty and the line is left out.
  const career = [info.company, info.position].filter(Boolean).join(' · ')
  // The bar is drawn only for a rate below 100, and a negative one is raised to 0, so Done stays
  // within its track.
  return (
    <Header>
      <MineAvatar info={info} headwear={headwear} onPress={onAvatar} />
      <Person>
        <Words accessibilityRole="link" pressThrottle={500} onPress={onProfile}>
          <Name numberOfLines={1}>{info.realname || info.name}</Name>
          {career ? <Career numberOfLines={1}>{career}</Career> : null}
        </Words>
        <Entry hitSlop={8} pressThrottle={500} onPress={onComplete}>
          {guide.guide_url ? (
            <>
              {guide.guide_icon ? <EntryIcon source={{ uri: guide.guide_icon }} /> : null}
              {rate < 100 ? (
                <Track>
                  <Done rate={Math.max(0, rate)} />
                </Track>
              ) : null}
              <EntryText numberOfLines={1}>{guide.headline || guide.guide_text || '完善资料'}</EntryText>
            </>
          ) : (
            <EntryText>查看我的主页</EntryText>
          )}
          <IconPicture kind="right" size={10} color={tokens['common-blue']} />
        </Entry>
      </Person>
    </Header>
  )
}
