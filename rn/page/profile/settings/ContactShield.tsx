/*
 * Loads the privacy settings and offers two switches: whether the member can be found by number,
 * and whether colleagues come upon them. The page only loads; Switches watches the record and
 * hands each switch its own field.
 */
import { observer } from 'mobx-react-lite'
import { SwitchItemStyles } from '@/components/choice/SwitchItemStyles'
import { Page } from '@/components/page/Page'
import { RecordLoader } from '@/components/page/RecordLoader'
import { useRecord } from '@/core/list/useRecord'
import { watchRecord } from '@/core/store/sharedRecord'
import { getUserConfig, type PrivacySettings } from '@/page/person/settings/privacyApi'
import { followSettings } from '@/page/person/settings/settingsChanged'
import { ColleagueSwitch, NumberSwitch } from '@/page/profile/settings/privacySwitches'

const { Main, Line } = SwitchItemStyles
/**
 * Unwraps the answer, so that the record is the settings themselves. Standing outside the
 * component, it stays the same function on each render.
 */
const fetchSettings = async () => (await getUserConfig()).data

/** By which ways others come upon the member. */
export default function ContactShield() {
  const settings = useRecord({ fetcher: fetchSettings, follow: followSettings })
  return (
    <Page pageTitle="找到我的方式">
      <RecordLoader record={settings}>{loaded => <Switches settings={loaded} />}</RecordLoader>
    </Page>
  )
}

const Switches = observer(function Switches({ settings }: { settings: PrivacySettings }) {
  // Reading through watchRecord inside an observer is what redraws the switches when the record
  // changes.
  const { no_mb_search, rec_co_exco } = watchRecord(settings)
  return (
    <Main>
      <NumberSwitch no_mb_search={no_mb_search} />
      <Line />
      <ColleagueSwitch rec_co_exco={rec_co_exco} />
    </Main>
  )
})
