/*
 * Loads the member's config and names as one record and shows two switches over it: one keeps the
 * member from being recommended to colleagues, the other protects the real name. VisitorBlock
 * fetches, RecordLoader hands the loaded record to Switches, and Switches watches it so that a
 * change heard through followSettings redraws it. Saving the colleague switch as on opens a dialog
 * that names the companies concerned.
 */
import { observer } from 'mobx-react-lite'
import { useState } from 'react'
import { SwitchItemStyles } from '@/components/choice/SwitchItemStyles'
import { ConfirmDialog } from '@/components/overlay/ConfirmDialog'
import { RecordLoader } from '@/components/page/RecordLoader'
import { useRecord } from '@/core/list/useRecord'
import type { WorkExp } from '@/core/member/WorkExp'
import { watchRecord } from '@/core/store/sharedRecord'
import { ping } from '@/core/tracking/ping'
import { getUserConfig, getUserNameInfo, type NameInfo, type PrivacySettings } from '@/page/person/settings/privacyApi'
import { followSettings } from '@/page/person/settings/settingsChanged'
import { NameProtection } from '@/page/profile/settings/NameProtection'
import { ColleagueSwitch } from '@/page/profile/settings/privacySwitches'
import { fetchVisibleJobs } from '@/page/profile/settings/visibleJobs'

interface Settings extends PrivacySettings, NameInfo {}

async function fetchSettings(): Promise<Settings> {
  // Both requests run side by side, and if either fails the whole load fails, so no record is made
  // from one half.
  const [{ data }, names] = await Promise.all([getUserConfig(), getUserNameInfo()])
  // On a field that both replies carry, the one from the names wins, because it is spread last.
  return { ...data, ...names }
}

const none: Settings = {}

const { Main, Line } = SwitchItemStyles

/** What visitors and colleagues see of the member. `from` names the page. */
export function VisitorBlock({ from }: { from: string }) {
  const settings = useRecord({ fetcher: fetchSettings, follow: followSettings })
  return (
    <Main style={{ marginTop: 0, marginHorizontal: 0 }}>
      <RecordLoader record={settings} placeOf={none}>
        {loaded => <Switches settings={loaded} from={from} />}
      </RecordLoader>
    </Main>
  )
}

const Switches = observer(function Switches({ settings, from }: { settings: Settings; from: string }) {
  const { rec_co_exco } = watchRecord(settings)
  const [isExplaining, setExplaining] = useState(false)
  const [jobs, setJobs] = useState<WorkExp[]>([])
  // Called from `onSaved`, thus after the save went through, and not when the switch was turned
  // off.
  const explain = () => {
    ping('visitor_block.not_recommend_col_popup.show')
    // Not awaited, so the dialog opens at once with the general sentence and gains the company
    // names when the jobs arrive.
    fetchVisibleJobs('VisitorBlock').then(setJobs)
    setExplaining(true)
  }
  // Jobs without a company drop out and a company with several jobs is named once: jobs at A,
  // none, B and A give "A、B".
  const companies = [...new Set(jobs.flatMap(({ company }) => company || []))].join('、')
  return (
    <>
      <ColleagueSwitch
        rec_co_exco={rec_co_exco}
        onSwitch={() => ping('visitor_block.not_recommend_colleague.click', { from })}
        onSaved={isOn => isOn && explain()}
      />
      <Line />
      <NameProtection
        names={settings}
        onSwitch={switch_status => ping('visitor_block.real_name_protect.click', { from, switch_status })}
      />
      <ConfirmDialog
        singleBtn
        visible={isExplaining}
        title="已为你屏蔽"
        contentText={companies ? `不再把你推荐给这些公司的同事和前同事：${companies}` : '不再把你推荐给同事和前同事'}
        onRequestClose={() => setExplaining(false)}
      />
    </>
  )
})
