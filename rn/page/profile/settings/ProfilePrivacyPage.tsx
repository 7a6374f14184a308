/*
 * Gathers the privacy settings on one page: who sees the work details, how the member is found,
 * and which name others see. One record is loaded and shared by all the blocks. The switches get
 * single fields, while the two blocks on names get the whole record, because NameProtection writes
 * to it and ShownNames watches it. A switched protection thus shows in the preview below at once.
 */
import { observer } from 'mobx-react-lite'
import { SwitchItemStyles } from '@/components/choice/SwitchItemStyles'
import { Page } from '@/components/page/Page'
import { RecordLoader } from '@/components/page/RecordLoader'
import { makeParts } from '@/components/parts/makeParts'
import { scrollView } from '@/components/parts/Part'
import { useRecord } from '@/core/list/useRecord'
import { openSchemaThrottle } from '@/core/navigation/openSchema'
import { screenRoute } from '@/core/navigation/screenRoute'
import { usePageContext } from '@/core/page/PageContext'
import { watchRecord } from '@/core/store/sharedRecord'
import { ping } from '@/core/tracking/ping'
import { followSettings } from '@/page/person/settings/settingsChanged'
import { LinkRow } from '@/page/profile/settings/LinkRow'
import { loadPrivacy, type Privacy } from '@/page/profile/settings/loadPrivacy'
import { NameProtection } from '@/page/profile/settings/NameProtection'
import { ColleagueSwitch, NumberSwitch } from '@/page/profile/settings/privacySwitches'
import { ShownNames } from '@/page/profile/settings/ShownNames'
import { useContactShieldMark } from '@/page/profile/settings/useContactShieldMark'
import { WorkContentRow } from '@/page/profile/settings/WorkContentRow'

const { Content } = makeParts(() => ({ Content: scrollView({ flex: 1, paddingBottom: 40 }) }))
const { Main, Line } = SwitchItemStyles

/** Who may see, find and name the member. */
export default function ProfilePrivacyPage() {
  const privacy = useRecord({ fetcher: loadPrivacy, follow: followSettings })
  return (
    <Page pageTitle="隐私设置">
      <RecordLoader record={privacy}>{loaded => <Settings privacy={loaded} />}</RecordLoader>
    </Page>
  )
}

/**
 * Being an observer, it draws again when a watched field changes, so the rows given single fields
 * stay up to date.
 */
const Settings = observer(function Settings({ privacy }: { privacy: Privacy }) {
  const page = usePageContext()
  const { profile_dist, no_mb_search, rec_co_exco } = watchRecord(privacy)
  // Only a mark of 2 puts the dot on the row that leads to ContactShield.
  const mark = useContactShieldMark()
  // Tells a first nickname from a revised one by whether protection was on before the save: true
  // sends nick_name_revise_cfm, false sends nick_name_set_popup_cfm.
  const tellNickname = (wasProtected: boolean) =>
    ping(`profile_pravicy.${wasProtected ? 'nick_name_revise_cfm' : 'nick_name_set_popup_cfm'}.click`)
  return (
    <Content>
      <Main>
        <WorkContentRow setting={profile_dist} />
      </Main>
      <Main>
        <NumberSwitch no_mb_search={no_mb_search} />
        <Line />
        <ColleagueSwitch rec_co_exco={rec_co_exco} />
        <Line />
        <LinkRow
          title="找到我的方式"
          isNew={mark === 2}
          onPress={() => openSchemaThrottle(page, screenRoute('ContactShield', { from: 'privacy_page' }))}
        />
      </Main>
      <Main>
        <NameProtection showNickname names={privacy} onNickname={tellNickname} />
      </Main>
      <Main>
        <ShownNames names={privacy} />
      </Main>
    </Content>
  )
})
