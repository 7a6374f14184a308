/*
 * Shows who stands behind a job, as a row with avatar, name and career that can be tapped. When
 * the server gives no name, a row that cannot be tapped takes its place, built from the job's own
 * logo and company. Both rows use the same exported set of parts, so that other places can draw a
 * matching one. The login badge is exported too and appears here only when a login time is known.
 */
import type { ViewProps } from 'react-native'
import { Avatar } from '@/components/avatar/Avatar'
import { ContactAvatar } from '@/components/avatar/ContactAvatar'
import { iconPictures } from '@/components/icon/iconPictures'
import { OneColumn } from '@/components/layout/OneColumn'
import { OneLine } from '@/components/layout/OneLine'
import { makeParts } from '@/components/parts/makeParts'
import { image, part, text, touchable, view } from '@/components/parts/Part'
import { useTapOnce } from '@/core/util/useTapOnce'
import type { JobDetail } from '@/page/job/detail/jobDetailRequests'
import type { JobCardRecord } from '@/page/job/JobCardRecord'

interface Props {
  job: JobCardRecord
  /**
   * May be missing, or present without a name; both lead to the substitute row.
   */
  creator?: JobDetail['job_user_card']
  onPress: () => void
}

/**
 * The pill is drawn at five sixths of its size: text of 12 looks like 10, and a height of 20 like
 * about 16.7. A transform leaves the layout alone, so the row still reserves the full 20. In the
 * dark theme '1A' is added to the green as its opacity, about a tenth, which needs a token written
 * as six hex digits.
 */
const { Pill, LoginTime } = makeParts((tokens, isDark) => ({
  Pill: view({
    justifyContent: 'center',
    height: 20,
    marginLeft: 'auto',
    paddingHorizontal: 6,
    borderRadius: 3.75,
    backgroundColor: isDark ? `${tokens['common-green']}1A` : '#e9f5ec',
    transform: [{ scale: 0.833333 }],
  }),
  LoginTime: text({ fontSize: 12, color: isDark ? tokens['common-green'] : '#16ab6a' }),
}))

/** When the one who has put up a job was last there. */
export const CreatorLoginBadge = ({ creatorLoginTime, ...view }: ViewProps & { creatorLoginTime?: string }) => (
  <Pill {...view}>
    <LoginTime>{creatorLoginTime}</LoginTime>
  </Pill>
)

/**
 * Gathers the two layout components with the themed parts, so that a user of the set needs one
 * import. The names starting with `Fake` belong to the row without a creator, as does `KeltoLogo`,
 * whose `props` preset a round shape.
 */
export const JobCreatorInfoStyles = {
  OneLine,
  OneColumn,
  ...makeParts((tokens, isDark) => ({
    JobCreatorInfoContainer: touchable({ flexDirection: 'row', alignItems: 'center', marginTop: 14 }),
    CreatorName: text({
      flexShrink: 1,
      fontSize: 14,
      fontWeight: 'bold',
      color: isDark ? tokens['common-primary'] : '#333333',
    }),
    CreatorCareer: text({ flexShrink: 1, fontSize: 12, lineHeight: 17, color: tokens['common-secondary'] }),
    CreatorArrow: image({ width: 12, height: 12, marginLeft: 'auto', tintColor: tokens['common-tertiary'] }),
    KeltoLogo: { ...part(Avatar, { width: 36, height: 36 }), props: { shape: 'round' } },
    FakeHr: text({ fontSize: 13, color: isDark ? tokens['common-primary'] : '#000000' }),
    FakeCompany: text({ fontSize: 13, color: isDark ? tokens['common-secondary'] : '#666666' }),
    FakeHint: text({ fontSize: 13, color: tokens['common-tertiary'] }),
  })),
}

/**
 * Taken out once at module level, so that the JSX below can use the parts by their short names.
 */
const { JobCreatorInfoContainer, CreatorName, CreatorCareer, CreatorArrow, KeltoLogo, FakeHr, FakeCompany, FakeHint } =
  JobCreatorInfoStyles

/** Who has put up a job. The server need not tell. */
export function JobCreator({ job, creator, ...props }: Props) {
  // Has to stand before the early return: hooks must run in the same order on each render, and the
  // name may come or go between two of them.
  const onPress = useTapOnce(props.onPress)
  // An empty name counts as none. The row is then disabled and has no arrow, and `onPress` is not
  // attached.
  if (!creator?.name) {
    return (
      <JobCreatorInfoContainer disabled accessibilityRole="none">
        <KeltoLogo uri={job.clogo} />
        <OneColumn marginLeft={12}>
          <FakeHr>招聘方</FakeHr>
          {job.company ? <FakeCompany numberOfLines={1}>{job.company}</FakeCompany> : null}
          <FakeHint>表达兴趣后，对方会与你联系</FakeHint>
        </OneColumn>
      </JobCreatorInfoContainer>
    )
  }
  // Company and position are joined without the empty ones: 'A' and 'B' give 'A·B', while 'A'
  // alone gives 'A' with no stray dot.
  const { name, company, position } = creator
  // Undefined when the job carries no `user`; the badge is then left out and the name has the line
  // to itself.
  const creatorLoginTime = job.user?.creator_login_time
  return (
    <JobCreatorInfoContainer activeOpacity={0.6} onPress={onPress}>
      <ContactAvatar contact={creator} avatar_size="m" border />
      <OneColumn marginLeft={12} style={{ flex: 1 }}>
        <OneLine style={{ alignSelf: 'stretch' }}>
          <CreatorName numberOfLines={1}>{name}</CreatorName>
          {creatorLoginTime ? <CreatorLoginBadge creatorLoginTime={creatorLoginTime} /> : null}
        </OneLine>
        <CreatorCareer numberOfLines={1}>{[company, position].filter(Boolean).join('·')}</CreatorCareer>
      </OneColumn>
      <CreatorArrow source={iconPictures.right} />
    </JobCreatorInfoContainer>
  )
}
