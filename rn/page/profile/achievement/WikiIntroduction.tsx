/*
 * Shows the headline of an encyclopedia entry as a profile module with its source below.
 * `Achievement` steps aside on the same `isWikiUser` check, so the two do not stand together.
 */
import { makeParts } from '@/components/parts/makeParts'
import { text, view } from '@/components/parts/Part'
import { isWikiUser } from '@/page/person/data/ProfileBasicData'
import { useFetchBasic } from '@/page/person/data/useFetchBasic'
import { ProfileModule } from '@/page/profile/frame/ProfileModule'

const { Room, Words, Source } = makeParts((tokens, isDark) => ({
  Room: view({ padding: 16 }),
  Words: text({ fontSize: 14, lineHeight: 22, color: isDark ? tokens['common-primary'] : '#333333' }),
  Source: text({
    marginTop: 12,
    fontSize: 14,
    textAlign: 'right',
    color: isDark ? tokens['common-tertiary'] : '#B1B6C1',
  }),
}))

/** Who somebody was, in the words of the encyclopedia. */
export function WikiIntroduction() {
  const { data } = useFetchBasic()
  // Before the data is there, the empty object keeps this from failing, and the missing headline
  // then ends in null below.
  const { headline } = data?.uinfo ?? {}
  if (!isWikiUser(data) || !headline) return null
  return (
    <ProfileModule name="WikiIntroduction" title="栖栖人物介绍" noArrow>
      <Room>
        <Words>{headline.trim()}</Words>
        <Source>来自栖栖百科</Source>
      </Room>
    </ProfileModule>
  )
}
